import type { Label } from '#engine'
import { TimerTool } from '#game/base/util/TimerTool'
import { TimeTool } from '#game/base/util/tool/TimeTool'
import { Game } from '#game/Game'

const [MINUTE, HOUR, SECOND] = [60000, 3600000, 1000]

export function timeLeft(ms: number): string {
  const format = ms >= HOUR ? '[hh]时[mm]分' : ms >= MINUTE ? '[mm]分[ss]秒' : '[ss]秒'
  return TimeTool.getCdTimeStrByMs(Math.max(0, ms), format)
}

/** Counts down to the next copy with an owner's timers; `ended` runs shortly after it has opened. */
export function countToNext(owner: object, label: Label, suffix: string, ended: () => void): void {
  TimerTool.clearAll(owner)
  const { server, wildTrialData } = Game.data
  const begun = server.nowTime
  const all = (wildTrialData.allGlobalData?.endTime ?? 0) - begun
  let left = all
  const write = () => {
    label.string = timeLeft(left) + suffix
  }
  write()
  TimerTool.loop(SECOND, owner, () => {
    // The seconds count in which the client stood still, too.
    left = all - Math.round((server.nowTime - begun) / SECOND) * SECOND
    write()
    if (left > 0) return
    TimerTool.clearAll(owner)
    TimerTool.once(100, owner, ended)
  })
}
