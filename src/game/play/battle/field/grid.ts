import type { Node, Point } from '#engine'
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

/**
 * How the field is seen: its rows lie further apart on the screen than the grid says, above and below the height `from`.
 * A layer of the field is stretched by this; what stands in it is not, but larger by `size` than its picture.
 */
export const fieldView = { stretch: 1.5, from: 212, size: 1.16 } as const

/** Gives somebody, or something, in a layer of the field its own shape. */
export function standUpright(node: Node): void {
  node.scaleX = Math.sign(node.scaleX) * fieldView.size
  node.scaleY = fieldView.size / (node.parent?.scaleY || 1)
}

/** Who stands further up is drawn first. */
const DRAW_ORDER = [4, 1, 8, 5, 2, 9, 6, 3, 10, 7]

export const drawOrder = (slot: number) => Math.max(0, DRAW_ORDER.indexOf(slot))

/** Where a fighter stands, from the middle of the field. */
export function getGridPosition(side: Side, slot: number): Point {
  const [x, y] = gridPos[slot] ?? gridPos[0]!
  return { x: side === BattleTeam.Left ? -x : x, y }
}
