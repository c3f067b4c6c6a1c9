export interface RebornCounts {
  /** Paid ones of the day. */
  payRebornTime: number
  /** Free roll-backs so far. */
  freeBackTime: number
  /** Summons exile the plainest heroes at once. */
  autoResolve: boolean
}

/** What the server counts for the time house; null until it told. */
export class TimeHouseData {
  payRebornTime: number | null = null
  freeBackTime: number | null = null
  autoResolve: boolean | null = null

  init({ payRebornTime, autoResolve, freeBackTime }: RebornCounts): void {
    Object.assign(this, { payRebornTime, autoResolve, freeBackTime })
  }
}
