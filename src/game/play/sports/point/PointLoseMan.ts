/*
 * Describes the arena's defeat window: a second-layer prefab without top or bottom bar, opened
 * with its own sound.
 */
import { UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { PointLoseView } from './PointLoseView'

export class PointLoseMan extends SingleUIMan<PointLoseView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'sports/PointLose',
      zIndex: UIZindex.Z2,
      topBar: false,
      bottomBar: false,
      soundName: 'open_shibai',
    }
  }
}
