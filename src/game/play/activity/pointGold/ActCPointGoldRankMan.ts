/*
 * Supplies the prefab and display settings of the point-gold ranking window; the rest of its
 * handling is inherited from `SingleUIMan`.
 */
import { UIExclude, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { ActCPointGoldRankView } from './ActCPointGoldRankView'

export class ActCPointGoldRankMan extends SingleUIMan<ActCPointGoldRankView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'activity/pointGold/pointGoldRank',
      exclude: UIExclude.E01,
      zIndex: UIZindex.Z2,
      bottomBar: false,
    }
  }
}
