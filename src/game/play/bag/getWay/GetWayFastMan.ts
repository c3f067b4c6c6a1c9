import { UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { GetWayFastView } from './GetWayFastView'

/** Where an item comes from, with what settles the need on the spot. */
export class GetWayFastMan extends SingleUIMan<GetWayFastView> {
  override initUIInfo(): void {
    this.uiInfo = { prefab: 'bag/GetWayFast', zIndex: UIZindex.Z2, showType: UIShowType.BgBlack }
  }
}
