/*
 * Lets the player choose one hero's fragments from a list and confirm. The list takes its measures
 * from the shared LIST, and its centring comes from the view.
 */
import { prefab } from '#engine'
import { FragGiftZxView } from '#game/play/bag/frag/FragGiftZxView'
import { Button, CloseHint, List, ListBox, Popup, Text } from '#kit'
import { chooseResultCell, LIST } from '../../../bag/choose'

export default prefab(FragGiftZxView, view => (
  <Popup title="自选碎片" width={848}>
    <ListBox>
      <List ref={view.list} center={view.autoCenter} cell={chooseResultCell} {...LIST} />
    </ListBox>
    <Text look="note">请从以上选择一个食灵</Text>
    <Button ref={view.btnSure}>确定</Button>
    <CloseHint />
  </Popup>
))
