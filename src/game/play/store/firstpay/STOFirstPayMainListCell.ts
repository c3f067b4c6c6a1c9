/*
 * Shows one day of the offer with its rewards, marked as claimed or ready to be claimed. The cell
 * hands out the rewards by position, and each slot turns its item into a grid.
 */
import { Component, type Label, type Node, TouchType } from '#engine'
import type { ItemRecord } from '#game/base/data/bag/records'
import { ListCell } from '#game/base/ui/comp/ListCell'
import { GridTool } from '#game/base/util/grid/GridTool'
import { LangTool } from '#game/base/util/tool/LangTool'

export interface FirstPayDay {
  day: number
  isGotted: boolean
  isCanGet: boolean
  reward: ItemRecord[]
}

/** A place for one reward. */
export class FirstPaySlot extends Component {
  ctx!: Node
  iconGotted!: Node

  onLoad(): void {
    this.node.on(TouchType.End, () => GridTool.getChildGrid(this.ctx)?.clickHandle(), this)
  }

  /**
   * With two rewards and three slots, the third gets undefined and hides itself before a grid is
   * made.
   */
  show(item: ItemRecord | undefined, { isGotted, isCanGet }: FirstPayDay): void {
    this.node.active = !!item
    if (!item) return
    const grid = GridTool.addItemGrid(item, this.ctx)
    // The slot listens for touches itself and forwards them to the grid, so the grid's own touch
    // handling is turned off.
    grid.touchEnabled = false
    grid.showRwdEffect = isCanGet
    this.iconGotted.active = isGotted
  }
}

/** A day and its rewards, three at most. */
export class STOFirstPayMainListCell extends ListCell<FirstPayDay> {
  labDay!: Label
  slots!: FirstPaySlot[]

  override updateData(): void {
    this.labDay.string = LangTool.getStr('第{s0}天领取', [this.data.day])
    for (const [index, slot] of this.slots.entries()) slot.show(this.data.reward[index], this.data)
  }
}
