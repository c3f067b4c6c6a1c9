/*
 * Names the prefab and layer of the manor ranking, which opens without the bottom bar.
 */
import { UIExclude, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { RankManorView } from './RankManorView'

/** Whose manor is the largest. */
export class RankManorMan extends SingleUIMan<RankManorView> {
  override initUIInfo(): void {
    this.uiInfo = { prefab: 'rank/RankManor', exclude: UIExclude.E01, zIndex: UIZindex.Z2, bottomBar: false }
  }
}
