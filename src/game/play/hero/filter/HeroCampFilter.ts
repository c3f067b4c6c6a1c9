/*
 * Wraps a row of camp tabs and passes each choice to one handler. The chosen camp is the tab's
 * index, and no copy is kept, so the tabs remain the single source.
 */
import { Component } from '#engine'
import type { Tab } from '#game/base/ui/comp/Tab'
import { UIEventType } from '#game/base/ui/UIDef'
import type { Handler } from '#game/base/util/Handler'

/** Lets the player choose heroes by their camp; 0 is all of them. */
export class HeroCampFilter extends Component {
  tabCamp!: Tab
  selectHandler: Handler<[camp: number]> | null = null

  onLoad(): void {
    this.tabCamp.node.on(UIEventType.UISelectChange, this.onSelect, this)
  }

  get camp(): number {
    return this.tabCamp.selectIndex
  }
  set camp(camp: number) {
    this.tabCamp.selectIndex = camp
  }

  /** Marks a camp without telling anybody. */
  superCamp(camp: number): void {
    this.tabCamp.superSelect(camp)
  }

  reset(): void {
    // Set silently and then reported once, so the handler runs even if 0 was chosen already.
    this.superCamp(0)
    this.onSelect()
  }

  setCampOpen(camps: readonly number[], open: boolean): void {
    for (const camp of camps) this.tabCamp.activeCell(camp, open)
  }

  private onSelect(): void {
    this.selectHandler?.run(this.camp)
  }
}
