import type { Point } from '#engine'
import { BattleTeam } from '../BattleDef'
import type { Side } from '../record'

export interface Spot extends Point {
  side: Side
}

/** 0 stays. */
const MoveType = {
  Stay: 0,
  /** Before the target nearest the centre, at the middle of all targets' height. */
  Nearest: 1,
  /** On the centre line, at the height of the first target. */
  CentreLine: 2,
  /** Before the first target, at the field's middle height. */
  MiddleHeight: 3,
  /** The middle of the field. */
  Centre: 4,
} as const

/**
 * Where an attacker strikes from. `spots` are the slots of its targets; the offset leads towards the side on which they
 * stand. Null: no rule has that number.
 */
export function movePoint(rule: number, offset: number, spots: readonly Spot[], mover: Side): Point | null {
  const towards = (side: Side | undefined) => (side === BattleTeam.Right ? offset : -offset)
  const first = spots[0]
  switch (rule) {
    case MoveType.Nearest: {
      if (!first) return { x: 0, y: 0 }
      const nearest = spots.reduce((best, spot) => (Math.abs(spot.x) < Math.abs(best.x) ? spot : best))
      const heights = spots.map(({ y }) => y)
      return {
        x: nearest.x + towards(spots.at(-1)!.side),
        y: (Math.min(...heights) + Math.max(...heights)) / 2,
      }
    }
    case MoveType.CentreLine:
      return { x: towards(first?.side), y: first?.y ?? 0 }
    case MoveType.MiddleHeight:
      return { x: (first?.x ?? 0) + towards(first?.side), y: 0 }
    case MoveType.Centre:
      return { x: mover === BattleTeam.Left ? offset : -offset, y: 0 }
    default:
      return null
  }
}
