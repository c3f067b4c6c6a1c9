/*
 * Holds the records of the ranking activities and leads from a `funcId` to its rewards: record,
 * then `configTid`, then group, then the reward rows of that group.
 */
import { TplType } from '#game/base/tpl/TplType'
import { Game } from '#game/Game'
import type { ActivityRecord } from '#game/play/activity/messages'
import { groupIn } from './ActCNorShopData'
import { checkDeleteActivity, getActivity } from './records'

/** Activities that reward players by their place. */
export class ActCRankData {
  rankActivityList: ActivityRecord[] = []

  init({ list }: { list: ActivityRecord[] }): void {
    // Replaces the whole list, so an activity that isn't in the new one is gone.
    this.rankActivityList = list
  }

  onClose({ funcIds }: { funcIds: readonly number[] }): void {
    this.rankActivityList = checkDeleteActivity(this.rankActivityList, funcIds)
  }

  getRankActivity(funcId: number): ActivityRecord | null {
    return getActivity(this.rankActivityList, funcId)
  }

  getGroup(funcId: number): number | null {
    const record = this.getRankActivity(funcId)
    return record && groupIn(TplType.NorRankActicityBase, record.base.configTid)
  }

  getRankReward(funcId: number) {
    const group = this.getGroup(funcId)
    // Compares with null so that a group of 0 would still be looked up.
    return group === null ? [] : Game.tpl.getInfo(TplType.NorRankActicityReward, null, { group })
  }
}
