/*
 * Lays out the popup for resetting a spirit: the materials that come back, the price, and the
 * button, each bound to a field of the view.
 */
import { prefab } from '#engine'
import { SpiritResetView } from '#game/play/bag/spirit/SpiritResetView'
import { Button, Cell, CloseHint, costCell, FullList, ListBox, namedItemCell, Popup, Text } from '#kit'

const WIDTH = 720

export default prefab(SpiritResetView, view => (
  <Popup title="灵器重置" width={WIDTH + 112}>
    <Text>灵器重置，100%返还升星材料</Text>
    <ListBox width={WIDTH} pad={24}>
      <FullList ref={view.list} cell={namedItemCell} gap={24} />
    </ListBox>
    <Cell of={costCell} ref={view.coin} />
    <Button node={view.btnReset}>重置</Button>
    <CloseHint />
  </Popup>
))
