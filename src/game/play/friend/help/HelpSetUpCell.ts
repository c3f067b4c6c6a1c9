import { riseIn } from '#game/base/ui/comp/entrance'
import { ListCell } from '#game/base/ui/comp/ListCell'

/** A friend who asks for a hero; it shows what its layout holds. */
export class HelpSetUpCell extends ListCell<number> {
  override appear(delay: number): void {
    riseIn(this, delay, -100)
  }
}
