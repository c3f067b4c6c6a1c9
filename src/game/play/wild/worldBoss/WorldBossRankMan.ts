/*
 * Sets up the window with the damage ranking, on layer Z2 while the boss window that opens it uses
 * Z1.
 */
import { UIExclude, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { WorldBossRankView } from './WorldBossRankView'

export class WorldBossRankMan extends SingleUIMan<WorldBossRankView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'wild/worldBoss/WorldBossRank',
      exclude: UIExclude.E01,
      zIndex: UIZindex.Z2,
      bottomBar: false,
    }
  }
}
