import { expect, test } from 'vitest'
import { fight } from '../../server/battle/fight'
import { sideOf } from '../../server/battle/sides'
import { stageFight } from '../../server/battle/teams'
import { firstTeam } from '../../server/formations/first'
import '../../server/features'
import { World } from '../../server/world'

const { role } = new World(null, () => 0).enrol('坊主')

/** How many of 20 fights a player wins with all heroes at a level. */
function wins(stage: number, level: number): number {
  const heroes = role.heroes.map(hero => ({ ...hero, level }))
  const side = sideOf({ ...role, heroes, formations: { 1000: { funcId: 1000, positions: [firstTeam(heroes)] } } })
  const seeds = Array.from({ length: 20 }, (_, index) => index * 7919)
  return seeds.filter(seed => fight({ ...stageFight(stage, side), uid: 'x', seed, now: 0 }).winner === 1).length
}

test('the first heroes clear the first stages, tremble before the first boss, and need training for what follows', () => {
  const stages = (from: number, to: number) => Array.from({ length: to - from + 1 }, (_, index) => from + index)
  expect(stages(1, 9).map(stage => wins(stage, 1))).toEqual(Array(9).fill(20))
  expect(wins(10, 1)).toBeGreaterThan(5)
  expect(wins(10, 1)).toBeLessThan(18)
  expect(wins(19, 1)).toBeLessThan(4)
  expect(stages(10, 15).map(stage => wins(stage, 5))).toEqual(Array(6).fill(20))
  expect(wins(20, 5)).toBeLessThan(4)
  expect(wins(20, 12)).toBeGreaterThan(16)
  // The helpers are common ones, as the first invitations bring them.
  for (const tid of [10501, 30201, 40301]) role.heroes.push({ ...role.heroes[0]!, uid: String(tid), tid })
  expect(wins(20, 1)).toBeGreaterThan(10)
})
