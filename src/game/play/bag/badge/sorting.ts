import type { BadgeData } from '#game/base/data/bag/BadgeData'

/** The greatest first, of equal ones the best. */
export const sortBadges = (badges: readonly BadgeData[]): BadgeData[] =>
  [...badges].sort((a, b) => b.tid - a.tid || (b.scoreNum ?? 0) - (a.scoreNum ?? 0))
