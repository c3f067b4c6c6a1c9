import { UIExclude, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { RankElementTempleView } from './RankElementTempleView'

/** Who came furthest in each room of the element temple. */
export class RankElementTempleMan extends SingleUIMan<RankElementTempleView> {
  override initUIInfo(): void {
    this.uiInfo = { prefab: 'rank/RankElementTemple', exclude: UIExclude.E01, zIndex: UIZindex.Z2, bottomBar: false }
  }
}
