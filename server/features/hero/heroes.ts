/*
 * Creates the heroes a role owns, in two ways. A new role gets the fixed first three at level 1,
 * while grow replaces the whole list with a random cast whose number, stars and equipment follow
 * the role's level. Both build their heroes with newHero, so tid and grade fit the star and level.
 */
import { randomUUID } from 'node:crypto'
import type { HeroRecord } from '#game/base/data/bag/records'
import { TplType } from '#game/base/tpl/TplType'
import { ItemType } from '#game/base/util/def/Type'
import { heroes as cast } from '../../../content/cast'
import { gradeAt, heroTid, topStar } from '../../../content/stars'
import '../../../content/tables/equipment'
import '../../../content/tables/heroes'
import type { Feature, Role } from '../../feature'
import { rowOf, rowsOf } from '../../rows'

type OwnedHero = HeroRecord & { uid: string; level: number; grade: number }

declare module '../../feature' {
  interface Role {
    heroes: OwnedHero[]
  }
}

/** Who sits in the cart from the first day: somebody to hide behind, somebody who shoots, somebody who heals. */
const FIRST = [40070, 20300, 10100]

const MOST_GROWN = 12
/** The hero level from which equipment can be worn. */
const EQUIP_FROM = 10

function newHero(protoId: number, uid: string, stars = 0, level = 1): Role['heroes'][number] {
  const member = cast.find(hero => hero.protoId === protoId)!
  // Stars beyond the character's top are cut off: born with 3, given 4 more and with a top of 5,
  // it gets 5.
  const star = Math.min(member.bornStar + stars, topStar(member))
  return { type: ItemType.Hero, uid, tid: heroTid(member, star), level, grade: gradeAt(level, star) }
}

/** The best clothes that somebody of that level can wear. */
function dress(hero: Role['heroes'][number]): void {
  const { job } = rowOf(TplType.Hero, hero.tid)
  const fitting = rowsOf(TplType.Equip).filter(row => row.job === job && row.onLevel <= hero.level)
  // One best quality holds for the whole outfit, so a type that has no piece of that quality stays
  // empty. If nothing fits, the maximum is -Infinity and the map ends up empty.
  const best = Math.max(...fitting.map(({ quality }) => quality))
  const pieces = fitting.filter(({ quality }) => quality === best)
  const equipMap = Object.fromEntries(
    pieces.map(({ id, type }) => [type, { type: ItemType.Equip, tid: id, num: 1, uid: `${hero.uid}-${type}` }]),
  )
  hero.equipsOn = { equipMap }
}

export const heroes: Feature = {
  newRole: role => {
    role.heroes = FIRST.map(protoId => newHero(protoId, randomUUID()))
  },
  grow: (role, dice) => {
    const { level } = role.player
    const stars = Math.floor(level / 20)
    // At level 20 this gives 7 heroes with 1 extra star; from level 45 on the number stays at 12.
    const number = Math.min(MOST_GROWN, 3 + Math.floor(level / 5))
    role.heroes = dice
      .pick(cast, number)
      .map(({ protoId }, index) => newHero(protoId, `${role.id}-${index}`, stars, level))
    // Dressing comes last because it reads each hero's finished tid and level.
    if (level >= EQUIP_FROM) role.heroes.forEach(dress)
  },
}
