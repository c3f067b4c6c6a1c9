/*
 * Configures the single window of the main story's ranking: its prefab, its exclude setting, its
 * layer, and no bottom bar.
 */
import { UIExclude, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { RankZhuXianView } from './RankZhuXianView'

/** Who came furthest in the main story. */
export class RankZhuXianMan extends SingleUIMan<RankZhuXianView> {
  override initUIInfo(): void {
    this.uiInfo = { prefab: 'rank/RankZhuXian', exclude: UIExclude.E01, zIndex: UIZindex.Z2, bottomBar: false }
  }
}
