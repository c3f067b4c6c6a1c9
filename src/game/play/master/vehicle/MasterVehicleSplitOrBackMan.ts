/*
 * Tells SingleUIMan how to open the view for splitting or returning vehicles: which prefab, at
 * depth Z2, over a black background.
 */
import { UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { MasterVehicleSplitOrBackView } from './MasterVehicleSplitOrBackView'

export class MasterVehicleSplitOrBackMan extends SingleUIMan<MasterVehicleSplitOrBackView> {
  override initUIInfo(): void {
    this.uiInfo = { prefab: 'master/MasterVehicleSplitOrBack', zIndex: UIZindex.Z2, showType: UIShowType.BgBlack }
  }
}
