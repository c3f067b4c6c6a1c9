import type { Node } from '#engine'
import type { ItemData } from '#game/base/data/bag/ItemData'
import { MsgCliBag } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import type { List } from '#game/base/ui/comp/List'
import { TabPanelView } from '#game/base/ui/comp/TabPanel'
import { Game } from '#game/Game'

/** A page of the bag with all items of one kind. */
export abstract class BagPageView<Item extends ItemData = ItemData> extends TabPanelView {
  list!: List<Item>
  /** Stands where nothing is owned. */
  empty: Node | null = null
  /** The bag changed since the items were shown. */
  private stale = false

  /** An `ItemType`. */
  protected abstract get kind(): number

  override getHandlers(): MsgHandlers {
    const changed = ({ type }: { type: number }) => {
      if (type === this.kind) this.itemsChanged()
    }
    return {
      [MsgCliBag.ItemInit]: changed,
      [MsgCliBag.ItemAddNew]: changed,
      [MsgCliBag.ItemChangeNum]: changed,
      [MsgCliBag.ItemDel]: changed,
    }
  }

  /** One use of a prop brings several changes: they are shown together. */
  protected itemsChanged(): void {
    this.stale = true
  }

  update(): void {
    if (this.stale) this.showItems()
  }

  override onOpen(): void {
    this.showItems()
    this.list.scrollTo(0)
    this.list.appearCell()
  }

  protected showItems(): void {
    this.stale = false
    const items = this.sorted(Game.data.bag.getItemList(this.kind) as Item[])
    this.list.datas = items
    if (this.empty) this.empty.active = !items.length
  }

  /** The bag's own list stays as it is. */
  protected sorted(items: readonly Item[]): readonly Item[] {
    return [...items]
  }
}
