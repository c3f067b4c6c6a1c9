import type { Label, Node } from '#engine'
import { ListCell } from '#game/base/ui/comp/ListCell'
import { GridTool } from '#game/base/util/grid/GridTool'
import type { ItemGrid } from '#game/base/util/grid/ItemGrid'
import { Game } from '#game/Game'
import { type Cost, colorBy, costRecord, ENOUGH, ownedOf, SHORT, share } from './costs'

/** A cost as a whole item icon, with "owned/needed" below it. */
export class CostGridCell extends ListCell<Cost> {
  /** Receives the icon. */
  ctn!: Node
  labNum!: Label
  lackColor = SHORT
  enoughColor = ENOUGH
  itemGrid: ItemGrid | null = null
  /** How much is missing. */
  shortNum = 0
  needNum = 0
  private clicks = true

  /** Whether a tap on the icon opens the item's tip. */
  set clickEnabled(on: boolean) {
    this.clicks = on
    if (this.itemGrid) this.itemGrid.clickEnabled = on
  }

  override updateData(): void {
    const record = costRecord(this.data)
    this.needNum = record.num ?? 0
    this.itemGrid = GridTool.addItemGrid(record, this.ctn)
    this.itemGrid.clickEnabled = this.clicks
    this.itemGrid.hideNum()
    // This very item is asked for, not any of its kind.
    if (record.uid) {
      const held = !!Game.data.bag.getItem(record.uid, record.type)
      this.shortNum = held ? 0 : 1
      this.show(held ? '' : '0/1', held)
      return
    }
    const owned = ownedOf(record)
    this.shortNum = Math.max(0, this.needNum - owned)
    this.changeLabNum(owned)
  }

  /** Shows another amount as the owned one. */
  changeLabNum(owned: number): void {
    this.show(share(owned, this.needNum), owned >= this.needNum)
  }

  private show(text: string, enough: boolean): void {
    this.labNum.string = text
    colorBy(this.labNum, enough, this.enoughColor, this.lackColor)
  }
}
