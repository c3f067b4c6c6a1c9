import { tween } from '#engine'
import { AppearCell } from './AppearCell'
import { bodyOf } from './entrance'

/** Stands on the root node of each cell of a list. Subclasses draw their item in `updateData`. */
export class ListCell<Item = unknown> extends AppearCell<Item> {
  /** The item's place in the list; written before `data`. */
  index = 0
  private selected = false

  get select(): boolean {
    return this.selected
  }
  set select(value: boolean) {
    this.selected = value
    this.updateSelect()
  }

  /** Shows whether the cell is selected. */
  updateSelect(): void {
    const mark = this.node.getChildByName('select')
    if (mark) mark.active = this.select
  }

  appearOpacity(delay: number): void {
    this.appearHeng(delay)
  }

  doAppearOpacity(): void {
    const body = bodyOf(this)
    if (!body) return
    body.opacity = 0
    tween(body).to(0.3, { opacity: 255 }).start()
  }
}
