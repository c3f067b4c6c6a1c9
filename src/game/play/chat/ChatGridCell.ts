import type { Node } from '#engine'
import type { ItemData } from '#game/base/data/bag/ItemData'
import { riseIn } from '#game/base/ui/comp/entrance'
import { ListCell } from '#game/base/ui/comp/ListCell'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import { GridTool } from '#game/base/util/grid/GridTool'

/** What can be put into a message: an emoji by its number, or an item of the bag. */
export interface Insertable {
  emoji?: number
  item?: ItemData
}

export class ChatGridCell extends ListCell<Insertable> {
  /** Receives an item's icon. */
  ctn!: Node
  emoji!: NativeImg

  override updateData(): void {
    const { emoji, item } = this.data
    this.emoji.node.active = !!emoji
    if (emoji) this.emoji.url = `img/chat/emoji/atlas/${emoji}`
    if (item) GridTool.addItemGrid(item, this.ctn).touchEnabled = false
    else GridTool.removeGrid(this.ctn)?.destroy()
  }

  override appear(delay: number): void {
    riseIn(this, delay)
  }
}
