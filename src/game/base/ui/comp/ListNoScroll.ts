/*
 * Laying out only measures the cells, works out how many fit in a line and sets a flag that forces
 * the next render. Drawing is left to the check that `update` makes every frame, so several
 * changes within one frame need not each redraw.
 */
import { GridList } from './GridList'
import type { ListCell } from './ListCell'

/** A grid that shows only the rows that fit into its node, from the node's anchor to the right and down. */
export class ListNoScroll<Item = unknown> extends GridList<Item> {
  protected readonly passLimit = Number.POSITIVE_INFINITY

  override onLoad(): void {
    super.onLoad()
    this.updateLayout()
  }

  update(): void {
    this.checkRenderCell()
    if (this.appearInTurn) this.letAppear(cell => cell.index)
  }

  protected updateLayout(): void {
    if (!this.items || !this.loaded) return
    this.measureCells()
    this.repeatInLine = this.fitInLine(this.node.width - this.paddingLeft, this.cellWidth)
    this.forceRender = true
  }

  protected override visibleLines(): [number, number] {
    const { cellHeight, paddingTop } = this
    // Cells 100 high without spacing or padding in a node 250 high give 0 and 3: a row that fits
    // only in part counts too.
    return [
      Math.floor((this.spaceY - paddingTop) / cellHeight),
      Math.ceil((this.node.height - paddingTop) / cellHeight),
    ]
  }

  protected override showCell({ node }: ListCell<Item>): void {
    this.node.addChild(node)
  }

  protected override parkCell({ node }: ListCell<Item>): void {
    node.detach()
  }

  map(visit: (cell: ListCell<Item>) => void): void {
    for (const cell of this.cells.values()) visit(cell)
  }
}
