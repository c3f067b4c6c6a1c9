/*
 * A touch emits UICellClick with the cell's index and data before it sets selectIndex, so click
 * listeners run ahead of the selection; targets without a TabCell are ignored.
 */
import type { TouchEvent } from '#engine'
import { Tab } from '#game/base/ui/comp/Tab'
import { TabCell } from '#game/base/ui/comp/TabCell'
import { UIEventType } from '#game/base/ui/UIDef'

/** Tabs that make no sound of a turned page. */
export class FurTab extends Tab {
  override onTouchEnd(event: TouchEvent): void {
    const cell = event.currentTarget.getComponent(TabCell)
    if (!cell) return
    this.node.emit(UIEventType.UICellClick, cell.index, cell.data)
    this.selectIndex = cell.index
  }
}
