import type { Tab } from '#game/base/ui/comp/Tab'
import { UIView } from '#game/base/ui/UIView'

export class FsmSweepingFillStarView extends UIView {
  tab!: Tab

  override onOpen(): void {
    this.setSelect()
  }

  /** Opens a page anew, the sweeps first. */
  setSelect(index = 0): void {
    this.tab.selectAnew(index)
  }
}
