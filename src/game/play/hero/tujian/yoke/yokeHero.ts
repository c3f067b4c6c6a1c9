import type { Point } from '#engine'
import type { HeroRow } from '#game/base/data/rows/heroes'
import { rowsBy } from '#game/base/tpl/groups'
import { TplType } from '#game/base/tpl/TplType'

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

const starsOf = rowsBy(TplType.Hero, 'protoId')

export const firstForm = (protoId: string): HeroRow | undefined => starsOf(Number(protoId))[0]
