/*
 * Timers fire only when runTimers is called, once per frame: it runs what has fallen due, in the
 * order of adding.
 */
import { clock } from '../clock'
import { guarded } from '../errors'

interface Timer {
  id: number
  fn: () => void
  due: number
  every: number
}

let timers: Timer[] = []
let nextId = 1

function add(fn: () => void, ms: number, every: number): number {
  timers.push({ id: nextId, fn, due: clock.now() + ms, every })
  return nextId++
}

/** The platform's one-shot timer, on the client's clock. */
export const setTimer = (fn: () => void, ms: number): number => add(fn, ms, 0)

/** The platform's repeating timer, on the client's clock. */
export const setRepeating = (fn: () => void, ms: number): number => add(fn, ms, Math.max(1, ms))

export function clearTimer(id: number): void {
  // A new array leaves a pass in runTimers undisturbed; its includes check then skips the cleared
  // timer.
  timers = timers.filter(t => t.id !== id)
}

export function runTimers(): void {
  const now = clock.now()
  for (const t of timers) {
    if (t.due > now || !timers.includes(t)) continue
    // Counted from now, so missed periods are dropped: a 100 ms timer that is 350 ms late fires
    // once.
    if (t.every) t.due = now + t.every
    else clearTimer(t.id)
    guarded('timer', t.fn)
  }
}
