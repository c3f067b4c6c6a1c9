/*
 * Registers the FragBatchUse prefab, where the player picks how many merges to make, on layer Z2
 * with the BgBlack show type.
 */
import { UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { FragBatchUseView } from './FragBatchUseView'

/** Merges fragments several times at once. */
export class FragBatchUseMan extends SingleUIMan<FragBatchUseView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'bag/frag/FragBatchUse',
      zIndex: UIZindex.Z2,
      showType: UIShowType.BgBlack,
    }
  }
}
