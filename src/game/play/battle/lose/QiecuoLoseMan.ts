/*
 * Describes the window for a lost fight for fun, its prefab, layer and sound, while the view class
 * it shares with the winner's side supplies the behaviour.
 */
import { UIExclude, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { QiecuoResultView } from '../over/QiecuoResultView'

/** The player has lost a fight for fun. */
export class QiecuoLoseMan extends SingleUIMan<QiecuoResultView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'battle/lose/QiecuoLose',
      zIndex: UIZindex.Z2,
      exclude: UIExclude.E01,
      topBar: false,
      bottomBar: false,
      soundName: 'open_shibai',
    }
  }
}
