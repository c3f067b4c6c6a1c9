/*
 * Checks the guild's state on the client: record updates, shops, the pause between boss calls,
 * talent costs and log text. Each test starts from a fresh startState with a few small template
 * rows, and join puts the player into a level 2 guild. Records are fed in, then values, dots,
 * raised messages and toasts are read back. The amounts in owned are the exception: nothing clears
 * them between tests.
 */
import { beforeEach, expect, test } from 'vitest'
import type { MyGuildRecord } from '#game/base/data/guild/records'
import { MsgCliGuild } from '#game/base/msg/MsgDef'
import { TplType } from '#game/base/tpl/TplType'
import { DotType } from '#game/base/util/def/DotType'
import { DotTool } from '#game/base/util/tool/DotTool'
import { Game } from '#game/Game'
import { GuildTool } from '#game/play/guild/GuildTool'
import { startState } from '../data/state'

let state: ReturnType<typeof startState>
/**
 * Costs and gains grow with the level: row 2102 has level 2, costs 200 of 0:0 and 2 of 3:7, and
 * gives 20 of attribute 1.
 */
const level = (protoId: number, level: number, job: number) => ({
  id: protoId + level,
  protoId,
  level,
  job,
  extraAttr: `1:${level * 10}`,
  upWealth: `0:0:${level * 100}`,
  upSkillBook: `3:7:${level}`,
})

beforeEach(() => {
  state = startState({
    [TplType.Talent]: [level(2100, 1, 1), level(2100, 2, 1), level(2200, 1, 2)],
    [TplType.GuildFunc]: [{ id: 9, level: 2 }],
    [TplType.GuildLog]: [{ id: 1, content: '{s0}请走了{s1}' }],
    [TplType.Global]: [
      { id: 10030, param: 2 },
      { id: 10043, param: 60000 },
    ],
  })
})

const owned: Record<string, number> = {}
const join = (talentMap: Record<string, number>, more: MyGuildRecord = {}) => {
  const { guild, bag } = state.data
  bag.getNum = ((type: number, tid: number) => owned[`${type}:${tid}`] ?? 0) as typeof bag.getNum
  guild.basic = { level: 2 } as typeof guild.basic & object
  guild.myGuildData.updateMyGuildData({ data: { uid: 'g', talent: { talentMap }, ...more } })
}

test('a record replaces all but the boss, and without a guild nothing is left', () => {
  const { myGuildData: mine } = state.data.guild
  expect([state.data.guild.hasGuild, state.data.guild.level, mine.isCanLing]).toEqual([undefined, -1, false])
  // Set before join, so that the checks below show the boss outliving two full records.
  mine.updateBoss({ data: { playTimes: { freeTimes: {}, buyTimes: {}, balance: 0 }, best: 0 } })
  join({ 2100: 2101 }, { envelope: { drawTime: 1, benefitMap: {}, sendMap: {} } })
  expect([mine.isCanLing, mine.getActiveTaskData(3)]).toEqual([true, { taskNum: 0, roundNum: 0 }])
  mine.updateMyGuildData({ data: {} })
  expect([mine.uid, mine.envelope, !!mine.boss, mine.talent.getTotalTalentLv()]).toEqual([
    undefined,
    undefined,
    true,
    0,
  ])
})

test('one shop changes in its place, or all do', () => {
  const { myGuildData: mine } = state.data.guild
  const shop = (id: number, tid: number) => ({ id, itemList: [{ uid: 'a', tid, purchaseNum: 0 }] })
  mine.mallUpdate({ list: [shop(1, 1), shop(2, 2)] }, -1)
  // Shop 2 is swapped where it stands. Shop 3 is not in the list and is not added, yet its message
  // is still raised.
  mine.mallUpdate(shop(2, 5), 2)
  mine.mallUpdate(shop(3, 6), 3)
  expect(mine.mall?.list).toEqual([shop(1, 1), shop(2, 5)])
  expect(state.raised.filter(([id]) => id === MsgCliGuild.ShopDataChange).map(([, body]) => body)).toEqual([
    { id: -1 },
    { id: 2 },
    { id: 3 },
  ])
})

test('calls to the boss need a pause', () => {
  const { myGuildData: mine } = state.data.guild
  const playTimes = { freeTimes: {}, buyTimes: {}, balance: 0 }
  const nowTime = Date.UTC(2024, 0, 3)
  state.data.server.nowTime = nowTime
  mine.updateBoss({ data: { playTimes, best: 0 } })
  const never = mine.getJiJieCdTime()
  // 90000 ms ago is past the pause, so 0 is left; a call at nowTime itself still leaves more than
  // 50000.
  mine.updateBoss({ data: { playTimes, best: 0, lastHornTime: nowTime - 90000 } })
  const long = mine.getJiJieCdTime()
  mine.updateBoss({ data: { playTimes, best: 0, lastHornTime: nowTime } })
  expect([never, long, mine.getJiJieCdTime() > 50000]).toEqual([0, 0, true])
})

test('the talent dot is on while a next level can be paid in a guild that teaches', () => {
  const { talent } = state.data.guild.myGuildData
  const dot = () => DotTool.isShow(DotType.GuildTalent)
  // Exactly the price of 2101. Talent 2200 already has its last row, so only 2100 can light the
  // dot.
  Object.assign(owned, { '0:0': 100, '3:7': 1 })
  join({ 2100: -1, 2200: 2201 })
  expect([dot(), talent.getAllTalents(1), talent.getUnlockTalents(2)]).toEqual([
    true,
    [{ talent: 2101, open: false }],
    [2201],
  ])
  // The next row, 2102, costs 200 and 2, more than is owned, so the dot goes out. Rows 2101 and
  // 2201 give 10 each, hence 20.
  talent.updateTalentData({ tid: 2100, curTid: 2101 })
  expect([dot(), talent.getTotalTalentLv(), talent.getTalentAttr()]).toEqual([false, 2, { 1: 20 }])
  Object.assign(owned, { '0:0': 1000, '3:7': 9 })
  expect(talent.checkCostItemChanged({ type: 3, list: [7] })).toBe(true)
  talent.checkRedDot()
  expect(dot()).toBe(true)
  talent.updateTalentData({ tid: 2100, curTid: 2102 })
  expect(dot()).toBe(false)
  talent.updateTalentData({ tid: 2100, curTid: 2101 })
  expect(dot()).toBe(true)
  const raised = state.raised.filter(([id]) => id === MsgCliGuild.TalentUpgrade)
  expect(raised).toHaveLength(2)
  // Function 9 asks for level 2, so the dot goes out although the price could be paid.
  state.data.guild.basic!.level = 1
  talent.checkRedDot()
  expect([dot(), GuildTool.checkFuncOpen(9), state.toasts]).toEqual([false, false, ['协会2级开启']])
})

test('the log tells names as they are', () => {
  // A name that looks like a placeholder must not be filled in again, or the result would be
  // 阿福请走了阿福.
  expect(GuildTool.getLogStr({ tipsId: 1, paramList: ['{s1}', '阿福'] })).toBe('{s1}请走了阿福')
  expect(Game.data.guild.basic).toBeUndefined()
})
