/*
 * Draws one item of a gift in one of two frames, real or fake, depending on whether it is the
 * wished fragment. updateData() picks the frame and keeps the grid, which tap() needs later.
 */
import { type Node, TouchType } from '#engine'
import type { ItemData } from '#game/base/data/bag/ItemData'
import { ListCell } from '#game/base/ui/comp/ListCell'
import { GridTool } from '#game/base/util/grid/GridTool'
import type { ItemGrid } from '#game/base/util/grid/ItemGrid'
import { STOHeroCheapTipMan } from './STOHeroCheapTipMan'

export const CheapItemType = { Item: 0, Wish: 1 } as const

/** One of the things in a gift; the first is the player's wish. */
export class STOHeroCheapCell extends ListCell<{ type: number; item: ItemData }> {
  real!: Node
  realCtx!: Node
  fake!: Node
  fakeCtx!: Node
  private grid!: ItemGrid

  onLoad(): void {
    this.node.on(TouchType.End, this.tap, this)
  }

  private tap(): void {
    if (this.data.type === CheapItemType.Wish) STOHeroCheapTipMan.getIns().open(this.data.item)
    else this.grid.clickHandle()
  }

  override updateData(): void {
    const { type, item } = this.data
    const wish = type === CheapItemType.Wish
    this.real.active = !wish
    this.fake.active = wish
    this.grid = GridTool.addItemGrid(item, wish ? this.fakeCtx : this.realCtx)
    // The grid takes no touches itself, so the cell's own listener decides: a wish opens the tip,
    // other items act as if their grid was clicked.
    this.grid.touchEnabled = false
  }
}
