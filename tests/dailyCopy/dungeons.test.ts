/*
 * Plays the daily dungeons through a client that talks to a test server. Client, role and window
 * are set up once and shared, and the tests must run in order: the first wins stage 1 everywhere
 * and moves on to a new day, the second spends that day's sweeps, and the later ones rely on stage
 * 1 being passed. Most steps tap a button, let the client settle, and then read the window, the
 * toasts or the role on the server.
 */
import { afterAll, beforeAll, expect, test, vi } from 'vitest'
import type { Node } from '#engine'
import { MsgSrvBattle, MsgSrvDailyCopy } from '#game/base/msg/MsgDef'
import { TplType } from '#game/base/tpl/TplType'
import { DotType } from '#game/base/util/def/DotType'
import { DotTool } from '#game/base/util/tool/DotTool'
import { Game } from '#game/Game'
import { BattleWinMan } from '#game/play/battle/win/BattleWinMan'
import type { DailyCopyCheckpointCell } from '#game/play/dailyCopy/DailyCopyCheckpointCell'
import type { DailyCopyTabCell } from '#game/play/dailyCopy/DailyCopyTabCell'
import type { DailyCopyView } from '#game/play/dailyCopy/DailyCopyView'
import { MsgBoxMan } from '#game/play/notice/MsgBoxMan'
import { RewardMan } from '#game/play/notice/RewardMan'
import type { Role } from '../../server/feature'
import { runGM } from '../../tools/gm'
import { startClient, type TestClient } from '../client'
import { depart } from '../position/depart'

let client: TestClient
let role: Role
let window: DailyCopyView
beforeAll(async () => {
  vi.spyOn(console, 'log').mockImplementation(() => {})
  client = await startClient()
  // The role is enrolled, equipped and strengthened on the server before the client connects.
  role = client.server.world.enrol('坊主').role
  for (const line of ['level 30', 'stage 30', 'item 0 1 1000']) runGM(client.server, role, line)
  for (const hero of role.heroes) Object.assign(hero, { level: 60, grade: 2 })
  await client.connect()
  window = await client.open(Game.play.dailyCopy)
})
afterAll(() => client.stop())

/**
 * Stages count from 1, cells from 0.
 */
const cell = (stage: number) => window.list.getCell(stage - 1) as DailyCopyCheckpointCell
/**
 * One digit for each control, in the order sweep, fight, `btnNo`, `recommended`: '0101' can be
 * fought and is recommended, '1000' can only be swept.
 */
const shown = (stage: number) => {
  const { btnSweep, btnCheckpoint, btnNo, recommended } = cell(stage)
  return [btnSweep, btnCheckpoint, btnNo, recommended].map(({ active }) => (active ? 1 : 0)).join('')
}
const toast = () => client.toasts().at(-1)

async function win(stage: number): Promise<void> {
  await depart(client, cell(stage).btnCheckpoint)
  expect(Game.play.battle.opened).toBe(true)
  // The result is asked for at once, so the test doesn't wait for the fight to play out.
  Game.msg.sendSrv(MsgSrvBattle.ResultReq, { funcId: 5400, skip: true })
  await client.settle()
  // "返回玩法" leads to the dungeon that was fought in.
  client.tap(BattleWinMan.getIns().ui!.return)
  Game.play.battle.close()
  await client.settle()
}

/** Looks at what a touch brought, and puts it away. */
async function tap(node: Node): Promise<void> {
  client.tap(node)
  await client.settle()
  RewardMan.getIns().close()
}

async function answerYes(): Promise<string> {
  const { text, yes } = MsgBoxMan.getIns().ui!
  // The question is read before the tap on yes, which answers the box.
  const question = text.string
  await tap(yes.node)
  return question
}

test('every dungeon is won, then swept until the day has no more tries, and again the next day', async () => {
  const rows = Game.tpl.getInfo(TplType.DailyCopyFun)
  expect(rows.length).toBe(6)
  for (const [tab, { id }] of rows.entries()) {
    window.tab.selectIndex = tab
    await client.settle()
    // Stage 2 shows its fight button before stage 1 is won, except in dungeon 6, so a visible
    // button doesn't mean that the stage is open.
    expect([shown(1), shown(2)[1], cell(1).rewards[0]!.shoutong.active]).toEqual(['0101', id === 6 ? '0' : '1', true])
    await win(1)
    expect([window.tab.selectIndex, shown(1)]).toEqual([tab, '1000'])
    // The win before this took none of the day's tries: the first sweep still leaves 2 of 3.
    for (const left of [2, 1, 0]) {
      await tap(cell(1).btnSweep)
      expect(window.number.string).toBe(`今日剩余次数:${left}`)
    }
    await tap(cell(1).btnSweep)
    expect(toast()).toBe('今天的次数用完了，明天再来')
  }
  // One win and three sweeps for each of six dungeons make 24. The refused fourth sweep isn't
  // counted.
  expect(role.deeds.dungeon).toBe(6 * 4)
  // New stages keep the entrance lit.
  expect(DotTool.isShow(DotType.DailyCopyEnter)).toBe(true)
  await client.gm('days 1')
  expect(window.number.string).toBe('今日剩余次数:3')
  await tap(cell(1).btnSweep)
  expect(window.number.string).toBe('今日剩余次数:2')
})

test('one key sweeps what is free, or also what costs something', async () => {
  window.tab.selectIndex = 0
  await client.settle()
  const shards = () => Game.data.bag.wealth.getNum(1)
  // Of the 3 tries only 2 are free, so sweeping all without the paid option stops with 1 left.
  await tap(window.btnAll)
  expect(await answerYes()).toContain('包含2次免费扫荡')
  expect(window.number.string).toBe('今日剩余次数:1')
  await tap(window.btnAll)
  expect(toast()).toBe('暂无免费扫荡次数')
  // This switches paid sweeps on. The last try then costs 30, which is checked below against what
  // the bag lost.
  await tap(window.charge)
  expect([window.gou.active, cell(1).costSweep.labNum.string]).toEqual([true, '30扫荡'])
  const before = shards()
  await tap(window.btnAll)
  expect(await answerYes()).toContain('包含0次免费扫荡和1次')
  expect([window.number.string, before - shards()]).toEqual(['今日剩余次数:0', 30])
  await tap(window.btnAll)
  expect(toast()).toBe('今日扫荡次数已经全部用完')
})

test('only the next stage can be fought for, and dungeons wait for their level', async () => {
  await tap(cell(3).btnCheckpoint)
  expect([toast(), Game.play.battle.opened]).toEqual(['请先通过上一个关卡', false])
  // Sent straight to the server, past the checks of the window. Stage 1 is already won, 3 would
  // skip 2, and 0 and 1.5 are no stage numbers.
  for (const combatNum of [1, 3, 0, 1.5, 99])
    Game.msg.sendSrv(MsgSrvDailyCopy.DailyCopyChallengeReq, { type: 1, combatNum, mop: false })
  // Stage 2 can't be swept either, as it hasn't been won.
  Game.msg.sendSrv(MsgSrvDailyCopy.DailyCopyChallengeReq, { type: 1, combatNum: 2, mop: true })
  await client.settle()
  expect([Game.play.battle.opened, role.dungeons[1]!.passed, Game.data.dailyCopyData.getFreeNum(0)]).toEqual([
    false,
    1,
    2,
  ])
  // Level 12 is below the 14 that the dungeon at index 3 asks for, so the window opens on the
  // first tab instead.
  await client.gm('level 12')
  await client.open(Game.play.dailyCopy, 3)
  expect([toast(), window.tab.selectIndex]).toEqual(['此功能14级开启', 0])
  expect((window.tab.getCell(3) as DailyCopyTabCell).names[0]!.node.color).toBe('#ADADAD')
})

test('news about one dungeon leaves the player at the chosen one', async () => {
  window.tab.selectIndex = 1
  // Messages count dungeons from 1, the window from 0: type 1 here is the dungeon at index 0,
  // while the player stays at index 1.
  Game.msg.sendSrv(MsgSrvDailyCopy.DailyCopySpendMarkReq, { type: 1, spendMark: false })
  await client.settle()
  expect([Game.data.dailyCopyData.getDungeon(0)!.spendMark, window.type]).toEqual([false, 1])
})
