import type { FragData } from '#game/base/data/bag/items'

/** How often the player's fragments can be merged. */
export const mergesOf = ({ num = 0, tpl }: FragData): number => Math.floor(num / (tpl.costNum || 1))
