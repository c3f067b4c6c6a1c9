/*
 * Configures the single confirmation window: its prefab, its layer, a black background, and no
 * closing by touching that background.
 */
import { UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { TipBoxView } from './TipBoxView'

/** A question that shows what comes back. */
export class TipBoxMan extends SingleUIMan<TipBoxView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'resonateTree/TipBox',
      zIndex: UIZindex.Z2,
      showType: UIShowType.BgBlack,
      bgClose: false,
    }
  }
}
