/*
 * Shows the bag's treasures in the shared bag grid, with a message for none.
 */
import { prefab } from '#engine'
import { BagTreasureCell, BagTreasureView } from '#game/play/bag/treasure/BagTreasureView'
import { BagGrid, itemIn } from '../../../bag/page'

export default prefab(BagTreasureView, view => (
  <BagGrid view={view} cell={itemIn(BagTreasureCell)} empty="还没有宝物" />
))
