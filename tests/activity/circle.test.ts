/*
 * Runs the window of circle activities in a test client: which tabs it shows, when a dot is lit,
 * how callers of a closed tab are turned away, and how a month's sign-in goes from its first day
 * to the seventh. The tests share one client that is connected once, so data pushed or days passed
 * in one are still there in the next, and their order matters. The window itself is closed before
 * each test.
 */
import { afterAll, beforeAll, beforeEach, expect, test } from 'vitest'
import { SignState } from '#game/base/data/activity/ActCMonthSignData'
import { MsgSrvActivity, MsgSrvPay, MsgSrvStore } from '#game/base/msg/MsgDef'
import { DotType } from '#game/base/util/def/DotType'
import { FuncId } from '#game/base/util/def/FuncId'
import { DotTool } from '#game/base/util/tool/DotTool'
import { Game } from '#game/Game'
import type { ActCView } from '#game/play/activity/circle/ActCView'
import type { ActCMonthSignItemCell } from '#game/play/activity/monthSign/ActCMonthSignItemCell'
import type { ActCMonthSignView } from '#game/play/activity/monthSign/ActCMonthSignView'
import { RewardMan } from '#game/play/notice/RewardMan'
import { startClient, type TestClient } from '../client'

const DAY = 86400000
let client: TestClient

beforeAll(async () => {
  client = await startClient()
  await client.connect('坊主', 'level 40', 'stage 12')
})
afterAll(() => client.stop())
beforeEach(() => Game.play.activityCircle.close())

const openCircle = (toTab?: number) =>
  client.open<ActCView>('activity/activityCircle', toTab === undefined ? null : { toTab })
const pay = async () => {
  Game.msg.sendSrv(MsgSrvPay.PayOrderReq, { itemTid: 1, num: 1, version: 0 })
  // The reward window opens once the answer is in, so it is closed after settling and doesn't stay
  // in front of the page.
  await client.settle()
  RewardMan.getIns().close()
}
/**
 * Indexes of the visible tabs: with the second of three cells hidden this gives [0, 2].
 */
const shown = ({ tab }: ActCView) => tab.cells.flatMap(({ node }, index) => (node.active ? [index] : []))
const toast = () => client.toasts().at(-1)

/** As the server would push it. */
const push: typeof Game.msg.sendCli = (msg, body) => Game.msg.sendCli(msg, body)
const base = (funcId: number, configTid = 1) => {
  const now = Game.data.server.nowTime
  return { funcId, configTid, activityId: 1, startTime: now, endTime: now + DAY }
}

test('tabs follow what other managers store from the same message', async () => {
  const view = await openCircle()
  const { norTask } = Game.data.activity
  // Kept for the last push, which gives the later tests their task activities back.
  const before = norTask.taskActivityList
  push(MsgSrvActivity.ActivityInfoRec, { list: [{ base: base(FuncId.HeroUpPoster) }] })
  // Checked right after the push, without settling: the tabs have to see what another manager
  // stores from this message before `push` returns.
  expect(shown(view)).toContain(4)
  push(MsgSrvActivity.ActivityInfoRec, { list: [] })
  expect(shown(view)).not.toContain(4)
  push(MsgSrvActivity.ActivityInfoRec, { list: before })
})

test("a tab's dot follows what the server sends while nobody has the window open", async () => {
  const { monthSign } = Game.data.activity
  const { lastPayTime, data: activity } = monthSign
  Game.play.activityCircle.close()
  client.frames(11000)
  // Makes sure that the window is really gone, so the dot below can't owe its state to an open
  // view.
  expect(Game.play.activityCircle.ui).toBeNull()
  // Ends with `signTimes` 1, so the dot stays lit, as the sign-in test expects at its start.
  const dots = [0, 1].map(signTimes => {
    push(MsgSrvActivity.ActivityMonthSignBaseRec, { lastPayTime, activity: { ...activity!, signTimes } })
    return DotTool.isShow(DotType.MonthSignEnter)
  })
  expect(dots).toEqual([false, true])
})

test('callers are led to their tab, or told that it is closed', async () => {
  for (const toTab of [undefined, 5, 1]) {
    // Sent just before the last round, so that the activity closes while the client is running.
    if (toTab === 1) push(MsgSrvStore.ActivityClose, { funcIds: [FuncId.AccRecharge] })
    Game.play.activityCircle.open({ toTab })
    await client.settle()
    expect([Game.play.activityCircle.opened, toast()]).toEqual([false, '当前活动未开启'])
  }
  const view = await openCircle(0)
  expect(view.tab.selectIndex).toBe(0)
})

test('each day that the player comes brings a reward, a paid day brings it twice, and boxes count them', async () => {
  const page = (await openCircle(0)).panels.panels[0] as ActCMonthSignView
  const cell = (index: number) => page.list.getCell(index) as ActCMonthSignItemCell
  const { monthSign } = Game.data.activity
  const states = () => page.list.datas.slice(0, 3).map(({ state }) => state)
  const { Ready, Again, Extra, Claimed, Tomorrow, Later } = SignState
  expect([states(), DotTool.isShow(DotType.MonthSignEnter)]).toEqual([[Ready, Tomorrow, Later], true])
  await client.press(cell(0))
  // The first claim puts the dot out, though the day still has a second reward to offer for a
  // payment.
  expect([states()[0], DotTool.isShow(DotType.MonthSignEnter)]).toEqual([Again, false])
  // Without a payment this press just brings a toast; the payment below then moves the day from
  // `Again` to `Extra`.
  await client.press(cell(0))
  expect(toast()).toContain('充值')
  await pay()
  expect(states()[0]).toBe(Extra)
  await client.press(cell(0))
  // One day claimed twice counts as 2 of 30.
  expect([states()[0], monthSign.getProgress()]).toEqual([Claimed, 2 / 30])
  // Seven days that were paid for come to eight.
  for (let day = 2; day <= 7; day++) await client.pass(DAY)
  // Six more days make seven sign-ins. A box reads 1 when it can be opened and 0 when its score
  // isn't reached; the press below turns the 1 into 2.
  expect([monthSign.data!.signTimes, monthSign.getScoreState(0), monthSign.getScoreState(1)]).toEqual([7, 1, 0])
  await client.press(page.boxes[0]!)
  expect([monthSign.getScoreState(0), page.prizeTip.active, page.prizes.datas.length]).toEqual([2, true, 2])
  await client.press(page.btnTip)
})
