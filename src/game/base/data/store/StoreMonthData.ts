/*
 * Stores the month cards by id and tells whether an active card's daily award is still to be
 * claimed.
 */
import type { MsgSrvStore } from '#game/base/msg/MsgDef'
import type { MsgBody } from '#game/base/msg/message'
import { Game } from '#game/Game'
import type { MonthCard } from '#game/play/store/messages'

/** The month cards, by their rows. */
export class StoreMonthData {
  monthCardMap: Record<string, MonthCard | undefined> = {}

  init({ monthCardMap }: MsgBody<typeof MsgSrvStore.MonthInfoRec>): void {
    this.monthCardMap = monthCardMap ?? {}
  }

  /** Once on each day of the device's calendar. */
  isCanGetAward(id: number | string): boolean {
    const card = this.monthCardMap[id]
    if (!card?.active) return false
    // Both times are cut to midnight, so a claim at 23:50 allows another at 00:10, but not one
    // later the same day.
    return new Date(card.lastGetTime).setHours(0, 0, 0, 0) < new Date(Game.data.server.nowTime).setHours(0, 0, 0, 0)
  }

  isAnyCanGetAward(): boolean {
    return Object.keys(this.monthCardMap).some(id => this.isCanGetAward(id))
  }
}
