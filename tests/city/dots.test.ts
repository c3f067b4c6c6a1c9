/*
 * Plays the real client against a local server and checks which dots are marked, mostly by
 * comparing two snapshots: the marks that play left behind and the marks that a fresh login works
 * out from nothing. The snapshot comes from the caller map inside DotTool, which a simulated
 * restart empties before it connects again. One client serves the whole run and roles live on in
 * the server, so the order counts: the first test enriches the role 学徒, and the tests of new days
 * and of single dots go on with what it owns. The later tests connect roles of their own.
 */
import { afterAll, beforeAll, beforeEach, describe, expect, test } from 'vitest'
import type { HallowRecord } from '#game/base/data/master/records'
import {
  MsgSrvAstrology,
  MsgSrvDailyCopy,
  MsgSrvHero,
  MsgSrvHeroCall,
  MsgSrvMail,
  MsgSrvMasterLu,
  MsgSrvPlayer,
  MsgSrvStore,
  MsgSrvTask,
  MsgSrvZhuXian,
} from '#game/base/msg/MsgDef'
import type { MsgBody, MsgId } from '#game/base/msg/message'
import { skillAt } from '#game/base/rules/hallows'
import { haloLevels } from '#game/base/rules/halos'
import { TplType } from '#game/base/tpl/TplType'
import { UIMan } from '#game/base/ui/UIMan'
import { DotType } from '#game/base/util/def/DotType'
import { FuncId } from '#game/base/util/def/FuncId'
import { WealthType } from '#game/base/util/def/Type'
import { DotTool } from '#game/base/util/tool/DotTool'
import { HeroTool } from '#game/base/util/tool/HeroTool'
import { Game } from '#game/modules'
import { passRewardsLeft } from '#game/play/zhuXian/stages'
import { money, propIds } from '../../content/goods'
import { worldTables } from '../../content/table'
import { DAY } from '../../server/calendar'
import { rowsOf } from '../../server/rows'
import { countDeed } from '../../server/tasks/groups'
import { startClient, type TestClient } from '../client'

let client: TestClient
/**
 * These commands run one by one in the first test and stay with the role. The dot cases further
 * down rely on them for something to claim, draw or upgrade.
 */
const riches = [
  'stage 40',
  'level 45',
  'item 0 0 3000000',
  'item 0 88 3000',
  `item 3 ${propIds.starSand} 25`,
  'item 3 100063 1',
]

beforeAll(async () => {
  client = await startClient()
})
afterAll(() => client.stop())
beforeEach(async () => {
  // The open list is copied first, so that closing windows cannot disturb the walk over it. The
  // city stays open because its view is the ground on which the tests stand.
  for (const man of [...UIMan.doOpenList]) if (man !== Game.play.city) man.close()
  await client.settle()
})

/**
 * Turns name to id into id to name, so that a failing comparison shows readable names instead of
 * numbers.
 */
const names = Object.fromEntries(Object.entries(DotType).map(([name, id]) => [id, name]))
/**
 * Gives one string for each pair of dot and caller key, such as "HallowEnter: 圣器技能". An id whose
 * keys are all gone adds nothing, and sorting makes two snapshots equal whatever the order in
 * which the marks arrived.
 */
const reasons = () =>
  [...DotTool['_callerDic']].flatMap(([id, keys]) => [...keys].map(key => `${names[id]}: ${key}`)).sort()
const send = <K extends MsgId>(id: K, body: MsgBody<K>) => Game.msg.sendSrv(id, body)

/** As if the game had just been started. */
async function freshLogin(name = '学徒'): Promise<void> {
  // Marks left from play would otherwise outlive the login, and comparing before with after would
  // prove nothing. The opened features are forgotten too, so they have to be worked out again from
  // what the login sends.
  for (const keys of DotTool['_callerDic'].values()) keys.clear()
  Game.play.func.funcIds = undefined
  await client.connect(name)
}

test('nothing behind a locked door is marked, and a login marks what play had marked', async () => {
  await client.connect('学徒')
  await client.open(Game.play.city)
  // These are beginnings of dot names, so 'Mail' also covers 'MailEnter'.
  const locked = [
    'Mail',
    'Task',
    'HeroYoke',
    'Hallow',
    'Halo',
    'Astrology',
    'Friend',
    'DailyCopy',
    'MasterLu',
    'Zhuxian',
  ]
  expect(reasons().filter(reason => locked.some(name => reason.startsWith(name)))).toEqual([])
  // Each command settles before the next, so the marks must grow from changes during play and not
  // from one login with everything in place.
  for (const line of riches) await client.gm(line)
  const grown = reasons()
  // Guards against an empty success: if nothing were marked, the two snapshots would match as
  // well.
  expect(grown.length).toBeGreaterThan(20)

  await freshLogin()
  expect(reasons()).toEqual(grown)
})

test('new days mark what a login would mark', async () => {
  const { role } = client.server.world.enrol('学徒')
  // The steps add up. The clock starts on Wednesday, 3 January, so the checks fall on the 4th,
  // 5th, 10th and 17th: two days in the same week, then two jumps into a later one.
  for (const days of [1, 1, 5, 7]) {
    // What can be claimed for these goes with the day, or with the event.
    for (const deed of ['pay', 'guess', 'support'] as const) countDeed(role, deed, 50)
    await client.gm('days 0')
    await client.pass(days * DAY)
    // Has to be taken before the login, which clears the map. The snapshot after it is the
    // standard that this one is held against.
    const marked = reasons()
    await freshLogin()
    expect(marked).toEqual(reasons())
  }
})

/** What a player does about a dot until nothing is left to do. `daily`: the next day brings more of it. */
const cases: { dots: (keyof typeof DotType)[]; act(): void; daily?: boolean }[] = [
  {
    dots: ['MailEnter'],
    act: () => send(MsgSrvMail.MailopoReq, { readList: Game.data.mail.GetReadMail(), gotList: [] }),
  },
  { dots: ['ZhuxianPassRwd'], act: () => send(MsgSrvZhuXian.AdventurePassRewardReq, { id: passRewardsLeft()[0]!.id }) },
  { dots: ['ZhuxianFast'], act: () => send(MsgSrvZhuXian.QuickFightReq, null), daily: true },
  { dots: ['HeroCallFriendEnter'], act: () => send(MsgSrvHeroCall.CallReq, { type: 3 }), daily: true },
  { dots: ['StoreVipEnter'], act: () => send(MsgSrvStore.ReceiveVipDailyRewardReq, { vip: 0 }), daily: true },
  { dots: ['Astrology', 'AstrologyMakeAWash'], act: () => send(MsgSrvAstrology.LuckyDrawDataReq, { type: 2 }) },
  {
    dots: ['TaskDaily'],
    // The prizes of finished tasks are requested before the boxes. Every box in the table is asked
    // for, without checking here whether it can be had yet.
    act: () => {
      const { doneList } = Game.data.task.getTaskDataByFuncId(FuncId.TaskDaily)
      for (const { tid, rewardGot } of doneList)
        if (!rewardGot) send(MsgSrvTask.OnePrizeReq, { funcId: FuncId.TaskDaily, taskId: tid })
      for (const { id } of Game.tpl.getInfo(TplType.TaskDailyBox)) send(MsgSrvTask.BoxPrizeReq, { boxId: id })
    },
    daily: true,
  },
  {
    dots: ['StoreSpreeEnter'],
    act: () => {
      for (const { id } of Game.tpl.getInfo(TplType.StoreActivitiesGiftBagItem, null, { buyType: 0 }))
        send(MsgSrvStore.SpreeBuyReq, { itemTid: id, num: 1 })
    },
    daily: true,
  },
  {
    dots: ['StoreCoincatEnter'],
    // Draws only where free turns are left, one for each kind per round, and then asks for every
    // progress award. The keys of the items are strings, hence the conversion for the request.
    act: () => {
      for (const [id, kind] of Object.entries(Game.data.store.coincatData.data.items))
        if (kind?.freeTimes) send(MsgSrvStore.CoincatReq, { tid: Number(id) })
      for (const { id } of Game.tpl.getInfo(TplType.coincatAward)) send(MsgSrvStore.CoincatProgressReq, { tid: id })
    },
    daily: true,
  },
  {
    dots: ['StoreFundEnter'],
    act: () => {
      for (const { id } of Game.tpl.getInfo(TplType.StoreDisposableFundReward))
        send(MsgSrvStore.DisposableFundGotAwardReq, { itemTid: id })
    },
  },
  {
    dots: ['MasterLuEnter', 'MasterAttrEnter', 'MasterEnter'],
    // The server data is read anew in each round, so a round that moves on to another stage asks
    // for that stage's prizes next time.
    act: () => {
      const { tasks, stageId } = Game.play.masterLu.srvData!
      for (const { tid } of tasks) send(MsgSrvTask.OnePrizeReq, { funcId: FuncId.MasterLu, taskId: tid })
      send(MsgSrvMasterLu.AllPrizeReq, { stageId })
    },
  },
  {
    dots: ['HaloEnter'],
    // Takes a single step with the first halo that can take one: level 0 is unlocked, anything
    // higher is upgraded. With no such halo the lookup would throw, so this may run only while the
    // dot is lit.
    act: () => {
      const { haloData } = Game.data.player
      const { id } = Game.tpl.getInfo(TplType.Halo).find(row => haloData.canStep(row.id))!
      send(haloData.getHaloLv(id) ? MsgSrvPlayer.HaloUpgradeReq : MsgSrvPlayer.HaloUnlockReq, { type: id })
    },
  },
  {
    dots: ['HeroTujianTab', 'HeroYokeEnter', 'YangchengTab'],
    // Claims the heroes not yet active first, then goes through the bonds. The hero ids of a bond
    // are joined by '#', so "3#7" becomes 3 and 7. Heroes that are owned are activated before the
    // bond's reward is requested.
    act: () => {
      const { tujianData } = Game.data
      for (const { srv, tujian } of tujianData.getDetailData())
        if (srv && !srv.active) send(MsgSrvHero.TujianRewardReq, { protoId: tujian.id })
      for (const { id: tid, heroIds } of tujianData.getYokeData()!) {
        for (const protoId of heroIds.split('#').map(Number))
          if (tujianData.isGotProtoIdHero(protoId)) send(MsgSrvHero.TujianYokeActiveReq, { tid, protoId })
        send(MsgSrvHero.TujianYokeRewardReq, { tid })
      }
    },
  },
]

describe('a dot goes out once its reason is used up', () => {
  test.each(cases)('$dots', async ({ dots, act, daily }) => {
    const lit = () => dots.map(dot => DotTool.isShow(DotType[dot]))
    expect(lit()).toEqual(dots.map(() => true))
    // One round may do only part of the work, as with a single halo step, so the action repeats
    // until all dots of the case are out. The cap of 60 rounds turns a dot that never goes out
    // into a failed expectation instead of an endless loop.
    for (let i = 0; i < 60 && lit().includes(true); i++) {
      act()
      await client.settle()
    }
    expect(lit()).toEqual(dots.map(() => false))
    if (!daily) return
    // Dots with a daily supply must come back after one more day. The day stays advanced for the
    // cases that follow, since they share the role.
    await client.gm('days 1')
    expect(lit()).toEqual(dots.map(() => true))
  })
})

test('who has done all that the daily dungeons offer at a low level sees no mark', async () => {
  await client.connect('小工', 'level 8', 'stage 10')
  const { dungeons } = client.server.world.enrol('小工').role
  expect(DotTool.isShow(DotType.DailyCopyEnter)).toBe(true)
  // Writes straight into the server's record: everything open counts as passed, so both kinds can
  // be swept without fighting. The sweeps then go through ordinary requests, and their answers
  // have to put out the dot.
  for (const state of Object.values(dungeons)) state.passed = state.open
  for (const type of [1, 2]) send(MsgSrvDailyCopy.DailyCopyAllSweepingReq, { type, pay: false })
  await client.settle()
  expect(DotTool.isShow(DotType.DailyCopyEnter)).toBe(false)
  // Two more levels are enough to bring something new, so the dot returns without a login.
  await client.gm('level 10')
  expect(DotTool.isShow(DotType.DailyCopyEnter)).toBe(true)
})

test('who has learnt all of the leader, the tree and the crests sees no mark there, however rich; what is new is marked at once', async () => {
  // One command for each prop with an id below that of the opening gift; the other rows yield an
  // empty list and drop out.
  const everyProp = rowsOf(TplType.Prop).flatMap(({ id }) => (id < propIds.openingGift ? `item 3 ${id} 9999` : []))
  await client.connect('食神', 'level 200', 'stage 540')
  // This is the server's own role object, already at the level and stage given above. The edits
  // that follow reach the client only with the next connection.
  const { role } = client.server.world.enrol('食神')
  role.player.grade = rowsOf(TplType.MasterGrade).length
  // Builds a finished record for each hallow: one entry per layer, keyed by its grade, with those
  // of the skills 1 to 3 that the layer really has.
  role.hallows = rowsOf(TplType.Hallow).map(({ id: type }) => {
    const layers = rowsOf(TplType.HallowSkill).filter(layer => layer.type === type)
    const learnt = (layer: (typeof layers)[number]) => [1, 2, 3].filter(no => skillAt(layer, no))
    const skills = layers.map(layer => [
      layer.hGrade,
      { level: layer.hGrade, type, unlockedSkills: learnt(layer), chooseSkill: 1 },
    ])
    return { type, grade: 1, times: 0, skills: Object.fromEntries(skills) }
  })
  const [{ skills }] = role.hallows as [HallowRecord]
  // Takes one skill of the first hallow's third layer back out, so that exactly one thing is left
  // to learn. It is kept to be put back later.
  const last = skills[3]!.unlockedSkills.pop()!
  role.halos = rowsOf(TplType.Halo).map(({ id: type }) => ({ type, level: haloLevels(worldTables, type).length }))
  for (const crest of role.crests) crest.level = 11
  // One less than the number of rows: ten rows would give 9.
  const tops = rowsOf(TplType.TreeBlessing).length - 1
  Object.assign(role.treeBlessings, {
    main: tops,
    jobs: Object.fromEntries([1, 2, 3, 4, 5, 6].map(job => [job, tops])),
  })
  // Logs in again to hand over the edited role, now with plenty of currency but without recipe
  // pages, so the open skill must not be marked yet.
  await client.connect('食神', 'item 0 0 900000000', 'item 0 8 900000000')
  const marks = () => reasons().filter(reason => /^(Hallow|Halo|Tree_Tab_)/.test(reason))
  expect(marks()).toEqual([])
  await client.gm(`item 3 ${propIds.recipePage} 50`)
  // The pages are what was lacking: the one open skill is marked at once, and nothing else is.
  expect(marks()).toEqual(['HallowEnter: 圣器技能'])
  // With the skill back in place nothing is left to learn, so even 9999 of each prop must leave
  // these dots dark.
  skills[3]!.unlockedSkills.push(last)
  await client.connect('食神', ...everyProp)
  expect(marks()).toEqual([])
  expect(HeroTool.canFamilyCrestBetter()).toBe(false)
})

test('what opens, comes or is bought while playing is marked at once', async () => {
  await client.connect('帮工', 'level 45', `item 0 ${money.diamonds} 9999`)
  await freshLogin('帮工')
  // The order matters, because each step builds on the state that the earlier ones left behind, on
  // the server as well as in the client.
  const steps = [
    () => client.gm('stage 10'),
    () => client.gm('stage 60'),
    () => client.gm(`item 0 ${WealthType.W9} 900000000`),
    () => send(MsgSrvZhuXian.QuickFightReq, null),
    () => send(MsgSrvStore.privilegeReq, { tid: 3 }),
    () => send(MsgSrvHeroCall.HeroUpHeroCallReq, { funcId: FuncId.HeroUpHeroCall, type: 1 }),
    () => client.pass(DAY),
  ]
  const marks: string[][] = []
  for (const step of steps) {
    // A step that only sends returns no promise; the settling after it waits for the answer.
    await step()
    await client.settle()
    const marked = reasons()
    await freshLogin('帮工')
    expect(marked).toEqual(reasons())
    // Keeps only the two dots that are followed here and drops all other reasons.
    marks.push(marked.flatMap(reason => /^(ZhuxianFast|HeroCallHeroUpEnter)/.exec(reason)?.[0] ?? []))
  }
  const [fast, guest] = ['ZhuxianFast', 'HeroCallHeroUpEnter']
  // The first step is left out. Then, step by step: stage 60 lights both, currency changes
  // nothing, the quick fight puts out its own dot, the privilege lights it again, the call puts
  // out the other one, and a new day lights both. The call's dot stands first because the reasons
  // are sorted.
  expect(marks.slice(1)).toEqual([[guest, fast], [guest, fast], [guest], [guest, fast], [fast], [guest, fast]])
})
