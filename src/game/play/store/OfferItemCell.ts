import { type Label, type Node, TouchType } from '#engine'
import type { ItemData } from '#game/base/data/bag/ItemData'
import { ListCell } from '#game/base/ui/comp/ListCell'
import { GridTool } from '#game/base/util/grid/GridTool'
import type { ItemGrid } from '#game/base/util/grid/ItemGrid'

export interface OfferItem {
  item: ItemData
  /** Written on a tag: 每日, 稀有. */
  title?: string | null
  /** Lights up: it can be had now. */
  canRwd?: boolean
}

/** One of the things that an offer brings. A touch tells more about it. */
export class OfferItemCell extends ListCell<OfferItem> {
  ctx!: Node
  tag!: Node
  lab!: Label
  private grid!: ItemGrid

  onLoad(): void {
    this.node.on(TouchType.End, () => this.grid.clickHandle(), this)
  }

  override updateData(): void {
    const { item, title, canRwd } = this.data
    this.grid = GridTool.addItemGrid(item, this.ctx)
    this.grid.touchEnabled = false
    this.grid.showRwdEffect = !!canRwd
    this.tag.active = !!title
    this.lab.string = title ?? ''
  }
}

/** What comes on each day, with a mark that says so. */
export const daily = (items: readonly ItemData[]): OfferItem[] => items.map(item => ({ item, title: '每日' }))
