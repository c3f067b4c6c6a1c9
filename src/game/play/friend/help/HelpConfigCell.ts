/*
 * Shows the name of one hero in the list of HelpConfigView and rises in when the list appears.
 */
import type { Label } from '#engine'
import { riseIn } from '#game/base/ui/comp/entrance'
import { ListCell } from '#game/base/ui/comp/ListCell'

/** A hero that could be lent. */
export class HelpConfigCell extends ListCell<{ name: string }> {
  labName!: Label

  override updateData(): void {
    this.labName.string = this.data.name
  }

  override appear(delay: number): void {
    riseIn(this, delay, -100)
  }
}
