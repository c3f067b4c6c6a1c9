import { randomUUID } from 'node:crypto'
import type { HeroRecord } from '#game/base/data/bag/records'
import { ItemType } from '#game/base/util/def/Type'
import { heroes as cast } from '../../content/cast'
import { heroTid } from '../../content/stars'
import type { SideSetup } from '../battle/fight'
import { byTid, type FighterSetup } from '../battle/fighter'
import type { Feature, Role } from '../feature'

type OwnedHero = HeroRecord & { uid: string; level: number; grade: number }

declare module '../feature' {
  interface Role {
    heroes: OwnedHero[]
  }
}

/** Who sits in the cart from the first day: somebody to hide behind, somebody who shoots, somebody who heals. */
const FIRST = [40070, 20300, 10100]
const TEAM = 6
/** Cells of the first layout, and the jobs that stand in its first row. */
const cells = { front: [2, 1, 3], back: [8, 10, 9] }
const fronts = new Set([1, 4])

/** The formation of a player who never chose one: the strongest heroes, each in the row where it belongs. */
function firstFormation(heroes: readonly OwnedHero[]): FighterSetup[] {
  const free = { front: [...cells.front], back: [...cells.back] }
  return heroes
    .toSorted((a, b) => b.level - a.level)
    .slice(0, TEAM)
    .map(hero => {
      const [first, second] = fronts.has(byTid.get(hero.tid)!.member.job)
        ? [free.front, free.back]
        : [free.back, free.front]
      return { hero: { ...hero }, pos: (first.shift() ?? second.shift())! }
    })
}

/** A player with the team that fights for it. */
export function sideOf({ id, name, sex, heroes, player }: Role): SideSetup {
  const { level, headIcon, headFrame } = player
  const fighters = firstFormation(heroes)
  const power = fighters.reduce((sum, { hero }) => sum + 60 * (hero.level ?? 1), 0)
  return { snapshot: { base: { uid: id, name, sex, level, power, headIcon, headFrame } }, fighters, leader: true }
}

export const heroes: Feature = {
  newRole: role => {
    role.heroes = FIRST.map(protoId => {
      const member = cast.find(hero => hero.protoId === protoId)!
      const tid = heroTid(member, member.bornStar)
      return { type: ItemType.Hero, uid: randomUUID(), tid, level: 1, grade: 0 }
    })
  },
}
