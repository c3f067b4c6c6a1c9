import { isWaiting } from '#game/base/data/activity/ACTTaskData'
import { DotTool } from '#game/base/util/tool/DotTool'
import { Game } from '#game/Game'

/** Whether a tab is shown; `waits` is asked only then. */
export function tabState(funcId: number, dot: number, runs: boolean, waits: () => boolean): boolean {
  const shown = runs && Game.play.func.checkOpen(funcId, false)
  DotTool.setDot(dot, 'reward get', shown && waits())
  return shown
}

/** Of an activity that is a ladder of missions: the first that isn't claimed decides. */
export function ladderState(funcId: number, dot: number): boolean {
  const { norTask } = Game.data.activity
  return tabState(funcId, dot, norTask.getTaskConfigTid(funcId) !== null, () =>
    isWaiting(norTask.getFocusMission(funcId)[1]),
  )
}
