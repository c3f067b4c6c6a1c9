import { MsgCliStore, type MsgSrvStore } from '#game/base/msg/MsgDef'
import type { MsgBody } from '#game/base/msg/message'
import { TplType } from '#game/base/tpl/TplType'
import { Game } from '#game/Game'
import type { FirstPayLevel } from '#game/play/store/messages'
import type { FirstPayRewardRow } from './rows'

/** The rewards of the first payments: two tiers, each with a reward for every day of play. */
export class StoreFirstPayData {
  /** All real money so far, in fen. */
  payNum = 0
  /** By tier. */
  data: Record<string, FirstPayLevel | undefined> = {}

  init({ payNum, levels }: MsgBody<typeof MsgSrvStore.FirstPayInfoRec>): void {
    this.payNum = payNum
    this.data = levels ?? {}
    Game.msg.sendCli(MsgCliStore.RefreshFirstPay)
  }

  /** The days of a tier, the first one first. */
  rewardsOf(tier: number): FirstPayRewardRow[] {
    return Game.tpl.getInfo(TplType.StoreFirstPayReward, null, { type: tier }).sort((a, b) => a.day - b.day)
  }

  isGot({ id, type }: FirstPayRewardRow): boolean {
    return !!this.data[type]?.gotMap[id]
  }

  private isReached({ type, day }: FirstPayRewardRow): boolean {
    return day <= (this.data[type]?.loginDays ?? 0)
  }

  isFullPay(tier: number): boolean {
    return this.payNum >= (Game.tpl.getInfo(TplType.StoreFirstPayBase, tier)?.num ?? Number.POSITIVE_INFINITY)
  }

  isAllGet(tier: number): boolean {
    return this.rewardsOf(tier).every(row => this.isGot(row))
  }

  /** The next reward to claim, whether it was paid for or not. */
  getRewardTid(tier: number): number | null {
    return this.rewardsOf(tier).find(row => !this.isGot(row) && this.isReached(row))?.id ?? null
  }

  isCanGet(tier: number, day: number): boolean {
    const row = this.rewardsOf(tier).find(row => row.day === day)
    return this.isFullPay(tier) && !!row && !this.isGot(row) && this.isReached(row)
  }

  /** The first day that waits for its player, or the last of all. */
  getDay(tier: number): number {
    const rows = this.rewardsOf(tier)
    return (rows.find(row => !this.isGot(row)) ?? rows.at(-1))?.day ?? 1
  }

  isAnyThingCanGet(): boolean {
    return Game.tpl
      .getInfo(TplType.StoreFirstPayBase)
      .some(({ id }) => this.rewardsOf(id).some(({ day }) => this.isCanGet(id, day)))
  }
}
