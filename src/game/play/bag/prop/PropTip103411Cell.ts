/*
 * Draws one stage of the pack as a foldable row with its level, description, claimed mark and
 * items. The row data carry the stage and the fold flag; updateData fills in the whole row and
 * leaves the body and arrow to updateFold.
 */
import { type Label, type Node, TouchType } from '#engine'
import { StageState } from '#game/base/rules/packs'
import { FoldListCell } from '#game/base/ui/comp/FoldListCell'
import type { FullList } from '#game/base/ui/comp/FullList'
import type { CellItem } from '#game/base/util/grid/ItemGridCell'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import type { PackStage } from './PropTip103411View'

/** One stage of the pack; a tap on its head shows what is in it. */
export class PropTip103411Cell extends FoldListCell<PackStage> {
  head!: Node
  arrow!: Node
  labLevel!: Label
  labDesc!: Label
  labGot!: Node
  body!: Node
  items!: FullList<CellItem | null>

  onLoad(): void {
    this.head.on(TouchType.End, this.onClickFold, this)
  }

  override updateData(): void {
    const { tpl, state } = this.data.data
    this.labLevel.string = LangTool.getStr('{s0}级', [tpl.value])
    this.labDesc.string = LangTool.getStr(tpl.desc)
    this.labGot.active = state === StageState.Claimed
    this.items.datas = ItemTool.splitStr2Arr(tpl.items)
    // The fold flag belongs to the data and not to the cell, so a new stage needs the body and
    // arrow set again.
    this.updateFold()
  }

  override updateFold(): void {
    const { fold } = this.data
    this.body.active = !fold
    this.arrow.angle = fold ? -90 : 90
  }
}
