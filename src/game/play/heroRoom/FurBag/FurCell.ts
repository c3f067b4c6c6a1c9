import { type Node, TouchType } from '#engine'
import type { FurnitureData } from '#game/base/data/bag/items'
import { ListCell } from '#game/base/ui/comp/ListCell'
import { GridTool } from '#game/base/util/grid/GridTool'

/** A free piece, and what puts it into the room. */
export interface FreePiece {
  fur: FurnitureData
  put(fur: FurnitureData): void
}

/** A free piece of furniture. A tap tells about it. */
export class FurCell extends ListCell<FreePiece> {
  ctn!: Node
  btnPut!: Node

  onLoad(): void {
    this.btnPut.on(TouchType.End, () => this.data.put(this.data.fur))
  }

  override updateData(): void {
    GridTool.addItemGrid(this.data.fur, this.ctn)
  }
}
