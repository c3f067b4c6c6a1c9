/*
 * Lays out the exchange popup, where two tabs sit above a list of recipes. A row reads left to
 * right: the source item with its count, an arrow, the resulting item with its star text, and the
 * exchange button. The cell view fills one row, while the popup view owns the tab and the list.
 */
import { prefab } from '#engine'
import { HunJingHeChengCell } from '#game/play/astrology/hunjing/HunJingHeChengCell'
import { HunJingHeChengView } from '#game/play/astrology/hunjing/HunJingHeChengView'
import { Area, Button, ItemSpot, List, ListBox, ListRow, Popup, press, Tabs, Text } from '#kit'

/**
 * The count is centred under the source item: left 36 plus half of 144 is 108, and 108 minus half
 * the row width, 406, gives x -298. Moving or resizing that item means recomputing x; the star
 * text likewise shares x 10 with the result item.
 */
const cell = prefab(HunJingHeChengCell, view => (
  <ListRow width={812} height={232} frame="row">
    <ItemSpot node={view.grid0} size={144} left={36} top={24} add={[press(undefined, 1.06)]} />
    <Text ref={view.labNum} size={28} x={-298} bottom={18} />
    <Area node={view.jiantou} x={-150} angle={90} />
    <Area x={10} y={16}>
      <ItemSpot node={view.grid1} size={144} />
      <Area node={view.frame} scale={0.86} />
    </Area>
    <Text ref={view.labStar} size={28} x={10} bottom={18} />
    <Button node={view.btnGet} size="small" right={36} centerY={4}>
      兑换
    </Button>
  </ListRow>
))

export default prefab(HunJingHeChengView, view => (
  <Popup title="魂晶兑换" close={view.close} gap={16}>
    <Tabs ref={view.tab} labels={['光系', '暗系']} />
    <Text look="note" width={848} align="center">
      3至5星的替身，四份换一份高一星的光系或暗系替身
    </Text>
    <ListBox width={848} height={780} flow="free">
      <List ref={view.list} cell={cell} gap={12} pad={[12, 10]} left={8} right={8} top={8} bottom={8} />
    </ListBox>
  </Popup>
))
