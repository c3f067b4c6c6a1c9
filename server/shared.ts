import { dayOf, monthOf, startOfDay, type Turn, weekOf } from './calendar'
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
}

const NAME = 'shared'

/** Keeps the shared record, in a file of its own. */
export class SharedRecord {
  private record: Shared | null = null

  constructor(
    private readonly saves: Saves,
    private readonly world: World,
  ) {}

  /** Whoever touches it first on a new day turns the day for all. */
  get(): Shared {
    const record = this.record ?? this.begin()
    const today = dayOf(this.world.now())
    // A clock that was ahead for a while must not stop the days.
    if (record.day > today) record.day = today
    while (record.day < today) this.turn(record)
    return record
  }

  /** Features that came after it was saved begin as they do on a new server. */
  private begin(): Shared {
    const [saved] = this.saves.readAll<Shared>(NAME, ({ day }) => Number.isInteger(day))
    const record = (this.record = { day: saved?.day ?? dayOf(this.world.now()) } as Shared)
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
