/*
 * Lists how much each hero brought in, with the sum below. The record is turned into rows on
 * opening, and the cells and the total share one helper, so both show the same currency.
 */
import type { Node } from '#engine'
import type { List } from '#game/base/ui/comp/List'
import { ListCell } from '#game/base/ui/comp/ListCell'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import type { CostCell1 } from '#game/base/util/cell/CostCell1'
import { ItemType, WealthType } from '#game/base/util/def/Type'
import { GridTool } from '#game/base/util/grid/GridTool'
import { Game } from '#game/Game'

interface Drops {
  tid: number
  num: number
}

const breath = (num: number) => ({ type: ItemType.Wealth, tid: WealthType.W8, num })

export class heroBreathView extends UIView<Record<string, number> | null> {
  list!: List<Drops>
  /** All of them together. */
  total!: CostCell1
  yes!: Node

  override getActions(): ClickActions {
    return [[this.yes, () => this.emitClose()]]
  }

  /** What fell, by hero tid: the tree's next record, which may have come meanwhile, tells of it no more. */
  override onOpen(items: Record<string, number> | null): void {
    // Object keys are strings, so the tid is made a number again for the grid. A null record gives
    // no rows and a total of 0.
    const drops = Object.entries(items ?? {}).map(([tid, num]) => ({ tid: Number(tid), num }))
    Game.data.resonateTreeData.items = null
    this.list.datas = drops
    // Amounts of 3 and 5 show a total of 8.
    this.total.data = breath(drops.reduce((sum, { num }) => sum + num, 0))
  }
}

export class heroBreathCell extends ListCell<Drops> {
  ctn!: Node
  cost!: CostCell1

  override updateData(): void {
    const { tid, num } = this.data
    // The 1 only completes the record; its number is hidden because the amount stands in `cost`.
    GridTool.addItemGrid({ type: ItemType.Hero, tid, num: 1 }, this.ctn).hideNum()
    this.cost.data = breath(num)
  }
}
