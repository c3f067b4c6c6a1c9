import type { HeroRecord } from '#game/base/data/bag/records'
import type { Team } from '#game/base/data/position/PositionData'
import { type AttrDic, addText, powerOf } from '#game/base/rules/attrs'
import { bindingSupport } from '#game/base/rules/bindings'
import { type AttrCP, heroPower, heroState, type Support } from '#game/base/rules/hero'
import { leaderGradeAttr, leaderLevelAttr, leaderPower } from '#game/base/rules/leader'
import { TplType } from '#game/base/tpl/TplType'
import { worldTables } from '../content/table'
import '../content/tables/attributes'
import '../content/tables/badges'
import '../content/tables/bindings'
import '../content/tables/equipment'
import '../content/tables/formation'
import '../content/tables/heroes'
import '../content/tables/leader'
import '../content/tables/relics'
import '../content/tables/spices'
import { ItemType } from '#game/base/util/def/Type'
import type { Role } from './feature'
import type {} from './features/player/player'
import { findHero, findItem } from './goods/owned'
import { features } from './registry'
import { findRow, rowOf } from './rows'

type Hero = Omit<HeroRecord, 'type'>

const merge = (parts: readonly Support[]): Support => ({
  attrs: parts.flatMap(({ attrs = [] }) => attrs),
  skills: parts.flatMap(({ skills = [] }) => skills),
})

/** What all features give to a hero, in a team or by itself. */
function supportOf(role: Role, { uid, tid }: Hero, team?: Team): Support {
  const { camp, job } = rowOf(TplType.Hero, tid)
  return merge(features.map(({ support }) => support?.(role, { uid, tid, camp, job }, team) ?? {}))
}

/** A hero's attributes and combat power, as its owner's windows show them. */
export const powerOfHero = (role: Role, hero: Hero, team?: Team): AttrCP =>
  heroPower(worldTables, heroState(hero), supportOf(role, hero, team))

/** The leader's own attributes and combat power. */
export function powerOfLeader(role: Role): AttrCP {
  const { level, grade } = role.player
  const others = features.flatMap(({ leaderAttrs }) => leaderAttrs?.(role) ?? [])
  return leaderPower(worldTables, leaderLevelAttr(worldTables, level), [leaderGradeAttr(worldTables, grade), ...others])
}

const worth = (attrs: AttrDic) => Math.floor(powerOf(worldTables, attrs))

export const heroesOf = (role: Role, team: Team) => team.grids.flatMap(({ uid }) => findHero(role, uid) ?? [])

/** The power of a team and its leader, as the window of formations shows it: skills aren't counted. */
export const powerOfTeam = (role: Role, team: Team): number =>
  heroesOf(role, team).reduce((sum, hero) => sum + worth(powerOfHero(role, hero, team).attr), powerOfLeader(role).cp)

/** The same of heroes that nobody stands behind. */
export const powerOfHeroes = (heroes: readonly Hero[]): number =>
  heroes.reduce((sum, hero) => sum + worth(heroPower(worldTables, heroState(hero)).attr), 0)

/** Spirits and treasures work in fights only: the windows' power leaves them out. */
function keepsakes({ fairiesOn, treasuresOn }: Hero): Support {
  const attr: AttrDic = {}
  const spirits = Object.values(fairiesOn?.fairyMap ?? {}).map(({ tid }) => findRow(TplType.Spirit, tid))
  for (const spirit of spirits) addText(attr, spirit?.att)
  for (const { tid } of Object.values(treasuresOn?.treasureMap ?? {}))
    addText(attr, findRow(TplType.Treasure, tid)?.att)
  return { attrs: [attr], skills: spirits.flatMap(spirit => spirit?.skill || []) }
}

/** What each hero of a team fights with: bindings of camps included. */
export function fightAttrs(role: Role, team: Team): Map<string, AttrDic> {
  const heroes = heroesOf(role, team)
  const bindings = bindingSupport(
    worldTables,
    heroes.map(({ tid }) => rowOf(TplType.Hero, tid).camp),
  )
  const blessings: Support = { attrs: features.map(feature => feature.blessings?.(role)) }
  return new Map(
    heroes.map(hero => {
      const support = merge([supportOf(role, hero, team), bindings, keepsakes(hero), blessings])
      return [hero.uid, heroPower(worldTables, heroState(hero), support).attr]
    }),
  )
}

/** What the leader fights with behind a team: its vehicle included. */
export function leaderFightAttrs(role: Role, { vehicleUid }: Team): AttrDic {
  const { attr } = powerOfLeader(role)
  const vehicle = vehicleUid ? findItem(role, ItemType.Vehicle, vehicleUid)?.item : null
  if (!vehicle) return attr
  addText(attr, findRow(TplType.Vehicle, vehicle.tid)?.attr)
  if (vehicle.level) addText(attr, findRow(TplType.EquipLevel, 100 * vehicle.tid + vehicle.level)?.attr)
  return attr
}
