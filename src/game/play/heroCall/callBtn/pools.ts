/*
 * Gives each pool its way of paying and its own conditions on top of the shared button. The
 * classes differ in their offers and, where needed, in what the purse shows, when a press goes
 * through and when a call is free. Drawing and sending stay in the base class.
 */
import type { ItemRecord } from '#game/base/data/bag/records'
import type { CallPrice } from '#game/base/data/heroCall/rows'
import { Game } from '#game/Game'
import { HCBaseCallBtnInfo } from './HCBaseCallBtnInfo'
import { friendshipOf, friendshipPoints, ticketsOnly, ticketsOrDiamonds } from './prices'

export class HCSuperCallBtnInfo extends HCBaseCallBtnInfo {
  protected override readonly offers = ticketsOrDiamonds
}

export class HCFriendshipCallBtnInfo extends HCBaseCallBtnInfo {
  protected override readonly offers = friendshipPoints

  /**
   * The base class would show tickets here, which don't pay for this pool.
   */
  protected override ownedItem(row: CallPrice): ItemRecord | null {
    return friendshipOf(row)
  }
}

export class HCEliteCallBtnInfo extends HCBaseCallBtnInfo {
  protected override readonly offers = ticketsOnly

  override heroCall(): void {
    if (this.heroCallBase && this.heroCallType) super.heroCall()
    else Game.play.notice.showToast({ text: '请先选择食灵的种族卡哦' })
  }
}

/** Whether a call for the hero of the week can be paid with diamonds today; says so when not. */
export function diamondsLeft(funcId: number, { count }: CallPrice): boolean {
  // Compares against all calls of the row: with 5 left, a row of 10 is refused while a single call
  // passes.
  if (Game.data.heroCallData.heroUp.getLastDia(funcId) >= count) return true
  Game.play.notice.showToast({ text: '剩余钻石抽奖次数不足' })
  return false
}

export class HCUpCallBtnInfo extends HCBaseCallBtnInfo {
  protected override readonly offers = ticketsOrDiamonds

  /** Nothing happens once the activity is over. */
  override heroCall(): void {
    if (Game.data.heroCallData.heroUp.getActivity(this.funcId!)) super.heroCall()
  }

  protected override isFree(): boolean {
    return Game.data.heroCallData.heroUp.getFreeTimes(this.funcId!, this.heroCallType!) > 0
  }

  /**
   * Relies on the `show` that precedes it in each press for a current `isCostWithDia`. Tickets and
   * free calls don't touch the diamond limit.
   */
  protected override mayCall(): boolean {
    return !this.isCostWithDia || diamondsLeft(this.funcId!, this.heroCallBase!)
  }
}
