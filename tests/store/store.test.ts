/*
 * Goes through the store page by page with one connected client: which tab a request leads to,
 * what each purchase or claim moves in the bag, and what is refused with a toast. The role lives
 * on from test to test, so VIP level, purchases and the days added to client.now carry over, and
 * expectations read the current VIP level instead of fixing it. The usual pattern is to note an
 * amount, press, settle and compare the difference. The last test looks at the server's own role
 * as well, to show that both sides agree after a lost connection.
 */
import { afterAll, beforeAll, beforeEach, describe, expect, test } from 'vitest'
import { type Component, input } from '#engine'
import { MsgSrvPay, MsgSrvStore } from '#game/base/msg/MsgDef'
import { touchGate } from '#game/base/ui/touchGate'
import { UIMan } from '#game/base/ui/UIMan'
import { DotType } from '#game/base/util/def/DotType'
import { FuncId } from '#game/base/util/def/FuncId'
import { ItemType, WealthType } from '#game/base/util/def/Type'
import { DotTool } from '#game/base/util/tool/DotTool'
import { Game } from '#game/Game'
import { MsgBoxMan } from '#game/play/notice/MsgBoxMan'
import { RewardMan } from '#game/play/notice/RewardMan'
import type { STOCoincatView } from '#game/play/store/coincat/STOCoincatView'
import type { STOFundView } from '#game/play/store/fund/STOFundView'
import type { STOHeroCheapView } from '#game/play/store/herocheap/STOHeroCheapView'
import type { STOMonthView } from '#game/play/store/month/STOMonthView'
import type { STOPrivilegeView } from '#game/play/store/privilege/STOPrivilegeView'
import type { STOStoreView } from '#game/play/store/STOStoreView'
import { STOShopDiamondPannel } from '#game/play/store/shop/STOShopDiamondPannel'
import { STOShopGlassPannel } from '#game/play/store/shop/STOShopGlassPannel'
import type { STOShopPannelListCell } from '#game/play/store/shop/STOShopPannelListCell'
import type { STOShopView } from '#game/play/store/shop/STOShopView'
import type { STOSpreePannel } from '#game/play/store/spree/STOSpreePannel'
import type { STOSpreeView } from '#game/play/store/spree/STOSpreeView'
import type { STOVipView } from '#game/play/store/vip/STOVipView'
import { attemptsLeft } from '../../server/features/buyNumToFunction/attempts'
import { startClient, type TestClient } from '../client'

const DAY = 86400000
let client: TestClient

beforeAll(async () => {
  client = await startClient()
  // The 5000 pay for what the pages sell for diamonds. At level 22 the fund's steps at levels 10,
  // 15 and 20 are already reached.
  await client.connect('坊主', 'level 22', 'stage 45', 'item 0 88 5000')
})
afterAll(() => client.stop())
beforeEach(async () => {
  for (const man of [...UIMan.doOpenList]) if (man !== Game.play.city) man.close()
  await client.settle()
})

const owned = (tid: number, type: number = ItemType.Wealth) => Game.data.bag.getNum(type, tid)
/**
 * Opens the store and returns the view with the page its tab has selected. The type of the page is
 * merely asserted, so the caller must name the one that belongs to toTab. Without toTab it passes
 * null, the plain way in.
 */
const open = async <Page>(toTab?: number) => {
  const view = await client.open<STOStoreView>('store/Store', toTab === undefined ? null : { toTab })
  return { view, page: view.panels.panels[view.tab.selectIndex] as unknown as Page }
}
const yes = async () => client.press(MsgBoxMan.getIns().ui!.yes)
const dot = (type: number) => DotTool.isShow(type)
const toast = () => client.toasts().at(-1)

describe('the hub', () => {
  // toTab is not an index but a number that the store translates. Having none and having an
  // unknown one, such as 99, both end on tab 3.
  test.each([
    [undefined, 3],
    [1, 1],
    [2, 4],
    [6, 5],
    [12, 6],
    [14, 8],
    [99, 3],
  ])('opens toTab %s on tab %i', async (toTab, tab) => {
    expect((await open(toTab)).view.tab.selectIndex).toBe(tab)
  })

  test('chooses on the page, too, also when it is open already', async () => {
    const { page } = await open<STOShopView>(3)
    expect(page.tab.selectIndex).toBe(1)
    // The same page object is read again after reopening, so this shows that a window already open
    // goes back to its first tab.
    await open()
    expect(page.tab.selectIndex).toBe(0)
    const { page: fund } = await open<STOFundView>(8)
    expect(fund.tab.selectIndex).toBe(2)
    // With tid 0 this fund is not there to be shown, so toTab 5 must not land on tab 0. The value
    // is not put back here.
    Game.data.store.fundData.circulationFundData.tid = 0
    expect((await open<STOFundView>(5)).page.tab.selectIndex).not.toBe(0)
    const { page: spree } = await open<STOSpreeView>(10)
    expect(spree.tab.selectIndex).toBe(2)
  })
})

describe('its pages', () => {
  // The first diamond good brings 60 and lifts the role from VIP 0 to 1. The first shard good
  // carries its first-time mark until bought; the 200 that arrive are the doubled amount, so 100
  // is the plain one.
  test('sell diamonds, which raise the VIP level, and shards, twice as many the first time', async () => {
    const { page } = await open<STOShopView>()
    const diamonds = owned(WealthType.W88)
    await client.press(within(page, STOShopDiamondPannel).list.getCell(0)!)
    expect([owned(WealthType.W88) - diamonds, Game.data.player.vip]).toEqual([60, 1])
    page.tab.selectIndex = 1
    await client.settle()
    const shards = owned(WealthType.W1)
    // A function, because the mark is read again after the purchase, when the list may hold
    // another cell.
    const cell = () => within(page, STOShopGlassPannel).list.getCell(0) as STOShopPannelListCell
    expect(cell().first.active).toBe(true)
    await client.press(cell())
    await yes()
    expect([owned(WealthType.W1) - shards, cell().first.active]).toEqual([200, false])
  })

  test('order nothing when only the picture of a good is touched, and once for a double tap', async () => {
    const { page } = await open<STOShopView>()
    const cell = within(page, STOShopDiamondPannel).list.getCell(1) as STOShopPannelListCell
    const orders = () => client.sent(MsgSrvPay.PayOrderReq).length
    const before = orders()
    // The picture lies inside the cell, so its touch could easily pass for a touch on the cell
    // itself.
    client.tap(cell.gotIcon)
    await client.settle()
    expect(orders() - before).toBe(0)
    // What the touch on the picture opened is last in the list, and has to go before the cell can
    // be tapped.
    UIMan.doOpenList.at(-1)!.close()
    // The gate is in place just for these two taps, which follow each other without a frame
    // between. Left in, it would also filter the quick touches of later tests.
    touchGate.install()
    client.tap(cell)
    client.tap(cell)
    input.gate = null
    // Orders are counted before settling, since a tap sends them at once. Settling then lets the
    // reward window arrive, so that it can be closed.
    expect(orders() - before).toBe(1)
    await client.settle()
    RewardMan.getIns().close()
  })

  test('give a month card that pays once a day', async () => {
    const { page } = await open<STOMonthView>(2)
    const { card1 } = page
    await client.press(card1.btn)
    expect([card1.labBtn.string, dot(DotType.StoreMonthEnter)]).toEqual(['领取', true])
    const shards = owned(WealthType.W1)
    // The same button buys, then claims. The first of these presses brings the day's 100 shards,
    // the second merely a toast.
    await client.press(card1.btn)
    await client.press(card1.btn)
    expect([owned(WealthType.W1) - shards, card1.labBtn.string, toast()]).toEqual([100, '已领取', '今天已经领取过了'])
    client.now += DAY
    await client.gm('days 0')
    await open(2)
    expect(card1.labBtn.string).toBe('领取')
  })

  test('honour regular guests daily, and sell each gift once', async () => {
    const { page } = await open<STOVipView>(1)
    const gold = owned(WealthType.W0)
    await client.press(page.btnWelfare)
    await client.press(page.btnWelfare)
    const { vip } = Game.data.player
    // Two presses pay once. The level is read at run time because earlier purchases raise it; at
    // VIP 1 it makes 2000 × 2 = 4000.
    expect(owned(WealthType.W0) - gold).toBe(2000 * (vip + 1))
    const diamonds = owned(WealthType.W88)
    await client.press(page.btnGift)
    await client.press(page.btnGift)
    // The gift costs diamonds, hence the reversed difference: 40 at VIP 1, taken once although the
    // button is pressed twice.
    expect([diamonds - owned(WealthType.W88), toast()]).toEqual([20 * (vip + 1), '该礼包只能购买一次'])
    // Levels are listed from 0, so index vip + 1 is the first one the player has not reached.
    // There the welfare button is hidden and the gift is refused.
    page.levels.selectIndex = vip + 1
    await client.press(page.btnGift)
    expect([page.btnWelfare.node.active, toast()]).toEqual([false, '尚未达到VIP等级'])
  })

  test('sell supplies up to their limit, which go to the end then', async () => {
    const { page } = await open<STOSpreeView>(4)
    const panel = () => page.pages.panels[page.tab.selectIndex] as unknown as STOSpreePannel
    // Index 0 means whatever stands first now, and the test relies on that: once 10010 has moved
    // to the end, the next press meets another good.
    const first = () => panel().list.getCell(0) as unknown as { btnBuy: Component; labLast: { string: string } }
    expect(page.tab.getCell(0)!.dot!.active).toBe(true)
    await client.press(first().btnBuy)
    expect([page.tab.getCell(0)!.dot!.active, panel().list.datas.at(-1)]).toEqual([false, { id: 10010 }])
    // This good asks first and allows two a day. At 1 of 2 it is not used up, so it keeps its
    // place in front.
    await client.press(first().btnBuy)
    await yes()
    expect(first().labLast.string).toBe('今日限购 1/2')
  })

  test('sell privileges that last', async () => {
    const { page } = await open<STOPrivilegeView>(6)
    // The row is kept from before the purchase, because an active privilege moves to the end of
    // the list.
    const row = page.list.datas[0]!
    const cell = page.list.getCell(0) as unknown as { btn: Component }
    await client.press(cell.btn)
    const detail = UIMan.getManByPrefab('store/PrivilegeDetail')!.ui as unknown as {
      btn: Component
      labBtn: { string: string }
    }
    await client.press(detail.btn)
    await yes()
    expect([detail.labBtn.string, Game.data.store.privilegeData.getLastDay(row.id)]).toEqual(['已激活', '30天'])
    expect(page.list.datas.at(-1)!.id).toBe(row.id)
    // Asks the server's own count of attempts, so the privilege is shown to work there and not
    // just on the label.
    expect(attemptsLeft(client.server.world.roles.get(Game.data.login.roleId!)!, FuncId.ZhuXianFast)).toBe(2)
    await client.press(detail.btn)
    expect(toast()).toBe('特权已激活')
  })

  test('pay out funds: what everybody gets, then what buyers get, all at once', async () => {
    const { page } = await open<STOFundView>(7)
    const panel = () =>
      page.pages.panels[1] as unknown as {
        list: { getCell(i: number): unknown }
        btnBuy: Component
        btnAll: Component & { disabled: boolean }
      }
    const slot = (index: number) => (panel().list.getCell(0) as { slots: Component[] }).slots[index]!
    const shards = owned(WealthType.W1)
    // The first slot is free for everybody. Claiming it also opens a window that tells what buyers
    // would get on top, and that has to be closed before buying.
    await client.press(slot(0))
    expect(owned(WealthType.W1) - shards).toBe(20)
    expect(
      (UIMan.getManByPrefab('store/Reward')!.ui as unknown as { labType: { string: string } }).labType.string,
    ).toBe('购买高级成长基金后可额外获得')
    UIMan.getManByPrefab('store/Reward')!.close()
    await client.press(panel().btnBuy)
    // Counted after the purchase, so that the 480 are the claimed steps alone.
    const diamonds = owned(WealthType.W88)
    await client.press(panel().btnAll)
    // Levels 10, 15 and 20.
    expect([owned(WealthType.W88) - diamonds, panel().btnAll.disabled]).toEqual([100 + 160 + 220, true])
  })

  test('let the cat call gold, for nothing first', async () => {
    const { page } = await open<STOCoincatView>(12)
    const gold = owned(WealthType.W0)
    client.tap(page.draws[0]!.btn)
    // The tap before has already started the draw, so this press must not send a second request.
    await client.press(page.draws[0]!.btn)
    expect(client.sent(MsgSrvStore.CoincatReq)).toHaveLength(1)
    // The draw plays for a while before its reward appears, so frames have to pass and not just
    // messages.
    client.frames(2500)
    await client.settle()
    expect(RewardMan.getIns().opened).toBe(true)
    RewardMan.getIns().close()
    // The amount depends on luck, but it comes in multiples of 6000.
    expect((owned(WealthType.W0) - gold) % 6000).toBe(0)
    // With the free draw used, the label counts the paid ones: 5 plus the VIP level, so 6 at VIP
    // 1.
    expect(page.draws[0]!.labBtn.string).toBe(`碎钻招财(${5 + Game.data.player.vip}次)`)
    expect(page.today.string).not.toBe('0')
  })

  // The wish must be set before buying, since it decides whose fragments arrive. One purchase
  // brings 5 and sells the card out.
  test('bring fragments of the wished hero while the event runs', async () => {
    const { page } = await open<STOHeroCheapView>(13)
    Game.msg.sendSrv(MsgSrvStore.HeroCheapSetHero, { wishID: 320200 })
    await client.settle()
    await client.press(page.cards[0]!.btnBuy)
    expect([owned(320200, ItemType.Frag), page.btnAll.disabled]).toEqual([5, true])
    await client.press(page.cards[0]!.btnBuy)
    expect(toast()).toBe('已售罄')
    client.now += 7 * DAY
    await client.gm('days 0')
    expect([Game.data.store.heroCheap.getActivity(), dot(DotType.StoreHeroCheapEnter)]).toEqual([null, false])
    // With the event over, the store does not open at all for this tab; the client's open gives up
    // and a toast tells the player why.
    await expect(client.open('store/Store', { toTab: 13 })).rejects.toThrow('did not open')
    expect(toast()).toBe('功能尚未开启')
  })
})

test('what was paid for is delivered once, also when the connection drops in between', async () => {
  const { world } = client.server
  const role = world.roles.get(Game.data.login.roleId!)!
  // Reads the server's bag directly, which changes before the client has been told.
  const bought = () => role.items.find(({ type, tid }) => type === ItemType.Wealth && tid === WealthType.W88)!.num
  const before = bought()
  // Item 2 brings 310 diamonds. The order is sent without settling, because settling would also
  // let the answer through and leave nothing to lose.
  Game.msg.sendSrv(MsgSrvPay.PayOrderReq, { itemTid: 2, num: 1, version: 0 })
  // The server has taken the order, and the client heard nothing of it yet.
  while (bought() === before) await new Promise(resolve => setImmediate(resolve))
  client.server.dropClients()
  await client.settle()
  // The client asks about the lost connection, and the yes brings it back.
  await yes()
  await client.settle()
  // Both sides must show 310 more: 0 would be a lost order, and 620 a double delivery.
  expect([owned(WealthType.W88), bought()]).toEqual([before + 310, before + 310])
})

/** The first part of a kind in a window. */
function within<C extends Component>(root: Component, type: new () => C): C {
  let found: C | null = null
  root.node.walk(node => {
    // The result tells walk to stop at the first hit; going on would overwrite it with the null of
    // a later node.
    found = node.getComponent(type)
    return !!found
  })
  // When no node has the part this is null despite the type, and the caller fails at its first
  // use.
  return found!
}
