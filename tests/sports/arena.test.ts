/*
 * Checks the rules of the arena by sending a test player's requests straight to the server and
 * reading answers, role and mails. Every test starts with a new player at level 30. Answers pile
 * up in told(), so at(-1) picks the latest one. Time passes by raising one.now, and the next login
 * carries out what has fallen due.
 */
import { beforeEach, expect, test } from 'vitest'
import { MsgSrvBattle, MsgSrvLogin, MsgSrvPoint } from '#game/base/msg/MsgDef'
import { FuncId } from '#game/base/util/def/FuncId'
import { propIds } from '../../content/goods'
import { DAY } from '../../server/calendar'
import type { Role } from '../../server/feature'
import { runGM } from '../../tools/gm'
import { TestPlayer } from '../server/player'

const funcId = FuncId.Integral
let one: TestPlayer

const gm = (...lines: string[]) => {
  for (const line of lines) runGM({ world: one.world } as Parameters<typeof runGM>[0], one.role, line)
}
/**
 * Reads the bag on the server and counts a missing item as 0, so amounts can be compared before
 * the first one is owned.
 */
const owned = (type: number, tid: number) =>
  one.role.items.find(item => item.type === type && item.tid === tid)?.num ?? 0
const tickets = () => owned(3, propIds.tastingTicket)
const points = () => one.role.arena.points

/**
 * A login. Repeating it shows that rewards and results already handed out don't come twice.
 */
function arrive(): void {
  one.ask(MsgSrvLogin.RoleDataInitReq, null)
}

/** Challenges the first rival; whether the player stays until the end is another question. */
function challenge(): void {
  // The list has to be asked for first, because a challenge to somebody who wasn't offered is
  // ignored.
  one.ask(MsgSrvPoint.GetOpponentReq, null as never)
  const [rival] = one.told(MsgSrvPoint.GetOpponentRep).at(-1)!.list
  one.ask(MsgSrvPoint.Challenge, { uid: rival!.uid })
}

const letters = (role: Role = one.role) =>
  role.mails.filter(({ title }) => title?.startsWith('资格赛')).map(({ title }) => title)

beforeEach(() => {
  one = new TestPlayer()
  gm('level 30', 'item 1 20104 1')
  arrive()
})

test('a fight counts from the moment it was fought, whoever stays to see it', () => {
  challenge()
  const [before] = [points()]
  // A season starts at 1000 points. A defeat costs 10 and a victory brings at least 20, so nothing
  // between 990 and 1020 can come out.
  expect(before === 990 || before >= 1020).toBe(true)
  // The fight is booked at once, but its result message waits until the client asks for it.
  expect([one.role.arena.fights, one.told(MsgSrvPoint.ChallengeRes)]).toEqual([1, []])
  arrive()
  expect(one.told(MsgSrvPoint.GetOpponentRep)).toHaveLength(1)
  one.ask(MsgSrvBattle.ResultReq, { funcId, skip: true })
  // The second request must find nothing left to report, so a single result arrives and the points
  // stay as they are.
  one.ask(MsgSrvBattle.ResultReq, { funcId, skip: true })
  const results = one.told(MsgSrvPoint.ChallengeRes)
  expect(results.map(result => result.points)).toEqual([before])
  expect([points(), one.role.arena.fights]).toEqual([before, 1])
})

test('one rival to beat and one to dare, stronger for who rose and weaker for who lost a lot', () => {
  const levels = (level: number, points: number) => {
    gm(`level ${level}`)
    one.role.arena.points = points
    one.ask(MsgSrvPoint.GetOpponentReq, null as never)
    return one
      .told(MsgSrvPoint.GetOpponentRep)
      .at(-1)!
      .list.map(({ base }) => base.level)
  }
  // The calls share one player and run from left to right, each setting level and points anew.
  // Lists come with the strongest rival first, so index 0 is the one to dare and 2 the one to
  // beat.
  const [grown, young, beaten] = [levels(60, 1000), levels(30, 1000), levels(60, 700)]
  expect(grown).toEqual(grown.toSorted((a, b) => b - a))
  expect(grown[0]! - grown[2]!).toBeGreaterThan(15)
  expect(young[0]!).toBeLessThan(grown[2]!)
  expect(beaten[2]!).toBeLessThan(grown[2]! - 10)
})

test('whoever keeps the leader small meets no weaker rivals than others who got as far', () => {
  const strongest = (level: number) => {
    // Both calls reach stage 300. Leaders 40 levels apart must then meet top rivals less than 20
    // levels apart.
    gm(`level ${level}`, 'stage 300')
    one.ask(MsgSrvPoint.GetOpponentReq, null as never)
    return one.told(MsgSrvPoint.GetOpponentRep).at(-1)!.list[0]!.base.level
  }
  expect(Math.abs(strongest(20) - strongest(60))).toBeLessThan(20)
})

test('only somebody who was offered can be challenged, and once', () => {
  // Nobody has been offered yet, so this request must not count as a fight.
  one.ask(MsgSrvPoint.Challenge, { uid: 'town-60' })
  challenge()
  const { uid } = one.role.arena.records.at(0)!.base
  // The same rival again, taken from the record of the fight just fought: the offer is used up.
  one.ask(MsgSrvPoint.Challenge, { uid: uid! })
  expect(one.role.arena.fights).toBe(1)
})

test('whoever was offered can still be challenged when a season turns, which counts anew', () => {
  challenge()
  // This list is from the old season and is still the latest one after the login, so its first
  // rival is challenged in the new season.
  one.ask(MsgSrvPoint.GetOpponentReq, null as never)
  one.now += 7 * DAY
  arrive()
  one.ask(MsgSrvPoint.Challenge, { uid: one.told(MsgSrvPoint.GetOpponentRep).at(-1)!.list[0]!.uid })
  one.ask(MsgSrvPoint.myPointDataReq, null as never)
  const { seasonChallengeTimes, wins } = one.told(MsgSrvPoint.myPointDataRep).at(-1)!
  // Two fights were fought in all, but the new season knows just the second, and its wins are 1 or
  // 0 depending on how that one ended.
  expect([seasonChallengeTimes, wins]).toEqual([1, Number(one.role.arena.records[0]!.win)])
})

test('after the free fights each takes a ticket, but none for a team without heroes', () => {
  // Five fights are free and there is no ticket yet, so the sixth challenge is refused.
  for (let fight = 0; fight < 6; fight++) challenge()
  expect(one.role.arena.fights).toBe(5)
  gm(`item 3 ${propIds.tastingTicket} 2`)
  const { heroes } = one.role
  // An empty team must be turned away before a ticket is taken: still 5 fights and 2 tickets.
  one.role.heroes = []
  challenge()
  expect([one.role.arena.fights, tickets()]).toEqual([5, 2])
  one.role.heroes = heroes
  challenge()
  expect([one.role.arena.fights, tickets()]).toEqual([6, 1])
})

test('tickets are sold up to the allowance of a day, and boxes opened once', () => {
  gm('item 0 1 5000')
  // The allowance is two. An order for 3 is refused as a whole, 2 go through, and then not even 1
  // more is sold.
  one.ask(MsgSrvPoint.BuyVolumeReq, { num: 3 })
  one.ask(MsgSrvPoint.BuyVolumeReq, { num: 2 })
  one.ask(MsgSrvPoint.BuyVolumeReq, { num: 1 })
  expect(tickets()).toBe(2)
  // Asked too early, before the five fights. This must not use up the box, which pays its 50 coins
  // later.
  one.ask(MsgSrvPoint.seasonBoxReq, { id: 1 })
  for (let fight = 0; fight < 5; fight++) challenge()
  // Counted after the fights, so that their prizes don't mix with what the box gives.
  const coins = owned(0, 12)
  one.ask(MsgSrvPoint.seasonBoxReq, { id: 1 })
  one.ask(MsgSrvPoint.seasonBoxReq, { id: 1 })
  expect(owned(0, 12) - coins).toBe(50)
})

test('a season is rewarded once, also for who comes back after weeks, and the next begins anew', () => {
  const { role: late } = one.world.enrol('小满')
  // With 3000 points this role takes first place. It doesn't log in during the test, yet gets the
  // same letters as the one who does.
  Object.assign(late.arena, one.role.arena, { fights: 3, points: 3000, season: one.role.arena.season })
  challenge()
  one.now += 21 * DAY
  arrive()
  arrive()
  const week = [...Array(5).fill('资格赛日结'), '资格赛赛季奖励']
  expect([letters(), letters(late)]).toEqual([week, week])
  expect(late.mails.at(-1)!.paramList![0]!.param).toContain('第1名')
  expect([points(), one.role.arena.fights]).toEqual([1000, 0])
  // Nobody fought in the new season, so its end adds no letters.
  one.now += 7 * DAY
  arrive()
  expect(letters()).toEqual(week)
})
