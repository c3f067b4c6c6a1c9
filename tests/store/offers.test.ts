/*
 * Plays through the shop's limited offers with a client from startClient: the first payment, the
 * daily recharge, the daily supplies and the flash gifts. Each step is checked against windows,
 * labels, red dots, the bag or the server's mails. One role and one clock serve the whole file, so
 * what a test buys and the days it adds to client.now remain for the tests below, which makes
 * their order matter. Between tests just the windows are closed. Requests and presses need
 * client.settle, or a helper that waits, before their result can be read.
 */
import { afterAll, beforeAll, beforeEach, describe, expect, test } from 'vitest'
import type { Node } from '#engine'
import { MsgCliCity, MsgSrvPay } from '#game/base/msg/MsgDef'
import { UIEventType } from '#game/base/ui/UIDef'
import { UIMan } from '#game/base/ui/UIMan'
import { DotType } from '#game/base/util/def/DotType'
import { ItemType, WealthType } from '#game/base/util/def/Type'
import { StorageTool, StorageTypeAccount } from '#game/base/util/StorageTool'
import { DotTool } from '#game/base/util/tool/DotTool'
import { Game } from '#game/Game'
import type { DailyRechargeView } from '#game/play/dailyRecharge/DailyRechargeView'
import type { DailyResourceCell } from '#game/play/dailyResource/DailyResourceCell'
import { DailyResourceShopMan } from '#game/play/dailyResource/DailyResourceShopMan'
import type { DailyResourceView } from '#game/play/dailyResource/DailyResourceView'
import { FgIcon } from '#game/play/flashGift/FgIcon'
import type { FgView } from '#game/play/flashGift/FgView'
import { MsgBoxMan } from '#game/play/notice/MsgBoxMan'
import { RewardMan } from '#game/play/notice/RewardMan'
import type { STOFirstPayView } from '#game/play/store/firstpay/STOFirstPayView'
import type { STOStoreView } from '#game/play/store/STOStoreView'
import { startClient, type TestClient } from '../client'

const DAY = 86400000
let client: TestClient

beforeAll(async () => {
  client = await startClient()
  // The role starts at level 22, below the 25 from which the first payment is offered, so the
  // first test can also see the offer stay away.
  await client.connect('坊主', 'level 22', 'stage 12', 'item 0 88 5000')
})
afterAll(() => client.stop())
const toCity = async () => {
  // The loop runs over a copy, so a window that leaves doOpenList while it closes cannot make the
  // loop skip its neighbour. The city stays, since it is the ground the other windows stand on.
  for (const man of [...UIMan.doOpenList]) if (man !== Game.play.city) man.close()
  await client.settle()
}
beforeEach(toCity)

const owned = (tid: number, type: number = ItemType.Wealth) => Game.data.bag.getNum(type, tid)
const toast = () => client.toasts().at(-1)
/**
 * The box is looked up at the moment of the call, so it has to be open by then.
 */
const yes = () => client.press(MsgBoxMan.getIns().ui!.yes)
/**
 * Orders straight by message, without a button, and then closes the reward window so that it does
 * not cover what the test touches next.
 */
const pay = async (itemTid: number) => {
  Game.msg.sendSrv(MsgSrvPay.PayOrderReq, { itemTid, num: 1, version: 0 })
  await client.settle()
  RewardMan.getIns().close()
}
/**
 * The clock moves first, so that the command already runs on the new day.
 */
const tomorrow = async () => {
  client.now += DAY
  await client.gm('days 0')
}

describe('the first payment', () => {
  const { firstPayWindowLastOpenTime } = StorageTypeAccount
  // Tells the game that the city has come up and reports whether that brought the offer. The
  // stored time of the last opening decides, so a test that wants a fresh start sets it to 0
  // before.
  const arrive = async () => {
    Game.msg.sendCli(MsgCliCity.firstOpen)
    await client.settle()
    return Game.play.firstPay.opened
  }

  test('shows its offer by itself from level 25 on, once a day', async () => {
    StorageTool.instance.setConfigData(firstPayWindowLastOpenTime, 0)
    expect(await arrive()).toBe(false)
    await client.gm('level 26')
    // Not over the celebration of the level.
    expect(await arrive()).toBe(false)
    await toCity()
    expect(await arrive()).toBe(true)
    Game.play.firstPay.close()
    expect(await arrive()).toBe(false)
    // The close of a level-up window is another occasion for the offer, but it has been shown
    // today already. doOpen is read at once, without settling, so even a window that was just
    // asked for would count.
    Game.msg.sendCli(UIEventType.UIManClose, { prefab: 'master/MasterLevelUp' })
    expect(Game.play.firstPay.doOpen).toBe(false)
  })

  // Catches the offer halfway: it is asked for, still loading, and then a message box comes up. It
  // ends with the box open and the offer withdrawn, which is where its callers go on.
  const interrupt = async (urgent = false) => {
    StorageTool.instance.setConfigData(firstPayWindowLastOpenTime, 0)
    const { firstPay, notice } = Game.play
    // A window that is still loaded might open without any loading phase to interrupt.
    firstPay.destroyUI()
    Game.msg.sendCli(MsgCliCity.firstOpen)
    // At most 10 frames of 16 ms, so an offer that never starts to load fails at the next line
    // instead of hanging the run.
    for (let frame = 0; frame < 10 && !firstPay.opening; frame++) client.frames(16)
    expect(firstPay.opening).toBe(true)
    notice.showMsgBox({ text: '开饭了', urgent })
    await client.settle()
    expect([MsgBoxMan.getIns().opened, firstPay.doOpen]).toEqual([true, false])
  }

  test.each([false, true])('waits for the end of what begins while the offer is loading, urgent: %s', async urgent => {
    await interrupt(urgent)
    MsgBoxMan.getIns().close()
    await client.settle()
    expect(Game.play.firstPay.opened).toBe(true)
  })

  // The player opens the window by hand while the withdrawn offer is still waiting. That counts as
  // seen, so the way back to the city must not bring it up again.
  test('is offered no more once the player has seen it', async () => {
    await interrupt()
    await client.open('store/FirstPay')
    await toCity()
    expect(Game.play.firstPay.doOpen).toBe(false)
  })

  // Needs a role that has not paid yet. The payment swaps the buttons, the first claim brings one
  // hero, and a second claim on the same day gets just a toast. After the next day's claim, the
  // second, getDay(1) stands at 3.
  test('brings its rewards day by day', async () => {
    const view = await client.open<STOFirstPayView>('store/FirstPay')
    const page = view.pages[0]!
    expect([page.btnPay.active, page.btnGet.node.active]).toEqual([true, false])
    await pay(1)
    expect([page.btnPay.active, DotTool.isShow(DotType.StoreFirstPayTab1)]).toEqual([false, true])
    const heroes = Game.data.bag.hero.list.length
    await client.press(page.btnGet)
    expect(Game.data.bag.hero.list.length - heroes).toBe(1)
    await client.press(page.btnGet)
    expect([toast(), DotTool.isShow(DotType.StoreFirstPayTab1)]).toEqual(['请明日再领取', false])
    await tomorrow()
    await client.press(page.btnGet)
    expect(Game.data.store.firstPayData.getDay(1)).toBe(3)
  })
})

// Starts with nothing paid today because the test above turned the day after its payment. Item 1
// counts as 6 yuan, which fills the first tier of 6 exactly.
test('what is paid today is rewarded today, tier by tier', async () => {
  const view = await client.open<DailyRechargeView>('dailyRecharge/dailyRecharge')
  expect(view.desc.string).toContain('今日还需充值')
  await pay(1)
  expect([view.labGet.string, view.desc1.string]).toEqual(['领取奖励', '已累计充值：<color=#3df080>6</color>/6元'])
  // Counted after the payment, so that the 60 are the reward of the tier alone and not what the
  // order itself brought.
  const diamonds = owned(WealthType.W88)
  await client.press(view.btnGet)
  // The claim moves the view on to tier 1, which is not paid for yet; going back to tier 0 shows
  // its button disabled.
  expect([owned(WealthType.W88) - diamonds, view.tab.selectIndex, view.labGet.string]).toEqual([60, 1, '前往充值'])
  client.tap(view.btnLeft)
  expect([view.tab.selectIndex, view.btnGet.disabled]).toEqual([0, true])
  await tomorrow()
  expect(view.desc1.string).toBe('已累计充值：<color=#f03d3d>0</color>/6元')
  const { mails } = client.server.world.roles.get(Game.data.login.roleId!)!
  const sent = () => mails.filter(({ title }) => title === '每日充值').length
  // Mails of earlier days may be there already, so the difference is what counts.
  const before = sent()
  await pay(1)
  // The first turn of the day sends the mail, and the second shows that it is not sent again.
  await tomorrow()
  await tomorrow()
  // What was paid for comes by mail when nobody fetched it.
  expect(sent() - before).toBe(1)
})

test('daily supplies give a score back, which buys something else', async () => {
  const view = await client.open<STOStoreView>('store/Store', { toTab: 14 })
  const page = view.panels.panels[8] as unknown as DailyResourceView
  // Looks the cell up anew at each use, since a purchase may refresh the list.
  const cell = (index: number) => page.rwdList.getCell(index) as DailyResourceCell
  expect(DotTool.isShow(DotType.DailyResourceEnter)).toBe(true)
  await client.press(cell(0).payBtn)
  await client.press(cell(1).payBtn)
  // The second good asks for confirmation; the first and the fourth are bought by the press alone.
  await yes()
  await client.press(cell(3).payBtn)
  expect([0, 1, 3].map(index => cell(index).itemName.string)).toEqual([
    '今天的馒头(1/1)',
    '火种小灶(1/3)',
    '请客套餐(1/1)',
  ])
  expect([DotTool.isShow(DotType.DailyResourceEnter), page.scoreNum.labNum.string]).toEqual([false, '95'])
  const shop = await client.open(DailyResourceShopMan.getIns())
  const goods = shop.goodsList.getCell(1) as unknown as { btnBuy: Node; limitBuy: { string: string } }
  await client.press(goods.btnBuy)
  await client.press(goods.btnBuy)
  // One purchase stands after two presses: the score fell from 95 to 45, so the good costs 50, and
  // the 45 left do not cover another.
  expect([goods.limitBuy.string, page.scoreNum.labNum.string]).toEqual(['本期限购1/5', '45'])
})

describe('flash gifts', () => {
  test('open by themselves, and vanish when they are sold out', async () => {
    // Tests keep them closed otherwise.
    delete (Game.data.flashGift as { addPop?: unknown }).addPop
    const { flashGift, guide } = Game.play
    await client.gm('level 30')
    await client.gm('stage 30')
    // Another window must keep the gifts back while it is open. The result tells whether they came
    // once it was closed.
    const openAndClose = async () => {
      await client.open('dailyRecharge/dailyRecharge')
      expect(flashGift.doOpen).toBe(false)
      UIMan.getManByPrefab('dailyRecharge/dailyRecharge')!.close()
      await client.settle()
      return flashGift.opened
    }
    // An open guide holds the gifts back as well, even when no other window is in the way.
    guide.open({ group: 1 })
    expect(await openAndClose()).toBe(false)
    guide.close()
    await toCity()
    expect(flashGift.opened).toBe(true)
    // All that are new stand in one window: it comes once.
    expect(Game.data.flashGift.needPop).toEqual([])
    const view = flashGift.ui as FgView
    expect(view.tabs.datas.length).toBe(2)
    view.tabs.selectIndex = 1
    // The second gift may be bought twice. The first purchase leaves it at 1 of 2, the second
    // removes its tab, so one of two tabs remains.
    await client.press(view.btnBuy)
    expect(view.labCount.string).toBe('限购：1/2')
    await client.press(view.btnBuy)
    expect([toast(), view.tabs.datas.length]).toEqual(['远征干粮已消失', 1])
  })

  test('lose their icon also when its count ends within their last millisecond', () => {
    const icon = Game.play.city.ui!.node.getComponentInChildren(FgIcon)!
    const [, end] = Game.data.flashGift.getCloseSoonGift()
    expect(icon.node.active).toBe(true)
    // Puts the clock 16 ms before the end of the gift that closes soonest, so that the next frame
    // lands right on the edge. The 2000 ms after it give the icon time to notice. The gift left
    // unsold above keeps the icon visible until then.
    client.now += end! - Game.data.server.nowTime - 16
    client.frames(16)
    client.frames(2000)
    expect(icon.node.active).toBe(false)
  })

  test('open no empty window when their time is over', async () => {
    client.now += 2 * DAY
    Game.play.flashGift.open({ tid: 2 })
    await client.settle()
    expect(Game.play.flashGift.opened).toBe(false)
  })
})
