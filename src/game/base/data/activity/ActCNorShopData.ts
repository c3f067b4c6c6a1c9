/*
 * Keeps the records of running shop activities and answers questions about one of them by its
 * `funcId`. `init` merges in one record at a time and `onClose` drops the closed ones, while the
 * getters look the record up anew on each call.
 */
import { TplType } from '#game/base/tpl/TplType'
import { Game } from '#game/Game'
import type { ShopActivityRecord } from '#game/play/activity/messages'
import { checkAddActivity, checkDeleteActivity, getActivity } from './records'

/** Shops that are open for a while. */
export class ActCNorShopData {
  shopActivityList: ShopActivityRecord[] = []

  init({ activity }: { activity: ShopActivityRecord }): void {
    // A second record with the same `funcId` takes the first one's place, so the purchase counts
    // are replaced with it.
    this.shopActivityList = checkAddActivity(this.shopActivityList, activity)
  }

  onClose({ funcIds }: { funcIds: readonly number[] }): void {
    this.shopActivityList = checkDeleteActivity(this.shopActivityList, funcIds)
  }

  getStopActivity(funcId: number): ShopActivityRecord | null {
    return getActivity(this.shopActivityList, funcId)
  }

  /** Which goods it sells. */
  getGroup(funcId: number): number | null {
    const record = this.getStopActivity(funcId)
    return record && groupIn(TplType.NorShopActicityBase, record.base.configTid)
  }

  getButRecords(funcId: number, tid: number): number {
    return this.getStopActivity(funcId)?.buyRecords[tid] ?? 0
  }

  getLeftTime(funcId: number): number {
    const record = this.getStopActivity(funcId)
    // Goes below 0 when `endTime` has passed but the record is still here: 5000 against a
    // `nowTime` of 6000 gives -1000.
    return record ? record.base.endTime - Game.data.server.nowTime : 0
  }
}

export function groupIn(
  table: typeof TplType.NorShopActicityBase | typeof TplType.NorRankActicityBase,
  configTid: number,
): number | null {
  // A missing row is logged and gives null, the same answer that `getGroup` gives without a
  // record.
  const row = Game.tpl.getInfo(table, configTid)
  if (!row) Game.error('限时商店活动', `未找到对应的配置：${configTid}`)
  return row?.group ?? null
}
