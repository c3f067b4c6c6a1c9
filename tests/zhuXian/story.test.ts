/*
 * Plays the story from the home view against a running server: winning, losing, leaving,
 * reconnecting, and collecting what gathers in between. The tests share one client and the
 * server's own role object, which they read and also change directly. After such a change the
 * client has to be told, which come does through sendStory. A fight goes through depart and then
 * watch, which reports its end. The test of the new player must run first, as it expects a role
 * without any stage.
 */
import { afterAll, beforeAll, beforeEach, expect, test, vi } from 'vitest'
import { MsgSrvBattle, MsgSrvZhuXian } from '#game/base/msg/MsgDef'
import { TplType } from '#game/base/tpl/TplType'
import { Game } from '#game/Game'
import { BattleLoseMan } from '#game/play/battle/lose/BattleLoseMan'
import { BattleWinMan } from '#game/play/battle/win/BattleWinMan'
import { MasterLevelUpMan } from '#game/play/master/MasterLevelUpMan'
import { MsgBoxMan } from '#game/play/notice/MsgBoxMan'
import { PositionMatrixMan } from '#game/play/position/PositionMatrixMan'
import { ZhuXianHangRewardMan } from '#game/play/zhuXian/ZhuXianHangRewardMan'
import type { ZhuXianView } from '#game/play/zhuXian/ZhuXianView'
import type { Role } from '../../server/feature'
import { sendStory } from '../../server/features/zhuXian/story'
import { rowOf } from '../../server/rows'
import { startClient, type TestClient } from '../client'
import { depart } from '../position/depart'
import { listen } from './listen'

const HOUR = 3600000
let client: TestClient
let role: Role
let home: ZhuXianView
beforeAll(async () => {
  vi.spyOn(console, 'log').mockImplementation(() => {})
  client = await startClient()
  // High enough that no new level is celebrated in between.
  await client.connect('坊主', 'level 150')
  Game.play.guide.close()
  // This is the object the server works with, so writing to it changes the player at once, though
  // not yet what the client shows.
  role = client.server.world.roles.all()[0]!
})
afterAll(async () => {
  // Lets answers that are still under way arrive before the client stops.
  await client.settle()
  await client.stop()
})
beforeEach(async () => {
  // What came before may have raised the leader's level.
  MasterLevelUpMan.getIns().close()
  // Opened anew for each test, since some of them end in the city or in a fight.
  home = await client.open(Game.play.zhuXian)
})

/** Brings a player to a stage, with heroes strong enough for the next one, or too weak. */
async function come(stage: number, level: number): Promise<void> {
  role.stage = stage
  for (const hero of role.heroes) hero.level = level
  // Hands the message straight to the client's dispatcher, as if it had come from the server.
  const send = (msg: string, body: unknown) => Game.msg.exeMsg({ msg, body } as never)
  // Without this the home view would go on showing the old stage. Only role and send are given,
  // hence the cast.
  sendStory({ role, send } as never)
  await client.settle()
}

async function fight(): Promise<void> {
  await depart(client, home.btnBattle)
  await watch()
}

/** Reports the end of the fight that is shown, as the battle window does after its last round. */
async function watch(): Promise<void> {
  // The fight must still be on show, otherwise the report below would end something the player
  // never saw.
  expect([Game.play.battle.opened, Game.play.battle.ui!.endClose]).toEqual([true, false])
  Game.msg.sendSrv(MsgSrvBattle.ResultReq, { funcId: 1000, skip: true })
  await client.settle()
  expect(Game.play.battle.opened).toBe(false)
}

test('a new player sees the first stage, and wins it', async () => {
  expect([home.labChapter.string, home.labStage.string]).toEqual(['第1章 灶火初燃', '关卡(1-1)'])
  expect(home.rates.datas).toEqual([])
  // The record asked for belongs to the stage ahead, not to the last one passed.
  expect(client.sent(MsgSrvZhuXian.AdventureRecordReq)).toEqual([{ combatNum: 1 }])
  // Ten stages are left to the first pass reward, which belongs to stage 10.
  expect(home.labRwd.string).toContain('>10<')
  // Kept from before the fight, because only the gain is checked and not its amount.
  const gold = Game.data.bag.wealth.w0
  await fight()
  const win = BattleWinMan.getIns()
  expect([win.opened, win.ui!.labSure.string]).toEqual([true, '确定'])
  expect([role.stage, home.labStage.string]).toEqual([1, '关卡(1-2)'])
  expect(home.rates.datas.map(({ tid, num }) => [tid, num])).toEqual([[0, 23], [3, 2], [4, 14]]) // biome-ignore format: one glance
  expect(Game.data.bag.wealth.w0).toBeGreaterThan(gold)
  win.close()
  await client.settle()
  // These are the words after the victory; depart has already gone through those before the fight.
  expect((await listen(client)).length).toBe(4)
})

test('a fight that was left is shown before another one begins', async () => {
  // A count of all requests so far, so the test compares differences and doesn't depend on earlier
  // fights.
  const asked = () => client.sent(MsgSrvZhuXian.BattleReq).length
  const before = asked()
  await depart(client, home.btnBattle)
  const { uid } = Game.play.battle.ui!.play!.origin
  // Opening the city closes the battle window without reporting a result.
  await client.open(Game.play.city)
  expect(Game.play.battle.opened).toBe(false)
  home = await client.open(Game.play.zhuXian)
  await depart(client, home.btnBattle)
  // The same uid and a single request show that the second departure brought back the waiting
  // fight.
  expect([Game.play.battle.ui!.play!.origin.uid, asked() - before]).toEqual([uid, 1])
  // Ends the fight, or the next test would be shown this one instead of its own.
  await watch()
  BattleWinMan.getIns().close()
})

test('from the tenth stage on, victory leads straight into the next fight', async () => {
  // One stage before the change, so this victory is the first that offers the next fight.
  await come(9, 40)
  await fight()
  const win = BattleWinMan.getIns()
  expect([role.stage, win.ui!.labSure.string]).toEqual([10, '下一关'])
  client.tap(win.ui!.sure)
  await client.settle()
  await listen(client)
  // Level 11 is on show although nobody departed from home again.
  expect(Game.play.battle.ui!.play!.origin.story).toEqual({ funcId: 1000, level: 11 })
  await watch()
  expect(role.stage).toBe(11)
  win.close()
})

test('a lost fight changes nothing', async () => {
  // Heroes of level 1 have no chance against stage 101.
  await come(100, 1)
  await fight()
  expect([BattleLoseMan.getIns().opened, role.stage]).toEqual([true, 100])
  BattleLoseMan.getIns().close()
})

test('the last stage leads nowhere, and is fought again for tasks alone: without pay or words', async () => {
  // The last row gets the enemies of the first, so this test is about what follows a victory and
  // not about strength.
  const [first, last] = [1, 540].map(stage => rowOf(TplType.ZhuXian, stage))
  // Its enemies would ask for a team of years.
  last!.enemy = first!.enemy
  await come(539, 100)
  const win = BattleWinMan.getIns()
  // Fights from home once and reports what it brought. The first call wins stage 540, the second
  // repeats it.
  const again = async () => {
    // The deed is missing until something was counted, so it starts from 0.
    const before = { gold: Game.data.bag.wealth.w0, fights: role.deeds.fight ?? 0 }
    const words = await depart(client, home.btnBattle)
    await watch()
    // The button never offers a next stage here, and the stage stays at 540 after the repeat.
    expect([win.opened, win.ui!.labSure.string, role.stage]).toEqual([true, '确定', 540])
    // Even the unpaid repeat counts as a fight for tasks.
    expect(role.deeds.fight).toBe(before.fights + 1)
    const paid = Game.data.bag.wealth.w0 > before.gold
    client.tap(win.ui!.return)
    await client.settle()
    // Joins the words before and after the fight, so silence on both sides is needed for false.
    return { paid, boxed: win.ui!.rewardBox.active, words: [...words, ...(await listen(client))].length > 0 }
  }
  expect(await again()).toEqual({ paid: true, boxed: true, words: true })
  expect(home.labStage.string).toBe('关卡(36-10)')
  expect(await again()).toEqual({ paid: false, boxed: false, words: false })
})

test('neither a formation nor the words before a fight outlive the connection: the fight would not be seen', async () => {
  // Cuts the connection from the server's side and confirms the box that then appears, as a player
  // would.
  const reconnect = async () => {
    client.server.dropClients()
    await client.settle()
    client.tap(MsgBoxMan.getIns().ui!.yes)
    await client.settle()
  }
  const { positionSet, scenario } = Game.play
  const before = client.sent(MsgSrvZhuXian.BattleReq).length
  // The second stage has something to say before its fight.
  await come(1, 100)
  client.tap(home.btnBattle)
  await client.settle()
  // Opens a second window above the line-up, since both have to go when the connection does.
  await client.open(PositionMatrixMan.getIns(), positionSet.ui!['team'].tid)
  await reconnect()
  expect([positionSet.opened, PositionMatrixMan.getIns().opened, Game.play.city.opened]).toEqual([false, false, true])

  home = await client.open(Game.play.zhuXian)
  client.tap(home.btnBattle)
  await client.settle()
  // Saving the line-up starts the words, and the fight is requested only after them.
  client.tap(positionSet.ui!.btnSave)
  await client.settle()
  expect(scenario.opened).toBe(true)
  await reconnect()
  // The count is that from the start of the test: neither cut led to a request for a fight the
  // player wouldn't see.
  expect([scenario.opened, client.sent(MsgSrvZhuXian.BattleReq).length]).toEqual([false, before])
})

test('the pot fills from the first minute on, up to a full night, and is emptied by a touch', async () => {
  // Only watches: the window still opens, and its parameters can be read afterwards.
  const shown = vi.spyOn(ZhuXianHangRewardMan.getIns(), 'open')
  // Moves the start of the idle time back instead of waiting, then sends the story so that the
  // client learns of it.
  const wait = async (ms: number) => {
    role.idleSince = client.now - ms
    await come(11, 1)
    client.frames(16)
  }
  // Half a minute is less than the first full one, so there is nothing to take and no dish.
  await wait(30000)
  expect([home.btnGetRwd.active, home.dish.node.active]).toEqual([false, false])
  // Nine hours are more than the pot holds: it stops at eight, with the bar full.
  await wait(9 * HOUR)
  expect([home.labTime.string, home.barTime.progress]).toEqual(['08:00:00', 1])
  expect(home.dish.url).toBe('ui/zhuxian/maoxian_ui_ji')
  client.tap(home.btnGetRwd)
  await client.settle()
  // Times are minutes, 8 * 60 = 480. The first item below is then 53 * 480 = 25440, with 2% more
  // 25948.8, cut to 25948.
  expect(shown.mock.lastCall![0]!.data).toMatchObject({ times: 480, level: role.player.level })
  // The player's new manor adds 2%.
  expect(shown.mock.lastCall![0]!.data.reward.items[0]).toEqual({ type: 0, tid: 0, num: Math.floor(53 * 480 * 1.02) })
  // Taking the reward starts the idle time afresh, so the button is gone again.
  expect(home.btnGetRwd.active).toBe(false)
  ZhuXianHangRewardMan.getIns().close()
})

test('the reward for a boss waits until it is taken, once', async () => {
  // Stage 11 lies just past the boss of stage 10, whose reward is still open.
  await come(11, 1)
  expect(home.labRwd.string).toContain('可领取')
  client.tap(home.btnPassReward)
  await client.settle()
  expect([client.sent(MsgSrvZhuXian.AdventurePassRewardReq), role.stagePrizes]).toEqual([[{ id: 10 }], [10]])
  // The next goal is stage 15, and 15 - 11 leaves 4 to go.
  expect(home.labRwd.string).toContain('>4<')
  // Sent past the buttons, which wouldn't offer either: 10 is already taken, and 20 isn't reached
  // at stage 11.
  Game.msg.sendSrv(MsgSrvZhuXian.AdventurePassRewardReq, { id: 10 })
  Game.msg.sendSrv(MsgSrvZhuXian.AdventurePassRewardReq, { id: 20 })
  await client.settle()
  // A second 10 would mean a reward paid twice, a 20 one paid too early.
  expect(role.stagePrizes).toEqual([10])
})
