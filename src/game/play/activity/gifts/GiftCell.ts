/*
 * Turns a configured gift and the number already bought into a `Gift`, and draws it as a list cell
 * with a buy button. `giftOf` parses the item strings once, so the cell works on ready data, and
 * `leftFirst` orders a list of gifts. The payment type decides both the price that `updateData`
 * shows and the way `touched` takes: real money, items after a question, or straight to `buy`,
 * which subclasses supply.
 */
import { type Label, type Node, TouchType } from '#engine'
import type { ItemData } from '#game/base/data/bag/ItemData'
import type { ItemRecord } from '#game/base/data/bag/records'
import type { ItemsCell } from '#game/base/data/rows/cells'
import { riseIn } from '#game/base/ui/comp/entrance'
import type { List } from '#game/base/ui/comp/List'
import { ListCell } from '#game/base/ui/comp/ListCell'
import type { CostCell1 } from '#game/base/util/cell/CostCell1'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import { askCost, costWords } from '#game/play/store/askCost'
import { BuyType } from '#game/play/store/STOPayBtn'
import { STOTool } from '#game/play/store/STOTool'

/** A limited gift of an activity. */
export interface Gift {
  id: number
  items: ItemRecord[]
  count: number
  bought: number
  /** A member of `BuyType`. */
  type: number
  cost: ItemData | null
  pay: number
}

interface GiftRow {
  id: number
  count: number
  type: number
  reward: ItemsCell
  cost?: ItemsCell
  pay?: number | null
}

/**
 * A missing or empty `cost` becomes null and a missing `pay` becomes 0, so the cell can test
 * `cost` alone and pass `pay` on as a number.
 */
export const giftOf = ({ id, count, type, reward, cost, pay }: GiftRow, bought: number): Gift => ({
  id,
  items: ItemTool.splitStr2Arr(reward),
  count,
  bought,
  type,
  cost: cost ? ItemTool.toData(String(cost)) : null,
  pay: pay ?? 0,
})

/** Those that are left come first. */
export const leftFirst = (a: Gift, b: Gift): number => Number(a.bought >= a.count) - Number(b.bought >= b.count)

export abstract class GiftCell extends ListCell<Gift> {
  list!: List<ItemRecord>
  labCount!: Label
  sellout!: Node
  btnBuy!: Node
  price!: CostCell1
  labPrice!: Label
  dot!: Node
  /** Names the question before items are spent. */
  protected abstract readonly notAgain: string

  /** Asks the server for one. */
  protected abstract buy(id: number): void

  onLoad(): void {
    this.price.clickEnabled = false
    this.btnBuy.on(TouchType.End, this.touched, this)
  }

  /**
   * Money goes to the payment module and never through `buy`; items are spent only once the
   * question is answered.
   */
  private touched(): void {
    const { id, type, cost, pay } = this.data
    if (type === BuyType.Money) Game.play.pay.payReq(pay)
    else if (type === BuyType.Items && cost) askCost(costWords(cost), () => this.buy(id), { notAgain: this.notAgain })
    else this.buy(id)
  }

  override updateData(): void {
    const { items, count, bought, type, cost, pay } = this.data
    // With a `count` of 3, `bought` 2 shows 2/3 and the button; `bought` 3 hides both and shows
    // `sellout`.
    const left = bought < count
    // An item gift without a cost is treated as in `touched`: no price cell, the words for a free
    // gift, and no question.
    const paysItems = type === BuyType.Items && !!cost
    this.list.datas = items
    this.labCount.node.active = left
    this.labCount.string = `${bought}/${count}`
    this.sellout.active = !left
    this.btnBuy.active = left
    this.price.node.active = paysItems
    if (paysItems) this.price.data = cost
    this.labPrice.node.active = !paysItems
    this.labPrice.string =
      type === BuyType.Money ? LangTool.getStr('￥{s0}', [STOTool.getPriceBuyPayID(pay)]) : '免费获取'
    this.dot.active = type === BuyType.Free
  }

  override appear(delay: number): void {
    riseIn(this, delay, -300, 20)
  }
}
