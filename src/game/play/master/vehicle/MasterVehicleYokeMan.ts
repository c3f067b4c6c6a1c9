/*
 * Tells SingleUIMan how to open the vehicle collection: which prefab, at depth Z2, over a black
 * background.
 */
import { UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { MasterVehicleYokeView } from './MasterVehicleYokeView'

export class MasterVehicleYokeMan extends SingleUIMan<MasterVehicleYokeView> {
  override initUIInfo(): void {
    this.uiInfo = { prefab: 'master/MasterVehicleYoke', zIndex: UIZindex.Z2, showType: UIShowType.BgBlack }
  }
}
