import type { VehicleData } from '#game/base/data/bag/items'
import type { MsgHandlers } from '#game/base/msg/message'
import { ItemType } from '#game/base/util/def/Type'
import { VehicleTipMan } from '#game/play/master/vehicle/VehicleTipMan'
import { BagItemCell } from '../BagItemCell'
import { BagPageView } from '../BagPageView'

/** Vehicles change in windows of their own: the page is drawn when it is opened, at once. */
export class BagVehicleView extends BagPageView<VehicleData> {
  protected get kind() {
    return ItemType.Vehicle
  }

  override getHandlers(): MsgHandlers {
    return {}
  }

  override onOpen(): void {
    this.showItems()
  }
}

export class BagVehicleCell extends BagItemCell<VehicleData> {
  protected override tap(): void {
    VehicleTipMan.getIns().open({ vehicleData: this.data, from: 1 })
  }
}
