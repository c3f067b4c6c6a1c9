/*
 * Lays out the decoration popup as four tab pages, with the tab strip and the page container
 * sharing view.tab.
 */
import { Include, prefab } from '#engine'
import { DotType } from '#game/base/util/def/DotType'
import { DecorateView } from '#game/play/space/decorate/DecorateView'
import { Popup, TabPages, Tabs } from '#kit'
import { avatarPage, framePage, headPage, PAGE, titlePage } from '../../space/decorate'

/**
 * Labels, dot types and included pages are matched by position, so a new tab needs its entry at
 * the same index in each list. The added 72 covers the two 36 side pads.
 */
export default prefab(DecorateView, view => (
  <Popup title="个性设置" close={view.btnClose} width={PAGE.width + 72} pad={[88, 36, 48, 36]} gap={16}>
    <Tabs
      ref={view.tab}
      labels={['形象', '头像', '头像框', '称号']}
      width={PAGE.width}
      dotTypes={[[DotType.AvatarEnter], [DotType.HeadEnter], [DotType.FrameEnter], [DotType.TitleEnter]]}
    />
    <TabPages tab={view.tab} {...PAGE}>
      <Include prefab={avatarPage} />
      <Include prefab={headPage} />
      <Include prefab={framePage} />
      <Include prefab={titlePage} />
    </TabPages>
  </Popup>
))
