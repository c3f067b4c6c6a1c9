/*
 * Fills the shared bag grid with item cells for badges and supplies the text for an empty page.
 */
import { prefab } from '#engine'
import { BagBadgeCell, BagBadgeView } from '#game/play/bag/badge/BagBadgeView'
import { BagGrid, itemIn } from '../../../bag/page'

export default prefab(BagBadgeView, view => (
  <BagGrid view={view} cell={itemIn(BagBadgeCell)} empty="还没有徽章，去集市转转吧" />
))
