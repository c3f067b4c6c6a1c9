import { ListCell } from '#game/base/ui/comp/ListCell'
import type { AttrCell, AttrStep } from '#game/base/util/cell/AttrCell'

/** One attribute in the lists of furniture windows. */
export class FurAttrCell extends ListCell<AttrStep> {
  attr!: AttrCell

  override updateData(): void {
    this.attr.data = this.data
  }
}
