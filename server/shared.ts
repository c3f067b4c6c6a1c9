import { dayOf, monthOf, startOfDay, type Turn, weekOf } from './calendar'
import { bringTimesBack, tellTimes } from './clock'
import { features } from './registry'
import type { Saves } from './saves'
import type { World } from './world'

/**
 * What the server keeps that belongs to no single player, such as guilds. Each feature adds its own part, as it does
 * to `Role`, and fills it in `newShared`.
 */
export interface Shared {
  /** The day that has begun for it. */
  day: number
  /** When somebody was here last. It lies in the future once a clock that was ahead is put right. */
  time: number
}

const NAME = 'shared'

/** Keeps the shared record, in a file of its own. */
export class SharedRecord {
  private record: Shared | null = null

  constructor(
    private readonly saves: Saves,
    private readonly world: World,
  ) {}

  /** The record as it is by now. */
  turnDays(): Shared {
    const record = this.record ?? this.begin()
    const now = this.world.now()
    const today = dayOf(now)
    const before = record.time
    record.time = now
    if (before > now) {
      record.day = Math.min(record.day, today)
      bringTimesBack(this.world, record)
      // Nobody plays yet when the record has just begun.
      if (before < Infinity) tellTimes(this.world)
    }
    while (record.day < today) this.turn(record)
    return record
  }

  /** Features that came after it was saved begin as they do on a new server. */
  private begin(): Shared {
    const [saved] = this.saves.readAll<Shared>(NAME, ({ day }) => Number.isInteger(day))
    // Who doesn't tell when somebody was here last may have had a clock that was ahead.
    const record = (this.record = { day: dayOf(this.world.now()), time: Infinity } as Shared)
    for (const { newShared } of features) newShared?.(record, this.world)
    return Object.assign(record, saved)
  }

  /** Each day that passed, one after the other, also when nobody was here for weeks. */
  private turn(record: Shared): void {
    const last = startOfDay(record.day)
    record.day++
    const now = startOfDay(record.day)
    const { world } = this
    const turn: Turn = {
      now,
      world,
      days: 1,
      week: weekOf(now) !== weekOf(last),
      month: monthOf(now) !== monthOf(last),
    }
    for (const { sharedDay } of features) sharedDay?.(record, turn)
  }

  save(): void {
    if (this.record) this.saves.write(NAME, this.record)
  }
}
