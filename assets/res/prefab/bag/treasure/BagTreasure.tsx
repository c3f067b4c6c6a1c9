import { prefab } from '#engine'
import { BagItemCell } from '#game/play/bag/BagItemCell'
import { BagTreasureView } from '#game/play/bag/treasure/BagTreasureView'
import { BagGrid, itemIn } from '../../../bag/page'

export default prefab(BagTreasureView, view => <BagGrid view={view} cell={itemIn(BagItemCell)} empty="还没有宝物" />)
