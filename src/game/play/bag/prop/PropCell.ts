import type { Node } from '#engine'
import { riseIn } from '#game/base/ui/comp/entrance'
import { ListCell } from '#game/base/ui/comp/ListCell'
import { GridTool, type Shown } from '#game/base/util/grid/GridTool'

/** An item's icon that comes in from below. */
export class PropCell extends ListCell<Shown> {
  /** Receives the icon. */
  ctn!: Node

  override updateData(): void {
    GridTool.addItemGrid(this.data, this.ctn)
  }

  override appear(delay: number): void {
    riseIn(this, delay)
  }
}
