import { UIExclude, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { FindSweetMapWinView } from './FindSweetMapWinView'

/** The player has won a checkpoint of the journey after scents. */
export class FindSweetMapWinMan extends SingleUIMan<FindSweetMapWinView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'battle/win/FindSweetMapWin',
      zIndex: UIZindex.Z2,
      exclude: UIExclude.E01,
      topBar: false,
      bottomBar: false,
      soundName: 'open_shengli',
    }
  }
}
