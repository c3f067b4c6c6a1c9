/*
 * Joins the supply groups that the server sent with the goods tables to tell which groups are
 * open, how much of each item is left and whether something free waits. The server's part holds
 * only what was bought; limits, prices and resets come from the tables. Each message replaces all
 * groups, and every answer is computed from them on demand.
 */
import type { MsgSrvStore } from '#game/base/msg/MsgDef'
import type { MsgBody } from '#game/base/msg/message'
import { TplType } from '#game/base/tpl/TplType'
import { Game } from '#game/Game'
import type { Supply } from '#game/play/store/messages'
import type { SupplyItemRow } from './rows'

const FREE = 0

/** The groups of supply gifts that the server opened. */
export class StoreSpreeData {
  private supplies: Supply[] = []

  init({ activeSupplies }: MsgBody<typeof MsgSrvStore.SpreeInfoRec>): void {
    this.supplies = Object.values(activeSupplies ?? {})
  }

  getData(group: number): Supply | null {
    return this.supplies.find(({ supplyTId }) => Number(supplyTId) === group) ?? null
  }

  isOpen(group: number): boolean {
    return !!this.getData(group)?.active
  }

  isAnyThingOpen(): boolean {
    return this.supplies.some(({ active }) => active)
  }

  private goodsOf(group: number): SupplyItemRow[] {
    return Game.tpl.getInfo(TplType.StoreActivitiesGiftBagItem, null, { tid: group })
  }

  /** How often the player may still take something of a group. */
  getLastBuyCount(group: number, goods: number): number {
    const row = Game.tpl.getInfo(TplType.StoreActivitiesGiftBagItem, goods)
    const supply = this.getData(group)
    // A count of 5 with 3 bought leaves 2, and 7 bought is held at 0. An unknown row or a group
    // that the server didn't send also gives 0.
    return row && supply ? Math.max(row.count - (supply.supplyItems[goods]?.buyNum ?? 0), 0) : 0
  }

  isAnyThingFreeUnGoteed(group: number): boolean {
    return (
      this.isOpen(group) &&
      this.goodsOf(group).some(({ id, buyType }) => buyType === FREE && this.getLastBuyCount(group, id) > 0)
    )
  }

  isAnyThingFreeUnGoteedAll(): boolean {
    return this.supplies.some(({ supplyTId }) => this.isAnyThingFreeUnGoteed(Number(supplyTId)))
  }

  isNoReset({ reset }: SupplyItemRow): boolean {
    return Number(reset) === 0
  }

  /** Nothing of the group is left, and nothing will come back. */
  isAnyThingGottedAndUnresetInSupply(group: number): boolean {
    // A single row that resets makes this false, even when it is used up for now. A group without
    // goods answers true, as every() does on an empty list.
    return this.goodsOf(group).every(row => this.isNoReset(row) && this.getLastBuyCount(group, row.id) === 0)
  }
}
