import { UIExclude, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { RankWildLarderView } from './RankWildLarderView'

/** Who won the most stars on the journey after scents. */
export class RankWildLarderMan extends SingleUIMan<RankWildLarderView> {
  override initUIInfo(): void {
    this.uiInfo = { prefab: 'rank/RankWildLarder', exclude: UIExclude.E01, zIndex: UIZindex.Z2, bottomBar: false }
  }
}
