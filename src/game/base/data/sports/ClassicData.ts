/*
 * Keeps the tournament's record, its champion's packet and the waiting flags, and derives from
 * them and the task data the supporter's level and the red dots. A full record has to be in `data`
 * before steps can be merged into it. The dots are computed only when showDot is called, so a
 * change to the flags or tasks needs a new call.
 */
import { TplType } from '#game/base/tpl/TplType'
import { DotType } from '#game/base/util/def/DotType'
import { FuncId } from '#game/base/util/def/FuncId'
import { DotTool } from '#game/base/util/tool/DotTool'
import { Game } from '#game/Game'
import type { ClassicGift, ClassicRecord, ClassicStep } from '#game/play/sports/messages'

const { SportClassicT1, SportClassicT2 } = FuncId

/** How far a supporter has come. */
export interface HelpExp {
  level: number
  exp: number
  nextExp: number
  /** The level whose title the player bears. */
  headLv: number
  headUrl: string
  name: string
}

/** The elite tournament, as the player knows it. */
export class ClassicData {
  data: ClassicRecord | null = null
  gift: ClassicGift | null = null
  /** The packet that was shown last. */
  seenGift = ''
  waits = { guess: false, gift: false }

  /** The champion's packet is new, and comes in with a flourish. */
  get IsTween(): boolean {
    return !!this.gift && this.gift.uid !== this.seenGift
  }

  updateStep(step: ClassicStep): void {
    // Merges in place, so fields that the step lacks keep their values; without a record the step
    // is dropped.
    if (this.data) Object.assign(this.data, step)
  }

  GetSeasonTime(): { matchTime: number; endTime: number } {
    const { matchTime = 0, endTime = 0 } = this.data ?? {}
    return { matchTime, endTime }
  }

  /** Whether the tournament's channel is open. */
  getOpenByChat(): boolean {
    return [1, 2, 3].includes(this.data?.period ?? 0)
  }

  getHelpExp(): HelpExp {
    const rows = Game.tpl.getInfo(TplType.SportClassicHelpLv)
    const { task } = Game.data
    // The level follows the last claimed task, while progress follows the first task whose target
    // isn't reached. With levels 1 and 2 claimed and 3 reached but unclaimed, the level is 2 and
    // the progress is that of level 4. The fallbacks to the first and last row need a table that
    // isn't empty.
    const head = rows.findLast(({ taskId }) => task.isCompleted(SportClassicT2, taskId)) ?? rows[0]!
    const next = rows.find(({ taskId }) => !task.checkComplete(SportClassicT2, taskId)) ?? rows.at(-1)!
    return {
      level: head.id,
      exp: task.getTaskItem(SportClassicT2, next.taskId)?.value ?? 0,
      nextExp: Game.tpl.getInfo(TplType.Task, next.taskId)?.target ?? 0,
      headLv: head.id,
      headUrl: `img/enter/icon/${head.icon}`,
      name: head.name,
    }
  }

  private canClaim(funcId: number, taskIds: readonly number[]): boolean {
    const { task } = Game.data
    // Reached but not yet claimed.
    return taskIds.some(id => task.checkComplete(funcId, id) && !task.isCompleted(funcId, id))
  }

  showDot(): void {
    const open = Game.play.func.checkOpen(FuncId.SportClassic, false)
    const daily = Game.tpl.getInfo(TplType.SportClassicHelpTaskID).map(({ taskId }) => taskId)
    const levels = Game.tpl.getInfo(TplType.SportClassicHelpLv).map(({ taskId }) => taskId)
    const on: [dot: number, on: boolean][] = [
      [DotType.Sprots_Classic_Tab, this.waits.guess || this.waits.gift],
      [DotType.Sprots_Classic_Task, this.canClaim(SportClassicT1, daily)],
      [DotType.Sprots_Classic_Task2, this.canClaim(SportClassicT2, levels)],
    ]
    // Each source reports to its own dot and to both parents under its own key, which tells the
    // sources apart there. While the function is closed, all are switched off.
    for (const [dot, waits] of on)
      for (const shown of [dot, DotType.Sprots_Classic, DotType.Sports_Enter])
        DotTool.setDot(shown, String(dot), open && waits)
  }
}
