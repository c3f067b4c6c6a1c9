/*
 * Checks that townsfolk come out alike in separate worlds and can be shown and fought in the same
 * way as an enrolled player.
 */
import { expect, test } from 'vitest'
import { fight } from '../../server/battle/fight'
import { sideOf } from '../../server/battle/sides'
import { showHeroes, snapshotOf } from '../../server/people'
import { TestPlayer } from './player'

test('townsfolk are the same at every start, from beginners to old hands, and live beside players', () => {
  const [one, other] = [new TestPlayer(), new TestPlayer()]
  const people = one.world.people.list()
  // Compares what others get to see of them, the snapshot and the heroes, in two worlds that share
  // no saves.
  const looks = ({ world }: TestPlayer) => world.people.townsfolk().map(role => [snapshotOf(role), showHeroes(role)])
  expect(looks(one)).toEqual(looks(other))
  expect(people.length).toBe(61)
  expect(new Set(people.map(({ name }) => name)).size).toBe(61)
  expect(people.map(({ id }) => one.world.people.find(id))).toEqual(people)
  const powers = one.world.people.townsfolk().map(({ player }) => player.power)
  // The list runs from weak to strong, and its last entry must have more than 30 times the power
  // of its first.
  expect(powers.at(-1)).toBeGreaterThan(30 * powers[0]!)
})

test('they can be visited and fought like any player', () => {
  const { world, role } = new TestPlayer()
  for (const person of [role, ...world.people.townsfolk()]) {
    const { heros, bgs } = showHeroes(person)
    expect([heros.length > 2, heros.every(hero => hero.power! > 0 && hero.attr!.raw![1]! > 0)]).toEqual([true, true])
    expect(bgs).toHaveLength(heros.length)
  }
  const [beginner, master] = [world.people.townsfolk()[0]!, world.people.townsfolk().at(-1)!]
  const sides = [sideOf(beginner, 5700), sideOf(master, 5700)] as [ReturnType<typeof sideOf>, ReturnType<typeof sideOf>]
  // Side 2 is the master, so the strength shown must also decide the fight.
  expect(fight({ uid: 'x', seed: 1, now: 0, story: { funcId: 5700 }, sides }).winner).toBe(2)
})
