/*
 * Checks how a team is proposed from a list of heroes, and how a condition on a team is judged
 * before the fight. The table runs one fixed list through `getOneKeyHeroes` with different wishes
 * and compares the names in the order chosen, together with the layout. The second test gives
 * `checkPrePass` a team built by hand. Both need `startState` first, as it sets up the state that
 * the tools read.
 */
import { expect, test } from 'vitest'
import type { Team } from '#game/base/data/position/PositionData'
import type { MissionChallengeRow } from '#game/base/data/position/rows'
import { TplType } from '#game/base/tpl/TplType'
import { ChallengeTool } from '#game/play/position/ChallengeTool'
import type { Wishes } from '#game/play/position/oneKey'
import { PositionTool } from '#game/play/position/PositionTool'
import { startState } from '../data/state'

const [WARRIOR, MAGE, RANGER, TANK] = [1, 2, 3, 4]
const tip = ''

/** Name, power, job and camp; the character, where it isn't the name; the team that holds it. */
type Hero = [
  name: string,
  cp: number,
  job: number,
  camp: number,
  more?: { protoId?: string; team?: number; fake?: boolean },
]

/**
 * Three of the ten are never proposed: `gone` is fake, `twin` is the same character as `a`, and
 * `busy` belongs to team 2. That is why a request for nine heroes ends with seven.
 */
const list: Hero[] = [
  ['gone', 0, MAGE, 3, { fake: true }],
  ['far', 990, MAGE, 1],
  ['a', 120, WARRIOR, 1],
  ['twin', 115, WARRIOR, 1, { protoId: 'a' }],
  ['b', 110, WARRIOR, 2],
  ['c', 105, RANGER, 2],
  ['d', 100, MAGE, 3],
  ['busy', 98, TANK, 1, { team: 2 }],
  ['e', 95, RANGER, 1],
  ['f', 20, TANK, 3],
]

/**
 * The fifth element may be absent, hence the `= {}`. A hero is then its own character and in no
 * team. Recommendations are matched by character, not by uid.
 */
const entries = (heroes: Hero[], rec: readonly string[]) =>
  heroes.map(([name, cp, job, camp, { protoId = name, team = -1, fake = false } = {}]) => ({
    hero: { uid: name, tpl: { protoId, job, camp } },
    inPosition: team > 0,
    team,
    rec: rec.includes(protoId),
    cp,
    fake,
  }))

const row = (id: number, type: number, param: number, target = 0, detection = 0) => ({
  id,
  type,
  param,
  target,
  detection,
  tip,
})

// Wishes go before power. `{ 3: 1 }, { 2: 2 }` gives `d` of camp 3 and then `b` and `c` of camp 2;
// the recommended `f` leads although it is the weakest real hero, while the fake `gone` is passed
// over.
test.each<[string, number, Wishes & { rec?: string[] }, string, number?]>([
  // One of each job near the average, a second ranger first, then whoever is stronger and does the same.
  ['heroes of different jobs', 4, {}, 'a c far e'],
  ['as many as there are', 9, {}, 'a c far e b d f'],
  ['camps that are asked for', 3, { needCamps: [{ 3: 1 }, { 2: 2 }] }, 'd b c'],
  ['recommended ones that are there', 2, { heroRec: [1], rec: ['f', 'gone'] }, 'f a'],
  ['a layout', 1, { challenge: { ids: '1' } }, 'a', 3],
  ['exactly two of a camp', 4, { challenge: { ids: '2' } }, 'd f a c'],
  ['at most one warrior', 4, { challenge: { ids: '3' } }, 'a c far e'],
  ['no ranger at all', 9, { challenge: { ids: '4' } }, 'a far b d f'],
])('one key proposes %s', (_what, size, wishes, names, layout = 0) => {
  // The wishes name these rows by id. Row 1 sets layout 3; row 2 wants two of camp 3, which puts
  // `d` and `f` in front; row 3 allows one warrior, so `b` stays out; row 4 allows no ranger, so
  // `c` and `e` are missing.
  startState({
    [TplType.Global]: [{ id: 1302, param: 30 }],
    [TplType.MissionChallenge]: [
      row(1, 102, 3),
      row(2, 104, 3, 2, 0),
      row(3, 103, WARRIOR, 1, 1),
      row(4, 103, RANGER, 0, 1),
    ],
  })
  const { heroes, tid } = PositionTool.getOneKeyHeroes(entries(list, wishes.rec ?? []) as never, size, 105, 1, wishes)
  expect([heroes.map(({ hero }) => hero.uid).join(' '), tid]).toEqual([names, layout])
})

test('what a team can meet before a fight: layouts, jobs and camps', () => {
  const { data } = startState()
  const camps = { a: 1, b: 1, c: 2 } as Record<string, number>
  // `gone` stands in the team but is not in the bag, so the lookup yields undefined and three
  // heroes are left to count.
  data.bag.hero.getItem = ((uid: string) =>
    camps[uid] ? { tpl: { camp: camps[uid], job: TANK } } : undefined) as never
  const team: Team = { posNum: 1, tid: 2, grids: ['a', 'b', 'c', 'gone'].map((uid, pos) => ({ uid, pos })) }
  const met = (condition: MissionChallengeRow) => ChallengeTool.checkPrePass(team, condition)
  expect([row(1, 102, 2), row(1, 102, 1)].map(met)).toEqual([true, false])
  // Camp 1 has exactly two heroes, so detections 0, 1 and 2 all hold for a target of 2, and the
  // unknown 7 fails. The next line has three tanks against the same target, which tells them
  // apart: 0 is exactly, 1 is at most, 2 is at least.
  expect([0, 1, 2, 7].map(detection => met(row(1, 104, 1, 2, detection)))).toEqual([true, true, true, false])
  expect([0, 1, 2].map(detection => met(row(1, 103, TANK, 2, detection)))).toEqual([false, false, true])
  // Only the fight tells.
  expect([met(row(1, 200, 0, 0, 0)), met(row(1, 201, 0, 50, 2))]).toEqual([false, false])
})
