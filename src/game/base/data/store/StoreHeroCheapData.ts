/*
 * Keeps the record of the hero fragment event and turns it into the free gift, the paid gifts, the
 * chosen hero and the price of the whole bundle. The readers reach the record through getActivity,
 * so a closed event or one with another function id yields null, an empty list or zero prices. The
 * gift rows are picked by the event's configuration, and the record only adds what was already
 * taken.
 */
import type { ItemData } from '#game/base/data/bag/ItemData'
import type { MsgSrvStore } from '#game/base/msg/MsgDef'
import type { MsgBody } from '#game/base/msg/message'
import { TplType } from '#game/base/tpl/TplType'
import { FuncId } from '#game/base/util/def/FuncId'
import { ItemType } from '#game/base/util/def/Type'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { Game } from '#game/Game'
import type { HeroCheapRecord } from '#game/play/store/messages'
import type { HeroCheapGiftRow } from './rows'

/** In the place of a payment item: the gift is free. */
const FREE = -1
const TAG = '食灵特惠'

export interface CheapGift {
  receivable: boolean
  item: ItemData[]
}

/** The event in which fragments of a chosen hero come with gifts. Everything is empty while it doesn't run. */
export class StoreHeroCheapData {
  private data: HeroCheapRecord | null = null

  init({ data }: MsgBody<typeof MsgSrvStore.HeroCheapRec>): void {
    this.data = data ?? null
  }

  onClose({ funcIds }: MsgBody<typeof MsgSrvStore.ActivityClose>): void {
    // One message can close several activities; the record goes only if its own function is among
    // them.
    if (this.data && funcIds.includes(this.data.base.funcId)) this.data = null
  }

  getActivity(): HeroCheapRecord | null {
    return this.data?.base.funcId === FuncId.HeroCheap ? this.data : null
  }

  private get gifts(): HeroCheapGiftRow[] {
    const activity = this.getActivity()?.base.configTid
    return activity ? Game.tpl.getInfo(TplType.heroCheapGiftBase, null, { activity }) : []
  }

  getFree(): CheapGift | null {
    const free = this.gifts.find(({ pay }) => pay === FREE)
    // `this.data!` holds here: a gift can only be found while getActivity returns a record.
    return free ? { receivable: !this.data!.freeGift, item: ItemTool.toDatas(free.award) } : null
  }

  getStoreItem(): (CheapGift & { pay: number })[] {
    // `map` is keyed by the gift's row id; a missing entry means that it can still be bought.
    return this.gifts
      .filter(({ pay }) => pay !== FREE)
      .map(({ id, award, pay }) => ({ receivable: !this.data!.map[id], item: ItemTool.toDatas(award), pay }))
  }

  // ---- the wish ------------------------------------------------------------------------------------

  private wishRow() {
    const id = this.getActivity()?.wishFragID
    if (!id) return null
    const row = Game.tpl.getInfo(TplType.Fragment, id)
    // No wish is a normal case and stays silent, while a wish for an unknown fragment is logged.
    if (!row) Game.error(TAG, `不存在的 fragID: ${id}`)
    return row
  }

  getChoosenHero(): ItemData | null {
    const row = this.wishRow()
    if (!row) return null
    // Only fragments that merge into one fixed hero can name a hero; others are logged and give
    // null, though getChoosenHeroFrag still returns them.
    if (row.mergeHeroId) return ItemTool.getData({ type: ItemType.Hero, tid: row.mergeHeroId })
    Game.error(TAG, `非固定食灵的碎片：${row.id}`)
    return null
  }

  getChoosenHeroFrag(): ItemData | null {
    const row = this.wishRow()
    return row && ItemTool.getData({ type: ItemType.Frag, tid: row.id })
  }

  // ---- all at once ---------------------------------------------------------------------------------

  private get bundle() {
    return Game.tpl.getInfo(TplType.heroCheapPayAll, this.getActivity()?.base.configTid ?? 0)
  }

  isCanBuyAll(): boolean {
    const activity = this.getActivity()
    // A single gift already taken from `map` rules out the bundle; `freeGift` isn't looked at.
    return !!activity && !Object.values(activity.map).some(Boolean)
  }

  /** What the gifts cost one by one, and together, in yuan. */
  getTotalPrice(): [number, number] {
    const { bundle } = this
    if (!bundle) return [0, 0]
    // The payment row's price is in fen and is divided by 100, so 6800 becomes 68; the bundle's
    // own price is already in yuan.
    return [bundle.price, (Game.tpl.getInfo(TplType.StorePay, bundle.pay)?.price ?? 0) / 100]
  }

  getTotalPayID(): number | null {
    return this.bundle?.pay ?? null
  }
}
