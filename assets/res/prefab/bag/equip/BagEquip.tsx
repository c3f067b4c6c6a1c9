/*
 * Fills the shared bag grid with item cells for equipment and supplies the empty text.
 */
import { prefab } from '#engine'
import { BagEquipCell, BagEquipView } from '#game/play/bag/equip/BagEquipView'
import { BagGrid, itemIn } from '../../../bag/page'

export default prefab(BagEquipView, view => (
  <BagGrid view={view} cell={itemIn(BagEquipCell)} empty="还没有多余的装备" />
))
