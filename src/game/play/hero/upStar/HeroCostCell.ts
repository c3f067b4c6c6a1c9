import { type Label, type Node, TouchType } from '#engine'
import type { ItemRecord } from '#game/base/data/bag/records'
import { Cell } from '#game/base/ui/comp/Cell'
import { GridTool } from '#game/base/util/grid/GridTool'
import type { Handler } from '#game/base/util/Handler'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { LangTool } from '#game/base/util/tool/LangTool'

/** An entry of a price in heroes; empty hides its place. */
export interface HeroCost {
  costStr?: string
  costItem?: ItemRecord
  selectedNum?: number
}

/** Which heroes a price asks for, and how many of them the player has picked. */
export class HeroCostCell extends Cell<HeroCost> {
  /** What a touch does. */
  clickHandler: Handler | null = null
  ctn!: Node
  labNum!: Label
  labName: Label | null = null
  /** Invites to pick somebody. */
  grid: Node | null = null

  onLoad(): void {
    this.node.on(TouchType.End, () => this.clickHandler?.run())
  }

  override updateData(): void {
    const { costStr, costItem, selectedNum } = this.data
    this.node.active = !!costStr
    if (this.grid) this.grid.active = !selectedNum
    if (!costStr || !costItem) return
    const icon = GridTool.addItemGrid({ ...costItem, propHero: true }, this.ctn)
    icon.hideNum()
    icon.touchEnabled = false
    this.labNum.string = `${selectedNum ?? 0}/${costItem.num}`
    if (this.labName) this.labName.string = LangTool.getStr(ItemTool.getItemName(costItem))
  }
}
