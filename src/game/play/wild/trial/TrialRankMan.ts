/*
 * Describes the ranking window to the UI manager, on level Z1 and without the bottom bar.
 */
import { UIExclude, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { TrialRankView } from './TrialRankView'

export class TrialRankMan extends SingleUIMan<TrialRankView> {
  override initUIInfo(): void {
    this.uiInfo = { prefab: 'wild/trial/TrialRank', zIndex: UIZindex.Z1, exclude: UIExclude.E01, bottomBar: false }
  }
}
