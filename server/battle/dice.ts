/** Numbers from 0 to 1 that follow from a seed: the same seed fights the same fight. */
export class Dice {
  constructor(private state: number) {}

  roll(): number {
    this.state = (this.state + 0x6d2b79f5) | 0
    let mixed = Math.imul(this.state ^ (this.state >>> 15), 1 | this.state)
    mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 4294967296
  }

  /** Whether something with this chance in percent happens. */
  chance(percent: number): boolean {
    return this.roll() * 100 < percent
  }

  pick<T>(list: readonly T[], count: number): T[] {
    const left = [...list]
    return Array.from({ length: Math.min(count, left.length) }, () =>
      left.splice(Math.floor(this.roll() * left.length), 1),
    ).flat()
  }
}

/** Dice that nobody can foretell. */
export const freshDice = (): Dice => new Dice(Math.floor(Math.random() * 2 ** 31))

/** For luck that nothing has to repeat. */
export const luck = new Dice(Math.random() * 2 ** 31)
