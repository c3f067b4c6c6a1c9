/*
 * Ties VehicleTipView to its prefab and shows it at depth Z2 with the BgBlack kind of background.
 */
import { UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { VehicleTipView } from './VehicleTipView'

export class VehicleTipMan extends SingleUIMan<VehicleTipView> {
  override initUIInfo(): void {
    this.uiInfo = { prefab: 'master/VehicleTip', zIndex: UIZindex.Z2, showType: UIShowType.BgBlack }
  }
}
