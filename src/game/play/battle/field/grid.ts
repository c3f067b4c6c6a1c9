import type { Point } from '#engine'
import { BattleTeam } from '../BattleDef'
import type { Side } from '../record'

/** The right side's slots: 1 to 3 stand in front, 4 to 7 in the middle, 8 to 10 behind. */
const gridPos: readonly (readonly [x: number, y: number])[] = [
  [310, 0],
  [160, 144],
  [160, 0],
  [160, -144],
  [310, 216],
  [310, 72],
  [310, -72],
  [310, -216],
  [460, 144],
  [460, 0],
  [460, -144],
]

/** Who stands further up is drawn first. */
const DRAW_ORDER = [4, 1, 8, 5, 2, 9, 6, 3, 10, 7]

export const drawOrder = (slot: number) => Math.max(0, DRAW_ORDER.indexOf(slot))

/** Where a fighter stands, from the middle of the field. */
export function getGridPosition(side: Side, slot: number): Point {
  const [x, y] = gridPos[slot] ?? gridPos[0]!
  return { x: side === BattleTeam.Left ? -x : x, y }
}
