/*
 * Draws one possible drop: updateData puts the item's grid into ctn and shows the tag if the drop
 * is new, while appear leaves the entrance to popIn.
 */
import type { Node } from '#engine'
import { popIn } from '#game/base/ui/comp/entrance'
import { ListCell } from '#game/base/ui/comp/ListCell'
import { GridTool } from '#game/base/util/grid/GridTool'
import type { ChanceDrop } from './idle'

/** Something that waiting may bring. */
export class ZhuXianHangShowCell extends ListCell<ChanceDrop> {
  /** Receives the icon. */
  ctn!: Node
  tagNew!: Node

  override updateData(): void {
    const { item, isNew } = this.data
    GridTool.addItemGrid(item, this.ctn)
    this.tagNew.active = isNew
  }

  override appear(delay: number): void {
    popIn(this, delay)
  }
}
