/*
 * Follows the weekly tournament on the server: its calendar, guesses, rewards, replays and the
 * champion's packet. A test player starts on Wednesday noon, and tests raise one.now and then ask
 * for the state or log in, upon which the server catches up with the rounds in between. What was
 * really fought is read from world.shared.tournament, and payments are counted by the titles of
 * mails.
 */
import { expect, test } from 'vitest'
import { MsgSrvClassic, MsgSrvLogin, MsgSrvTask } from '#game/base/msg/MsgDef'
import { FuncId } from '#game/base/util/def/FuncId'
import { DAY } from '../../server/calendar'
import { shelfOf } from '../../server/features/video/shelf'
import { savesFolder, TestPlayer } from '../server/player'

/** Wednesday, when the first round of the bracket is fought, at noon. */
function enter(saves?: string, now?: number): TestPlayer {
  // Without a folder null is passed on, and without a time the test player's own default applies,
  // which gives the Wednesday.
  const one = new TestPlayer(now, saves ?? null)
  one.role.player.level = 30
  one.ask(MsgSrvLogin.RoleDataInitReq, null)
  return one
}

/** As if players had fought in the arena last week. */
function qualify(one: TestPlayer): void {
  // The field is taken from the places of the season before the current one, so the list must
  // carry that number.
  const season = one.role.arena.season - 1
  const uids = [one.role, ...one.world.people.townsfolk()].map(({ id }) => id)
  one.world.shared.arenaPlaces = { season, uids }
}

/**
 * Also called just for its effect: after a jump in time it has to run before the tournament's
 * fights or seats are read.
 */
const state = (one: TestPlayer) => {
  one.ask(MsgSrvClassic.ClassicDataReq, null as never)
  return one.told(MsgSrvClassic.ClassicDataRec).at(-1)!.data
}
const titles = (one: TestPlayer) => one.role.mails.map(({ title }) => title)
const arrive = (one: TestPlayer) => one.ask(MsgSrvLogin.RoleDataInitReq, null)

test('each day of the week has its round', () => {
  const one = enter()
  // Eight days from Wednesday on: rounds 7 to 11 until Sunday, 12 on Monday, then Tuesday opens
  // the next number with round 6. The clock moves before rounds is read, but without a new request
  // it still holds that day's count.
  const week = Array.from({ length: 8 }, () => {
    const { number, period, step, round } = state(one)
    one.now += DAY
    return [number, period, step, round, one.world.shared.tournament!.rounds]
  })
  const number = week[0]![0]!
  expect(week).toEqual([
    [number, 1, 1, 7, 7],
    [number, 1, 1, 8, 8],
    [number, 2, 1, 9, 9],
    [number, 2, 1, 10, 10],
    [number, 3, 1, 11, 11],
    [number, 0, 2, 12, 12],
    [number + 1, 1, 1, 6, 6],
    [number + 1, 1, 1, 7, 7],
  ])
})

test('a guess is final, never on the player itself, and paid once, also after weeks', () => {
  const one = enter()
  qualify(one)
  one.ask(MsgSrvClassic.ClassicGuessRoundReq, null as never)
  const { round, fights } = one.told(MsgSrvClassic.ClassicGuessRoundRec)[0]!
  // Round 7 has been fought, so guesses are for round 8. The player's own fight is left out of the
  // list, though the tournament has it.
  expect([round, fights.length, fights.some(({ sides }) => sides.some(side => side?.uid === one.role.id))]).toEqual([
    8,
    3,
    false,
  ])
  for (const { uid } of fights)
    for (const side of [1, 2] as const) one.ask(MsgSrvClassic.ClassicGuessReq, { uid, side })
  const own = one.world.shared.tournament!.fights.find(({ sides }) => sides.includes(one.role.id))!
  // Its own fight is tried by uid, past the list. The guesses must remain the three from before.
  one.ask(MsgSrvClassic.ClassicGuessReq, { uid: own.uid, side: 1 })
  expect(Object.values(one.role.classic.guesses)).toEqual(Array(3).fill({ side: 1 }))
  one.now += 21 * DAY
  arrive(one)
  arrive(one)
  // How many guesses were right depends on the fights, so the number of letters is compared with
  // the marks and not with a fixed number.
  const right = Object.values(one.role.classic.guesses).filter(({ right }) => right).length
  expect(titles(one).filter(title => title === '猜中了')).toHaveLength(right)
  expect(titles(one).filter(title => title === '王者赛奖励')).toHaveLength(1)
})

test('a finalist is not called to guess, as the only fight left is its own, and nobody after the final', () => {
  const one = enter()
  const tasks = () => {
    arrive(one)
    const { groupList } = one.told(MsgSrvTask.DataRec).at(-1)!.data
    return groupList!.find(({ funcId }) => funcId === FuncId.SportClassicT1)!.ingList.length
  }
  const waits = () => {
    state(one)
    return one.told(MsgSrvClassic.ClassicDotRec).at(-1)!.guess
  }
  // Sunday: the semifinals are over and the final is the one fight left to guess.
  one.now += 4 * DAY
  expect([waits(), tasks()]).toEqual([true, 3])
  const semifinal = one.world.shared.tournament!.fights.at(-1)!
  // Puts the player into the final by making it the winner of the last semifinal. The winner is 1
  // or 2 and sides count from 0, so winner 2 is sides[1].
  semifinal.sides[semifinal.winner - 1] = one.role.id
  expect([waits(), tasks()]).toEqual([false, 2])
  one.now += DAY
  expect([waits(), tasks()]).toEqual([false, 2])
})

test('a restart between two rounds keeps the results and their replays, and pays nothing again', () => {
  const folder = savesFolder()
  const one = enter(folder)
  qualify(one)
  one.now += 5 * DAY
  const { rank } = state(one)
  const { fights } = one.world.shared.tournament!
  // Saved by hand, since the second world reads its state from the same folder. It starts at the
  // same time, so any further reward would come from the restart and not from the clock.
  one.world.save()
  const later = enter(folder, one.now)
  expect([state(later).rank, later.world.shared.tournament!.fights.length]).toEqual([rank, fights.length])
  // The replay has to survive too: the last fight is the final, and its story carries round 12.
  expect(shelfOf(later.world).find(fights.at(-1)!.uid)?.story.level).toBe(12)
  expect(titles(later).filter(title => title === '王者赛奖励')).toHaveLength(1)
})

test('of more than 64 players the selection leaves the best, and everybody is rewarded', () => {
  const one = enter()
  const others = Array.from({ length: 66 }, (_, index) => one.world.enrol(`客人${index}`).role)
  one.world.shared.arenaPlaces = { season: one.role.arena.season - 1, uids: [one.role, ...others].map(({ id }) => id) }
  one.now += 5 * DAY
  state(one)
  const { seats, entrants } = one.world.shared.tournament!
  // 66 guests and the player make 67 entrants for 64 seats, which must all be taken by different
  // ones. The three left out are rewarded like the rest.
  expect([entrants.length, new Set(seats).size, seats.includes(null)]).toEqual([67, 64, false])
  for (const { mails } of others) expect(mails.filter(({ title }) => title === '王者赛奖励')).toHaveLength(1)
})

test("the champion's packet lies there from Monday on, for everybody once", () => {
  const one = enter()
  // Still Wednesday, so there is no packet. Asking early must not spoil the claim on Monday, five
  // days later.
  one.ask(MsgSrvClassic.ClassicGiftReq, { take: true })
  one.now += 5 * DAY
  const coins = () => one.role.items.find(({ type, tid }) => type === 0 && tid === 12)?.num ?? 0
  state(one)
  one.ask(MsgSrvClassic.ClassicGiftReq, { take: true })
  const first = coins()
  one.ask(MsgSrvClassic.ClassicGiftReq, { take: true })
  expect([first >= 50, coins()]).toEqual([true, first])
})
