import { UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { BattleWinView } from './BattleWinView'

/** The player has won a fight against the game. */
export class BattleWinMan extends SingleUIMan<BattleWinView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'battle/win/BattleWin',
      zIndex: UIZindex.Z2,
      topBar: false,
      bottomBar: false,
      soundName: 'open_shengli',
    }
  }
}
