import { Component, TouchType } from '#engine'
import type { ItemData } from '#game/base/data/bag/ItemData'
import { NativeImg } from '#game/base/ui/comp/NativeImg'
import { ItemTool } from '#game/base/util/tool/ItemTool'

/** An item's small picture; a touch tells more about it. */
export class STOPropItemShow extends Component {
  /** Absent: the image on the own node. */
  drawer: NativeImg | null = null
  private item: ItemData | null = null

  onLoad(): void {
    this.node.on(TouchType.End, () => this.item && ItemTool.itemClick(this.item), this)
  }

  init(item: ItemData): void {
    this.item = item
    const image = this.drawer ?? this.getComponent(NativeImg)!
    image.url = ItemTool.autoSmallItemIcon(`img/icon/item${item.tpl.icon}`)
  }
}
