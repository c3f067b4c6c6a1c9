/*
 * Shows the bag's vehicles in the shared bag grid, with a message for none.
 */
import { prefab } from '#engine'
import { BagVehicleCell, BagVehicleView } from '#game/play/bag/vehicle/BagVehicleView'
import { BagGrid, itemIn } from '../../../bag/page'

export default prefab(BagVehicleView, view => (
  <BagGrid view={view} cell={itemIn(BagVehicleCell)} empty="还没有载具，先走两步" />
))
