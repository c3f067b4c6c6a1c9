/*
 * Lays out the full-screen call screen: a backdrop, four tabbed pages between the top and bottom
 * bars, and the tab bar itself. The page area and the tabs are both bound to view.tab, which is
 * what ties a chosen label to the page shown.
 */
import { BlockInput, prefab, use } from '#engine'
import { DotType } from '#game/base/util/def/DotType'
import { HCHeroCallView } from '#game/play/heroCall/HCHeroCallView'
import { Area, barHeights, guideKey, NavBar, RoundButton, TabPagesAsync, Tabs } from '#kit'
import { Yard } from '../../heroCall/reveal'

/**
 * Order matters, since labels, names and dotTypes below go by the same index: 2 is herocallUp with
 * guests1, 3 is herocallUpEx with guests2.
 */
const pages = ['BaseCall', 'EliteCall', 'herocallUp', 'herocallUpEx']

/**
 * The stopTouch area comes last so that it covers everything before it, and starts inactive so
 * that touches get through until it is switched on.
 */
export default prefab(HCHeroCallView, view => (
  <Area width={1080} height={1920} left={0} right={0} top={0} bottom={0}>
    <Yard />
    <TabPagesAsync
      tab={view.tab}
      urls={pages.map(page => `heroCall/${page}`)}
      left={0}
      right={0}
      top={barHeights.top}
      bottom={barHeights.bottom}
    />
    <NavBar>
      <Tabs
        ref={view.tab}
        kind="nav"
        labels={['召唤', '阵营召唤', 'UP召唤', 'UP召唤']}
        names={{ 2: [view.guests1[0]!, view.guests1[1]!], 3: [view.guests2[0]!, view.guests2[1]!] }}
        dotTypes={[[DotType.HeroCallEnter], undefined, [DotType.HeroCallHeroUpEnter], [DotType.HeroCallHeroUpExEnter]]}
      />
    </NavBar>
    <RoundButton face="back" node={view.btnBack} left={16} bottom={24} add={[guideKey('call_back')]} />
    <Area node={view.stopTouch} active={false} left={0} right={0} top={0} bottom={0} add={[use(BlockInput)]} />
  </Area>
))
