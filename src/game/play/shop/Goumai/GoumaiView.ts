/*
 * Lets the player pick a quantity and buys it through a Deal. `dealOf` hides the differences
 * between sellers, so name, price, limit and purchase all come from that one object. It must be
 * set before the picker starts, as the total is worked out from it.
 */
import type { Label, Node } from '#engine'
import type { ScaleBtn } from '#game/base/ui/comp/ScaleBtn'
import type { SubAndAdd } from '#game/base/ui/comp/SubAndAdd'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import type { CostCell } from '#game/base/util/cell/CostCell'
import type { CostCell1 } from '#game/base/util/cell/CostCell1'
import { GridTool } from '#game/base/util/grid/GridTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { type Deal, dealOf, type GoumaiParam, mostOf } from './deals'

export class GoumaiView extends UIView<GoumaiParam> {
  ctn!: Node
  Name!: Label
  /** The price of one, and of all. */
  cost1!: CostCell1
  cost!: CostCell
  picker!: SubAndAdd
  goumaicg!: ScaleBtn
  private deal!: Deal

  override getActions(): ClickActions {
    return [[this.goumaicg, () => this.buy()]]
  }

  override onInit(): void {
    // A function rather than a value, because no deal exists yet at this point and each opening
    // brings another.
    this.cost.getHaveNum = () => this.deal.owned
  }

  override onOpen(param: GoumaiParam): void {
    const { ctn, cost1 } = this
    this.deal = dealOf(param)
    GridTool.addItemGrid(this.deal.gives, ctn)
    this.Name.string = LangTool.getStr(this.deal.name)
    cost1.data = this.deal.each
    // With 50 owned, a price of 20 and 5 left this is 2; with 10 owned it is 0 and the button is
    // disabled.
    const maxNum = mostOf(this.deal)
    this.goumaicg.disabled = maxNum < 1
    this.picker.DataInit({ nowNum: 1, maxNum, callBack: this.showTotal, caller: this })
  }

  private showTotal(count: number): void {
    const { each } = this.deal
    // Three at 20 each show 60; the copy leaves the deal's unit price untouched.
    this.cost.data = { ...each, num: (each.num ?? 0) * count }
  }

  private buy(): void {
    if (this.goumaicg.disabled) return
    this.deal.buy(this.picker.nowNum)
    this.emitClose()
  }
}
