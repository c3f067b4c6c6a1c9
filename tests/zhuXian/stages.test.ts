import { expect, test } from 'vitest'
import { fight } from '../../server/battle/fight'
import { sideOf } from '../../server/battle/sides'
import { stageFight } from '../../server/battle/teams'
import { World } from '../../server/world'

const { role } = new World(null, () => 0).enrol('坊主')

/** How many of 20 fights a player wins with the first heroes at a level. */
function wins(stage: number, level: number): number {
  const side = sideOf({ ...role, heroes: role.heroes.map(hero => ({ ...hero, level })) })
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
})
