/*
 * Lays out a chapter's popup: a cropped picture, a description, then steady income and chance
 * drops, with a go button below. The prefab pairs the view class with this layout, and each ref
 * hands a node to the view field it names. Texts, picture and list data therefore come from the
 * view, while sizes are fixed here.
 */
import { Mask, prefab, use } from '#engine'
import { ZhuXianChapterView, ZhuXianRateCell } from '#game/play/zhuXian/map/ZhuXianChapterView'
import { Area, CloseHint, Column, Cost, FullList, Image, List, ListBox, Popup, press, Rich, skin, Text } from '#kit'
import { dropCell } from '../../zhuxian/drops'

const WIDTH = 848

const rateCell = prefab(ZhuXianRateCell, view => <Cost ref={view.icon} label={view.labNum} />)

/**
 * The mask cuts a 400-high window out of the 1884-high picture. Shifted by -420, the picture's top
 * edge is at 942 - 420 = 522 and the window's at 200, so the strip from 322 to 722 below the top
 * shows.
 */
export default prefab(ZhuXianChapterView, view => (
  <Popup title={view.labTitle}>
    <Area width={WIDTH} height={400} add={[use(Mask)]}>
      <Image ref={view.picture} width={WIDTH} height={1884} y={-420} />
    </Area>
    <Column width={WIDTH} pad={[0, 12]} cross="start">
      <Rich ref={view.labDesc} width={WIDTH - 24} />
    </Column>
    <ListBox width={WIDTH} pad={[20, 24, 24, 24]} gap={16} cross="start">
      <Text look="note">资源收益：</Text>
      <FullList ref={view.rates} cell={rateCell} gap={36} />
      <Text look="note">概率掉落：</Text>
      <List ref={view.drops} cell={dropCell} width={WIDTH - 48} height={140} gap={16} />
    </ListBox>
    <Area width={264} height={104} node={view.btnGo} add={[skin('button'), press()]}>
      <Text ref={view.labGo} look="button" size={34} y={5} />
    </Area>
    <CloseHint />
  </Popup>
))
