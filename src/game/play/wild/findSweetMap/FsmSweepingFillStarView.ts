import type { Tab } from '#game/base/ui/comp/Tab'
import { UIView } from '#game/base/ui/UIView'

export class FsmSweepingFillStarView extends UIView {
  tab!: Tab

  override onOpen(): void {
    this.setSelect()
  }

  /** Opens the sweeps anew. */
  setSelect(): void {
    this.tab.selectIndex = -1
    this.tab.selectIndex = 0
  }
}
