/** All chances together. */
const WHOLE = 100000

/**
 * The chance of each weight in 1/100000; whatever can be drawn has at least one of them, and the last one gets what is
 * left. An entry without a weight has no chance to tell.
 */
export function chancesOf(weights: readonly (number | undefined)[]): (number | undefined)[] {
  const sum = weights.reduce<number>((sum, weight) => sum + (weight ?? 0), 0)
  const last = weights.findLastIndex(weight => weight !== undefined)
  let left = WHOLE
  return weights.map((weight, i) => {
    if (weight === undefined) return undefined
    const chance = i === last ? Math.max(0, left) : Math.max(1, Math.floor(sum ? (WHOLE * weight) / sum : 0))
    left -= chance
    return chance
  })
}

/** "33.333%"; nothing for no chance. */
export const chanceText = (chance: number | undefined): string => (chance ? `${chance / (WHOLE / 100)}%` : '')
