/*
 * Checks what reaches beyond one player's visit: state that belongs to the whole world and turns
 * with the days, and fights that count before anybody has seen their end. A feature made up here
 * joins the list of features before each test and leaves it afterwards, and its counters show how
 * often a day was turned.
 */
import { afterEach, beforeEach, expect, test } from 'vitest'
import { sideOf } from '../../server/battle/sides'
import { countFight, fightSeen } from '../../server/battle/watched'
import { DAY } from '../../server/calendar'
import type { Feature } from '../../server/feature'
import { features } from '../../server/features'
import { savesFolder, TestPlayer } from './player'

declare module '../../server/shared' {
  interface Shared {
    bell?: { rung: number; mondays: number }
  }
}

const bell: Feature = {
  newShared: shared => {
    shared.bell = { rung: 0, mondays: 0 }
  },
  sharedDay: ({ bell }, { week }) => {
    bell!.rung++
    if (week) bell!.mondays++
  },
}

beforeEach(() => {
  features.push(bell)
})
afterEach(() => {
  features.splice(features.indexOf(bell), 1)
})

test('what belongs to no player outlives the server, and each day turns it once, also those without anybody', () => {
  const folder = savesFolder()
  const first = new TestPlayer(undefined, folder)
  expect(first.world.shared.bell).toEqual({ rung: 0, mondays: 0 })
  first.now += DAY
  // Nothing but the clock has moved since the last look, and that alone must turn the day.
  expect(first.world.shared.bell!.rung).toBe(1)
  first.world.save()
  // The same folder is opened 21 days later: 1 + 21 = 22 rings, and 21 days in a row hold three
  // starts of a week. Looking twice shows that the second look turns nothing again.
  const later = new TestPlayer(first.now + 21 * DAY, folder)
  expect([later.world.shared.bell, later.world.shared.bell]).toEqual(Array(2).fill({ rung: 22, mondays: 3 }))
  // A clock that was ahead by mistake doesn't stop the days that follow.
  later.now -= 20 * DAY
  expect(later.world.shared.bell!.rung).toBe(22)
  later.now += DAY
  expect(later.world.shared.bell!.rung).toBe(23)
})

test('a fight counts though the player leaves before its end, and is told to whoever watches on', () => {
  const { player } = new TestPlayer()
  const told: string[] = []
  let fought = 0
  const fight = () =>
    countFight(player, { story: { funcId: 1 }, sides: [sideOf(player.role), sideOf(player.role)] }, ({ winner }) => {
      fought++
      return present => void told.push(`${present.role.name} ${winner}`)
    })
  fight()
  expect([fought, told]).toEqual([1, []])
  fight()
  fightSeen(player, 1)
  fightSeen(player, 1)
  // Two fights were counted but one was told: the first was never watched to its end, and the
  // second fightSeen finds nothing left. Equal sides leave the winner open, hence 1 or 2.
  expect([fought, told]).toEqual([2, [expect.stringMatching(/^阿福 [12]$/)]])
})
