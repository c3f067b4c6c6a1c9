import { type Label, type Node, TouchType } from '#engine'
import type { ItemData } from '#game/base/data/bag/ItemData'
import { Cell } from '#game/base/ui/comp/Cell'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { StrTool } from '#game/base/util/tool/StrTool'
import { type Cost, costIcon, costRecord, fitIcon, ownedOf, tapCost } from './costs'

/** A cost whose owned and needed amounts are two labels, each in the layout's own colour. */
export class CostCell4 extends Cell<Cost> {
  icon!: NativeImg
  /** The owned amount. */
  curNum!: Label
  needNum!: Label
  /** Takes the tap. */
  target!: Node
  private item: ItemData | null = null

  onLoad(): void {
    fitIcon(this.icon)
    this.target.on(TouchType.End, this.tap, this)
  }

  private tap(): void {
    tapCost(this.item)
  }

  override updateData(): void {
    const record = costRecord(this.data)
    this.item = ItemTool.getData(record)
    this.icon.url = costIcon(this.item)
    this.curNum.string = StrTool.num2Str(ownedOf(record))
    this.needNum.string = StrTool.num2Str(record.num ?? 0)
  }
}
