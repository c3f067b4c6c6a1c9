import { powerOf } from '#game/base/rules/attrs'
import { heroPower, heroState } from '#game/base/rules/hero'
import { type CastMember, heroes, monsters } from './cast'
import { round } from './goods'
import { enemyAt } from './stars'
import { worldTables } from './table'
import './tables/attributes'
import './tables/heroes'

/** One of the enemies in a table's line-up. */
export interface Enemy {
  member: CastMember
  level: number
}

const everybody = new Map([...heroes, ...monsters].map(member => [member.protoId, member]))
/** In the order in which they are taken. */
const cells = [2, 1, 3, 9, 8, 10]

export function memberOf(protoId: number): CastMember {
  const member = everybody.get(protoId)
  if (!member) throw new Error(`nobody is called ${protoId}`)
  return member
}

/** So many enemies of one level, the same ones again and again. */
export const crowd = (protoIds: readonly number[], count: number, level: number, from = 0): Enemy[] =>
  Array.from({ length: count }, (_, index) => ({
    member: memberOf(protoIds[(from + index) % protoIds.length]!),
    level,
  }))

/** As tables write it: "阵法=1&阵容=cell:protoId:level:skin#…". */
export const lineUp = (team: readonly Enemy[]): string =>
  `阵法=1&阵容=${team.map(({ member, level }, seat) => `${cells[seat]}:${member.protoId}:${level}:0`).join('#')}`

/** As the window of formations counts an enemy's power: what it has, without its skills' worth. */
function power({ member, level }: Enemy): number {
  const { attr } = heroPower(worldTables, heroState(enemyAt(member, level)))
  return Math.floor(powerOf(worldTables, attr))
}

const total = (team: readonly Enemy[]): number => team.reduce((sum, enemy) => sum + power(enemy), 0)

export const powerOfTeam = (team: readonly Enemy[]): number => round(total(team))

/**
 * The power with which a player's team is a match for enemies of that power: far less than theirs, since leader, skills
 * and bindings help it and count for little in its power. Found by letting players of all stages fight.
 */
export const matchFor = (power: number): number => round(2200 + 0.53 * power)

export const powerAgainst = (team: readonly Enemy[]): number => matchFor(total(team))

/** By how many teams fight: all have to win, and the others are weaker than the first. Found in the same way. */
const strain = [1, 1.25, 1.35]

/** What all of a player's teams are worth together when they are a match for these, one against each. */
export const powerAgainstAll = (teams: readonly Enemy[][]): number =>
  round(strain[teams.length - 1]! * teams.reduce((sum, team) => sum + powerAgainst(team), 0))
