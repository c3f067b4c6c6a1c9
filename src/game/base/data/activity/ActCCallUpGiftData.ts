/*
 * Answers, for each hero promotion, which star gifts are unlocked, claimed or bought. `init` and
 * `onClose` replace `list` with what the shared helpers return, and the queries find their record
 * in it by `funcId`. Gift rows come from the tables, matched by the record's `configTid`.
 */
import { TplType } from '#game/base/tpl/TplType'
import { Game } from '#game/Game'
import type { StarGiftRecord } from '#game/play/activity/upCallPoster/messages'
import { buyState, FreeState, type HeroLook, lookAt } from './heroGifts'
import { checkAddActivity, checkDeleteActivity, getActivity } from './records'

const TAG = '英雄上新专属礼包'

/** Gifts for raising the stars of the promoted heroes. */
export class ActCCallUpGiftData {
  list: StarGiftRecord[] = []

  init({ heroStarUpGiftActivity }: { heroStarUpGiftActivity: StarGiftRecord }): void {
    this.list = checkAddActivity(this.list, heroStarUpGiftActivity)
  }

  onClose({ funcIds }: { funcIds: readonly number[] }): void {
    this.list = checkDeleteActivity(this.list, funcIds)
  }

  getActivity(funcId: number): StarGiftRecord | null {
    return getActivity(this.list, funcId)
  }

  getTplDatas(funcId: number) {
    const record = this.getActivity(funcId)
    return record ? Game.tpl.getInfo(TplType.heroUpStarGift, null, { cid: record.base.configTid }) : []
  }

  isComplete(funcId: number, tid: number): boolean {
    return !!this.getActivity(funcId)?.availableGet[tid]
  }

  /** A member of `FreeState`. */
  getFreeState(funcId: number, tid: number): number {
    // Also guards the next line: a gift is complete only if the record exists, so the `!` there
    // holds.
    if (!this.isComplete(funcId, tid)) return FreeState.Locked
    return this.getActivity(funcId)!.getRecords.includes(tid) ? FreeState.Claimed : FreeState.Ready
  }

  getGiftBuyTime(funcId: number, tid: number): number {
    return this.getActivity(funcId)?.buyRecords[tid] ?? 0
  }

  /** A member of `BuyState`. */
  getGiftBuyState(funcId: number, tid: number): number {
    const row = Game.tpl.getInfo(TplType.heroUpStarGift, tid)
    return buyState(this.isComplete(funcId, tid), row, this.getGiftBuyTime(funcId, tid))
  }

  isAnyThingToGet(funcId: number): boolean {
    const record = this.getActivity(funcId)
    if (!record) return false
    // `Object.entries` yields keys as strings, while `getRecords` holds numbers; without `Number`
    // no claim would be found. Paid gifts that could be bought don't count.
    return Object.entries(record.availableGet).some(([tid, met]) => met && !record.getRecords.includes(Number(tid)))
  }

  /** How the window looks; null, and an error, when the tables don't say. */
  getUsePageData(funcId: number, cid: number): HeroLook | null {
    const [page, bg] = Game.data.heroCallData.heroUp.getUsePageData(funcId, cid)
    const [first] = Game.tpl.getInfo(TplType.heroUpStarGift, null, { cid })
    // Names the first gap in the order page, background, gift. Null means that all three were
    // found, which the `!` on `first` and `bg` relies on.
    const missing = !page ? '没有找到版面配置' : !bg ? '没有找到版面背景配置' : !first ? '没有找到礼包配置' : null
    if (!missing) return lookAt(TAG, first!, bg!)
    // Throws when `kvcfg.debug` is set, so callers get null only in a release.
    Game.error(TAG, missing)
    return null
  }
}
