import { DAY } from './calendar'
import { features } from './registry'
import type { Shared } from './shared'
import type { World } from './world'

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
    noLater(now, 'createTime', [role])
    noLater(now, 'updateTime', [role])
    for (const { clockBack } of features) clockBack?.(role, now, world)
    world.changed(role)
  }
}
