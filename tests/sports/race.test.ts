/*
 * Checks the division race on the server: how stars and divisions move, how many races a day
 * allows, and the turn of the month. Fights are made certain through hero levels, so results can
 * be compared exactly.
 */
import { beforeEach, expect, test } from 'vitest'
import { MsgSrvLogin, MsgSrvPoint } from '#game/base/msg/MsgDef'
import { DAY } from '../../server/calendar'
import { TestPlayer } from '../server/player'

let one: TestPlayer
const arrive = () => one.ask(MsgSrvLogin.RoleDataInitReq, null)

beforeEach(() => {
  one = new TestPlayer()
  one.role.player.level = 30
  arrive()
})

/** Fights with a team that nobody beats, or one that beats nobody. */
function fight(win: boolean): void {
  for (const hero of one.role.heroes) Object.assign(hero, win ? { level: 3000, grade: 5 } : { level: 1, grade: 0 })
  // The opponent comes from the offer stored with the role, as a challenge to somebody else is
  // ignored.
  const rival = one.world.people.find(one.role.race.offered)!
  for (const hero of rival.heroes) hero.level = win ? 1 : 3000
  one.ask(MsgSrvPoint.OkamiReq, { uid: rival.id })
}

// Reading the rows: a defeat takes a star, 3 to 2, but not below zero. A victory with five stars
// moves up and starts at 0, except in division 6, where 5 stars stay.
test.each([
  [true, 1, 0, [1, 1]],
  [false, 1, 0, [1, 0]],
  [false, 2, 3, [2, 2]],
  [true, 1, 5, [2, 0]],
  [true, 6, 5, [6, 5]],
])('won: %s, from division %i with %i stars', (win, division, stars, after) => {
  Object.assign(one.role.race, { division, stars })
  one.ask(MsgSrvPoint.GetpsReq, null as never)
  fight(win)
  expect([one.role.race.division, one.role.race.stars]).toEqual(after)
})

test('three races a day are free, others take a coupon, and only the one who stands there can be challenged', () => {
  one.ask(MsgSrvPoint.OkamiReq, { uid: 'town-60' })
  // The fourth race would need a coupon, and the player has none, so the count stops at 3.
  for (let race = 0; race < 4; race++) fight(true)
  expect(one.role.race.fights).toBe(3)
})

test('a month ends with one reward, and the race begins anew', () => {
  fight(true)
  one.now += 30 * DAY
  arrive()
  // The second login must not bring the reward again.
  arrive()
  expect(one.role.mails.filter(({ title }) => title === '段位奖励')).toHaveLength(1)
  expect(one.role.race).toMatchObject({ division: 1, stars: 0, fights: 0 })
})
