import { TplType } from '#game/base/tpl/TplType'
import { Game } from '#game/Game'
import type { TextCell } from '../rows/cells'

/** Of the free reward for a star. */
export const FreeState = { Locked: 0, Ready: 1, Claimed: 2 } as const
/** Of the gift beside it. */
export const BuyState = { Locked: 0, Open: 1, SoldOut: 2 } as const

/** A gift without a `count` is never sold out. */
export function buyState(complete: boolean, row: { count?: number | null } | null, bought: number): number {
  if (!complete || !row) return BuyState.Locked
  return !row.count || row.count > bought ? BuyState.Open : BuyState.SoldOut
}

/** The hero's picture and where it stands, and the background. */
export interface HeroLook {
  scale: number
  x: number
  y: number
  bg: string
  lihui: TextCell | null
}

/** `id` is the hero; `position` is "scale:x:y". */
export function lookAt(tag: string, { id, position }: { id: number; position: string }, bg: string): HeroLook | null {
  const place = position.split(':').map(Number)
  if (place.length !== 3) {
    Game.error(tag, 'position 配置错误')
    return null
  }
  const [scale, x, y] = place as [number, number, number]
  return { scale, x, y, bg, lihui: Game.tpl.getInfo(TplType.Hero, id)?.lihui ?? null }
}
