/*
 * Describes the window of BattleDebugView to the UI layer: on Z2, excluded by E01, with no show
 * type and a destroyDelay of -1.
 */
import { UIExclude, UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { BattleDebugView } from './BattleDebugView'

/** Lets developers slow down, hold and rewind a fight. */
export class BattleDebugMan extends SingleUIMan<BattleDebugView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'battle/BattleDebug',
      zIndex: UIZindex.Z2,
      exclude: UIExclude.E01,
      showType: UIShowType.None,
      destroyDelay: -1,
    }
  }
}
