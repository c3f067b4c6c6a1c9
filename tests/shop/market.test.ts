/*
 * Drives the shop windows of a running client and checks what the player sees and owns afterwards;
 * two tables of plain rules come first. All tests share one client, so purchases, refreshes and
 * the moved clock carry over to the tests that follow, and just the open windows are closed in
 * between. A step taps or sends, waits for `client.settle()` and then reads the window, the bag or
 * the toasts.
 */
import { afterAll, beforeAll, beforeEach, describe, expect, test } from 'vitest'
import { MsgSrvShop } from '#game/base/msg/MsgDef'
import { goodsState } from '#game/base/rules/market'
import { UIMan } from '#game/base/ui/UIMan'
import { Game } from '#game/Game'
import { GetWayMan } from '#game/play/bag/getWay/GetWayMan'
import { RewardMan } from '#game/play/notice/RewardMan'
import { GoumaiMan } from '#game/play/shop/Goumai/GoumaiMan'
import { limitText } from '#game/play/shop/limitTexts'
import type { ShopCell } from '#game/play/shop/ShopCell'
import { ShopTool } from '#game/play/shop/ShopTool'
import type { ShopView } from '#game/play/shop/ShopView'
import { startClient, type TestClient } from '../client'

const HOUR = 3600000
let client: TestClient

beforeAll(async () => {
  client = await startClient()
  await client.connect('坊主', 'level 30', 'stage 12', 'item 0 0 100000', 'item 0 1 3000')
})
afterAll(() => client.stop())
beforeEach(() => {
  // Goes through a copy, because closing a window may change the list during the loop. The city
  // stays open beneath the others.
  for (const man of [...UIMan.doOpenList]) if (man !== Game.play.city) man.close()
})

const open = (shopID?: number) => client.open<ShopView>('shop/Shop', shopID ? { shopID } : null)
/**
 * Looks up the selected tab at each call, so after a change of tab it gives the new page.
 */
const page = ({ pages, tab }: ShopView) => pages[tab.selectIndex]!
const cell = (view: ShopView, index: number) => page(view).list.getCell(index) as unknown as ShopCell
const goodsIn = (view: ShopView) => page(view).list.datas.map(({ mall }) => mall.tid)
/**
 * Buys as much as the picker allows. The dialog has its `ui` only after the first wait, and the
 * reward window is closed at the end so that it doesn't stay open for the next step.
 */
const buy = async (view: ShopView, index: number) => {
  client.tap(cell(view, index).goumai)
  await client.settle()
  client.tap(GoumaiMan.getIns().ui!.picker.maxbtn)
  client.tap(GoumaiMan.getIns().ui!.goumaicg)
  await client.settle()
  RewardMan.getIns().close()
}

// The player stands at day 3, VIP 2, no guild and level 20. Zero or null sets no condition, so a
// limit of 0 allows even 99 purchases. Day 4 with VIP 9 gives 1, so the day is judged before the
// VIP level. A reached limit gives 6 if it is reset at some time and 7 if not.
test.each([
  [{}, 0, 8],
  [{ openDay: 0, vip: 0, guildLV: null, limit: 0 }, 99, 8],
  [{ openDay: 4, vip: 9 }, 0, 1],
  [{ vip: 3 }, 0, 2],
  [{ guildLV: 1 }, 0, 3],
  [{ minLevel: 21 }, 0, 4],
  [{ maxLevel: 19 }, 0, 5],
  [{ limit: 2, resetPeriod: '2:1' }, 2, 6],
  [{ limit: 2 }, 3, 7],
])('goods that need %j are in the right state after %i purchases', (needs, bought, state) => {
  expect(goodsState(needs, { openDay: 3, vip: 2, guildLevel: -1, level: 20 }, bought)).toBe(state)
})

test.each([
  ['2:1:0', '今日 1/5'],
  ['2:3', '每3天 1/5'],
  ['3:1:1', '本周 1/5'],
  ['1:1', '每1小时 1/5'],
  [null, '限购 1/5'],
])('a limit with the period %s is told', (resetPeriod, text) => {
  // A limit of 0 means none, so there is no text whatever the period.
  expect([limitText({ limit: 5, resetPeriod }, 1), limitText({ limit: 0, resetPeriod }, 1)]).toEqual([text, ''])
})

describe('the market', () => {
  test('sells up to the limit, and the goods come back at midnight while the shop is open', async () => {
    const view = await open()
    const before = Game.data.bag.getNum(3, 100020)
    await buy(view, 0)
    // The most that can be bought is 5, and each purchase brings 2 pieces.
    expect(Game.data.bag.getNum(3, 100020) - before).toBe(10)
    // Searched for again, as goods that are sold out need not stay at the first place.
    const sold = page(view).list.datas.findIndex(({ mall }) => mall.purchaseNum === 5)
    const { sqanniu, shouqing, tipsText } = cell(view, sold)
    expect([sqanniu.active, shouqing.active, tipsText.string]).toEqual([true, true, '今日 5/5'])
    client.tap(sqanniu)
    expect(client.toasts().at(-1)).toBe('卖完了，等补货吧')
    // Hour 24 rolls over to the next day, so this is one second past the coming midnight.
    client.now = new Date(client.now).setHours(24, 0, 1)
    await client.settle()
    expect(cell(view, sold).goumai.node.activeInHierarchy).toBe(true)
  })

  test('leads to a shop, also while it is open', async () => {
    const view = await open(31)
    expect([view.tab.selectIndex, page(view).typeTab.selectIndex]).toEqual([1, 0])
    // The window isn't closed before: the same `view` has to move to the other shop.
    await open(22)
    expect([view.tab.selectIndex, page(view).typeTab.selectIndex]).toEqual([2, 2])
    await open(60)
    expect([view.tab.selectIndex, page(view).typeTab.node.active]).toEqual([3, false])
  })

  test('does not show the goods of another shop', async () => {
    const view = await open(10)
    const shown = goodsIn(view)
    // An answer for shop 11 arrives while the page shows shop 10, and the shelf must stay as it
    // is.
    Game.msg.sendSrv(MsgSrvShop.ShopRefReq, { mallId: 11, refreshType: 0 })
    await client.settle()
    expect(goodsIn(view)).toEqual(shown)
  })

  test('fills the shelves anew, free at first, then for a price, and for free again after some hours', async () => {
    const view = await open(31)
    const { refreshNode } = page(view)
    const shards = () => Game.data.bag.getNum(0, 1)
    const before = shards()
    const refresh = async () => {
      client.tap(refreshNode.refreshBtn)
      await client.settle()
    }
    await refresh()
    // Another tap before the answer has come. Together with the refresh before, that makes three
    // taps, yet nothing was paid and the price of 20 has only now appeared, so the double tap
    // counted once.
    client.tap(refreshNode.refreshBtn)
    await refresh()
    expect([shards(), refreshNode.resText.node.active, refreshNode.cost1.labNum.string]).toEqual([before, false, '20'])
    await refresh()
    expect([before - shards(), refreshNode.numText.string]).toEqual([20, '1/2'])
    // The first of these two is the second paid refresh, which makes 2 × 20 = 40. The other is
    // past the limit of two: it costs nothing and brings the toast.
    await refresh()
    await refresh()
    expect([before - shards(), client.toasts().at(-1)]).toEqual([40, '掌柜的货都摆出来了，歇会儿再来'])
    expect(refreshNode.cost1.node.active).toBe(false)
    client.now += 4 * HOUR
    await client.settle()
    expect(refreshNode.resText.string).toBe('刷新(1/2)')
  })

  test('sells nothing that lay there before a refresh', async () => {
    const view = await open(31)
    // The uid belongs to the shelf before the refresh. Buying with it later must fail, even if the
    // same kind of goods lies there again.
    const { uid, tid } = page(view).list.datas[0]!.mall
    Game.msg.sendSrv(MsgSrvShop.ShopRefReq, { mallId: 31, refreshType: 1 })
    await client.settle()
    Game.msg.sendSrv(MsgSrvShop.ShopRwfPur, { mallId: 31, uid, count: 1 })
    await client.settle()
    // If the same tid is back on the new shelf, its count must be 0; if it isn't, `find` gives
    // undefined, and so does the expected value.
    expect([
      client.toasts().at(-1),
      page(view).list.datas.find(({ mall }) => mall.tid === tid)?.mall.purchaseNum,
    ]).toEqual(['卖完了，下次请早', goodsIn(view).includes(tid) ? 0 : undefined])
  })
})

describe('a purchase without the market', () => {
  const quick = async (...args: [number, number?]) => {
    ShopTool.BuyGoods(...args)
    await client.settle()
  }

  test('waits for the list of its own shop, and asks how many', async () => {
    ShopTool.BuyGoods(110)
    // Plays in a list of shop 10 while the purchase waits for shop 110. The dialog must stay
    // closed until the right list arrives during the wait.
    Game.msg.exeMsg({ msg: MsgSrvShop.ShopRefRec, body: { mallDetail: { id: 10, itemList: [] } } } as never)
    expect(GoumaiMan.getIns().doOpen).toBe(false)
    await client.settle()
    expect(GoumaiMan.getIns().opened).toBe(true)
  })

  test('says why there is nothing to buy, and is over then', async () => {
    // An unknown id and goods that need a higher VIP level each bring their own toast.
    await quick(110, 5)
    expect(client.toasts().at(-1)).toBe('请检查商品ID的正确性!')
    await quick(10, 10008)
    expect(client.toasts().at(-1)).toBe('这件留给老主顾，先去升升VIP等级')
    await quick(32)
    // The remembered shop is back to 0, so a list that arrives later can't start this purchase
    // again.
    expect([GetWayMan.getIns().opened, Game.data.shop.ShopBuyId]).toEqual([true, 0])
  })
})
