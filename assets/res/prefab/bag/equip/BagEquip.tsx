import { prefab } from '#engine'
import { BagItemCell } from '#game/play/bag/BagItemCell'
import { BagEquipView } from '#game/play/bag/equip/BagEquipView'
import { BagGrid, itemIn } from '../../../bag/page'

export default prefab(BagEquipView, view => <BagGrid view={view} cell={itemIn(BagItemCell)} empty="还没有多余的装备" />)
