/*
 * Shows the lists of hall entry 1004 in tabs with red dots of their own.
 */
import { DotType } from '#game/base/util/def/DotType'
import { FuncId } from '#game/base/util/def/FuncId'
import { TrialRankRewardMan } from '../wild/trial/TrialRankRewardMan'
import { RankTabsView } from './RankTabsView'

export class RankElementTempleView extends RankTabsView {
  protected readonly bigRankId = 1004
  protected override readonly tabDots = DotType.RankType1Tower0

  /** Places are rewarded here, each week. */
  protected override showRewards(): void {
    // The id of the list is not passed on, so each tab opens the same rewards.
    TrialRankRewardMan.getIns().open(FuncId.ElementTemple)
  }
}
