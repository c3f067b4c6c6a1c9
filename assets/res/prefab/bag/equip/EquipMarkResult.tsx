/*
 * Shows the item after a successful print. The title sticks out 36 above the popup, and the top
 * padding of 112 keeps the item clear of it.
 */
import { prefab } from '#engine'
import { EquipMarkResultView } from '#game/play/bag/equip/EquipMarkResultView'
import { CloseHint, ItemSpot, Popup, SuccessTitle } from '#kit'

export default prefab(EquipMarkResultView, view => (
  <Popup width={640} pad={[112, 56, 72, 56]}>
    <SuccessTitle title="拓印成功" top={-36} centerX={0} />
    <ItemSpot node={view.ctn} size={200} />
    <CloseHint />
  </Popup>
))
