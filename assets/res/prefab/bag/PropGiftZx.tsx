/*
 * Lays out the choose-your-own gift popup using the shared choosing cell, with a count text and a
 * confirm button.
 */
import { prefab } from '#engine'
import { PropGiftZxView } from '#game/play/bag/prop/PropGiftZxView'
import { Button, CloseHint, List, ListBox, Popup, Text } from '#kit'
import { chooseOrLookCell, LIST } from '../../bag/choose'

/**
 * The explicit height comes after the LIST spread so that 600 takes effect.
 */
export default prefab(PropGiftZxView, view => (
  <Popup title="自选礼包" width={848}>
    <ListBox>
      <List ref={view.list} center={view.autoCenter} cell={chooseOrLookCell} {...LIST} height={600} />
    </ListBox>
    <Text ref={view.labNum} look="note" />
    <Button ref={view.btnSure}>确定</Button>
    <CloseHint />
  </Popup>
))
