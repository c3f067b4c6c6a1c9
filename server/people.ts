import { TplType } from '#game/base/tpl/TplType'
import type { SnapshotBackground } from '#game/base/util/tool/hero/lineups'
import type { PlayerSnapshot } from '#game/play/battle/record'
import type { HeroDisplay } from '#game/play/hero/ob/snapshot'
import type { Role } from './feature'
import { teamOf } from './features/position/formations'
import { features } from './registry'
import type { Roles } from './roles'
import { rowOf } from './rows'
import { heroesOf, powerOfHero } from './strength'
import { townsfolk } from './townsfolk'

/** Everybody on the server: players, and townsfolk who live here so that nobody is alone. Both are roles. */
export class People {
  private town: Role[] | null = null

  constructor(private readonly roles: Roles) {}

  find(uid: string): Role | null {
    return this.roles.get(uid) ?? this.townsfolk().find(({ id }) => id === uid) ?? null
  }

  list(): Role[] {
    return [...this.roles.all(), ...this.townsfolk()]
  }

  /** The same ones each time; what happens to them lasts as long as the server runs. */
  townsfolk(): Role[] {
    this.town ??= townsfolk(this.roles)
    return this.town
  }
}

/** What everybody may see of a player. */
export function snapshotOf({ id, name, sex, srvId, player }: Role): PlayerSnapshot {
  const { grade: _grade, exp: _exp, vipPoint: _points, ...shown } = player
  return { base: { uid: id, srvId, srvIdOrigin: srvId, name, sex, ...shown } }
}

/** Heroes as other players see them, each with the levels of what raises it from outside. */
export function showHeroes(role: Role, heroes: Role['heroes'] = heroesOf(role, teamOf(role))) {
  return {
    heros: heroes.map((hero): HeroDisplay => {
      const { attr, cp } = powerOfHero(role, hero)
      return { ...structuredClone(hero), attr: { raw: attr }, power: cp }
    }),
    bgs: heroes.map(({ tid }) => backgroundOf(role, rowOf(TplType.Hero, tid).job)),
  }
}

/** Enemies of the table have nobody behind them. */
export const noBackground: SnapshotBackground = {
  worldTreeLevel: 0,
  worldTreeJobLevel: 0,
  talentLevel: 0,
  guildLevel: 0,
}

export function backgroundOf(role: Role, job: number): SnapshotBackground {
  return Object.assign({ ...noBackground }, ...features.map(({ background }) => background?.(role, job)))
}
