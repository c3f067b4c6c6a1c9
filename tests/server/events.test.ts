/*
 * Plays features against a fresh player: ask sends a request, and told hands over the messages of
 * one kind gathered since it was last asked for them. Two tests push features of their own into
 * the shared registry, and a hook takes them out again afterwards. Time is moved by setting
 * one.now; passMidnight then does what has fallen due, so the clock must be set first.
 */
import { afterEach, beforeEach, expect, test } from 'vitest'
import {
  MsgSrvBattleRoyale,
  MsgSrvLogin,
  MsgSrvNotice,
  MsgSrvPay,
  MsgSrvRank,
  MsgSrvStore,
} from '#game/base/msg/MsgDef'
import { TplType } from '#game/base/tpl/TplType'
import { FuncId } from '#game/base/util/def/FuncId'
import { payment } from '../../content/payments'
import { DAY, passMidnight } from '../../server/calendar'
import type { Feature } from '../../server/feature'
import { activityOf, runOf } from '../../server/features/activity/activities'
import { countTaken, mayTake } from '../../server/features/shop/limits'
import { give } from '../../server/goods/bag'
import { parseItems } from '../../server/goods/items'
import { countOf } from '../../server/goods/owned'
import { features } from '../../server/registry'
import { rowsOf } from '../../server/rows'
import { TestPlayer } from './player'

let one: TestPlayer
const added: Feature[] = []
beforeEach(() => {
  one = new TestPlayer()
})
afterEach(() => {
  // splice(0) empties the list while handing over its entries, so the next test starts with
  // nothing to remove.
  for (const feature of added.splice(0)) features.splice(features.indexOf(feature), 1)
})

function add(feature: Feature): void {
  added.push(feature)
  features.push(feature)
}

test('an order brings its goods once, within its limit, and nobody pays', () => {
  payment(9001, 30)
  payment(9002, 30)
  const offer = { shop: 'till', id: 1, limit: 2, period: 'ever' as const }
  const paid: number[] = []
  add({
    // 9001 is the one item sold here. 9002 has a payment but no seller, so its order must fail.
    sells: itemTid =>
      itemTid === 9001
        ? {
            mayBuy: (role, num) => mayTake(role, offer, num),
            deliver: (player, num) => {
              // mayTake only asks; the purchase uses up the limit here, through the same offer.
              countTaken(player.role, offer, num)
              give(player, [{ type: 0, tid: 88, num: 300 * num }])
            },
          }
        : undefined,
    paid: (_player, fen) => void paid.push(fen),
  })
  const order = (itemTid: number, num: number) => {
    one.ask(MsgSrvPay.PayOrderReq, { itemTid, num, version: 0 })
    return one.told(MsgSrvPay.PayOrderRes).length
  }
  // The first order takes both units of the limit, so one more is refused, as are an item without
  // a seller, a negative number and an unknown item.
  expect([order(9001, 2), order(9001, 1), order(9002, 1), order(9001, -1), order(777, 1)]).toEqual([1, 0, 0, 0, 0])
  // Two units bring 2 × 300 goods and are reported as 2 × 30 × 100 = 6000 fen.
  expect([countOf(one.role, 0, 88), one.role.player.vipPoint, paid]).toEqual([600, 600, [6000]])
  expect(one.told(MsgSrvNotice.ToastRec)).toHaveLength(5)
})

test('an activity runs in its weeks, keeps what a player did there, and hands out the rest at its end', () => {
  const left: unknown[] = []
  add({
    activities: [
      { funcId: 7, configTids: [1, 2], days: 7, every: 14, ended: (_role, state) => void left.push(state) },
      { funcId: 8, configTids: [5], days: 3, once: true },
    ],
  })
  const run = (funcId = 7) => runOf(one.role, funcId, one.now, () => ({ points: 0 }))
  // Seven days in fourteen are open, so stepping by days soon reaches a run.
  while (!run()) one.now += DAY
  const first = run()!
  first.state.points = 3
  expect(new Date(first.base.startTime).toISOString()).toMatch(/T16:00:00.000Z$/)
  // Asking again gives the kept state, not a new one from the factory. Activity 8 lasts three
  // days, so it depends on the days skipped above whether it is still open.
  expect([run()!.state, run(8)?.base.configTid]).toEqual([
    { points: 3 },
    one.now - one.role.createTime < 2 * DAY ? 5 : undefined,
  ])
  // The end is exclusive: one millisecond before it a midnight closes nothing, at endTime itself
  // the state goes to ended.
  one.now = first.base.endTime - 1
  passMidnight(one.player)
  expect([run()!.state, left]).toEqual([{ points: 3 }, []])
  one.now++
  passMidnight(one.player)
  const closed = one.told(MsgSrvStore.ActivityClose).at(-1)!.funcIds
  expect([run(), left, closed.includes(7), closed.includes(8)]).toEqual([null, [{ points: 3 }], true, true])
  // The next run starts fourteen days after the last, with fresh state and the other config.
  one.now += 7 * DAY
  expect([run()!.state, run()!.base.configTid === first.base.configTid]).toEqual([{ points: 0 }, false])
})

test('no guest of honour comes back in a week of their own, whose gifts would be sold twice', () => {
  const guestOf = (funcId: number, week: number) =>
    activityOf(one.role, funcId, one.now + week * 7 * DAY)?.configTid ?? null
  const weeks = Array.from({ length: 32 }, (_, week) => [
    guestOf(FuncId.HeroUpHeroCall, week),
    guestOf(FuncId.HeroUpHeroCallEx, week),
  ])
  expect(new Set(weeks.map(([, again]) => again))).toEqual(new Set([null, 1, 2, 3, 4, 5, 6, 7, 8]))
  // Two nulls would count as equal too, so no week may leave both calls without a guest.
  expect(weeks.filter(([guest, again]) => guest === again)).toEqual([])
})

test('levels of the expedition that were beaten and not claimed are paid by mail when it closes', () => {
  const { role } = one
  const funcId = FuncId.BattleRoyale
  one.ask(MsgSrvLogin.RoleDataInitReq, null)
  one.world.joined(one.player, role, () => {})
  // Level 1 is claimed and level 3 not beaten, which leaves level 2 as the one to be paid.
  const levels = [1, 2, 3].map(level => ({ level, passed: level < 3, rewardGot: level === 1 }))
  const { base, state } = runOf(role, funcId, one.now, () => ({}))!
  // Written into the object runOf returned, since that is the state the closing reads.
  Object.assign(state, { chapter: 2, levels })
  role.mails = []
  one.now = base.endTime
  passMidnight(one.player)
  const { rwd } = rowsOf(TplType.BattleRoyaleMission).find(({ chapter, level }) => chapter === 2 && level === 2)!
  expect(role.mails.map(({ reward }) => reward?.items)).toContainEqual(parseItems(rwd))
  const told = one.told(MsgSrvBattleRoyale.BattleRoyaleDataResp)
  // The old chapter is told as expired first, then a new expedition at chapter 1.
  expect(told.map(({ data, expire }) => [data.chapter, expire])).toEqual([
    [2, true],
    [1, false],
  ])
})

test('players are ranked, and liked once a day', () => {
  const best = one.world.enrol('阿香').role
  best.stage = 10 ** 6
  one.role.stage = 10 ** 5
  // The limit shortens the list to the leader, yet the player's own second place is still told.
  one.ask(MsgSrvRank.RankOneDataReq, { rankId: 1001, limit: 1 })
  const [list] = one.told(MsgSrvRank.RankOneDataRec)
  expect([list!.list.map(({ owner }) => owner.base.name), list!.myRank, list!.my!.value]).toEqual([
    ['阿香'],
    2,
    10 ** 5,
  ])
  // The second like of the day and the places 0 and 999 are ignored, so one like is counted.
  for (const rank of [1, 1, 0, 999]) one.ask(MsgSrvRank.RankGiveLikeReq, { rankId: 1001, rank })
  expect([one.told(MsgSrvRank.RankGiveLikeRec), best.admired]).toEqual([
    [{ rankId: 1001, rank: 1, admireTimes: 1 }],
    { 1001: 1 },
  ])
  one.ask(MsgSrvRank.RankDataReq, null)
  expect(one.told(MsgSrvRank.RankDataRec)[0]!.data[1001]).toMatchObject({ owner: { uid: best.id } })
})
