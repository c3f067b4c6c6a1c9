/*
 * Keeps the flash gifts that the server sent, by tid, and works out from the template row and the
 * server clock which can still be bought. Open gifts are worked out anew on each query, so a gift
 * drops out by time alone. The queue of windows is separate: neither `init` nor expiry touches it,
 * so an entry stays until `removePop`.
 */
import type { MsgSrvFlashGift } from '#game/base/msg/MsgDef'
import type { MsgBody } from '#game/base/msg/message'
import { TplType } from '#game/base/tpl/TplType'
import { Game } from '#game/Game'
import type { FlashGift, FlashGiftRow } from '#game/play/flashGift/messages'

/** Gifts that are there for a short time only. */
export class FgData {
  itemData: Record<string, FlashGift> = {}
  /** New ones that wait to open their window, the oldest first. */
  needPop: number[] = []

  init({ gift }: MsgBody<typeof MsgSrvFlashGift.FlashGiftInfoRec>): void {
    this.itemData = gift.itemMap ?? {}
  }

  addPop(tid: number): void {
    this.needPop.push(tid)
  }

  removePop(tid: number): void {
    const index = this.needPop.indexOf(tid)
    if (index >= 0) this.needPop.splice(index, 1)
  }

  /**
   * Only looks: the same tid comes back until `removePop` takes it out.
   */
  getPop(): number | null {
    return this.needPop[0] ?? null
  }

  getGiftTpl(tid: number): FlashGiftRow | null {
    const row = Game.tpl.getInfo(TplType.flashGift, tid)
    if (!row) Game.error('限时礼包', `没有找到对应的礼包：${tid}`)
    return row
  }

  isOpened({ tid, purchaseNum, expiredTime }: FlashGift): boolean {
    // A gift without a row has a count of 0 and is never open; at its very expiry time a gift
    // still is.
    return purchaseNum < (this.getGiftTpl(tid)?.count ?? 0) && expiredTime >= Game.data.server.nowTime
  }

  getOpenedGiftIds(): number[] {
    return Object.values(this.itemData)
      .filter(gift => this.isOpened(gift))
      .map(({ tid }) => tid)
      .sort((a, b) => a - b)
  }

  /** The gift that goes first, and when. */
  getCloseSoonGift(): [tid: number, end: number] | [null, null] {
    const ids = this.getOpenedGiftIds()
    if (!ids.length) return [null, null]
    const end = Math.min(...ids.map(id => this.getEndTime(id)))
    // Ids ascend, so a tie goes to the lowest: ends 900, 700, 700 for gifts 5, 8, 9 give [8, 700].
    return [ids.find(id => this.getEndTime(id) === end)!, end]
  }

  getActiveTime(tid: number): number {
    return this.itemData[tid]?.activeTime ?? 0
  }

  getEndTime(tid: number): number {
    return this.itemData[tid]?.expiredTime ?? 0
  }

  getPurchaseNum(tid: number): number {
    return this.itemData[tid]?.purchaseNum ?? 0
  }

  getFuncIdGift(funcId: number): number[] {
    return this.getOpenedGiftIds().filter(id => this.getGiftTpl(id)?.funcId === funcId)
  }
}
