/*
 * Draws one hallow of the bar from its config row and the player's record. A missing record is
 * what marks it as not owned: the lock then shows, the grade goes, and the name changes its state.
 */
import type { Label, Node } from '#engine'
import type { HallowRow } from '#game/base/data/master/hallowRows'
import type { HallowRecord } from '#game/base/data/master/records'
import { TabCell1 } from '#game/base/ui/comp/TabCell'
import { LangTool } from '#game/base/util/tool/LangTool'
import type { MasterSpriteState } from '../MasterSpriteState'

export interface HallowEntry {
  tpl: HallowRow
  /** Absent while it isn't owned. */
  hallow?: HallowRecord
}

/** One hallow in the bar of all. */
export class HallowButton extends TabCell1<HallowEntry> {
  labName!: Label
  nameState!: MasterSpriteState
  labGrade!: Label
  lock!: Node

  override updateData(): void {
    const { tpl, hallow } = this.data
    this.labName.string = LangTool.getStr(tpl.name)
    // State 0 stands for owned here, while MasterHaloCell passes 1 for unlocked, so the two can't
    // share a mapping.
    this.nameState.setState(hallow ? 0 : 1)
    this.labGrade.node.active = !!hallow
    this.labGrade.string = String(hallow?.grade ?? '')
    this.lock.active = !hallow
  }
}
