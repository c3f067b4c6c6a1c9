/*
 * Sets up the window for a won friendly fight: its prefab, layer and sound, with both bars off;
 * its view comes from the folder of fight results.
 */
import { UIExclude, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { QiecuoResultView } from '../over/QiecuoResultView'

/** The player has won a fight for fun. */
export class QiecuoWinMan extends SingleUIMan<QiecuoResultView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'battle/win/QiecuoWin',
      zIndex: UIZindex.Z2,
      exclude: UIExclude.E01,
      topBar: false,
      bottomBar: false,
      soundName: 'open_shengli',
    }
  }
}
