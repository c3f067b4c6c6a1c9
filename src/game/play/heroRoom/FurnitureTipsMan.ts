/*
 * Sets up the window that describes one piece of furniture, and defines what it is opened with.
 * Without `from`, or with 0, FurnitureTipsView hides its buttons.
 */
import type { FurnitureData } from '#game/base/data/bag/items'
import { UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { FurnitureTipsView } from './furTips/FurnitureTipsView'

export interface FurnitureTipArgs {
  FurData: FurnitureData
  /** 1 from the bag, where something can be done with it. */
  from?: number
}

export class FurnitureTipsMan extends SingleUIMan<FurnitureTipsView> {
  override initUIInfo(): void {
    this.uiInfo = { prefab: 'heroRoom/FurnitureTips', zIndex: UIZindex.Z2, showType: UIShowType.BgBlack }
  }
}
