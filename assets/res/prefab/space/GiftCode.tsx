/*
 * Lays out the gift code popup: one input and a confirm button, both bound to fields of the view.
 */
import { prefab } from '#engine'
import { GiftCodeView } from '#game/play/space/giftCode/GiftCodeView'
import { Button, CloseHint, Input, Popup } from '#kit'

export default prefab(GiftCodeView, view => (
  <Popup title="兑换码" width={760} gap={36}>
    <Input ref={view.input} placeholder="请输入兑换码" maxLength={100} width={600} />
    <Button node={view.btnYes}>确定</Button>
    <CloseHint />
  </Popup>
))
