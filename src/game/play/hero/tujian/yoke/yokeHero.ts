import type { Point } from '#engine'

export const YokeState = {
  /** The player never had the character. */
  Unmet: 0,
  Active: 1,
  /** Can be activated. */
  Ready: 2,
} as const
export type YokeState = (typeof YokeState)[keyof typeof YokeState]

/** A member of a bond, and where it stands. */
export interface YokeHeroEntry {
  /** The bond. */
  tid: number
  /** As the bond's row writes it. */
  protoId: string
  activeState: YokeState
  roleOffset: Point
  btnOffset: Point
  nameOffset: Point
  /** Room before it. */
  offsetX: number
  scale: number
}
