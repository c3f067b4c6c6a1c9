/*
 * Names the prefab and layer of the guild ranking, which opens without the bottom bar.
 */
import { UIExclude, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { RankGuildView } from './RankGuildView'

export class RankGuildMan extends SingleUIMan<RankGuildView> {
  override initUIInfo(): void {
    this.uiInfo = { prefab: 'rank/RankGuild', exclude: UIExclude.E01, zIndex: UIZindex.Z2, bottomBar: false }
  }
}
