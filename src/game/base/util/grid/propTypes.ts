import type { PropData } from '#game/base/data/bag/items'
import { TplType } from '#game/base/tpl/TplType'
import { Game } from '#game/Game'

/** The types of props that look different. */
export const PropType = {
  RandomGift: 4,
  ChosenGift: 5,
  Decoration: 6,
  /** Counts as a hero when another one gains a star. */
  StarUp: 11,
  EquipBox: 17,
  BadgeBox: 18,
  /** Stands for any hero of a star and camp, in costs. */
  AnyHero: 60,
} as const

/** The star and camp of the heroes that a prop stands for; nothing for one that stands for itself. */
export function heroStandFor({ tpl, tid }: PropData): { star: number; camp: number } | null {
  if (tpl.type === PropType.AnyHero) return Game.tpl.getInfo(TplType.VirtualHero, tid)!
  if (tpl.type === PropType.StarUp) return Game.tpl.getInfo(TplType.UpStarProp, tid)!
  return null
}
