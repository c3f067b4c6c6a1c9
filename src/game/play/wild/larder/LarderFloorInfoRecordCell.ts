/*
 * Shows a player who passed a floor, what the pass is remembered for and the one figure that
 * belongs to it. The button opens the battle statistics for the replays of that pass.
 */
import { type Label, type Node, TouchType } from '#engine'
import { ListCell } from '#game/base/ui/comp/ListCell'
import { TimeTool } from '#game/base/util/tool/TimeTool'
import { BattleStatMan } from '../../battle/stat/BattleStatMan'
import type { PlayerHeadCell } from '../../player/PlayerHeadCell'
import type { LarderPass } from './messages'

export interface LarderFame {
  /** What somebody is remembered for. */
  what: string
  pass: LarderPass
}

/** Who passed a floor in some special way. */
export class LarderFloorInfoRecordCell extends ListCell<LarderFame> {
  head!: PlayerHeadCell
  labName!: Label
  labType!: Label
  labDetail!: Label
  btnStatistics!: Node

  onLoad(): void {
    // The ids are read at the touch, so the button follows whatever data the cell holds by then.
    this.btnStatistics.on(TouchType.End, () => BattleStatMan.getIns().openByIds(this.data.pass.replayUids))
  }

  override updateData(): void {
    const { what, pass } = this.data
    this.labName.string = pass.roleBase.name
    this.labType.string = what
    this.head.data = { base: pass.roleBase }
    this.labDetail.string = detail(pass)
  }
}

/**
 * The first value that is set decides: a date wins over a duration, and a duration over power.
 * With none of them, or all 0, the text is empty.
 */
function detail({ power, costTime, passTime }: LarderPass): string {
  if (passTime) return `最早通关:${TimeTool.getTimeStmapStr(passTime, '[YY]-[MM]-[DD]')}`
  if (costTime) return `通关时间:${TimeTool.getCdTimeStrByMs(costTime, '[hh]:[mm]:[ss]')}`
  return power ? `战力:${power}` : ''
}
