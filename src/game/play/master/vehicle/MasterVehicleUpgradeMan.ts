/*
 * Tells SingleUIMan how to open the view for enhancing a vehicle: which prefab, at depth Z2, over
 * a black background.
 */
import { UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { MasterVehicleUpgradeView } from './MasterVehicleUpgradeView'

export class MasterVehicleUpgradeMan extends SingleUIMan<MasterVehicleUpgradeView> {
  override initUIInfo(): void {
    this.uiInfo = { prefab: 'master/MasterVehicleUpgrade', zIndex: UIZindex.Z2, showType: UIShowType.BgBlack }
  }
}
