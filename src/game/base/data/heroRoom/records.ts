import type { FurnitureRecord } from '../bag/records'

/** A room: one tenant at most, and a place for each of nine kinds of furniture. */
export interface FloorRecord {
  /** From 1 at the ground. */
  no: number
  /** From 1. */
  buildingNo: number
  heroUid: string | null
  /** What stands there, by place. */
  furs?: Record<string, FurnitureRecord>
}

export interface HousingRecord {
  /** Each with its floors from the lowest one up. */
  buildings: { floors: FloorRecord[] }[]
}

/** Says who lives in a room now. */
export type Tenancy = Omit<FloorRecord, 'furs'>

export interface TenancyChange {
  livein?: Tenancy
  stayout?: Tenancy
}

export interface FurnitureDraws {
  /** Pieces that count towards the next rewards. */
  gainCnt: number
}

/** How far a piece has come. */
export interface FurnitureGrowth {
  uid: string
  level: number
  /** Towards the next level. */
  exp: number
}
