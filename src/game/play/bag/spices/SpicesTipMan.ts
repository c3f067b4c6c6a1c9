import { UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { SpicesTipView } from './SpicesTipView'

/** Tells about a spice, and leads to all that can be done with it. */
export class SpicesTipMan extends SingleUIMan<SpicesTipView> {
  override initUIInfo(): void {
    this.uiInfo = { prefab: 'bag/spices/SpicesTip', zIndex: UIZindex.Z2, showType: UIShowType.BgBlack }
  }
}
