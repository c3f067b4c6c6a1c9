/*
 * Configures the single window of the tower ranking: its prefab, its exclude setting, its layer,
 * and no bottom bar.
 */
import { UIExclude, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { RankTowerView } from './RankTowerView'

/** Who climbed highest in the larder temple. */
export class RankTowerMan extends SingleUIMan<RankTowerView> {
  override initUIInfo(): void {
    this.uiInfo = { prefab: 'rank/RankTower', exclude: UIExclude.E01, zIndex: UIZindex.Z2, bottomBar: false }
  }
}
