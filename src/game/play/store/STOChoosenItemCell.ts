/*
 * Shows an item in a list cell and reports a choice to the entry's own callback. `updateData`
 * builds the grid and takes the mark from the data; after that a click goes to `choose` and a hold
 * to `look`.
 */
import type { Node } from '#engine'
import type { ItemData } from '#game/base/data/bag/ItemData'
import { ListCell } from '#game/base/ui/comp/ListCell'
import { UIEventType } from '#game/base/ui/UIDef'
import { GridTool } from '#game/base/util/grid/GridTool'
import type { ItemGrid } from '#game/base/util/grid/ItemGrid'
import { MusicTool, soundType } from '#game/base/util/MusicTool'

export interface Choosable<Item = ItemData> {
  item: Item
  /** Chosen. */
  mask: boolean
  onClick: () => void
}

/** An item to choose; a long press tells about it. Its layout tells the two apart by a `HoldDownClick`. */
export class STOChoosenItemCell<Item extends ItemData = ItemData> extends ListCell<Choosable<Item>> {
  ctx!: Node
  mark!: Node
  private grid!: ItemGrid

  onLoad(): void {
    this.node.on(UIEventType.UIHoldDownClick, this.choose, this)
    this.node.on(UIEventType.UIHoldDown, this.look, this)
  }

  /** What stands for the item. */
  protected shown(): ItemData {
    return this.data.item
  }

  override updateData(): void {
    this.grid = GridTool.addItemGrid(this.shown(), this.ctx)
    // The cell's node tells click from hold, so the grid must not answer touches itself.
    this.grid.touchEnabled = false
    this.mark.active = this.data.mask
  }

  private choose(): void {
    // Kept in the data too, or the next `updateData` would wipe the mark. Marks on other cells are
    // not cleared here.
    this.data.mask = true
    this.mark.active = true
    this.data.onClick()
    MusicTool.playSound(soundType.btn_base)
  }

  private look(): void {
    this.grid.clickHandle()
    MusicTool.playSound(soundType.btn_box)
  }
}
