/*
 * Stores what the server says of two kinds of funds and derives the state of each reward, whether
 * something can be claimed and where a list should start. Ladder funds compare the player's level
 * or stage with a target and have a normal and an advanced track; the circulation fund compares a
 * day number and has one track. Both use nextGot for the list position.
 */
import type { MsgSrvStore } from '#game/base/msg/MsgDef'
import type { MsgBody } from '#game/base/msg/message'
import { TplType } from '#game/base/tpl/TplType'
import { Game } from '#game/Game'
import type { CirculationFund, DisposableFund, Flags } from '#game/play/store/messages'
import { emFundItemCellState, type FundState } from './StoreSetting'

/** What a target of a fund asks for. */
export const CheckType = { Level: 1, Stage: 2 } as const
/** The reward that everybody gets, and the buyers' own. */
export const FundKind = { Normal: 0, Advanced: 1 } as const

/**
 * Also true for an empty map, since `every` holds when there is nothing to test.
 */
const everyFlag = (flags: Flags) => Object.values(flags).every(Boolean)

/**
 * Where a list of rewards should be read from: at the first one that can be claimed, counted among those that
 * are reached; after the last reached one if there is none.
 */
function nextGot(ids: readonly number[], isReached: (id: number) => boolean, isOpen: (id: number) => boolean): number {
  // `toSorted` leaves the caller's array alone. The result is an index into this filtered list, so
  // it fits the whole list only if the reached rewards come first in id order.
  const reached = ids.toSorted((a, b) => a - b).filter(isReached)
  const open = reached.findIndex(isOpen)
  // With 1, 2 and 3 reached and only 1 claimed the result is 1; with all three claimed it is 2;
  // with none reached it is -1.
  return open < 0 ? reached.length - 1 : open
}

/** The funds: ladders of targets that pay once, and one that pays day by day. */
export class StoreFundData {
  /** By the fund's row. */
  disposableFundData: Record<string, DisposableFund | undefined> = {}
  circulationFundData: CirculationFund = { tid: 0, active: false, curDay: 0, gotMap: {} }

  initDisposableFundData({ fundMap }: MsgBody<typeof MsgSrvStore.DisposableFundRec>): void {
    this.disposableFundData = fundMap ?? {}
  }

  initCirculaTionFundData(body: CirculationFund): void {
    this.circulationFundData = body
  }

  // ---- ladders -------------------------------------------------------------------------------------

  /** Whether the target of a reward is reached. */
  isPass(rewardId: number | string): boolean {
    // An unknown reward has no checkType and so never passes.
    const { checkType, target = 0 } = Game.tpl.getInfo(TplType.StoreDisposableFundReward, rewardId) ?? {}
    if (checkType === CheckType.Level) return Game.data.player.level >= target
    return checkType === CheckType.Stage && (Game.data.zhuXian.id ?? 0) >= target
  }

  getDisposableState(fundId: number, rewardId: number, kind: number): FundState {
    const { unpurchased, received, canReceive, unReceive } = emFundItemCellState
    const fund = this.disposableFundData[fundId]
    // This comes before the finished test, so the advanced track of a fund that wasn't bought
    // shows as unpurchased even when the fund is finished.
    if (kind === FundKind.Advanced && !fund?.active) return unpurchased
    const got = kind === FundKind.Advanced ? fund?.advanceGotMap : fund?.normalGotMap
    if (fund?.finished || got?.[rewardId]) return received
    return this.isPass(rewardId) ? canReceive : unReceive
  }

  private isOpen(fund: DisposableFund, rewardId: number): boolean {
    // Looks only at the claims, not at the target, so callers test isPass as well. The advanced
    // reward counts only for buyers.
    return !fund.normalGotMap[rewardId] || (fund.active && !fund.advanceGotMap[rewardId])
  }

  /**
   * The keys of the normal track serve as the fund's list of rewards; object keys are strings,
   * hence the conversion for sorting and lookups.
   */
  private rewardIds = (fund: DisposableFund) => Object.keys(fund.normalGotMap).map(Number)

  isHaveAnyThingToGet(fundId: number | string): boolean {
    const fund = this.disposableFundData[fundId]
    if (!fund || fund.finished) return false
    return this.rewardIds(fund).some(id => this.isPass(id) && this.isOpen(fund, id))
  }

  isAllGet(fundId: number): boolean {
    const fund = this.disposableFundData[fundId]
    // Both tracks count, so an unclaimed advanced reward keeps this false for players who didn't
    // buy, too.
    return !!fund && everyFlag(fund.normalGotMap) && everyFlag(fund.advanceGotMap)
  }

  getDisposableNextGot(fundId: number): number {
    const fund = this.disposableFundData[fundId]
    if (!fund) return -1
    return nextGot(
      this.rewardIds(fund),
      id => this.isPass(id),
      id => this.isOpen(fund, id),
    )
  }

  // ---- day by day ----------------------------------------------------------------------------------

  isPassCircu(rewardId: number | string): boolean {
    const row = Game.tpl.getInfo(TplType.StoreCirculationFundReward, rewardId)
    // On day 3 the rewards of days 1 to 3 pass.
    return !!row && row.day <= this.circulationFundData.curDay
  }

  getCirculationState(rewardId: number): FundState {
    const { unpurchased, received, canReceive, unReceive } = emFundItemCellState
    const { active, gotMap } = this.circulationFundData
    if (!active) return unpurchased
    if (gotMap[rewardId]) return received
    return this.isPassCircu(rewardId) ? canReceive : unReceive
  }

  isHaveAnyThingToGetCircu(): boolean {
    const { active, gotMap } = this.circulationFundData
    return active && Object.entries(gotMap).some(([id, got]) => !got && this.isPassCircu(id))
  }

  isAllGotCircu(): boolean {
    return everyFlag(this.circulationFundData.gotMap)
  }

  getCirculationNextGot(): number {
    const { active, gotMap } = this.circulationFundData
    // Without the purchase nothing is claimable, so the list starts at its top.
    if (!active) return 0
    return nextGot(
      Object.keys(gotMap).map(Number),
      id => this.isPassCircu(id),
      id => !gotMap[id],
    )
  }
}
