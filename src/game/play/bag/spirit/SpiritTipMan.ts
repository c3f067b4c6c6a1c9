import { UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { SpiritTipView } from './SpiritTipView'

/** Tells about a spirit, and leads to all that can be done with it. */
export class SpiritTipMan extends SingleUIMan<SpiritTipView> {
  override initUIInfo(): void {
    this.uiInfo = { prefab: 'bag/spirit/SpiritTip', zIndex: UIZindex.Z2, showType: UIShowType.BgBlack }
  }
}
