/*
 * Drives the windows around the ZhuXian view as a player would: it opens them through a started
 * client, taps their buttons and reads the labels. One client and one home view are made before
 * the tests and shared by them. Days, purchases and claims are kept on the server side, so what
 * one test spends is still spent in the next.
 */
import { afterAll, beforeAll, expect, test, vi } from 'vitest'
import { RichText } from '#engine'
import { MsgSrvBattle, MsgSrvZhuXian } from '#game/base/msg/MsgDef'
import { TplType } from '#game/base/tpl/TplType'
import { DotType } from '#game/base/util/def/DotType'
import { DotTool } from '#game/base/util/tool/DotTool'
import { Game } from '#game/Game'
import { BattleStatMan } from '#game/play/battle/stat/BattleStatMan'
import { RewardMan } from '#game/play/notice/RewardMan'
import { ZhuXianFastProvisionMan } from '#game/play/zhuXian/ZhuXianFastProvisionMan'
import { ZhuXianHangRewardMan } from '#game/play/zhuXian/ZhuXianHangRewardMan'
import type { ZhuXianMissionInfoView } from '#game/play/zhuXian/ZhuXianMissionInfoView'
import type { ZhuXianPassRecordCell } from '#game/play/zhuXian/ZhuXianPassRecordCell'
import { ZhuXianPassRecordMan } from '#game/play/zhuXian/ZhuXianPassRecordMan'
import type { ZhuXianPassRewardCell } from '#game/play/zhuXian/ZhuXianPassRewardCell'
import { ZhuXianPassRewardMan } from '#game/play/zhuXian/ZhuXianPassRewardMan'
import type { ZhuXianView } from '#game/play/zhuXian/ZhuXianView'
import { startClient, type TestClient } from '../client'

let client: TestClient
let home: ZhuXianView
beforeAll(async () => {
  vi.spyOn(console, 'log').mockImplementation(() => {})
  client = await startClient()
  await client.connect('坊主', 'level 20', 'stage 20', 'item 0 1 1000')
  Game.play.guide.close()
  home = await client.open(Game.play.zhuXian)
})
afterAll(() => client.stop())

test('the earnings of two hours come at once, first for free, then for ever more, until the day has no more', async () => {
  const man = ZhuXianFastProvisionMan.getIns()
  const offers: string[] = []
  // Looked up at each call, because the window must be open before its ui can be read.
  const question = () => man.ui!.question.getComponent(RichText)!.string
  // Round 0 is free, rounds 1 to 5 are paid, and round 6 is one more than the day allows.
  for (let i = 0; i < 7; i++) {
    const { labQuick, cost, btnQuick } = await client.open(man)
    expect(question().startsWith('是否消耗')).toBe(i > 0 && i < 6)
    // Takes the button's own words when they are shown, otherwise the price, so one list covers
    // free, paid and refused rounds.
    offers.push(labQuick.node.active ? labQuick.string : cost.labNum.string)
    client.tap(btnQuick)
    await client.settle()
    // The window closes itself even when the day has no more, but then no reward window follows.
    expect([man.opened, ZhuXianHangRewardMan.getIns().opened]).toEqual([false, i < 6])
    if (i < 6) expect(ZhuXianHangRewardMan.getIns().ui!.labTime.string).toBe('2:00:00')
    // A reward window left open in round 5 would make round 6 look as if it had paid out.
    ZhuXianHangRewardMan.getIns().close()
  }
  // Each paid round costs 25 more than the one before, 50 + 75 + 100 + 125 + 150 = 500 in all.
  expect(offers).toEqual(['免费加速', '50', '75', '100', '125', '150', '快速补给'])
  expect(client.toasts().at(-1)).toBe('今天的次数用完了，明天再来')
  // A new day sets the count from 6 back to 0.
  await client.gm('days 1')
  expect((await client.open(man)).labTimes.string).toContain('>0</color>/6')
  // With the privilege there are more, and two are free.
  client.server.world.roles.all()[0]!.privileges[3] = { expiredTime: 0, remindTime: 0 }
  await client.gm('days 1')
  // These nodes are read again below after the window was closed and reopened, which works only
  // while the same view is shown again.
  const { labTimes, btnQuick, labQuick } = await client.open(man)
  expect(labTimes.string).toContain('>0</color>/9')
  client.tap(btnQuick)
  await client.settle()
  ZhuXianHangRewardMan.getIns().close()
  await client.open(man)
  // One use is counted now, and the second is still offered for free.
  expect([labTimes.string.includes('>1<'), labQuick.string]).toEqual([true, '免费加速'])
  man.close()
})

test('a stage tells who passed it first, quickest and with the least, and how they fought', async () => {
  const { record } = home.recordData!
  // Stage 21 follows the twenty that the player has passed, and it has no boss to show.
  const info = (await client.open('zhuxian/ZhuXianMissionInfo', {
    tpl: Game.tpl.getInfo(TplType.ZhuXian, 21)!,
    data: home.recordData,
  })) as ZhuXianMissionInfoView
  expect([info.labTitle.string, info.boss.node.active, info.bossMark.active]).toEqual([
    '【第一章 灶火初燃】',
    false,
    false,
  ])
  expect(info.labLow.string).toBe(`最低战力:${record.low!.roleBase.name}`)
  client.tap(info.btnRecord)
  await client.settle()
  const cells = [0, 1, 2].map(i => ZhuXianPassRecordMan.getIns().ui!.list.getCell(i) as ZhuXianPassRecordCell)
  expect(cells.map(({ labType }) => labType.string)).toEqual(['（速度最快）', '（战力最低）', '（通关最早）'])
  // The quickest pass can't have taken longer than the pass with the least power, though both may
  // be the same one.
  expect(record.fast!.costTime).toBeLessThanOrEqual(record.low!.costTime)
  // The first cell holds the quickest pass, so the report asked for must be the first replay of
  // that record.
  client.tap(cells[0]!.btnStatistics)
  await client.settle()
  expect([client.sent(MsgSrvBattle.BattleReportReq), BattleStatMan.getIns().opened]).toEqual([
    [{ replayUid: record.fast!.replayUids[0] }],
    true,
  ])
  BattleStatMan.getIns().close()
  // Nobody came so far yet.
  const lonely = await client.open(ZhuXianPassRecordMan.getIns(), { title: '36-10' })
  // Only a title is passed here, so the cell for the lowest power has no player to name.
  expect((lonely.list.getCell(1) as ZhuXianPassRecordCell).labName.string).toBe('无')
  ZhuXianPassRecordMan.getIns().close()
})

test('pass rewards are claimed one by one, and lead back to the road', async () => {
  const view = await client.open(ZhuXianPassRewardMan.getIns())
  // Turns each cell into its title and the one state it shows. The cells are fetched anew on each
  // call, since claiming moves the rows.
  const shown = () =>
    [0, 1, 2, 3].map(index => {
      const { btnGet, btnGo, unFinished, labTitle } = view.list.getCell(index) as ZhuXianPassRewardCell
      return `${labTitle.string} ${btnGet.active ? '领取' : btnGo.active ? '前往' : unFinished.active ? '未达成' : ''}`
    })
  client.frames(500)
  // With stage 20 passed, the goals 10, 15 and 20 can be claimed, while 25 only offers the way
  // there.
  expect(shown()).toEqual(['通关1-10(1-20) 领取', '通关1-15(1-20) 领取', '通关1-20(1-20) 领取', '通关1-25(1-20) 前往'])
  // Claims whatever stands first and tells whether the red dot is still there afterwards.
  const claimFirst = async () => {
    client.tap((view.list.getCell(0) as ZhuXianPassRewardCell).btnGet)
    await client.settle()
    return DotTool.isShow(DotType.ZhuxianPassRwd)
  }
  // The elements are evaluated from left to right, so the first value is the dot before any claim
  // and the second the dot after one.
  expect([DotTool.isShow(DotType.ZhuxianPassRwd), await claimFirst()]).toEqual([true, true])
  expect(client.sent(MsgSrvZhuXian.AdventurePassRewardReq)).toEqual([{ id: 10 }])
  // The claimed row has left the top, which is why tapping cell 0 again claims the next reward.
  expect(shown()[0]).toBe('通关1-15(1-20) 领取')
  RewardMan.getIns().close()
  expect(await claimFirst()).toBe(true)
  RewardMan.getIns().close()
  // After the third claim only unreached goals remain, and the dot goes out.
  expect(await claimFirst()).toBe(false)
})
