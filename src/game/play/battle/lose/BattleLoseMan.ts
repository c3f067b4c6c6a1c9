import { UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { BattleLoseView } from './BattleLoseView'

/** The player has lost a fight against the game. */
export class BattleLoseMan extends SingleUIMan<BattleLoseView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'battle/lose/BattleLose',
      zIndex: UIZindex.Z2,
      topBar: false,
      bottomBar: false,
      soundName: 'open_shibai',
    }
  }
}
