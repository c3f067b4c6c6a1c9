/*
 * Names the prefab and the layer with which the power ranking opens, and does without the bottom
 * bar.
 */
import { UIExclude, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { RankCpView } from './RankCpView'

/** Who is strongest, altogether and by camp. */
export class RankCpMan extends SingleUIMan<RankCpView> {
  override initUIInfo(): void {
    this.uiInfo = { prefab: 'rank/RankCp', exclude: UIExclude.E01, zIndex: UIZindex.Z2, bottomBar: false }
  }
}
