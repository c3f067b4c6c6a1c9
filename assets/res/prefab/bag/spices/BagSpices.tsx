import { prefab } from '#engine'
import { BagItemCell } from '#game/play/bag/BagItemCell'
import { BagSpicesView } from '#game/play/bag/spices/BagSpicesView'
import { BagGrid, itemIn } from '../../../bag/page'

export default prefab(BagSpicesView, view => (
  <BagGrid view={view} cell={itemIn(BagItemCell)} empty="香料罐空空的，去制坊磨一点" />
))
