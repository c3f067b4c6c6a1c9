/*
 * Fills the shared bag grid with item cells for furniture and supplies the empty text.
 */
import { prefab } from '#engine'
import { BagFurCell, BagFurView } from '#game/play/bag/furniture/BagFurView'
import { BagGrid, itemIn } from '../../../bag/page'

export default prefab(BagFurView, view => (
  <BagGrid view={view} cell={itemIn(BagFurCell)} empty="没有闲着的家具，都搬进屋里了" />
))
