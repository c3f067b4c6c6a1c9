import type { HeroData } from '#game/base/data/bag/HeroData'
import type { HeroBagItem } from './HeroBagCell'

/** Whether a hero passes what `HeroFilter` holds; 0 is all. */
export const passesFilter = ({ tpl }: Pick<HeroData, 'tpl'>, job: number, damage: number, camp: number): boolean =>
  (!job || tpl.job === job) && (!damage || tpl.damage === damage) && (!camp || tpl.camp === camp)

/** Those who stand in a team come first, then the best. */
export function byTeamThenStar(a: HeroBagItem, b: HeroBagItem): number {
  if (a.team !== b.team) return (a.team > 0 ? a.team : Infinity) - (b.team > 0 ? b.team : Infinity)
  return b.hero.tpl.star - a.hero.tpl.star || b.hero.showLevel - a.hero.showLevel || a.hero.tpl.id - b.hero.tpl.id
}
