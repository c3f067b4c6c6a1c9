/*
 * Decides which challenge conditions the attackers met, from the record of a fight alone. Each id
 * leads to a row, and the row's kind picks what is measured: the formation, how many heroes share
 * a job or camp, or the health left at the end. The rounds are followed only for that last
 * measure.
 */
import type { MissionChallengeRow } from '#game/base/data/position/rows'
import { fulfils, ChallengeKind as Kind } from '#game/base/rules/challenge'
import { TplType } from '#game/base/tpl/TplType'
import { type ActionRecord, type BattleRecord, ResultType } from '#game/play/battle/record'
import '../../content/tables/challenges'
import { rowOf } from '../rows'

/** The health of the attackers after the fight, by fighter; who fell has none. */
function healthAfter({ teamBegin, rounds }: BattleRecord): Map<number, number> {
  const health = new Map(teamBegin[1]!.heros.map(({ pid, hp }) => [pid, hp]))
  // An action's own results count before those of its children, and later values replace earlier
  // ones: a hero who dies and is then revived with 200 ends at 200.
  const follow = ({ results = [], children = [] }: ActionRecord) => {
    for (const result of results) {
      // Only attackers are in the map; anybody else would distort the count of the fallen and the
      // sum of health.
      if (!health.has(result.pid)) continue
      if (result.type === ResultType.DEAD) health.set(result.pid, 0)
      else if (
        result.type === ResultType.HP_CHANGE ||
        result.type === ResultType.HP_MAX_CHANGE ||
        result.type === ResultType.RESURRECT
      )
        health.set(result.pid, result.hp)
    }
    children.forEach(follow)
  }
  for (const { actions } of rounds) actions.forEach(follow)
  return health
}

function isMet(row: MissionChallengeRow, record: BattleRecord): boolean {
  const heroes = record.teamBegin[1]!.heros
  const rows = heroes.map(({ tid }) => rowOf(TplType.Hero, tid))
  if (row.type === Kind.Layout) return record.side1.positionTid === row.param
  if (row.type === Kind.Job) return fulfils(row, rows.filter(({ job }) => job === row.param).length)
  if (row.type === Kind.Camp) return fulfils(row, rows.filter(({ camp }) => camp === row.param).length)
  const left = [...healthAfter(record).values()]
  if (row.type === Kind.Fallen) return fulfils(row, left.filter(hp => hp <= 0).length)
  const sum = (list: readonly number[]) => list.reduce((total, value) => total + value, 0)
  // Health left in percent of the whole team's maximum: 300 and 0 left of 500 each give 100 * 300
  // / 1000 = 30. A kind not handled by now is never met.
  return row.type === Kind.Health && fulfils(row, (100 * sum(left)) / sum(heroes.map(({ hpm }) => hpm)))
}

/** Which conditions, joined by ":", the attackers met in a fight. */
export const metConditions = (ids: string, record: BattleRecord): number[] =>
  ids
    .split(':')
    .map(Number)
    .filter(id => isMet(rowOf(TplType.MissionChallenge, id), record))
