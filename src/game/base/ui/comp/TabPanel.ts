import { Component } from '#engine'
import { UIEventType } from '../UIDef'
import { UIView } from '../UIView'
import type { Tab } from './Tab'

/** Drives one page of a window with tabs. It opens each time its tab is selected, and ends with its window. */
export class TabPanelView<Param = unknown> extends UIView<Param> {}

/** Shows the page of the selected tab. */
export class TabPanel extends Component {
  tab!: Tab
  /** In the order of the tabs; an entry may be missing. */
  panels: TabPanelView[] = []

  onLoad(): void {
    this.tab.node.on(UIEventType.UISelectChange, this.onTabSelect, this)
  }

  /** Shows a page without opening it. */
  superSelect(index: number): void {
    this.panels.forEach((panel, i) => void (panel && (panel.node.active = i === index)))
  }

  onTabSelect(index: number): void {
    this.superSelect(index)
    this.panels[index]?.open()
  }
}
