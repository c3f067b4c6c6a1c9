/*
 * Describes the window with the wave prizes to the UI manager, on level Z2 with the BgBlack show
 * type.
 */
import { UIExclude, UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { TrialRewardView } from './TrialRewardView'

export class TrialRewardMan extends SingleUIMan<TrialRewardView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'wild/trial/TrialReward',
      zIndex: UIZindex.Z2,
      exclude: UIExclude.E01,
      showType: UIShowType.BgBlack,
    }
  }
}
