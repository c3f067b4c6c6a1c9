import type { FloorRecord } from '#game/base/data/heroRoom/records'

/** What a row of the housing window shows; rooms say with it whether they are looked at or furnished. */
export const RowState = { Browse: 1, Arrange: 2, Roof: 4, Yard: 5 } as const

export interface FloorRow {
  state: typeof RowState.Browse | typeof RowState.Arrange
  building: number
  /** The state's own record. */
  floor: FloorRecord
  /** Its place in the list: 1 is the top floor. */
  index: number
  select: boolean
  /** The place that is highlighted; 0 for none. */
  FurPot: number
}

export type RoomRow = FloorRow | { state: typeof RowState.Roof } | { state: typeof RowState.Yard }

export const isFloor = (row: RoomRow | null): row is FloorRow => !!row && 'floor' in row

/** A building from the roof down to its yard. */
export function rowsOfBuilding(building: number, floors: readonly FloorRecord[], state: FloorRow['state']): RoomRow[] {
  const rooms = floors.toReversed().map((floor, at): FloorRow => {
    return { state, building, floor, index: at + 1, select: false, FurPot: 0 }
  })
  return [{ state: RowState.Roof }, ...rooms, { state: RowState.Yard }]
}

/** Places of one region, and the region of a place; both from 0 for the first. */
export const REGION_PLACES = 3
export const regionOf = (place: number): number => Math.floor((place - 1) / REGION_PLACES)
