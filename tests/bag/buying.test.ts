/*
 * Puts the buying windows before a real client and checks what they show, what they send and when
 * they close. One client serves the whole file, and before each test the open windows except the
 * city are closed and the purse is filled anew. Tests open a window or button with an offer, tap
 * it, then read the recorded requests. Where an answer or a new window has to arrive,
 * client.settle comes before the next check.
 */
import { afterAll, beforeAll, beforeEach, describe, expect, test, vi } from 'vitest'
import { Component, prefab, RichText } from '#engine'
import type { ItemRecord } from '#game/base/data/bag/records'
import { MsgSrvBag, MsgSrvBuy, MsgSrvDailyResource, MsgSrvPay, MsgSrvPoint } from '#game/base/msg/MsgDef'
import type { TplCell } from '#game/base/tpl/rows'
import { TplType } from '#game/base/tpl/TplType'
import { ScaleBtn } from '#game/base/ui/comp/ScaleBtn'
import { UILayer } from '#game/base/ui/UILayer'
import { UIMan } from '#game/base/ui/UIMan'
import { FuncId } from '#game/base/util/def/FuncId'
import { Handler } from '#game/base/util/Handler'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { Game } from '#game/Game'
import type { GetWayFastCell } from '#game/play/bag/getWay/GetWayFastCell'
import { GetWayFastMan } from '#game/play/bag/getWay/GetWayFastMan'
import { GetWayMan } from '#game/play/bag/getWay/GetWayMan'
import { BuyNumToFunctionMan } from '#game/play/buyNumToFunction/BuyNumToFunctionMan'
import { MsgBoxMan } from '#game/play/notice/MsgBoxMan'
import { GoumaiMan } from '#game/play/shop/Goumai/GoumaiMan'
import { BuyType, type PayOffer, type STOPayBtn } from '#game/play/store/STOPayBtn'
import { Area, PayButton } from '#kit'
import { encodeFile } from '../../content/write-tables'
import { startClient, type TestClient } from '../client'

let client: TestClient
beforeAll(async () => {
  // The spy is in place before the client starts, so whatever the start and the connection log is
  // swallowed too.
  vi.spyOn(console, 'log').mockImplementation(() => {})
  client = await startClient()
  await client.connect()
})
afterAll(async () => {
  await client.stop()
})
beforeEach(() => {
  // The spread walks a copy, so a window that leaves doOpenList as it closes cannot make the loop
  // skip the next one. The city stays open as the ground for the others.
  for (const man of [...UIMan.doOpenList]) if (man !== Game.play.city) man.close()
  const list = [
    { tid: 0, num: 1000, uid: 'gold' },
    { tid: 1, num: 70, uid: 'shards' },
  ] as ItemRecord[]
  // Handing the message to the client as if the server had sent it sets the purse without a
  // request. Each test begins with 1000 of tid 0 and 70 of tid 1, whatever the one before spent.
  Game.msg.exeMsg({ msg: MsgSrvBag.WealthInitRec, body: { data: { list } } } as never)
})

describe('the quantity dialog', () => {
  // One piece costs 300 of the first currency, and shengyu is how many are left to buy.
  const open = (shengyu: number) =>
    client.open(GoumaiMan.getIns(), {
      funId: FuncId.Integral,
      data: { prop: '3:100010:1', each: '0:0:300', shengyu },
    })

  test('sells as many as the player can pay, and no more than are left', async () => {
    const { picker } = await open(8)
    // 1000 pays for three at 300 each (900), and eight are left, so the purse sets the limit.
    client.tap(picker.maxbtn)
    expect([picker.nowNum, picker.maxNum]).toEqual([3, 3])
    // With two left the stock is the lower limit, though the money would do for three.
    expect((await open(2)).picker.maxNum).toBe(2)
  })

  test('shows the price of all, and sends the count', async () => {
    const view = await open(8)
    client.tap(view.picker.addbtn)
    // One tap on the plus button makes the count 2. The first label keeps the price of a single
    // piece, the second shows what the player has against 2 × 300 = 600.
    expect([view.cost1.labNum.string, view.cost.labNum.string]).toEqual(['300', '1000/600'])
    client.tap(view.goumaicg)
    // Just the count travels; neither the item nor the price is in the request.
    expect(client.sent(MsgSrvPoint.BuyVolumeReq).at(-1)).toEqual({ num: 2 })
    expect(GoumaiMan.getIns().opened).toBe(false)
  })
})

describe('the attempts dialog', () => {
  const man = () => BuyNumToFunctionMan.getIns()

  test('names the price of the next attempt, and buys one', async () => {
    const offer = { funId: FuncId.ElementTemple, canBuyNum: 2, hasBuyNum: 1 }
    const view = await client.open(man(), offer)
    // The price stands in rich text behind the picture of its currency, so a fragment is matched
    // and the words around it may change.
    expect(view.tip.getComponent(RichText)!.string).toContain("<img src='0-1' />100")
    client.tap(view.yes)
    expect(client.sent(MsgSrvBuy.butNumToFinctionReq)).toEqual([{ funcId: FuncId.ElementTemple, num: 1 }])
    expect(man().opened).toBe(false)
    // The server's answer.
    await client.settle()
  })

  test('leaves the purchase to whoever pays with what follows', async () => {
    // Requests of earlier tests may still be in the record, so its length is compared before and
    // after instead of being expected to be zero.
    const before = client.sent(MsgSrvBuy.butNumToFinctionReq).length
    const callback = vi.fn()
    const offer = { funId: FuncId.ElementTemple, canBuyNum: 2, callback: new Handler(callback, null) }
    client.tap((await client.open(man(), offer)).yes)
    // An offer with a callback hands the purchase over: the callback runs once and the dialog
    // sends nothing itself.
    expect(callback).toHaveBeenCalledTimes(1)
    expect(client.sent(MsgSrvBuy.butNumToFinctionReq).length).toBe(before)
  })

  test('says when no more can be bought', () => {
    // Opened through the manager directly, since with nothing left to buy no window appears that
    // client.open could return; a toast tells the reason instead.
    man().open({ funId: FuncId.ElementTemple, canBuyNum: 0 })
    expect([man().doOpen, client.toasts().at(-1)]).toEqual([false, '购买次数已达上限'])
  })
})

/**
 * The smallest host for a pay button: the prefab needs a component with a field that takes the
 * reference.
 */
class Offer extends Component {
  button!: STOPayBtn
}
const offer = prefab(Offer, view => Area({ width: 208, height: 92, children: PayButton({ ref: view.button }) }))

describe('the pay button', () => {
  // Puts a fresh button on the UI layer and runs a few frames before anyone reads it. The caller
  // destroys the node, or it would stay on the layer for the next test.
  const show = (given: PayOffer<string>) => {
    const node = UILayer.getIns().layer.addChild(offer.create())
    const { button } = offer.viewOf(node)!
    button.init(given)
    client.frames(32)
    return button
  }
  // A price is shown either as plain text or in an item cell. The text counts while its node is
  // active, otherwise the number of the cell does.
  const look = ({ labCost, costCell, ndDot }: STOPayBtn) => [
    labCost.node.active ? labCost.string : costCell.labNum.string,
    ndDot.active,
  ]

  // The rows are evaluated while the tests are collected, before beforeAll has started the client.
  // So a cost stays a string here and becomes item data inside the test.
  test.each<[Omit<PayOffer<string>, 'cost'> & { cost?: string }, unknown[]]>([
    [{ buyType: BuyType.Free, canBuy: true }, ['免费领取', true]],
    [{ buyType: BuyType.Free, canBuy: false }, ['免费领取', false]],
    [{ buyType: BuyType.Money, canBuy: true, payID: 1 }, ['￥6', false]],
    [{ buyType: BuyType.Items, canBuy: true, cost: '0:1:70' }, ['70', false]],
  ])('shows the price of %j', ({ cost, ...given }, expected) => {
    const button = show({ ...given, cost: cost ? ItemTool.toData(cost) : null })
    expect(look(button)).toEqual(expected)
    button.node.destroy()
  })

  test('asks before it spends what the player has, and says where to get what is missing', async () => {
    const onItemBuy = vi.fn()
    // The cost is exactly the 1000 in the purse, so the player can just pay and gets the question,
    // not the way to more.
    const button = show({
      buyType: BuyType.Items,
      canBuy: true,
      cost: ItemTool.toData('0:0:1000'),
      tags: 'tag',
      onItemBuy,
    })
    client.tap(button)
    await client.settle()
    expect(onItemBuy).not.toHaveBeenCalled()
    client.tap(MsgBoxMan.getIns().ui!.yes)
    // The handler receives the tags of the offer, which tell its owner what was bought.
    expect(onItemBuy).toHaveBeenCalledWith('tag')

    // The same button now asks for an item the player lacks. The sources open at once, and the
    // call count stays at the 1 from the purchase above.
    button.init({ buyType: BuyType.Items, canBuy: true, cost: ItemTool.toData('3:100012:1'), onItemBuy })
    client.tap(button)
    expect([GetWayMan.getIns().doOpen, onItemBuy.mock.calls.length]).toEqual([true, 1])
    button.node.destroy()
  })

  test('orders what costs real money, and is grey once nothing is left', () => {
    const onCantBuy = vi.fn()
    const button = show({ buyType: BuyType.Money, canBuy: true, payID: 2, beGray: true, onCantBuy })
    client.tap(button)
    expect(client.sent(MsgSrvPay.PayOrderReq)).toEqual([{ itemTid: 2, num: 1, version: 0 }])
    // Even greyed out and disabled, the button passes the tap on to onCantBuy, so the owner can
    // explain why; a second order is not expected.
    button.init({ buyType: BuyType.Money, canBuy: false, payID: 2, beGray: true, onCantBuy })
    expect(button.getComponent(ScaleBtn)!.disabled).toBe(true)
    client.tap(button)
    expect(onCantBuy).toHaveBeenCalledTimes(1)
    button.node.destroy()
  })
})

describe('a shortage', () => {
  test('of diamonds leads to the store, once the player has agreed', async () => {
    // The spy watches without replacing, so the store really opens.
    const [open, onClickJump] = [vi.spyOn(Game.play.store, 'open'), vi.fn()]
    GetWayMan.getIns().toGetWay(ItemTool.toData('0:88:50'), { onClickJump })
    await client.settle()
    expect(open).not.toHaveBeenCalled()
    const box = MsgBoxMan.getIns().ui!
    // Ticking the box before agreeing is what lets the second shortage below go straight to the
    // store, with no question and no settling in between.
    client.tap(box.check)
    client.tap(box.yes)
    expect(open).toHaveBeenCalledWith({ toTab: 0 })
    GetWayMan.getIns().toGetWay(ItemTool.toData('0:88:50'), { onClickJump })
    // onClickJump runs on both ways, with the question and without it.
    expect([open.mock.calls.length, onClickJump.mock.calls.length]).toEqual([2, 2])
  })
})

test('an offer beside the sources counts as unbought until the server tells, and follows it', async () => {
  // Two small tables link the item to offer 1, which costs nothing and has a count of 2.
  const tables: [string, { rows: Record<string, TplCell>[] }][] = [
    [TplType.PropGetwayFast, { rows: [{ showItem: '3:100001', bagItem: null, shopId: '6008:1' }] }],
    [
      TplType.DailyResource,
      { rows: [{ id: 1, buyType: 0, count: 2, reward: '0:0:5#0:1:5', itemName: '早市', cost: null, pay: null }] },
    ],
  ]
  Game.tpl.parse(encodeFile(tables))
  GetWayMan.getIns().open(ItemTool.toData('3:100001:1'))
  await client.settle()
  const { fastList } = GetWayFastMan.getIns().ui!
  // Read anew at each call, because the answer may give the cell other data.
  const offered = () => (fastList.getCell(0) as GetWayFastCell).btnBuy.data!.canBuy
  expect(offered()).toBe(true)
  client.tap((fastList.getCell(0) as GetWayFastCell).btnBuy)
  expect(client.sent(MsgSrvDailyResource.DailyResourceBuyReq)).toEqual([{ itemTid: 1, num: 1 }])
  // The key 1 is the id of the table row, and a buyNum of 2 reaches its count of 2, so the offer
  // is used up.
  const body = { data: { resMall: { supplyItems: { 1: { buyNum: 2 } } }, changeMall: { supplyItems: {} } } }
  // The data is filled before the message goes out, so whatever reacts to the message finds the
  // new count.
  Game.data.dailyResource.init(body)
  Game.msg.exeMsg({ msg: MsgSrvDailyResource.DailyResourceDataResp, body } as never)
  expect(offered()).toBe(false)
})
