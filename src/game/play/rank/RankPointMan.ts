/*
 * Names the prefab and layer of the points ranking, which opens without the bottom bar.
 */
import { UIExclude, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { RankPointView } from './RankPointView'

export class RankPointMan extends SingleUIMan<RankPointView> {
  override initUIInfo(): void {
    this.uiInfo = { prefab: 'rank/RankPoint', exclude: UIExclude.E01, zIndex: UIZindex.Z2, bottomBar: false }
  }
}
