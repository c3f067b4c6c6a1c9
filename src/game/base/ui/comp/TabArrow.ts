import { Component } from '#engine'
import { UIEventType } from '../UIDef'
import type { Tab } from './Tab'

/** Stands beside a tab bar and moves to the selected tab. */
export class TabArrow extends Component {
  tab!: Tab

  onLoad(): void {
    this.tab.node.on(UIEventType.UISelectChange, this.onTabSelect, this)
  }

  private onTabSelect(index: number): void {
    const cell = this.tab.getCell(index)
    if (cell) this.node.x = this.tab.node.x + cell.node.x
  }
}
