import { clock } from '#engine'
import { zoneMidnight } from '#game/base/util/ZoneDate'

const DAY = 86400000

/** The running server time and the server's day numbers. All times are milliseconds since the epoch. */
export class ServerData {
  private stamp?: number
  private stampedAt?: number
  private opened?: number
  private openedZero?: number
  private merged?: number
  private mergedZero?: number
  private days = 0
  private mergeDays = 0

  get nowTime(): number {
    return clock.date() - this.stampedAt! + this.stamp!
  }

  /** The day numbers change only here: the server sends a new stamp when its day changes. */
  set nowTime(time: number) {
    this.stamp = time
    this.stampedAt = clock.date()
    if (this.openedZero !== undefined) this.days = Math.ceil((time - this.openedZero) / DAY)
    if (this.mergedZero !== undefined) this.mergeDays = Math.ceil((time - this.mergedZero) / DAY)
  }

  get openTime(): number | undefined {
    return this.opened
  }

  set openTime(time: number) {
    this.opened = time
    this.openedZero = zoneMidnight(time)
  }

  get openTimeZero(): number | undefined {
    return this.openedZero
  }

  get openDay(): number {
    return this.days
  }

  get mergeTime(): number | undefined {
    return this.merged
  }

  /** A server that was never merged sends 0 or nothing. */
  set mergeTime(time: number | undefined) {
    if (!time) return
    this.merged = time
    this.mergedZero = zoneMidnight(time)
  }

  get mergeTimeZero(): number | undefined {
    return this.mergedZero
  }

  get mergeDay(): number {
    return this.mergeDays
  }

  isMerge(): boolean {
    return this.merged !== undefined
  }
}
