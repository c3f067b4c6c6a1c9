import { UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { WorldBossResultView } from './WorldBossResultView'

/** The player has fought the boss. Nobody beats it: what counts is the damage. */
export class WorldBossResultMan extends SingleUIMan<WorldBossResultView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'wild/worldBoss/WorldBossResult',
      zIndex: UIZindex.Z2,
      topBar: false,
      bottomBar: false,
      soundName: 'open_shengli',
    }
  }
}
