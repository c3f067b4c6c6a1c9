import { type Node, TouchType } from '#engine'
import { ListCell } from '#game/base/ui/comp/ListCell'
import { GridTool } from '#game/base/util/grid/GridTool'
import type { PackItem } from './stars'

/** Something in a pack; a touch tells about it, or leads to the choice. */
export class ActCCallUpGiftItemCell extends ListCell<PackItem> {
  /** Receives the icon. */
  ctn!: Node
  /** Invites to choose. */
  add!: Node
  /** It can be chosen anew. */
  mark!: Node

  onLoad(): void {
    this.node.on(TouchType.End, () => {
      if (this.data.choose) this.data.choose()
      else GridTool.getChildGrid(this.ctn)?.clickHandle()
    })
  }

  override updateData(): void {
    const { item, choose } = this.data
    this.add.active = !item
    this.mark.active = !!item && !!choose
    if (item) GridTool.addItemGrid(item, this.ctn).touchEnabled = false
    else GridTool.removeGrid(this.ctn)?.destroy()
  }
}
