/*
 * Plays through the tabs of the circle activity window and checks labels, dots and buttons after
 * each step. The tests share one client and one player, so what was paid and the days that have
 * passed carry over from one test to the next. page() brings a tab up, letting days pass until it
 * is there, and watchEnd() runs the clock over the end of an activity. The window is closed before
 * each test, so that page() opens it afresh.
 */
import { afterAll, beforeAll, beforeEach, expect, test } from 'vitest'
import { clock } from '#engine'
import { ValueStorageType } from '#game/base/data/activity/ACTValueStorageData'
import { MsgSrvPay, MsgSrvRank, MsgSrvStore } from '#game/base/msg/MsgDef'
import { DotType } from '#game/base/util/def/DotType'
import { FuncId } from '#game/base/util/def/FuncId'
import { DotTool } from '#game/base/util/tool/DotTool'
import { Game } from '#game/Game'
import { type ActCView, CircleTab } from '#game/play/activity/circle/ActCView'
import type { ActCAccRechargeListCell, ActCAccRechargeView } from '#game/play/activity/missions/accRecharge'
import { ActCPointGoldRankMan } from '#game/play/activity/pointGold/ActCPointGoldRankMan'
import type { ActCPointGoldRankCell } from '#game/play/activity/pointGold/ActCPointGoldRankView'
import { placeWords } from '#game/play/activity/rankReward/ActCRankRewardView'
import type { ActValueStoragCell } from '#game/play/activity/storage/ActValueStoragCell'
import type { ActValueStorageView } from '#game/play/activity/storage/ActValueStorageView'
import type { ActCTimeLimitMainView } from '#game/play/activity/timeLimit/ActCTimeLimitMainView'
import type { ActCTimeLimitShopCell } from '#game/play/activity/timeLimit/ActCTimeLimitShopCell'
import type { ActCTimeLimitShopView } from '#game/play/activity/timeLimit/ActCTimeLimitShopView'
import { ActCTimeLimitGiftMan } from '#game/play/activity/timeLimitGift/ActCTimeLimitGiftMan'
import type { ActCTimeLimitGiftViewCell } from '#game/play/activity/timeLimitGift/ActCTimeLimitGiftView'
import { PropTipMan } from '#game/play/bag/prop/PropTipMan'
import { MsgBoxMan } from '#game/play/notice/MsgBoxMan'
import { RewardMan } from '#game/play/notice/RewardMan'
import type { RankEntry } from '#game/play/rank/messages'
import { GoumaiMan } from '#game/play/shop/Goumai/GoumaiMan'
import { startClient, type TestClient } from '../client'

const DAY = 86400000
let client: TestClient

beforeAll(async () => {
  client = await startClient()
  await client.connect('坊主', 'level 40', 'stage 12')
})
afterAll(() => client.stop())
beforeEach(() => Game.play.activityCircle.close())

/**
 * Sends all orders first and waits once for the answers. The reward window is closed afterwards
 * because the storage test later takes an opened one as the sign that its own reward has come.
 */
const pay = async (times: number) => {
  for (let time = 0; time < times; time++) Game.msg.sendSrv(MsgSrvPay.PayOrderReq, { itemTid: 1, num: 1, version: 0 })
  await client.settle()
  RewardMan.getIns().close()
}
/** Shows a tab's page, on the first day on which there is one. */
async function page<V>(index: number): Promise<V> {
  // The day passes in the update step of the loop, so a tab that is hidden costs a day, while one
  // that is found at once costs none. After 15 days in vain the throw below ends the test.
  for (let day = 0; day < 15; day++, await client.pass(DAY)) {
    const view = await client.open<ActCView>('activity/activityCircle')
    if (!view.tab.cells[index]!.node.active) continue
    view.select(index)
    await client.settle()
    return view.panels.panels[index] as V
  }
  throw new Error(`tab ${index} never opens`)
}
/** Looks on until an activity's end, a second before midnight, and answers what the player is told. */
async function watchEnd(endTime: number): Promise<boolean> {
  await client.pass(endTime - clock.now() - 1000)
  // Read while 1000 ms are still left, so a message that comes too soon makes the answer false.
  // The 1500 that follow reach past the end.
  const early = MsgBoxMan.getIns().opened
  client.frames(1500)
  await client.gm('days 0')
  return !early && MsgBoxMan.getIns().opened
}

test('what was paid is shown, goals that wait come first, and the page leaves at its end', async () => {
  const view = await page<ActCAccRechargeView>(CircleTab.accRecharge)
  await pay(6)
  // Six orders show as 36, so each counts 6; this needs a player who has not paid before.
  expect([view.labPay.string, DotTool.isShow(DotType.AccRechargeEnter)]).toEqual(['36', true])
  // Looked up anew on each use, because claiming a goal sorts the list again and the first row
  // then holds another one.
  const first = () => view.list.getCell(0) as ActCAccRechargeListCell
  const waiting = first().data.data.id
  await client.press(first().btnGet)
  // The claimed goal has gone from the head to the very end, and the next id has taken its place.
  expect([first().data.data.id, view.list.datas.at(-1)!.data.id]).toEqual([waiting + 1, waiting])
  await client.press(first().btnGet)
  // With the second goal claimed nothing waits any more, so the first row offers btnGo instead of
  // btnGet and the entry loses its dot.
  expect([first().btnGet.active, first().btnGo.active, DotTool.isShow(DotType.AccRechargeEnter)]).toEqual([
    false,
    true,
    false,
  ])
  const { endTime } = Game.data.activity.norTask.getTaskActivity(view['funcId'])!.base
  expect(await watchEnd(endTime)).toBe(true)
  // Answering the message is what makes the page leave.
  await client.press(MsgBoxMan.getIns().ui!.yes)
  expect(Game.play.activityCircle.opened).toBe(false)
})

test('a fair gives its material away, takes it back for better things, and closes its gifts when nothing drops', async () => {
  const view = await page<ActCTimeLimitMainView>(CircleTab.timeLimitMain)
  await client.press(view.btnGift)
  const gifts = ActCTimeLimitGiftMan.getIns().ui!
  const gift = gifts.list.getCell(0) as ActCTimeLimitGiftViewCell
  // Both tabs of the gift window hold a free gift, hence two dots; taking the two clears them and
  // the dot at the entry.
  expect([gift.labPrice.string, gifts.dots.map(({ active }) => active)]).toEqual(['免费获取', [true, true]])
  await client.press(gift.btnBuy)
  await client.press(gifts.tab.cells[1]!)
  await client.press((gifts.list.getCell(0) as ActCTimeLimitGiftViewCell).btnBuy)
  expect([gifts.dots.map(({ active }) => active), DotTool.isShow(DotType.TimeLimitMainEnter)]).toEqual([
    [false, false],
    false,
  ])
  await client.press(gifts.btnClose)
  expect(view.count.lab.string).toBe('40')
  await client.press(view.btnShop)
  const shop = Game.play.activityCircle.ui!.panels.panels[CircleTab.timeLimitShop] as ActCTimeLimitShopView
  const cell = shop.list.getCell(5) as ActCTimeLimitShopCell
  await client.press(cell.btnBuy)
  const dialog = GoumaiMan.getIns().ui!
  await client.press(dialog.picker.maxbtn)
  await client.press(dialog.goumaicg)
  // The material sets the maximum here, not the limit of 10: the 40 held are enough for two, so
  // one costs 20. With 0 left the button is disabled although eight exchanges remain.
  expect([cell.lab.string, shop.count.lab.string, cell.btnBuy.disabled]).toEqual(['本期限兑：2/10', '0', true])
  // Passes just the time for which material still drops. The main tab goes with it, while the shop
  // tab has a later end and stays.
  await client.pass(Game.data.activity.timeLimit.getDropLeftTime())
  const { tab } = await client.open<ActCView>('activity/activityCircle')
  expect([CircleTab.timeLimitMain, CircleTab.timeLimitShop].map(index => tab.cells[index]!.node.active)).toEqual([
    false,
    true,
  ])
  await client.press(shop.count.btnAdd)
  expect(client.toasts().at(-1)).toBe('活动已过期，无法再购买')
  // The page stays when the fair is over.
  Game.msg.sendCli(MsgSrvStore.ActivityClose, { funcIds: [FuncId.TimeLimit] })
  await client.press(shop.count.icon)
  expect(PropTipMan.getIns().opened).toBe(true)
  PropTipMan.getIns().close()
})

test('a stage is saved up, flies into the savings, and the next one follows at midnight', async () => {
  const view = await page<ActValueStorageView>(CircleTab.storage)
  const cell = () => view.list.getCell(0) as ActValueStoragCell
  expect([cell().data.state, cell().lab.string]).toEqual([ValueStorageType.Go, '0/6'])
  await pay(1)
  expect([cell().receive.active, DotTool.isShow(DotType.ValueStorage)]).toEqual([true, true])
  // Only tapped, with no frames run, so that the mask can be seen while the stage is still flying.
  // The 2500 below carry the flight past its end, which lifts the mask and opens the reward.
  client.tap(cell().receive)
  await client.settle()
  expect(view.mask.active).toBe(true)
  client.frames(2500)
  // 200 of 5000 is 0.04, shown as 4.0%.
  expect([view.mask.active, RewardMan.getIns().opened, view.num.string]).toEqual([false, true, '200/5000(4.0%)'])
  await client.pass(DAY)
  expect([cell().data.row.id, view.moneyNum.string]).toEqual([2, '12'])
})

test('places are rewarded with a medal, a number, a range, or for taking part', () => {
  const places: [number, number, string | null][] = [
    [3, 3, null],
    [4, 4, '4'],
    [5, 10, '5-10'],
    [0, 0, '参与奖'],
  ]
  // Equal ends give a single number, different ones a range, and 0 stands for having taken part.
  // Place 3 has no words at all, so null tells the caller to show its medal.
  for (const [start, end, words] of places) expect(placeWords({ start, end })).toBe(words)
})

test('a list ranks whoever takes part, each can be liked, and empty places wait', async () => {
  await page(CircleTab.pointGold)
  await client.pass(DAY)
  const view = await client.open(ActCPointGoldRankMan.getIns())
  // Taken from the state that came with opening the window, so rankId is the one that a reply must
  // carry to be meant for this page.
  const { rankId, list, myRank } = view['rankDataDic'].get(1061)!
  // The first three places stand apart from the list, so its first row is number 4.
  expect([view.labNoRank.string, view.list.datas[0]!.index, view.noneImg.active]).toEqual(['未上榜', 4, false])
  const [first, second] = view.top.places
  const row = view.list.getCell(1) as ActCPointGoldRankCell
  await client.press(first!.btnLike)
  await client.press(row.btnZan!)
  // Pressed a second time on purpose: the count below has to stay at 1.
  await client.press(row.btnZan!)
  expect([first!.labAdmireNum.string, row.labAdmireNum!.string]).toEqual(['1', '1'])
  // The player's entry borrows the fields of the first one in the list and replaces only owner and
  // value.
  const me = { ...list[0]!, owner: Game.data.player.myPlayerData as RankEntry['owner'], value: 7 }
  const reply = { rankId, list: [me], my: me, myRank: 1, admireTimes: 0 }
  // This reply belongs to another list, so the page has to ignore it; the same content with the
  // right rankId is taken up below.
  Game.msg.sendCli(MsgSrvRank.RankOneDataRec, { ...reply, rankId: 1001 })
  expect(myRank).toBe(0)
  expect(view.labNoRank.string).toBe('未上榜')
  Game.msg.sendCli(MsgSrvRank.RankOneDataRec, reply)
  await client.settle()
  // With one entry in the reply the player holds first place, the second place on top waits for
  // somebody, and no row is left for the list, so noneImg appears.
  expect([view.labMyNum.string, view.labValue.string, view.noneImg.active]).toEqual(['1', '7', true])
  expect([first!.labValue.string, second!.labName.string, second!.btnLike.active]).toEqual([
    '次数：7',
    '虚位以待',
    false,
  ])
  // First place is the player's own now, which is why a press brings a remark.
  await client.press(first!)
  expect(client.toasts().at(-1)).toBe('自己都不认识了...')
})
