/*
 * Tells SingleUIMan how to open the view for raising a vehicle's star: which prefab, at depth Z2,
 * over a black background.
 */
import { UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { MasterVehicleUpstarView } from './MasterVehicleUpstarView'

export class MasterVehicleUpstarMan extends SingleUIMan<MasterVehicleUpstarView> {
  override initUIInfo(): void {
    this.uiInfo = { prefab: 'master/MasterVehicleUpStar', zIndex: UIZindex.Z2, showType: UIShowType.BgBlack }
  }
}
