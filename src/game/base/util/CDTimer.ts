/*
 * Turns the clock into calls of a callback, through one shared list of timers that a 300 ms loop
 * walks. A timer is known by its caller and function together, so starting the same pair again
 * resets it in place, and stopping it needs the same function object. Elapsed time is taken from
 * the clock at each update, so late ticks add no drift.
 */
import { clock } from '#engine'
import { TimerTool } from './TimerTool'
import { TimeTool } from './tool/TimeTool'

/** `text` is there when a format was given. */
type Report = (ms: number, done: boolean, text?: string) => void

const DOWN = 1

/** Countdowns and count-ups that report once for each displayed second, all driven by one loop. */
export class CDTimer {
  private static _timers: CDTimer[] | null = null

  private _startTime = 0
  private _cdTime = 0
  private _type = DOWN
  private _format = ''
  private _passTime = 0
  private _restSec = -1

  private constructor(
    private readonly _caller: object,
    private readonly _fun: Report,
  ) {}

  /** `type` 1 counts down, any other up; `passMs` has gone by already. The first report comes at once. */
  static start(cdMs: number, caller: object, fun: Report, type = DOWN, format = '[hh]:[mm]:[ss]', passMs = 0): void {
    if (!CDTimer._timers) {
      CDTimer._timers = []
      TimerTool.loop(300, CDTimer, CDTimer.updateAll)
    }
    let timer = CDTimer.find(caller, fun)
    if (!timer) {
      timer = new CDTimer(caller, fun)
      CDTimer._timers.push(timer)
    }
    timer._startTime = clock.now()
    timer._cdTime = cdMs
    timer._type = type
    timer._format = format
    timer._passTime = passMs
    timer._restSec = -1
    timer.update()
  }

  static stop(caller: object, fun: Report): void {
    const timer = CDTimer.find(caller, fun)
    // A new array leaves a pass of updateAll on the old one, so no timer is skipped.
    if (timer) CDTimer._timers = CDTimer._timers!.filter(other => other !== timer)
  }

  private static find(caller: object, fun: Report): CDTimer | undefined {
    return CDTimer._timers?.find(timer => timer._caller === caller && timer._fun === fun)
  }

  private static updateAll(): void {
    // A callback may have stopped a later timer of this pass.
    for (const timer of CDTimer._timers!) if (CDTimer._timers!.includes(timer)) timer.update()
  }

  private update(): void {
    const elapsed = clock.now() - this._startTime + this._passTime
    const done = elapsed >= this._cdTime
    // Removed before the last report, so that the callback can start the same pair again and keep
    // it.
    if (done) CDTimer.stop(this._caller, this._fun)
    if (this._type === DOWN) {
      // Rounded up, 2500 ms left reads 3, and 0 comes only at the end.
      const left = done ? 0 : this._cdTime - elapsed
      this.report(left, Math.ceil(left / 1000), done)
    } else {
      const passed = done ? this._cdTime : elapsed
      this.report(passed, Math.floor(passed / 1000), done)
    }
  }

  private report(ms: number, seconds: number, done: boolean): void {
    if (!done && seconds === this._restSec) return
    this._restSec = seconds
    if (this._format) this._fun.call(this._caller, ms, done, TimeTool.getCdTimeStrBySec(seconds, this._format))
    else this._fun.call(this._caller, ms, done)
  }
}
