/*
 * Runs the battle royale event through a real client and server, from the first fight to the title
 * and on into later runs. All tests share one client, one role and one event window and build on
 * each other, so they must run in the order written: the second test relies on the first level
 * being won and claimed already. Taps and messages go out through the client, `settle` lets the
 * answers arrive, and the window is then read through `buttons` and `cell`. Later tests feed the
 * client its data directly or change the role on the server to reach states that play would take
 * long to reach.
 */
import { afterAll, beforeAll, expect, test, vi } from 'vitest'
import { MsgSrvBattle, MsgSrvBattleRoyale } from '#game/base/msg/MsgDef'
import { DotType } from '#game/base/util/def/DotType'
import { DotTool } from '#game/base/util/tool/DotTool'
import { Game } from '#game/Game'
import { BattleLoseMan } from '#game/play/battle/lose/BattleLoseMan'
import { BattleWinMan } from '#game/play/battle/win/BattleWinMan'
import type { BattleRoyaleBossCell } from '#game/play/battleRoyale/BattleRoyaleBossCell'
import { BattleRoyaleCompleteMan } from '#game/play/battleRoyale/BattleRoyaleCompleteMan'
import { BattleRoyaleReplayMan } from '#game/play/battleRoyale/BattleRoyaleReplayMan'
import type { BattleRoyaleView } from '#game/play/battleRoyale/BattleRoyaleView'
import { MsgBoxMan } from '#game/play/notice/MsgBoxMan'
import { RewardMan } from '#game/play/notice/RewardMan'
import type { Role } from '../../server/feature'
import { runGM } from '../../tools/gm'
import { startClient, type TestClient } from '../client'
import { depart } from '../position/depart'

const LEVELS = 5
const CHAPTERS = 4

let client: TestClient
let role: Role
let event: BattleRoyaleView
// The role is made strong on the server before the client connects, so the login already delivers
// the finished state. Nine heroes are given because three teams of three are needed later.
beforeAll(async () => {
  vi.spyOn(console, 'log').mockImplementation(() => {})
  client = await startClient()
  role = client.server.world.enrol('坊主').role
  const heroes = [10101, 20101, 30101, 40201, 50101, 60101, 10201, 20201, 30201]
  const gifts = heroes.map(tid => `item 1 ${tid} 1`)
  for (const line of ['level 60', 'stage 240', 'item 0 0 9000000', ...gifts]) runGM(client.server, role, line)
  for (const hero of role.heroes) Object.assign(hero, { level: 3000, grade: 5 })
  // The world tree has nothing to gain from them.
  role.treeSeats.level = 3000
  await client.connect()
  Game.play.guide.close()
  event = await client.open(Game.play.battleRoyale)
})
afterAll(() => client.stop())

/**
 * Levels count from 1 but the list counts from 0, so level 2 is cell 1.
 */
const cell = (level: number) => event.levels.getCell(level - 1) as BattleRoyaleBossCell
/**
 * Shows the four buttons as digits in the order challenge, reward, finish, unlock. '0100' means
 * that only the reward can be claimed.
 */
const buttons = () => {
  const { btnChallenge, btnReward, btnFinish, btnUnlock } = event
  return [btnChallenge, btnReward, btnFinish, btnUnlock].map(({ active }) => (active ? 1 : 0)).join('')
}
/**
 * Asks for the result with `skip` set, which stands for watching the fight to its end.
 */
const watch = async () => {
  Game.msg.sendSrv(MsgSrvBattle.ResultReq, { funcId: 110000, skip: true })
  await client.settle()
}
/**
 * Needs an open message box; without one `ui` is not there and the tap throws.
 */
async function answerYes(): Promise<void> {
  client.tap(MsgBoxMan.getIns().ui!.yes)
  await client.settle()
}

test('a level is fought for, and its reward claimed', async () => {
  expect([event.labTitle.string, buttons(), cell(2).labLevel.string]).toEqual(['香菜沼泽', '1000', '未开启'])
  await depart(client, event.btnChallenge)
  // The window must not close by itself at the end of the fight; it closes when the result
  // arrives.
  expect([Game.play.battle.opened, Game.play.battle.ui!.endClose]).toEqual([true, false])
  await watch()
  expect([BattleWinMan.getIns().opened, Game.play.battle.opened]).toEqual([true, false])
  BattleWinMan.getIns().close()
  // The win changes three things at once: the button turns from challenge to reward, level 1
  // counts as beaten, and level 2 shows its number where it said it was not open.
  expect([buttons(), cell(1).labStatus.string, cell(2).labLevel.string]).toEqual(['0100', '已击败', '第2关'])
  expect([cell(1).dot.active, DotTool.isShow(DotType.BattleRoyaleEnter)]).toEqual([true, true])
  client.tap(event.btnReplay)
  await client.settle()
  const [fast] = BattleRoyaleReplayMan.getIns().ui!.list.datas
  expect(fast!.record!.costTime).toBeGreaterThan(0)
  BattleRoyaleReplayMan.getIns().close()
  client.tap(event.btnReward)
  await client.settle()
  RewardMan.getIns().close()
  // The next one is selected by itself.
  expect([cell(1).labStatus.string, cell(2).select, buttons()]).toEqual(['已领取', true, '1000'])
  // Three requests the window itself would not offer now: a reward already claimed, a level ahead
  // of the next one, and a new chapter while this one is unfinished. The server must refuse each
  // without opening a fight, giving a reward or changing the chapter.
  Game.msg.sendSrv(MsgSrvBattleRoyale.BattleRoyaleGetRewardReq, { funcId: 110000, chapter: 1, level: 1 })
  Game.msg.sendSrv(MsgSrvBattleRoyale.BattleRoyaleChallengeReq, { funcId: 110000, chapter: 1, level: 4 })
  Game.msg.sendSrv(MsgSrvBattleRoyale.UnlockChapterReq, { funcId: 110000 })
  await client.settle()
  expect([Game.play.battle.opened, RewardMan.getIns().opened, event.labTitle.string]).toEqual([
    false,
    false,
    '香菜沼泽',
  ])
})

test('all chapters lead to a title, with several teams in the end', { timeout: 180000 }, async () => {
  const uids = role.heroes.slice(-9).map(({ uid }) => uid)
  const positions = [0, 1, 2].map(team => ({
    posNum: team + 1,
    tid: 1,
    grids: [1, 2, 3].map(pos => ({ pos, uid: uids[team * 3 + pos - 1]! })),
    haloType: 0,
    hallowType: 0,
    vehicleUid: '',
  }))
  Game.msg.sendSrv(MsgSrvBattle.PositionUpdateReq, { funcPosition: { funcId: 110000, positions }, notice: false })
  await client.settle()
  expect(role.formations[110000]!.positions.length).toBe(3)
  event.skip.isChecked = true
  const fights: number[] = []
  for (let chapter = 1; chapter <= CHAPTERS; chapter++) {
    // Level 1 of the first chapter was already won in the test before, so that chapter starts at
    // level 2.
    for (let level = chapter === 1 ? 2 : 1; level <= LEVELS; level++) {
      event.levels.selectIndex = level - 1
      client.tap(event.btnChallenge)
      await client.settle()
      let teams = 0
      // A fight against several teams stays open after each result, so the number of results asked
      // for until it closes is the number of matches.
      for (; Game.play.battle.opened; teams++) await watch()
      fights.push(teams)
      expect([chapter, level, BattleWinMan.getIns().opened]).toEqual([chapter, level, true])
      BattleWinMan.getIns().close()
      await client.settle()
    }
    // Claims the reward of the last level alone. Claiming moves the selection, so the last level
    // has to be selected again before the finish button is looked at.
    event.levels.selectIndex = LEVELS - 1
    client.tap(event.btnReward)
    await client.settle()
    RewardMan.getIns().close()
    await client.settle()
    // The others are claimed together, from the last one.
    event.levels.selectIndex = LEVELS - 1
    expect(buttons()).toBe('0010')
    client.tap(event.btnFinish)
    await client.settle()
    await answerYes()
    // The closing window must wait until the rewards have been put away.
    expect(BattleRoyaleCompleteMan.getIns().opened).toBe(false)
    RewardMan.getIns().close()
    await client.settle()
    // The last chapter has nothing to unlock, so the question about the next one does not come.
    if (chapter === CHAPTERS) break
    // What comes next is told once the player has seen the rewards.
    await answerYes()
    // Between two chapters only unlocking is possible and even the first level is shut. After the
    // confirmation the challenge button is back.
    expect([buttons(), cell(1).labLevel.string]).toEqual(['0001', '未开启'])
    client.tap(event.btnUnlock)
    await client.settle()
    await answerYes()
    expect(buttons()).toBe('1000')
  }
  // Only the five levels of the last chapter are compared: two matches in each of the first four
  // and three in the last.
  expect(fights.slice(-5)).toEqual([2, 2, 2, 2, 3])
  const complete = BattleRoyaleCompleteMan.getIns()
  expect([complete.opened, complete.ui!.prize.tid]).toEqual([true, 1001])
  client.tap(complete.ui!.btnSure)
  await client.settle()
  expect([complete.opened, Game.play.battleRoyale.opened]).toEqual([false, false])
  event = await client.open(Game.play.battleRoyale)
  // After the title is won, opening the event shows the closing window again and offers no button
  // at all.
  expect([complete.opened, buttons()]).toEqual([true, '0000'])
  client.tap(complete.ui!.btnSure)
  await client.settle()
})

test('an open window follows the end of its run', async () => {
  const { battleRoyale } = Game.play
  event = await client.open(battleRoyale)
  BattleRoyaleCompleteMan.getIns().close()
  const level = (level: number, passed: boolean) => ({ level, passed, rewardGot: false })
  // Hands the client a data message as if the server had sent it. `more` is spread last, so it can
  // override the chapter and levels.
  const hear = (levels: object[], more = {}) =>
    Game.msg.sendCli(MsgSrvBattleRoyale.BattleRoyaleDataResp, {
      data: { ...Game.data.battleRoyale.curBattle!, chapter: 1, levels, ...more } as never,
      expire: false,
    })
  hear([level(1, true), level(2, true), level(3, false)])
  event.levels.selectIndex = 2
  expect([event['curLevel'], buttons()]).toEqual([3, '1000'])
  // The selected level 3 is missing from the new data, so the window must fall back to level 1.
  hear([level(1, false)])
  expect([event['curLevel'], buttons()]).toEqual([1, '1000'])
  // A run that is over closes the window quietly, without a message box.
  hear([], { over: true })
  await client.settle()
  expect([battleRoyale.opened, MsgBoxMan.getIns().opened]).toEqual([false, false])
  // As it comes with the next login.
  hear([level(1, false)])
})

test('a new run begins with the first chapter, and a lost fight lets the player change the teams', async () => {
  // Weakens the heroes that won every fight so far, so that the first fight of the new run is
  // lost.
  for (const hero of role.heroes) Object.assign(hero, { level: 1, grade: 0 })
  await client.gm('days 14')
  await client.gm('level 13')
  event = await client.open(Game.play.battleRoyale)
  expect([event.labTitle.string, buttons()]).toEqual(['香菜沼泽', '1000'])
  event.skip.isChecked = true
  client.tap(event.btnChallenge)
  await client.settle()
  await watch()
  // After a defeat the skip box is unticked by the window, and the same level can be challenged
  // again.
  expect([BattleLoseMan.getIns().opened, event.skip.isChecked, buttons()]).toEqual([true, false, '1000'])
  BattleLoseMan.getIns().close()
})

test('who looks on as the event closes is told, and sees the next run', async () => {
  // The run is put straight into the role on the server; connecting anew then delivers it to the
  // client.
  role.runs[110000]!.state = { chapter: 2, levels: [{ level: 1, passed: false, rewardGot: false }] }
  await client.connect()
  event = await client.open(Game.play.battleRoyale)
  expect(event.labTitle.string).not.toBe('香菜沼泽')
  await client.gm('days 14')
  // The message names chapter 2, where the old run stood, while the window behind it already shows
  // the first chapter again.
  expect([MsgBoxMan.getIns().ui!.text.string, event.labTitle.string]).toEqual([
    '第2章收摊了，剩下的路下次再走。',
    '香菜沼泽',
  ])
})
