import { TplType } from '#game/base/tpl/TplType'
import { ItemType } from '#game/base/util/def/Type'
import { dayOf, startOfWeek } from './calendar'
import type { Role } from './feature'
import { hold } from './features/bag/treasures'
import { dress } from './features/master/road'
import { KEPT } from './features/rank/ranks'
import { findHero, itemsOf } from './goods/owned'
import { rowOf, rowsOf } from './rows'

/** What earlier servers kept of rewards for places: the last one only, some modes in a record of their own. */
interface Earlier {
  placesPaid?: Record<number, number | number[]>
  /** A time. */
  arena?: { paid?: number }
  /** Weeks that ended. */
  worldBoss?: { paid?: number }
  classic?: { paid?: number }
}

/** All days up to that one count as rewarded. */
const daysUpTo = (time: number) => Array.from({ length: KEPT }, (_, index) => dayOf(time) - KEPT + 1 + index)

/** Treasures opened their places at fewer stars: one that too many heroes hold gets the stars for it, and loses nobody. */
function renewTreasures(role: Role): void {
  for (const treasure of itemsOf(role, ItemType.Treasure)) {
    const holders = treasure.herosOn ?? []
    const { proId, playNum } = rowOf(TplType.Treasure, treasure.tid)
    if (holders.length <= playNum!) continue
    const enough = rowsOf(TplType.Treasure).find(row => row.proId === proId && row.playNum! >= holders.length)
    if (!enough) continue
    treasure.tid = enough.id
    for (const uid of holders) {
      const hero = findHero(role, uid)
      if (hero) hold(hero, treasure)
    }
  }
}

/** Brings a role into today's form, so that no place is rewarded again. */
export function renewSaved(role: Role): Role {
  renewTreasures(role)
  // The road's end brought no clothes yet.
  if (role.road?.done) dress(role)
  const saved = role as Earlier
  const paid = (saved.placesPaid ??= {})
  for (const [rankId, last] of Object.entries(paid)) if (!Array.isArray(last)) paid[Number(rankId)] = daysUpTo(last)
  const own = [
    [1020, saved.arena, (time: number) => time],
    [1060, saved.worldBoss, (week: number) => startOfWeek(week + 1)],
    [1040, saved.classic, (week: number) => startOfWeek(week + 1)],
  ] as const
  for (const [rankId, mode, timeOf] of own) {
    if (mode?.paid && mode.paid > 0) paid[rankId] ??= daysUpTo(timeOf(mode.paid))
    delete mode?.paid
  }
  return role
}
