/*
 * Fills the shared bag grid with item cells for spices and supplies the empty text.
 */
import { prefab } from '#engine'
import { BagSpicesCell, BagSpicesView } from '#game/play/bag/spices/BagSpicesView'
import { BagGrid, itemIn } from '../../../bag/page'

export default prefab(BagSpicesView, view => (
  <BagGrid view={view} cell={itemIn(BagSpicesCell)} empty="香料罐空空的，去制坊磨一点" />
))
