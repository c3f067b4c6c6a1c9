/*
 * Lays out a popup that shows what each hero gave, one to a row, and the sum of it below the list.
 */
import { prefab } from '#engine'
import { heroBreathCell, heroBreathView } from '#game/play/resonateTree/tree/heroBreathView'
import { Area, Button, Cell, ItemSpot, List, ListBox, Popup, priceCell, Row, skin, Text } from '#kit'

/**
 * One row takes the full inner width of 816, with the hero at the left and the amount at the
 * right.
 */
const cell = prefab(heroBreathCell, view => (
  <Area width={816} height={152} add={[skin('row')]}>
    <ItemSpot node={view.ctn} size={120} left={32} centerY={2} />
    <Cell of={priceCell} ref={view.cost} right={48} centerY={2} />
  </Area>
))

/**
 * The total uses the same price cell as the rows, and the popup offers only the confirm button to
 * leave by.
 */
export default prefab(heroBreathView, view => (
  <Popup title="涓流之息">
    <ListBox width={848} height={640} flow="free">
      <List ref={view.list} cell={cell} gap={8} pad={[12, 8]} left={8} right={8} top={8} bottom={8} />
    </ListBox>
    <Row gap={12}>
      <Text>共获得：</Text>
      <Cell of={priceCell} ref={view.total} />
    </Row>
    <Button node={view.yes}>确定</Button>
  </Popup>
))
