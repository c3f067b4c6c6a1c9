import type { FurnitureData } from '#game/base/data/bag/items'
import type { MsgHandlers } from '#game/base/msg/message'
import { ItemType } from '#game/base/util/def/Type'
import { FurnitureTipsMan } from '#game/play/heroRoom/FurnitureTipsMan'
import { BagItemCell } from '../BagItemCell'
import { BagPageView } from '../BagPageView'

/** Furniture that stands in no room. It is drawn when the page is opened. */
export class BagFurView extends BagPageView<FurnitureData> {
  protected get kind() {
    return ItemType.Furniture
  }

  override getHandlers(): MsgHandlers {
    return {}
  }
}

export class BagFurCell extends BagItemCell<FurnitureData> {
  protected override openTip(): void {
    FurnitureTipsMan.getIns().open({ FurData: this.data, from: 1 })
  }
}
