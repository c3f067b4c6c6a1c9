/*
 * Draws one tab of the skill panel, with the camps read from the binding's parameter and a mark
 * while it is selected.
 */
import type { Node } from '#engine'
import type { PositionBindingRow } from '#game/base/data/position/rows'
import { TabCell } from '#game/base/ui/comp/TabCell'
import type { PositionSetBindingCell } from '../PositionSetBindingCell'
import { PositionTool } from '../PositionTool'

/** The camps that a binding asks for. */
export class PositionBindingTabCell extends TabCell<PositionBindingRow> {
  bindCell!: PositionSetBindingCell
  selectNode!: Node

  override updateData(): void {
    // The parameter may be a number or absent, but the parser takes text.
    this.bindCell.updateBind(PositionTool.getBindCampDic(String(this.data.parameter ?? '')))
  }

  override updateSelect(): void {
    this.selectNode.active = this.select
  }
}
