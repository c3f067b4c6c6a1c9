import { prefab, use } from '#engine'
import { HoldDownClick } from '#game/base/ui/comp/HoldDownClick'
import { MasterVehicleCell } from '#game/play/master/vehicle/MasterVehicleCell'
import { Area, Frame, ItemSpot } from '#kit'

/** One of the player's vehicles, to be chosen. */
export const vehicleCell = prefab(MasterVehicleCell, view => (
  <Area width={152} height={152} add={[use(HoldDownClick)]}>
    <ItemSpot node={view.ctn} />
    <Frame node={view.chosen} frame="tick" right={0} bottom={0} />
  </Area>
))
