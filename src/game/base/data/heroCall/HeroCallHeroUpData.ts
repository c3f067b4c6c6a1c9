/*
 * Keeps one server record for each running activity, keyed by `funcId`, and answers questions
 * about it by joining that record with the template tables. Records enter through `init` and
 * `initAll` and leave through `onClose`. The record's `configTid` picks the call and guarantee
 * rows; the call row of type 1 leads on to the hero, the daily diamond limit and the progress
 * gifts. Nothing derived is stored, so a replaced record counts from the next question on.
 */
import { TplType } from '#game/base/tpl/TplType'
import { FuncId } from '#game/base/util/def/FuncId'
import { Game } from '#game/Game'
import type { UpCallRecord } from '#game/play/heroCall/messages'
import type { HeroRow } from '../rows/heroes'
import type { HeroUpCallRow } from './rows'

/** Calls of a round, which the progress boxes stand along. */
const ROUND = 100

/**
 * The fallback of `getUsePage`, for activities without a row in the page table.
 */
const usualPages: Readonly<Record<number, string>> = {
  [FuncId.HeroUpHeroCall]: 'upCall',
  [FuncId.HeroUpHeroCallEx]: 'upCall',
  [FuncId.HeroUpPoster]: 'upcallPoster',
  [FuncId.HeroUpPosterEx]: 'upcallPoster',
  [FuncId.HeroUpLimitShop]: 'callUpShop',
  [FuncId.HeroUpLimitShopEx]: 'callUpShop',
  [FuncId.HeroUpStarGift]: 'callUpGift',
  [FuncId.HeroUpStarGiftEx]: 'callUpGift',
}

/** The running calls for a hero of the week. Ask `getActivity` first: all else needs the record. */
export class HeroCallHeroUpData {
  data: UpCallRecord[] = []

  /**
   * Replaces the whole record at its old position, or appends it, so a `funcId` never gets a
   * second entry here.
   */
  init(record: UpCallRecord): void {
    const index = this.data.findIndex(({ base }) => base.funcId === record.base.funcId)
    if (index < 0) this.data.push(record)
    else this.data[index] = record
  }

  /**
   * Merges: activities that the list doesn't mention stay until `onClose` names them.
   */
  initAll({ list }: { list: UpCallRecord[] }): void {
    for (const record of list) this.init(record)
  }

  onClose({ funcIds }: { funcIds: number[] }): void {
    this.data = this.data.filter(({ base }) => !funcIds.includes(base.funcId))
  }

  getActivity(funcId: number): UpCallRecord | null {
    return this.data.find(({ base }) => base.funcId === funcId) ?? null
  }

  /**
   * The `!` checks nothing at run time: without a record this returns null, and the caller's next
   * property access throws.
   */
  private of(funcId: number): UpCallRecord {
    return this.getActivity(funcId)!
  }

  getHeroCallTpl(funcId: number, type: number): HeroUpCallRow {
    // The pair of configuration and type selects the row; should several match, the first one
    // counts.
    return Game.tpl.getInfo(TplType.heroUpHeroCall, null, { cid: this.of(funcId).base.configTid, type })[0]!
  }

  getHeroTpl(funcId: number): HeroRow {
    return Game.tpl.getInfo(TplType.Hero, this.getHeroCallTpl(funcId, 1).heroId)!
  }

  /** Calls until the hero surely comes. */
  getLeftUpCount(funcId: number): number {
    return this.guarantee(funcId).up - this.of(funcId).status.callUpTimes
  }

  /** Calls until any hero of five stars surely comes. */
  getLeftStarCount(funcId: number): number {
    return this.guarantee(funcId).star - this.of(funcId).status.callFiveTimes
  }

  private guarantee(funcId: number) {
    return Game.tpl.getInfo(TplType.heroUpGuarantee, this.of(funcId).base.configTid)!
  }

  /** Calls that can still be paid with diamonds today. */
  getLastDia(funcId: number): number {
    return this.getDiaCallTimeMax(funcId) - this.of(funcId).status.diamondTimes
  }

  getDiaCallTimeMax(funcId: number): number {
    return this.getHeroCallTpl(funcId, 1).diaCallTime
  }

  getFreeTimes(funcId: number, type: number): number {
    // A type without an entry in `baseMap` has no free calls.
    return this.of(funcId).baseMap[type]?.status.freeTimesHave ?? 0
  }

  // ---- progress ------------------------------------------------------------------------------------

  getProgressGroup(funcId: number): number {
    return this.getHeroCallTpl(funcId, 1).progressGroup
  }

  getProgressGifts(funcId: number) {
    return Game.tpl.getInfo(TplType.heroUpProgressGift, null, { group: this.getProgressGroup(funcId) })
  }

  /** Calls in the current round. */
  getProgressRoundCount(funcId: number): number {
    const { status, round } = this.of(funcId)
    // With 230 calls in all and `round` 2, this gives 230 - 200 = 30, and `getProgress` 0.3. The
    // count drops back only when a record with a higher `round` arrives.
    return status.totalTimes - ROUND * round
  }

  getProgress(funcId: number): number {
    return this.getProgressRoundCount(funcId) / ROUND
  }

  /** 0 not reached, 1 can be claimed, 2 claimed. */
  getProgressBoxState(funcId: number, index: number): number {
    // `index` is the position among the gifts, but claims are stored under the gift's `count`: a
    // box at 40 calls is looked up as `rewardGot[40]`.
    const { count } = this.getProgressGifts(funcId)[index]!
    if (this.getProgressRoundCount(funcId) < count) return 0
    return this.of(funcId).rewardGot[count] ? 2 : 1
  }

  isAnyProgressBoxGiftCanGet(funcId: number): boolean {
    return this.getProgressGifts(funcId).some((_, index) => this.getProgressBoxState(funcId, index) === 1)
  }

  // ---- pages ---------------------------------------------------------------------------------------

  /** The name of the page that shows an activity; nothing for one that has none. */
  getUsePage(funcId: number, cid: number): string | undefined {
    // A row with "a:b" yields "a"; without a row the list is empty, and the usual page steps in.
    return this.getUsePageData(funcId, cid)[0] ?? usualPages[funcId]
  }

  getUsePageData(funcId: number, cid: number): string[] {
    const [row] = Game.tpl.getInfo(TplType.heroUpPage, null, { funcId, cid })
    return row ? row.page.split(':') : []
  }
}
