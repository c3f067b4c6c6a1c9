/*
 * Tells whether the bag holds enough heroes and props for a cost, without spending anything.
 * costHeroEnough takes the entries in their order and shares two tallies among them, claimed
 * heroes and used props, so what one entry claims is gone for the next. An entry asks for one
 * exact hero or for a star with an optional camp; only the second kind may be filled up with
 * props.
 */
import type { HeroData } from '#game/base/data/bag/HeroData'
import { TplType } from '#game/base/tpl/TplType'
import { ItemType } from '#game/base/util/def/Type'
import { Game } from '#game/Game'
import { ItemTool } from '../ItemTool'
import { checkLock } from './locks'

const STAR_UP_PROP = 11

/** A number above 9 lists camps by its digits. */
export function isInCamp(camps: number, camp: number): boolean {
  // With camps 12, camps 1 and 2 match and 3 doesn't; with camps 4, only 4 does.
  return camps > 9 ? String(camps).includes(String(camp)) : camps === camp
}

/**
 * Whether the player has the heroes that a cost asks for. Star-up props stand in for heroes of a star. No hero and no
 * prop counts for two entries.
 */
export function costHeroEnough(entries: readonly string[], except?: HeroData | null, skipLocked = false): boolean {
  const { hero, prop } = Game.data.bag
  const taken = new Set<string>()
  const takenProps = new Map<string, number>()

  const takeHeroes = (need: number, fits: (hero: HeroData) => boolean): number => {
    let have = 0
    for (const candidate of hero.list) {
      if (have >= need) break
      const { uid } = candidate
      if (uid === except?.uid || taken.has(uid!) || !fits(candidate)) continue
      if (skipLocked && checkLock(candidate)) continue
      taken.add(uid!)
      have++
    }
    return have
  }

  const takeProps = (need: number, star: number, camp: number): number => {
    let have = 0
    for (const { uid, tid, num, tpl } of prop.list) {
      if (have >= need) break
      if (tpl.type !== STAR_UP_PROP) continue
      const stands = Game.tpl.getInfo(TplType.UpStarProp, tid)
      // A missing camp on either side, the wish or the prop, fits every camp.
      if (stands?.star !== star || (camp && stands.camp && !isInCamp(camp, stands.camp))) continue
      const used = takenProps.get(uid!) ?? 0
      // A stack can serve several entries: of 5 props with 2 used, 3 remain, and an entry short of
      // 1 takes just 1.
      const take = Math.min((num ?? 1) - used, need - have)
      takenProps.set(uid!, used + take)
      have += take
    }
    return have
  }

  return entries.every(entry => {
    const { type, tid, num: need = 0 } = ItemTool.parseItemStr(entry)
    if (type === ItemType.Hero) return takeHeroes(need, candidate => candidate.tid === tid) >= need
    const wanted = Game.tpl.getInfo(TplType.VirtualHero, tid)
    if (!wanted) return false
    const { star, camp } = wanted
    const have = takeHeroes(need, ({ tpl }) => tpl.star === star && (!camp || isInCamp(camp, tpl.camp)))
    return have + takeProps(need - have, star, camp) >= need
  })
}
