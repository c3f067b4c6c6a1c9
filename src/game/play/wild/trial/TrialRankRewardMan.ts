/*
 * Describes the window with the prizes for places, on level Z2 with the BgBlack show type. It is
 * opened with a function id.
 */
import { UIExclude, UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { TrialRankRewardView } from './TrialRankRewardView'

export class TrialRankRewardMan extends SingleUIMan<TrialRankRewardView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'wild/trial/TrialRankReward',
      zIndex: UIZindex.Z2,
      exclude: UIExclude.E01,
      showType: UIShowType.BgBlack,
    }
  }
}
