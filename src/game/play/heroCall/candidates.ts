import type { HeroRow } from '#game/base/data/rows/heroes'
import type { TplFilter } from '#game/base/tpl/rows'
import { TplType } from '#game/base/tpl/TplType'
import { Game } from '#game/Game'

/** What `HeroFilter` holds; 0 is all. */
export interface HeroFilterChoice {
  job: number
  damage: number
  camp: number
}

/** Whom the player may wish for, in the order of the heroes' table. */
export function wishCandidates(kind: 'wish' | 'superwish', { job, damage, camp }: HeroFilterChoice): HeroRow[] {
  const allowed = new Set(Game.tpl.getInfo(TplType.HeroCallWish, null, { [kind]: 1 }).map(({ tid }) => tid))
  const filter: TplFilter<typeof TplType.Hero> = {}
  if (job) filter.job = job
  if (damage) filter.damage = damage
  if (camp) filter.camp = camp
  return Game.tpl.getInfo(TplType.Hero, null, filter).filter(({ id }) => allowed.has(id))
}

/** Why nobody can wish yet. */
export const wishesClosed = (): string => `再召唤${Game.data.heroCallData.lastCallCountOfWishList}次开启心愿食灵功能`
