import { UIEventType } from '../UIDef'
import { AppearCell } from './AppearCell'
import type { FoldListData } from './FoldListData'

/** Stands on the root node of each cell of a fold list. Subclasses draw the item, folded or not, in `updateData`. */
export class FoldListCell<Data extends FoldListData = FoldListData> extends AppearCell<Data> {
  /** Redraws for the present `data.fold`. */
  updateFold(): void {}

  /** To be called by the cell's own button. */
  onClickFold(): void {
    this.data.fold = !this.data.fold
    this.updateFold()
    this.node.parent?.emit(UIEventType.UIFoldChange, this)
  }
}
