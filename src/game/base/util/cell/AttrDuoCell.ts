import { ListCell } from '#game/base/ui/comp/ListCell'
import type { AttrCell, AttrStep } from './AttrCell'

/** Attributes side by side: a row of a list of pairs. */
export class AttrDuoCell extends ListCell<readonly AttrStep[]> {
  cells: AttrCell[] = []

  override updateData(): void {
    this.cells.forEach((cell, i) => {
      const attr = this.data[i]
      cell.node.active = !!attr
      if (attr) cell.data = attr
    })
  }
}
