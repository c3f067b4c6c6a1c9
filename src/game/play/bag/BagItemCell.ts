/*
 * Draws a bag item as a grid and opens its tip on touch, with a sound. The steps are protected
 * methods, so a subclass can replace the tip or the drawing alone.
 */
import { type Node, TouchType } from '#engine'
import type { ItemData } from '#game/base/data/bag/ItemData'
import { riseIn } from '#game/base/ui/comp/entrance'
import { ListCell } from '#game/base/ui/comp/ListCell'
import { GridTool } from '#game/base/util/grid/GridTool'
import type { ItemGrid } from '#game/base/util/grid/ItemGrid'
import { MusicTool } from '#game/base/util/MusicTool'
import { ItemTool } from '#game/base/util/tool/ItemTool'

/** An item in the bag; a touch tells more about it. */
export class BagItemCell<Item extends ItemData = ItemData> extends ListCell<Item> {
  ctn!: Node

  onLoad(): void {
    this.node.on(TouchType.End, this.tap, this)
  }

  protected tap(): void {
    MusicTool.playSound('btn_box')
    this.openTip()
  }

  protected openTip(): void {
    ItemTool.itemClick(this.data)
  }

  override updateData(): void {
    this.showGrid()
  }

  protected showGrid(): ItemGrid {
    const grid = GridTool.addItemGrid(this.data, this.ctn)
    // The cell's node listens for the touch, so the grid must not take it.
    grid.touchEnabled = false
    // Handed back so that an override can go on working with the grid.
    return grid
  }

  override appear(delay: number): void {
    riseIn(this, delay)
  }
}
