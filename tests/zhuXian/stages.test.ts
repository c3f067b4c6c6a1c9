/*
 * Measures the balance of the first stages by running server fights directly, without a client.
 * One role is enrolled for the whole run, and wins counts its victories over a fixed set of seeds.
 * The first test adds heroes to that role, and the second builds its own teams from the first
 * three.
 */
import { expect, test } from 'vitest'
import { fight } from '../../server/battle/fight'
import { sideOf } from '../../server/battle/sides'
import { stageFight } from '../../server/battle/teams'
import { firstTeam } from '../../server/features/position/first'
import '../../server/features'
import { World } from '../../server/world'

const { role } = new World(null, () => 0).enrol('坊主')

type Heroes = typeof role.heroes
/**
 * Copies the first hero under other ids. The uid comes from the tid, so a tid must not appear
 * twice in one team.
 */
const newcomers = (...tids: number[]): Heroes => tids.map(tid => ({ ...role.heroes[0]!, uid: String(tid), tid }))

/** How many of 20 fights a player wins with all heroes at a level. */
function wins(stage: number, level: number, team: Heroes = role.heroes): number {
  // Works on copies, so trying a level leaves the role's heroes as they are.
  const heroes = team.map(hero => ({ ...hero, level }))
  const side = sideOf({ ...role, heroes, formations: { 1000: { funcId: 1000, positions: [firstTeam(heroes)] } } })
  // Fixed seeds from 0 to 19 * 7919 = 150461 give the same fights on each run.
  const seeds = Array.from({ length: 20 }, (_, index) => index * 7919)
  return seeds.filter(seed => fight({ ...stageFight(stage, side), uid: 'x', seed, now: 0 }).winner === 1).length
}

test('new players win the fights that they are led to, and the eighth asks for heroes that were fed', () => {
  expect([1, 2, 3, 4].map(stage => wins(stage, 1))).toEqual(Array(4).fill(20))
  // The first ten calls surely bring a rare hero, and most often two that are less so.
  role.heroes.push(...newcomers(20201, 10201, 30301))
  expect([5, 6, 7].map(stage => wins(stage, 1))).toEqual([20, 20, 20])
  // At stage 8, level 1 wins none of the 20 fights and level 5 wins all.
  expect([wins(8, 1), wins(8, 5), wins(9, 8), wins(12, 11)]).toEqual([0, 20, 20, 20])
  expect(wins(20, 11)).toBeLessThan(4)
})

test('what a stage teaches is felt in the next fight: a first set of gear, and heroes of one camp', () => {
  // Only the first three heroes are taken, so it doesn't matter whether the test above has added
  // its own.
  const [bun, ...others] = [...role.heroes.slice(0, 3), ...newcomers(20201, 10201, 30301)]
  // Slots count from 1: piece 241 goes to slot 1, piece 244 to slot 4.
  const set = [241, 242, 243, 244].map((tid, index) => ({ type: 2, tid, num: 1, uid: String(tid), slot: index + 1 }))
  const dressed = {
    ...bun!,
    equipsOn: { equipMap: Object.fromEntries(set.map(({ slot, ...piece }) => [slot, piece])) },
  }
  const kin = newcomers(10101, 10201, 10301, 10501, 40071, 20201)
  const [before, withGear, withKin] = [[bun!, ...others], [dressed, ...others], kin].map(team => wins(20, 15, team))
  // The bound leaves room for the gain: 11 wins before would need at least 16 after.
  expect(before).toBeLessThan(12)
  expect(withGear).toBeGreaterThan(before! + 4)
  expect(withKin).toBeGreaterThan(before! + 4)
})
