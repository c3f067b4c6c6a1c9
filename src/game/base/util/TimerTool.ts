import { clock } from '#engine'

type Callback = (...args: never[]) => unknown
type Owner = object | null | undefined

interface TimerHandler {
  /** Milliseconds, or updates for a frame handler. */
  delay: number
  repeat: boolean
  caller: Owner
  /** Absent once the handler is cleared; the next pass takes it out of its list. */
  func: Callback | null
  args: readonly unknown[] | null | undefined
  /** The device time, or the count of updates, at which it runs next. */
  due: number
  /** Updates seen since registration. */
  frames: number
}

/** One kind of handlers: due by time or by updates. Records are used again instead of being made anew. */
class TimerList {
  readonly handlers: TimerHandler[] = []
  private readonly pool: TimerHandler[] = []

  add(delay: number, due: number, repeat: boolean, caller: Owner, func: Callback, args: TimerHandler['args']): void {
    const handler = this.pool.pop() ?? ({} as TimerHandler)
    this.handlers.push(Object.assign(handler, { delay, due, repeat, caller, func, args, frames: 0 }))
  }

  clear(caller: Owner, func?: Callback): void {
    for (const h of this.handlers) if (h.func && h.caller === caller && (!func || h.func === func)) clearHandler(h)
  }

  /** Visits what stood in the list when the pass began: a callback may add and clear handlers, its own too. */
  pass(now: number | null): void {
    const count = this.handlers.length
    let cleared = false
    for (let i = 0; i < count; i++) {
      const h = this.handlers[i]!
      if (h.func) {
        const time = now ?? ++h.frames
        if (time >= h.due) {
          run(h)
          if (!h.repeat) clearHandler(h)
          else {
            h.due += h.delay
            // Periods missed while the client stood still are dropped; the loop stays on its own grid.
            if (now !== null && now > h.due) h.due = now - ((now - h.due) % h.delay) + h.delay
          }
        }
      }
      cleared ||= !h.func
    }
    if (cleared) this.removeCleared()
  }

  private removeCleared(): void {
    let kept = 0
    for (const h of this.handlers) {
      if (h.func) this.handlers[kept++] = h
      else this.pool.push(h)
    }
    this.handlers.length = kept
  }
}

function clearHandler(h: TimerHandler): void {
  h.caller = h.func = h.args = null
  h.repeat = false
  h.delay = 0
}

function run(h: TimerHandler): void {
  const { caller, func, args } = h
  if (caller && (caller as { isValid?: boolean }).isValid === false) {
    clearHandler(h)
    return
  }
  try {
    func?.apply(caller, (args ?? []) as never[])
  } catch (error) {
    console.error('TimerTool中调用发生错误', caller, func, args, h, error)
  }
}

/**
 * Delayed and repeated callbacks, run from the frame update. A pair of owner and function names a callback: scheduling
 * it again postpones it. A delay of 0 calls at once. Callbacks of destroyed owners end by themselves.
 */
export class TimerTool {
  private static readonly times = new TimerList()
  private static readonly frames = new TimerList()

  static once(ms: number, caller: Owner, func: Callback, args?: readonly unknown[] | null, replace = true): void {
    TimerTool.add(TimerTool.times, ms, false, caller, func, args, replace)
  }

  static loop(ms: number, caller: Owner, func: Callback, args?: readonly unknown[] | null, replace = true): void {
    TimerTool.add(TimerTool.times, ms, true, caller, func, args, replace)
  }

  static frameOnce(
    count: number,
    caller: Owner,
    func: Callback,
    args?: readonly unknown[] | null,
    replace = true,
  ): void {
    TimerTool.add(TimerTool.frames, count, false, caller, func, args, replace)
  }

  static frameLoop(
    count: number,
    caller: Owner,
    func: Callback,
    args?: readonly unknown[] | null,
    replace = true,
  ): void {
    TimerTool.add(TimerTool.frames, count, true, caller, func, args, replace)
  }

  static clear(caller: Owner, func: Callback): void {
    TimerTool.times.clear(caller, func)
  }

  static clearFrame(caller: Owner, func: Callback): void {
    TimerTool.frames.clear(caller, func)
  }

  static clearAll(caller: Owner): void {
    TimerTool.times.clear(caller)
    TimerTool.frames.clear(caller)
  }

  static update(): void {
    TimerTool.times.pass(clock.now())
    TimerTool.frames.pass(null)
  }

  private static add(
    list: TimerList,
    delay: number,
    repeat: boolean,
    caller: Owner,
    func: Callback,
    args: readonly unknown[] | null | undefined,
    replace: boolean,
  ): void {
    if (!delay) return void func.apply(caller, (args ?? []) as never[])
    if (replace) list.clear(caller, func)
    list.add(delay, list === TimerTool.times ? clock.now() + delay : delay, repeat, caller, func, args)
  }
}
