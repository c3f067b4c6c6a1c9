/*
 * Describes the popup of place rewards, which several activities can share because the caller
 * passes the funcId when opening it.
 */
import { UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { ActCRankRewardView } from './ActCRankRewardView'

/** What an activity gives for each place. */
export class ActCRankRewardMan extends SingleUIMan<ActCRankRewardView> {
  override initUIInfo(): void {
    this.uiInfo = { prefab: 'activity/rankReward', zIndex: UIZindex.Z1, showType: UIShowType.BgBlack }
  }
}
