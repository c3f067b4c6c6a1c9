import { beforeEach, expect, test } from 'vitest'
import {
  MsgSrvBuy,
  MsgSrvChat,
  MsgSrvCommon,
  MsgSrvLogin,
  MsgSrvManor,
  MsgSrvNotice,
  MsgSrvResonateTree,
  MsgSrvZhuXian,
} from '#game/base/msg/MsgDef'
import type { MsgId } from '#game/base/msg/message'
import { TplType } from '#game/base/tpl/TplType'
import { FuncId } from '#game/base/util/def/FuncId'
import { dayOf, passMidnight, startOfDay, type Turn } from '../../server/calendar'
import { attemptsLeft, attemptsOf, useAttempt, useOrBuyAttempt } from '../../server/features/attempts'
import { give } from '../../server/goods/bag'
import { parseItems, sumItems } from '../../server/goods/items'
import { countOf } from '../../server/goods/owned'
import { isOpen } from '../../server/opened'
import { features } from '../../server/registry'
import { rowOf } from '../../server/rows'
import { savesFolder, TestPlayer } from './player'

const DAY = 86400000
const TEMPLE = 5600

let one: TestPlayer
beforeEach(() => {
  one = new TestPlayer()
})

test('a new day, week and month begin once each, while playing and at the next arrival', () => {
  const turns: Turn[] = []
  const watch = { newDay: (_role: unknown, turn: Turn) => void turns.push(turn) }
  features.push(watch)
  const told = () => one.told(MsgSrvCommon.CrossRec).map(({ type }) => type)
  const pass = (ms: number) => {
    one.now += ms
    passMidnight(one.player)
    passMidnight(one.player)
    return told()
  }
  try {
    expect(pass(12 * 3600000 - 1)).toEqual([])
    expect(pass(1)).toEqual([1])
    expect(pass(4 * DAY)).toEqual([1, 2])
    // 1 February is a Thursday.
    expect(pass(24 * DAY)).toEqual([1, 2, 3])
    one.now += 60 * DAY
    one.player.playing = false
    one.ask(MsgSrvLogin.RoleDataInitReq, null)
    one.ask(MsgSrvLogin.RoleDataInitReq, null)
    expect(told()).toEqual([])
    expect(turns.map(({ week, month }) => [week, month])).toEqual([
      [false, false],
      [true, false],
      [true, true],
      [true, true],
    ])
  } finally {
    features.splice(features.indexOf(watch), 1)
  }
})

test('a clock that was a year ahead stops nothing once it is right again', () => {
  const folder = savesFolder()
  const right = one.now
  one = new TestPlayer(right + 365 * DAY, folder)
  useAttempt(one.player, TEMPLE)
  Object.assign(one.role, { spoke: one.now, idleSince: one.now, stage: 30 })
  one.role.player.level = 40
  one.world.changed(one.role)
  one.world.save()
  one = new TestPlayer(right, folder)
  one.player.playing = false
  one.ask(MsgSrvLogin.RoleDataInitReq, null)
  expect([attemptsLeft(one.role, TEMPLE), isOpen(one.player, FuncId.ZhuXianFast)]).toEqual([2, true])
  one.ask(MsgSrvChat.ChatSendPublicReq, { channel: 2, content: '早' })
  one.now += DAY
  one.ask(MsgSrvZhuXian.AdventureHangReq, null)
  expect([one.told(MsgSrvChat.MyLastChatTimeResp).length, one.told(MsgSrvZhuXian.AdventureHangResp).length]).toEqual([
    1, 1,
  ])
})

test('what a privilege brings each day comes for the days away too, up to its last', () => {
  const { role } = one
  const award = (days: number) => parseItems(rowOf(TplType.StorePrivilege, 3).awardDay, days)
  role.privileges = { 3: { expiredTime: startOfDay(dayOf(one.now) + 6), remindTime: 0 } }
  const after = (days: number) => {
    one.now += days * DAY
    role.mails = []
    // Events that end would write, too.
    role.runs = {}
    passMidnight(one.player)
    return role.mails.map(({ reward }) => reward?.items)
  }
  expect([after(1), after(3), after(10), after(1)]).toEqual([[award(1)], [award(3)], [award(1)], []])
})

test('attempts are free, then bought at a rising price up to a limit, and new every day', () => {
  const { player, role } = one
  give(player, '0:1:1000')
  const shards = countOf(role, 0, 1)
  expect([useAttempt(player, TEMPLE), useAttempt(player, TEMPLE), useAttempt(player, TEMPLE)]).toEqual([
    true,
    true,
    false,
  ])
  expect(one.told(MsgSrvNotice.ToastRec)).toHaveLength(1)
  one.ask(MsgSrvBuy.butNumToFinctionReq, { funcId: TEMPLE, num: 1 })
  one.ask(MsgSrvBuy.butNumToFinctionReq, { funcId: TEMPLE, num: -1 })
  one.ask(MsgSrvBuy.butNumToFinctionReq, { funcId: 1, num: 1 })
  expect(one.told(MsgSrvBuy.butNumToFinctionRec).at(-1)).toEqual({
    funcId: TEMPLE,
    playTimes: { freeTimes: { 1: 2 }, buyTimes: { 1: 1 }, balance: 1 },
  })
  const tries = [1, 2, 3, 4].map(() => useOrBuyAttempt(player, TEMPLE))
  expect([tries, shards - countOf(role, 0, 1)]).toEqual([[true, true, true, false], 50 + 100 + 150])
  one.now += DAY
  passMidnight(player)
  expect([attemptsLeft(role, TEMPLE), attemptsOf(role, TEMPLE).buyTimes]).toEqual([2, {}])
})

test.each([
  ['the kitchen', MsgSrvZhuXian.AdventureHangReq, MsgSrvZhuXian.AdventureHangResp, 4],
  ['the warehouse', MsgSrvManor.ManorWareHouseRewardReq, MsgSrvManor.ManorWareHouseRewardRec, 2],
  ['the world tree', MsgSrvResonateTree.ReceiveRewardReq, MsgSrvResonateTree.ReceiveRewardRep, 4],
] as const)('%s brings the same however often the player comes, and no more than it holds', (_, ask, answer, kinds) => {
  const earn = (minutes: number, times: number) => {
    one = new TestPlayer()
    one.role.stage = 30
    one.role.player.level = 40
    one.ask(MsgSrvLogin.RoleDataInitReq, null)
    for (let time = 0; time < times; time++) {
      one.now += minutes * 60000
      one.ask(ask as MsgId, null as never)
    }
    return sumItems(one.told(answer).flatMap(({ reward }) => reward.items)).toSorted((a, b) => a.tid - b.tid)
  }
  const atOnce = earn(360, 1)
  expect(atOnce.length).toBeGreaterThanOrEqual(kinds)
  expect(earn(4.5, 80)).toEqual(atOnce)
  expect(earn(40 * 1440, 1)).toEqual(earn(30 * 1440, 1))
})
