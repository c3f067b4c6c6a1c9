import { UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { STOHeroCheapTipView } from './STOHeroCheapTipView'

/** Tells what the wished fragment in a gift is. */
export class STOHeroCheapTipMan extends SingleUIMan<STOHeroCheapTipView> {
  override initUIInfo(): void {
    this.uiInfo = { prefab: 'store/HeroCheapTip', zIndex: UIZindex.Z2, showType: UIShowType.BgBlack }
  }
}
