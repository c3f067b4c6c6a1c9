/*
 * Describes the window that confirms a change of treasure to the UI manager: prefab, layer, black
 * background and a destroy delay of 0.
 */
import { UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { TreasureReplaceView } from './TreasureReplaceView'

/** Asks whether a hero may change its treasure. */
export class TreasureReplaceMan extends SingleUIMan<TreasureReplaceView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'bag/treasure/TreasureReplace',
      zIndex: UIZindex.Z2,
      showType: UIShowType.BgBlack,
      destroyDelay: 0,
    }
  }
}
