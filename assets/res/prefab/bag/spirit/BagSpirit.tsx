/*
 * Shows the bag's spirits in the shared bag grid, with a message for none.
 */
import { prefab } from '#engine'
import { BagSpiritCell, BagSpiritView } from '#game/play/bag/spirit/BagSpiritView'
import { BagGrid, itemIn } from '../../../bag/page'

export default prefab(BagSpiritView, view => <BagGrid view={view} cell={itemIn(BagSpiritCell)} empty="还没有灵器" />)
