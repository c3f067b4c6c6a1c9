/*
 * Shows one wish as an item grid with a mark for the current pick. HoldDownClick tells a long
 * press from a click: the first opens the item's details, the second hands the entry back to the
 * view through onPick.
 */
import type { Node } from '#engine'
import type { ItemRecord } from '#game/base/data/bag/records'
import { HoldDownClick } from '#game/base/ui/comp/HoldDownClick'
import { ListCell } from '#game/base/ui/comp/ListCell'
import { UIEventType } from '#game/base/ui/UIDef'
import { GridTool } from '#game/base/util/grid/GridTool'
import { MusicTool, soundType } from '#game/base/util/MusicTool'

export interface WishEntry {
  item: ItemRecord
  islord: number | null
  id: number
  /** The player's pick. */
  isMask: boolean
  onPick: (entry: WishEntry) => void
}

/** A prize to wish for. A long press tells more about it. */
export class WishListCell extends ListCell<WishEntry> {
  bornPos!: Node
  mark!: Node

  onLoad(): void {
    this.node.addComponent(HoldDownClick)
    this.node.on(UIEventType.UIHoldDown, this.tellMore, this)
    this.node.on(UIEventType.UIHoldDownClick, this.pick, this)
  }

  private tellMore(): void {
    MusicTool.playSound(soundType.btn_box)
    // The grid takes no touches of its own, so its click handler is called by hand.
    GridTool.getChildGrid(this.bornPos)?.clickHandle()
  }

  private pick(): void {
    MusicTool.playSound(soundType.btn_base)
    // The cell doesn't set the mark itself; the view rebuilds the list with a new isMask.
    this.data.onPick(this.data)
  }

  override updateData(): void {
    // Touches are turned off on the grid so that the cell's node handles them.
    GridTool.addItemGrid(this.data.item, this.bornPos).touchEnabled = false
    this.mark.active = this.data.isMask
  }
}
