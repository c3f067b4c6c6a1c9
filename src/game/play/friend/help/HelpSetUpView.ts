/*
 * Fills a list with the numbers 0 to 9 on each opening, scrolls to the top and lets the cells
 * appear.
 */
import type { List } from '#game/base/ui/comp/List'
import { UIView } from '#game/base/ui/UIView'

const SAMPLES = 10

/** Friends who ask for a hero. */
export class HelpSetUpView extends UIView {
  list!: List<number>

  override onOpen(): void {
    this.list.datas = Array.from({ length: SAMPLES }, (_, index) => index)
    this.list.scrollTo(0)
    this.list.appearCell(0.03)
  }
}
