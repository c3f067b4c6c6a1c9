/*
 * Draws one exchange and handles its button. What happens on a touch depends on two getters,
 * soldOut and affordable, which are worked out anew from the cell's data and the material at hand.
 * From there the player is sent to the purchase dialog or to the ways of getting more material.
 */
import { type Label, type Node, TouchType } from '#engine'
import { riseIn } from '#game/base/ui/comp/entrance'
import { ListCell } from '#game/base/ui/comp/ListCell'
import type { ScaleBtn } from '#game/base/ui/comp/ScaleBtn'
import type { CostCell1 } from '#game/base/util/cell/CostCell1'
import { FuncId } from '#game/base/util/def/FuncId'
import { GridTool } from '#game/base/util/grid/GridTool'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import { GetWayMan } from '#game/play/bag/getWay/GetWayMan'
import { GoumaiMan } from '#game/play/shop/Goumai/GoumaiMan'
import type { Exchange } from './ActCTimeLimitShopView'

/** One exchange, with how often it can be made. */
export class ActCTimeLimitShopCell extends ListCell<Exchange> {
  /** Receives the reward's icon. */
  item!: Node
  labName!: Label
  lab!: Label
  btnBuy!: ScaleBtn
  cost!: CostCell1
  cover!: Node
  special!: Node

  onLoad(): void {
    this.cost.clickEnabled = false
    // Reads the data at the time of the touch, so a cell that was given another exchange shows the
    // right item.
    this.item.on(TouchType.End, () => ItemTool.itemClick(this.data.reward), this)
    this.btnBuy.node.on(TouchType.End, this.exchange, this)
  }

  private get soldOut(): boolean {
    // Reaching the limit already counts: 3 of 3 is sold out, and so is a count of 0.
    return this.data.bought >= this.data.count
  }

  private get affordable(): number {
    // How many exchanges the material pays for, rounded down: 25 held at a cost of 10 gives 2. A
    // cost of 0 is treated as 1 to avoid dividing by zero.
    return Math.floor((Game.data.activity.timeLimit.data?.materialsNum ?? 0) / (this.data.cost.num || 1))
  }

  private exchange(): void {
    const { id, bought, cost } = this.data
    // Checked before the price, so a player isn't sent to gather material for an exchange that
    // can't be made again.
    if (this.soldOut) return
    if (this.affordable <= 0) GetWayMan.getIns().toGetWay(cost)
    else GoumaiMan.getIns().open({ funId: FuncId.TimeLimit, data: { id, bought } })
  }

  override updateData(): void {
    const { reward, cost, bought, count, special } = this.data
    // The grid takes no touches itself; details open through the listener that onLoad put on the
    // item node.
    GridTool.addItemGrid(reward, this.item).touchEnabled = false
    this.labName.string = LangTool.getStr(reward.name)
    this.lab.string = LangTool.getStr('本期限兑：{s0}/{s1}', [bought, count])
    this.cost.data = cost
    this.cover.active = this.soldOut
    // Looks disabled in both cases, yet exchange still tells them apart and offers ways to get
    // material when only that is lacking.
    this.btnBuy.disabled = this.soldOut || this.affordable <= 0
    this.special.active = special
  }

  override appear(delay: number): void {
    riseIn(this, delay, -50, 20)
  }
}
