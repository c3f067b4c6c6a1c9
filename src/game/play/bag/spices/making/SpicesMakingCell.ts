/*
 * Draws one slot of the workshop's bag, turning the reward id in its data into an item grid, or
 * removing the grid when there is no id or no row for it. updateIcon is public so that
 * SpicesMakingView can fill a single slot without rebuilding the list.
 */
import type { Node } from '#engine'
import { TplType } from '#game/base/tpl/TplType'
import { riseIn } from '#game/base/ui/comp/entrance'
import { ListCell } from '#game/base/ui/comp/ListCell'
import { GridTool } from '#game/base/util/grid/GridTool'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { Game } from '#game/Game'

/** A place in the workshop's bag. */
export interface WorkshopSlot {
  /** A reward id; absent while the place is empty. */
  item?: number
}

export class SpicesMakingCell extends ListCell<WorkshopSlot> {
  icon!: Node

  override updateData(): void {
    this.updateIcon()
  }

  updateIcon(): void {
    const { item } = this.data
    // Only undefined means empty; an id of 0 would still be looked up.
    const reward = item === undefined ? null : Game.tpl.getInfo(TplType.SpicesMakingReward, item)
    if (reward) GridTool.addItemGrid(ItemTool.parseItemStr(reward.reward), this.icon)
    else GridTool.removeGrid(this.icon)?.destroy()
  }

  override appear(delay: number): void {
    riseIn(this, delay)
  }
}
