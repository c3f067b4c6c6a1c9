/*
 * Lays out the popup that lists what a spirit gives when broken down, above a danger button; the
 * view receives the list and the button's node.
 */
import { prefab } from '#engine'
import { SpiritDecomposedView } from '#game/play/bag/spirit/SpiritDecomposedView'
import { Button, CloseHint, FullList, ListBox, namedItemCell, Popup, Text } from '#kit'

const WIDTH = 720

export default prefab(SpiritDecomposedView, view => (
  <Popup title="灵器分解" width={WIDTH + 112}>
    <Text>分解获得：</Text>
    <ListBox width={WIDTH} pad={24}>
      <FullList ref={view.list} cell={namedItemCell} gap={24} />
    </ListBox>
    <Button node={view.btnDecompose} kind="danger">
      分解
    </Button>
    <CloseHint />
  </Popup>
))
