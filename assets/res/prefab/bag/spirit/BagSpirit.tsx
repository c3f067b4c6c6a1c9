import { prefab } from '#engine'
import { BagItemCell } from '#game/play/bag/BagItemCell'
import { BagSpiritView } from '#game/play/bag/spirit/BagSpiritView'
import { BagGrid, itemIn } from '../../../bag/page'

export default prefab(BagSpiritView, view => <BagGrid view={view} cell={itemIn(BagItemCell)} empty="还没有灵器" />)
