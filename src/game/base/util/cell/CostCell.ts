import { type Label, TouchType } from '#engine'
import type { ItemData } from '#game/base/data/bag/ItemData'
import { ListCell } from '#game/base/ui/comp/ListCell'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { UITool } from '#game/base/util/tool/UITool'
import { type Cost, colorBy, costIcon, costRecord, ENOUGH, fitIcon, SHORT, share, tapCost } from './costs'

/** A cost as "owned/needed". Its window writes the data again when the bag changes. */
export class CostCell extends ListCell<Cost> {
  icon!: NativeImg
  labNum!: Label
  lackColor = SHORT
  enoughColor = ENOUGH
  /** Without it a tap is heard, but opens nothing. */
  clickEnabled = true
  private item: ItemData | null = null

  onLoad(): void {
    fitIcon(this.icon)
    this.icon.node.on(TouchType.End, this.tap, this)
  }

  private tap(): void {
    tapCost(this.item, this.clickEnabled)
  }

  /** What the player owns; windows with a store of their own answer from there. */
  getHaveNum(type: number, tid: number): number {
    return ItemTool.getNumByType(type, tid)
  }

  override updateData(): void {
    const record = costRecord(this.data)
    const needed = record.num ?? 0
    const owned = this.getHaveNum(record.type, record.tid)
    this.item = ItemTool.getData(record)
    this.icon.url = costIcon(this.item)
    this.labNum.string = share(owned, needed)
    colorBy(this.labNum, owned >= needed, this.enoughColor, this.lackColor)
    // Icon and amount stay centred together.
    UITool.updateLabelSize(this.node)
    UITool.updateLayout(this.node)
  }
}
