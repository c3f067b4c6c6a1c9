import type { PositionHeroEntry } from './oneKey'

/** Level and star first, then camp and job. */
export function sortCommon({ hero: a }: PositionHeroEntry, { hero: b }: PositionHeroEntry): number {
  return (
    b.showLevel - a.showLevel ||
    b.tpl.star - a.tpl.star ||
    a.tpl.camp - b.tpl.camp ||
    a.tpl.job - b.tpl.job ||
    a.tid - b.tid
  )
}

const first = (a: boolean, b: boolean) => Number(b) - Number(a)

/** The order in which the one-key line-up looks at heroes. */
export function sortCp(a: PositionHeroEntry, b: PositionHeroEntry): number {
  return first(a.fake, b.fake) || (a.fake ? sortCommon(a, b) : b.cp - a.cp)
}

/** The order in which the player sees them. */
export function sortHero(a: PositionHeroEntry, b: PositionHeroEntry): number {
  return (
    first(a.fake, b.fake) ||
    (a.fake
      ? sortCommon(a, b)
      : first(a.rec, b.rec) || first(a.inPosition, b.inPosition) || a.team - b.team || sortCommon(a, b))
  )
}
