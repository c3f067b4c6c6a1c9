/*
 * Draws one returned item as a grid and lets it pop in after the list's delay.
 */
import type { Node } from '#engine'
import { popIn } from '#game/base/ui/comp/entrance'
import { ListCell } from '#game/base/ui/comp/ListCell'
import { GridTool, type Shown } from '#game/base/util/grid/GridTool'

/** Something that comes back; a tap explains it. */
export class ItemPopCell extends ListCell<Shown> {
  ctn!: Node

  override updateData(): void {
    // Unlike in HeroPickCell, touches on the grid aren't turned off.
    GridTool.addItemGrid(this.data, this.ctn)
  }

  override appear(delay: number): void {
    popIn(this, delay)
  }
}
