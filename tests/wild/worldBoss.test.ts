/*
 * Checks the world boss on the server alone, with a fresh level 30 player for each test. Fights
 * and encouragement are requested as a client would, and the outcome is read from the messages
 * sent back and from the role. Days and weeks pass by moving the player's clock. A login has to
 * follow each time, as that is where the tests expect the daily and weekly renewal.
 */
import { beforeEach, expect, test } from 'vitest'
import { MsgSrvBattle, MsgSrvLogin, MsgSrvRank, MsgSrvWorldBoss } from '#game/base/msg/MsgDef'
import { FuncId } from '#game/base/util/def/FuncId'
import { propIds } from '../../content/goods'
import { DAY } from '../../server/calendar'
import { attemptsLeft } from '../../server/features/buyNumToFunction/attempts'
import { runGM } from '../../tools/gm'
import { TestPlayer } from '../server/player'

const funcId = FuncId.WorldBoss
let one: TestPlayer

const gm = (line: string) => runGM({ world: one.world } as Parameters<typeof runGM>[0], one.role, line)
/**
 * An item that the role does not hold counts as 0, so a spent stack and a missing one look alike.
 */
const owned = (type: number, tid: number) =>
  one.role.items.find(item => item.type === type && item.tid === tid)?.num ?? 0
const arrive = () => one.ask(MsgSrvLogin.RoleDataInitReq, null)
const challenge = () => one.ask(MsgSrvWorldBoss.Challenge, null as never)
const encourage = () => one.ask(MsgSrvWorldBoss.buyBuffReq, null as never)
/**
 * Reading empties the list, so a later call returns just the fights that came after the one
 * before.
 */
const fights = () => one.told(MsgSrvBattle.PlayRec).map(({ play }) => play)
const letters = () => one.role.mails.filter(({ title }) => title === '世界首领伤害奖励').length

beforeEach(() => {
  one = new TestPlayer()
  gm('level 30')
  arrive()
})

test('a fight counts its damage at once; the result, the best and the rank list name it', () => {
  challenge()
  const [play] = fights()
  // The damage is taken from the battle's own statistics, to have a figure independent of what the
  // server stores as best.
  const damage = play!.stat![2]!.fighters[0]!.hurt
  expect(damage).toBeGreaterThan(0)
  // The best is stored as soon as the fight is made, while the result waits until the client
  // reports the battle as watched.
  expect([one.role.worldBoss.best, one.told(MsgSrvWorldBoss.BattleResult)]).toEqual([damage, []])
  one.ask(MsgSrvBattle.ResultReq, { funcId, skip: true })
  const [result] = one.told(MsgSrvWorldBoss.BattleResult)
  expect([result!.damage, result!.best, result!.reward.items.length > 0]).toEqual([damage, damage, true])
  one.ask(MsgSrvRank.RankOneDataReq, { rankId: 1060, limit: 100 })
  expect(one.told(MsgSrvRank.RankOneDataRec)[0]!.my).toMatchObject({ value: damage, replayUid: play!.uid })
})

test('two fights a day are free, further ones take a ticket each, and a refused one takes nothing', () => {
  gm(`item 3 ${propIds.dinnerGong} 1`)
  const { heroes } = one.role
  // Without heroes the challenge is refused, and both free attempts must still be there
  // afterwards.
  one.role.heroes = []
  challenge()
  expect([fights().length, attemptsLeft(one.role, funcId)]).toEqual([0, 2])
  one.role.heroes = heroes
  // Of four tries, two are free and the third takes the only ticket. The fourth is refused, which
  // makes 3 fights and 0 tickets.
  for (let time = 0; time < 4; time++) challenge()
  expect([fights().length, owned(3, propIds.dinnerGong)]).toEqual([3, 0])
  one.now += DAY
  arrive()
  challenge()
  expect(fights().length).toBe(1)
})

test('encouragement is paid for, strengthens heroes, and ends with the week', () => {
  const damage = () => {
    challenge()
    return fights()[0]!.stat![2]!.fighters[0]!.hurt
  }
  for (const hero of one.role.heroes) Object.assign(hero, { level: 100, grade: 5 })
  // The role cannot pay yet, so the buff stays at 0.
  encourage()
  expect(one.role.worldBoss.buff).toBe(0)
  const before = damage()
  gm('item 0 1 100000')
  const shards = owned(0, 1)
  for (let time = 0; time < 6; time++) encourage()
  // Each step costs 20 more than the last, 300 for all five. The sixth request is past the limit
  // and must take nothing.
  expect([one.role.worldBoss.buff, shards - owned(0, 1)]).toEqual([5, 20 + 40 + 60 + 80 + 100])
  expect(damage()).toBeGreaterThan(1.2 * before)
  one.now += 7 * DAY
  arrive()
  expect(one.role.worldBoss.buff).toBe(0)
})

test('the week ends with one letter for whoever fought, and another boss comes', () => {
  const { bossId } = one.told(MsgSrvWorldBoss.worldDataRec)[0]!
  challenge()
  one.now += 6 * DAY
  arrive()
  expect(letters()).toBe(1)
  expect(one.told(MsgSrvWorldBoss.worldDataRec).at(-1)).toMatchObject({ best: 0, free: 2 })
  // The clock was ahead and is put right: the same week ends once more.
  one.now -= 4 * DAY
  arrive()
  one.now += 4 * DAY
  arrive()
  expect(letters()).toBe(1)
  expect(one.told(MsgSrvWorldBoss.worldDataRec).at(-1)!.bossId).not.toBe(bossId)
  // Two more weeks go by without a fight, so no further letter may come.
  one.now += 14 * DAY
  arrive()
  expect(letters()).toBe(1)
})
