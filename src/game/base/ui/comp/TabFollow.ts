import { Component, ScrollView } from '#engine'
import { TimerTool } from '#game/base/util/TimerTool'
import { UIEventType } from '../UIDef'
import type { Tab } from './Tab'

/** Scrolls a tab bar that is longer than its place, so that the selected tab is seen. */
export class TabFollow extends Component {
  tab!: Tab

  onLoad(): void {
    // Tabs that were shown or hidden have their places by then.
    this.tab.node.on(UIEventType.UISelectChange, () => TimerTool.frameOnce(2, this, this.follow), this)
  }

  private follow(): void {
    const cell = this.tab.getCell(this.tab.selectIndex)
    const scroll = this.getComponent(ScrollView)!
    if (!cell?.node.activeInHierarchy) return
    const [view, box] = [this.node.worldBox(), cell.node.worldBox()]
    // About in the middle, with whole tabs before it.
    const seen = Math.max(1, Math.floor(view.width / box.width))
    const before = (Math.floor((seen - 1) / 2) * view.width) / seen
    const away = ((box.x - view.x - before) * this.node.width) / view.width
    scroll.scrollToOffset({ x: Math.min(Math.max(0, scroll.offset.x + away), scroll.maxOffset.x), y: 0 }, 0.2)
  }
}
