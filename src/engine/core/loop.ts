import { guarded } from '../errors'
import type { Component } from './component'

/** Enabled components that have not had their first frame yet, in the order in which they were enabled. */
export const toStart = new Set<Component>()
/** Started components with an `update`. */
export const toUpdate = new Set<Component>()
/** Counts that tests and the statistics overlay read. */
export const live = { nodes: 0, assets: 0 }

/** Runs everything that waits for its first frame. */
export function startWaiting(): void {
  // A start may show further nodes; a bound keeps a window that reopens itself from stopping the game.
  for (let round = 0; round < 100 && toStart.size; round++) {
    const batch = [...toStart]
    toStart.clear()
    for (const c of batch) {
      if (!c.running || c.started) continue
      c.started = true
      guarded(`${c.constructor.name}.start`, () => c.start?.())
      if (c.update && c.running) toUpdate.add(c)
    }
  }
}
