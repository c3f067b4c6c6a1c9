/*
 * Describes the arena's victory window: a second-layer prefab without top or bottom bar, opened
 * with its own sound.
 */
import { UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { PointWinView } from './PointWinView'

export class PointWinMan extends SingleUIMan<PointWinView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'sports/PointWin',
      zIndex: UIZindex.Z2,
      topBar: false,
      bottomBar: false,
      soundName: 'open_shengli',
    }
  }
}
