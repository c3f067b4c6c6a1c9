import { prefab } from '#engine'
import { BagItemCell } from '#game/play/bag/BagItemCell'
import { BagBadgeView } from '#game/play/bag/badge/BagBadgeView'
import { BagGrid, itemIn } from '../../../bag/page'

export default prefab(BagBadgeView, view => (
  <BagGrid view={view} cell={itemIn(BagItemCell)} empty="还没有徽章，庄园的研究所会打" />
))
