/*
 * Tells SingleUIMan how to open the vehicle filter: which prefab, at depth Z2, over a black
 * background.
 */
import { UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { MasterVehicleFilterView } from './MasterVehicleFilterView'

export class MasterVehicleFilterMan extends SingleUIMan<MasterVehicleFilterView> {
  override initUIInfo(): void {
    this.uiInfo = { prefab: 'master/MasterVehicleFilter', zIndex: UIZindex.Z2, showType: UIShowType.BgBlack }
  }
}
