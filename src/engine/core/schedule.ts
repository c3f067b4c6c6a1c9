import { guarded } from '../errors'
import type { Component } from './component'
import { sinceFrame } from './frame'

interface Entry {
  owner: Component
  fn: (dt: number) => void
  interval: number
  left: number
  wait: number
  since: number
}

let entries: Entry[] = []

/**
 * `repeat` counts the calls after the first one; the same function of one owner is scheduled once, anew each time.
 * Waiting begins now: a touch that comes after a slow frame doesn't count as held all that while.
 */
export function scheduleFor(owner: Component, fn: Entry['fn'], interval: number, repeat: number, delay: number): void {
  unscheduleFor(owner, fn)
  entries.push({ owner, fn, interval, left: repeat, wait: delay, since: delay && -sinceFrame() })
}

export function unscheduleFor(owner: Component, fn: Entry['fn']): void {
  entries = entries.filter(e => e.owner !== owner || e.fn !== fn)
}

export function unscheduleAllOf(owner: Component): void {
  if (entries.some(e => e.owner === owner)) entries = entries.filter(e => e.owner !== owner)
}

export function scheduledCount(): number {
  return entries.length
}

/** Several short steps may fall due in one frame. */
export function runSchedules(dt: number): void {
  for (const e of entries) {
    if (!e.owner.running) continue
    e.since += dt
    // A callback may end its own or another entry: `entries` is replaced, never changed in place.
    while (e.since >= e.wait - 1e-9 && entries.includes(e) && e.owner.running) {
      e.since -= e.wait
      e.wait = e.interval
      const last = e.left-- <= 0
      if (last) entries = entries.filter(other => other !== e)
      guarded(`${e.owner.constructor.name} schedule`, () => e.fn.call(e.owner, dt))
      if (last || e.interval === 0) break
    }
  }
}
