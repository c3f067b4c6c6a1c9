import { type Label, type Node, TouchType } from '#engine'
import type { ItemData } from '#game/base/data/bag/ItemData'
import { ListCell } from '#game/base/ui/comp/ListCell'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { StrTool } from '#game/base/util/tool/StrTool'
import { type Cost, colorBy, costIcon, costRecord, fitIcon, ownedOf, tapCost } from './costs'

/** What something costs, without what the player owns: for price tags. */
export class CostCell1 extends ListCell<Cost> {
  icon: NativeImg | null = null
  labNum!: Label
  /** Takes the tap; null: the own node. */
  target: Node | null = null
  typeStr = '{s0}'
  /** Without it the cell is a text alone and takes no taps. */
  ShowIcon = true
  /** Without it the cell leaves taps to the button that it stands on. */
  clickEnabled = true
  haveNum = 0
  needNum = 0
  private item: ItemData | null = null

  onLoad(): void {
    fitIcon(this.icon)
    if (this.ShowIcon) (this.target ?? this.node).on(TouchType.End, this.tap, this)
  }

  private tap(): void {
    if (this.ShowIcon && this.clickEnabled) tapCost(this.item)
  }

  override updateData(): void {
    const record = costRecord(this.data)
    this.haveNum = ownedOf(record)
    this.needNum = record.num ?? 0
    this.item = ItemTool.getData(record)
    if (this.icon) {
      this.icon.url = costIcon(this.item)
      this.icon.node.active = this.ShowIcon
    }
    this.labNum.string = LangTool.getStr(this.typeStr, [StrTool.num2Str(this.needNum)])
  }

  showColor(): void {
    colorBy(this.labNum, this.haveNum >= this.needNum)
  }
}
