/*
 * Draws one option of a `ChooseView` and reports taps on it. The cell doesn't change the option
 * itself: it calls the option's `selectFun` with the opposite of `select`, and the mark follows
 * when the cell is drawn again.
 */
import { type Label, type Node, TouchType } from '#engine'
import type { ItemData } from '#game/base/data/bag/ItemData'
import { HoldDownClick } from '#game/base/ui/comp/HoldDownClick'
import { ListCell } from '#game/base/ui/comp/ListCell'
import { UIEventType } from '#game/base/ui/UIDef'
import { GridTool } from '#game/base/util/grid/GridTool'
import { MusicTool } from '#game/base/util/MusicTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import type { Option } from './ChooseView'

/** An item to choose. Where the layout tells a long press from a tap, the long one tells about the item. */
export class ChooseCell extends ListCell<Option> {
  ctn!: Node
  labName!: Label
  /** Covers a chosen item. */
  mark!: Node

  onLoad(): void {
    // With `HoldDownClick` the plain touch end isn't listened to, so one tap can't toggle the
    // option twice.
    if (this.getComponent(HoldDownClick)) {
      this.node.on(UIEventType.UIHoldDownClick, this.tap, this)
      this.node.on(UIEventType.UIHoldDown, () => GridTool.getChildGrid(this.ctn)?.clickHandle())
    } else this.node.on(TouchType.End, this.tap, this)
  }

  private tap(): void {
    MusicTool.playSound('btn_base')
    const { index, select, selectFun } = this.data
    selectFun(index, !select)
  }

  /**
   * Gets the data of the built grid, not the record, so a subclass can word the name from it.
   */
  protected nameOf(item: ItemData): string {
    return LangTool.getStr(item.name)
  }

  override updateData(): void {
    const { item, select } = this.data
    const grid = GridTool.addItemGrid(item, this.ctn)
    grid.touchEnabled = false
    this.labName.string = this.nameOf(grid.data)
    this.mark.active = select
  }
}
