import type { HeroCoverGirlRow } from '#game/base/data/coverGirl/rows'
import type { HeroRow } from '#game/base/data/rows/heroes'
import { TplType } from '#game/base/tpl/TplType'
import { Game } from '#game/Game'

/** A character that can stand in the city, with all its looks. */
export interface CoverHero {
  heroTpl: HeroRow
  list: HeroCoverGirlRow[]
  /** 1: not available to the player. */
  lock: 0 | 1
}

export interface CoverSkin {
  heroTpl: HeroRow
  coverTpl: HeroCoverGirlRow
}

export function isLocked({ noCheck, skinId, protoId }: HeroCoverGirlRow): boolean {
  return !noCheck && (!!skinId || !Game.data.tujianData.isGotProtoIdHero(protoId))
}

/** The characters of a camp, or with 0 all of them; the available ones first. */
export function coverHeroes(camp: number): CoverHero[] {
  const looks = new Map<number, HeroCoverGirlRow[]>()
  for (const row of Game.tpl.getInfo(TplType.HeroCoverGirl).sort((a, b) => a.id - b.id))
    looks.set(row.protoId, [...(looks.get(row.protoId) ?? []), row])
  const found: CoverHero[] = []
  for (const [protoId, list] of looks) {
    const heroTpl = Game.tpl.getInfo(TplType.Hero, protoId + 1)
    if (heroTpl && (!camp || heroTpl.camp === camp)) found.push({ heroTpl, list, lock: isLocked(list[0]!) ? 1 : 0 })
  }
  return found.sort((a, b) => a.lock - b.lock || a.heroTpl.id - b.heroTpl.id)
}
