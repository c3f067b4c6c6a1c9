import type { FragData } from '#game/base/data/bag/items'

/** How many fragments one merge needs. */
export const neededFor = ({ tpl }: FragData): number => tpl.costNum || 1

/** How often the player's fragments can be merged. */
export const mergesOf = (frag: FragData): number => Math.floor((frag.num ?? 0) / neededFor(frag))
