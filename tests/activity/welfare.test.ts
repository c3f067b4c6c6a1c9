/*
 * Follows the rewards for newcomers, which are those for calls, for training and for visits, from
 * the first claim to the mails that bring what was left behind. One client and one role serve the
 * whole file, and the days that pass in one test decide what the next one finds, so the order of
 * the tests matters. Deeds are counted directly on the role of the server, and a gm command
 * follows before the client is checked. The last test works the other way round and hands the
 * client made-up records.
 */
import { afterAll, beforeAll, expect, test } from 'vitest'
import { clock } from '#engine'
import { LoginDayState } from '#game/base/data/activity/ACTLOData'
import { MsgSrvActivity, MsgSrvGuide, MsgSrvStore } from '#game/base/msg/MsgDef'
import { DotType } from '#game/base/util/def/DotType'
import { FuncId } from '#game/base/util/def/FuncId'
import { DotTool } from '#game/base/util/tool/DotTool'
import { Game } from '#game/Game'
import type { ACTView } from '#game/play/activity/ACTView'
import { ACTHcAwardCell } from '#game/play/activity/heroCall/ACTHcAwardCell'
import { ACTHcPanel } from '#game/play/activity/heroCall/ACTHcPanel'
import { ACTLoAwardPanel } from '#game/play/activity/login/ACTLoAwardPanel'
import type { ACTLoView } from '#game/play/activity/login/ACTLoView'
import type { ACTMiMainCell } from '#game/play/activity/training/ACTMiMainCell'
import { ACTMiPanel } from '#game/play/activity/training/ACTMiPanel'
import { GameAction } from '#game/play/common/GameAction'
import { MsgBoxMan } from '#game/play/notice/MsgBoxMan'
import { countDeed } from '../../server/tasks/groups'
import { startClient, type TestClient } from '../client'

const DAY = 86400000
let client: TestClient

beforeAll(async () => {
  client = await startClient()
  await client.connect('坊主', 'level 30', 'stage 100')
})
afterAll(() => client.stop())

/**
 * The server runs in the same process, so this is its own role object and not a copy sent to the
 * client. Whatever is changed on it still has to reach the client before a view can show it.
 */
const role = () => client.server.world.roles.get(Game.data.login.roleId!)!
const mails = (title: string) => role().mails.filter(mail => mail.title === title)

test('calls are rewarded one step after the other', async () => {
  const view = await client.open<ACTView>('activity/activity', { toTab: 0 })
  const page = view.node.getComponentInChildren(ACTHcPanel)!
  // Collected anew for each press, because the pages grow from two to eight during the test.
  const cells = () => page.pages.pageView.pages.map(node => node.getComponent(ACTHcAwardCell)!)
  expect([page.pages.datas.length, page.signs.map(({ node }) => node.active).includes(false)]).toEqual([2, false])
  await client.press(page.signs[3]!)
  expect(client.toasts().at(-1)).toBe('先把第1份奖励领了，再看后面的')
  // Of the eight steps all but the last one.
  countDeed(role(), 'summon', 100)
  await client.gm('days 0')
  expect(DotTool.isShow(DotType.CallWelfareEnter)).toBe(true)
  for (let step = 0; step < 6; step++) await client.press(cells()[step]!.btnGet)
  // Six steps are claimed, so index 6, the seventh of eight pages, is selected. That near to the
  // end only three of the five signs are still needed.
  expect([page.pages.datas.length, page.pages.selectIndex, page.signs.map(({ node }) => node.active)]).toEqual([
    8,
    6,
    [true, true, true, false, false],
  ])
})

test('each day of the training opens its tasks and gifts, which fill the boxes', async () => {
  // The action opens the window by itself, which is why the page is taken from Game.play.activity
  // afterwards.
  GameAction.do(3902)
  await client.settle()
  const page = Game.play.activity.ui!.node.getComponentInChildren(ACTMiPanel)!
  const row = (index: number) => page.list.getCell(index) as ACTMiMainCell
  // The first cover that is shown marks the first locked day: index 1 is the second day.
  expect([page.covers.map(({ active }) => active).indexOf(true), page.dayDots[0]!.active]).toEqual([1, true])
  await client.press(page.covers[1]!)
  expect(client.toasts().at(-1)).toBe('尚未到达解锁天数')
  await client.press(row(0).btnBuy)
  // The dot of the group goes out with the free gift, although the next row can still be bought.
  expect([row(0).soldOut.active, page.groupTab.getCell(0)!.dot!.active]).toEqual([true, false])
  // Granted first, so that the price of 100 can be paid; the number is then read again to measure
  // what the purchase takes.
  await client.gm('item 0 1 100')
  const shards = Game.data.bag.getNum(0, 1)
  await client.press(row(1).btnBuy)
  await client.press(MsgBoxMan.getIns().ui!.yes)
  expect([row(1).labProgress.string, shards - Game.data.bag.getNum(0, 1)]).toEqual(['1/2', 100])
  for (const deed of ['idleReward', 'summon', 'heroLevelUp'] as const) countDeed(role(), deed, 60)
  await client.gm('days 0')
  for (const group of [1, 2]) {
    await client.press(page.groupTab.getCell(group)!)
    // Always the first row: a claimed task gives up its place, and the next one that waits moves
    // there.
    for (let task = 0; task < 2; task++) await client.press(row(0).btnGet)
  }
  expect([page.dayDots[0]!.active, page.bar.progress, page.boxes[0]!.state]).toEqual([false, 0.14, 0])
  await client.pass(DAY)
  expect(page.covers.map(({ active }) => active).indexOf(true)).toBe(2)
  // With this, three days have passed since the start of the test, so the third day, index 2, is
  // open.
  await client.pass(2 * DAY)
  await client.press(page.dayTab.cells[2]!)
  await client.press(page.groupTab.getCell(1)!)
  countDeed(role(), 'heroStarUp', 3)
  await client.gm('days 0')
  for (let task = 0; task < 2; task++) await client.press(row(0).btnGet)
  // Two more tasks move the bar from 0.14 to 0.21. That is far enough for the first box, which
  // goes from 0, not reached, to 1, waiting; opening it makes it 2.
  expect([page.bar.progress, page.boxes[0]!.state]).toEqual([0.21, 1])
  await client.press(page.boxes[0]!)
  expect([page.boxes[0]!.state, page.prizes.datas.length]).toEqual([2, 2])
})

test('the window says when the first week is over, and what was forgotten comes by mail, once', async () => {
  const { endTime } = Game.data.activity.mission.getActivity()!.base
  await client.open<ACTView>('activity/activity', { toTab: 1 })
  await client.pass(endTime - clock.now() - 1000)
  client.frames(1500)
  await client.gm('days 0')
  await client.press(MsgBoxMan.getIns().ui!.yes)
  expect([Game.play.activity.opened, DotTool.isShow(DotType.TrainWelfareEnter)]).toEqual([false, false])
  // One more day goes by before the mails are counted, and a length of exactly 1 shows that
  // neither title was sent twice.
  await client.pass(DAY)
  expect([mails('召唤福利').length, mails('开服特训').length]).toEqual([1, 1])
  // The gifts of six days, and what was done on the way.
  expect(mails('开服特训')[0]!.reward!.items.length).toBeGreaterThan(5)
  Game.play.activity.open()
  await client.settle()
  expect([Game.play.activity.opened, client.toasts().at(-1)]).toEqual([false, '功能尚未开启'])
})

test('seven visits are rewarded, for free and for money', async () => {
  const view = await client.open<ACTLoView>('activity/loginWelfarePop')
  const [free, paid] = view.node.getComponentsInChildren(ACTLoAwardPanel) as [ACTLoAwardPanel, ACTLoAwardPanel]
  const { login } = Game.data.activity
  // Track 1 is the free one and track 2 the paid one. Six days are reached by now, so six claims
  // are open and the seventh is not.
  expect([login.getDay(1), free.labGet.string, DotTool.isShow(DotType.LoginWelfareEnter)]).toEqual([
    6,
    '领取奖励',
    true,
  ])
  // No day is chosen between the presses: after a claim the panel is on the next day that can be
  // claimed.
  for (let day = 1; day <= 6; day++) await client.press(free.btnGet)
  expect([free.labGet.string, login.getState(1, 7), DotTool.isShow(DotType.LoginWelfareEnter)]).toEqual([
    '即将解锁',
    LoginDayState.Tomorrow,
    false,
  ])
  await client.press(free.btnGet)
  expect(client.toasts().at(-1)).toBe('还不可以领取')
  await client.press(view.tab.cells[1]!)
  await client.press(paid.days[0]!)
  expect(paid.labGet.string).toBe('￥6')
  await client.press(paid.btnGet)
  expect(login.getState(2, 1)).toBe(LoginDayState.Claimed)
  await client.pass(DAY)
  await client.pass(5 * DAY)
  expect(mails('七日之约')).toHaveLength(1)
  // Counted before the attempt, because the visit has to be recorded once even though the window
  // does not open.
  const visits = client.sent(MsgSrvGuide.RecordTask).length
  Game.play.loginWelfare.open()
  expect([client.toasts().at(-1), client.sent(MsgSrvGuide.RecordTask).length - visits]).toEqual(['活动尚未开启', 1])
})

test('a free gift decides whether a group waits, tasks only after it', () => {
  const { mission } = Game.data.activity
  const now = Game.data.server.nowTime
  const base = { funcId: FuncId.TrainWelfare, configTid: 1, activityId: 1, startTime: now, endTime: now + DAY }
  // Puts a record for the third day straight into the client, with the given purchases and points.
  // The reward map counts from 1 and getScoreState() from 0, so key 1 marks box 0 as claimed.
  const push = (bought: Record<string, number>, point = 0) =>
    Game.msg.sendCli(MsgSrvActivity.ActivityTrainRec, {
      activity: {
        base,
        day: 3,
        shopPO: { shopItemBuyNumMap: bought },
        pointPO: { point, pointRewardGotMap: { 1: true } },
      },
    })
  push({}, 90)
  // Days 1 and 3 have a free gift waiting, which gives 1, while day 4 lies ahead of day 3 and is
  // locked, which gives 2.
  expect([1, 3, 4].map(day => mission.getDayState(day))).toEqual([1, 1, 2])
  // With 90 points box 0 is claimed, boxes 1 and 3 are reached and box 4 is not.
  expect([0, 1, 3, 4].map(box => mission.getScoreState(box))).toEqual([2, 1, 1, 0])
  // The points fall back to 0 here, so no box waits either. With one of each of the three gifts
  // bought, nothing is left to claim, whatever the tasks say.
  push({ 11: 1, 21: 1, 31: 1 })
  expect([mission.getTagState(1, 1), mission.isAnyThingCanGet()]).toEqual([0, false])
  Game.msg.sendCli(MsgSrvStore.ActivityClose, { funcIds: [FuncId.TrainWelfare] })
  expect(mission.getActivity()).toBe(null)
})
