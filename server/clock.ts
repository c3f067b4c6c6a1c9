import { DAY, MINUTE } from './calendar'
import { features } from './registry'
import type { Shared } from './shared'
import type { World } from './world'

/** Clocks are often corrected by so much. */
const LITTLE = 5 * MINUTE

/** A clock that is put back a little stands still until it is that late again, so that no midnight comes twice. */
export function steady(clock: () => number): () => number {
  let latest = -Infinity
  return () => {
    const time = clock()
    if (time > latest || time < latest - LITTLE) latest = time
    return latest
  }
}

/** Brings times back that lie later than they can: later than now what has happened, than its whole length what ends. */
export function noLater<K extends string>(
  latest: number,
  key: K,
  records: Iterable<{ [key in K]?: number | undefined }>,
): void {
  for (const record of records) if ((record[key] ?? latest) > latest) record[key] = latest
}

/** For a clock that ran ahead and is right again: nothing waits until it was that late once more. */
export function bringTimesBack(world: World, shared: Shared): void {
  const now = world.now()
  world.openedBy(now - DAY)
  for (const { sharedClockBack } of features) sharedClockBack?.(shared, now)
  for (const role of world.roles.all()) {
    noLater(now, 'updateTime', [role])
    for (const { clockBack } of features) clockBack?.(role, now, world)
    world.changed(role)
  }
}

/** Whoever plays while the clock is put right knows the late times. */
export function tellTimes(world: World): void {
  for (const role of world.roles.all()) {
    const player = world.playerOf(role)
    if (player) for (const { clockBack, enter } of features) if (clockBack) enter?.(player)
  }
}
