/*
 * Describes the window for choosing a treasure's hero to the UI manager: prefab, layer, black
 * background and a destroy delay of 0.
 */
import { UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { TreasureChangeView } from './TreasureChangeView'

/** One more hero for a treasure. */
export class TreasureChangeMan extends SingleUIMan<TreasureChangeView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'bag/treasure/TreasureChange',
      zIndex: UIZindex.Z2,
      showType: UIShowType.BgBlack,
      destroyDelay: 0,
    }
  }
}
