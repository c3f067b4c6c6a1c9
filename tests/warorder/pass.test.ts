/*
 * Plays through a season of the war order on a client joined to a test server, checking windows,
 * red dots, stored data and mails against each other. The tests share one client and build on each
 * other, so their order matters: purchases raise the level to 11, the shop then spends tokens, and
 * later the clock runs past the end of the order into the next. After that, made-up messages
 * overwrite what the client knows, and the last test connects as a second role with an order of
 * its own.
 */
import { afterAll, beforeAll, expect, test } from 'vitest'
import { clock } from '#engine'
import { MsgSrvWarOrder } from '#game/base/msg/MsgDef'
import { DotType } from '#game/base/util/def/DotType'
import { FuncId } from '#game/base/util/def/FuncId'
import { DotTool } from '#game/base/util/tool/DotTool'
import { Game } from '#game/Game'
import { PropTipMan } from '#game/play/bag/prop/PropTipMan'
import { WarorderBuyLevelMan } from '#game/play/warorder/buy/WarorderBuyLevelMan'
import { WarorderBuyMan } from '#game/play/warorder/buy/WarorderBuyMan'
import type { WarorderExchangeCell } from '#game/play/warorder/exchange/WarorderExchangeCell'
import { WarorderExchangePanel } from '#game/play/warorder/exchange/WarorderExchangePanel'
import type { WarorderMainCell } from '#game/play/warorder/levels/WarorderMainCell'
import { WarorderMainPanel } from '#game/play/warorder/levels/WarorderMainPanel'
import { WarorderRewardMan } from '#game/play/warorder/levels/WarorderRewardMan'
import type { PassLevel } from '#game/play/warorder/messages'
import type { WarorderTaskCell } from '#game/play/warorder/tasks/WarorderTaskCell'
import { WarorderTaskPanel } from '#game/play/warorder/tasks/WarorderTaskPanel'
import type { WarorderView } from '#game/play/warorder/WarorderView'
import { money, propIds } from '../../content/goods'
import { startClient, type TestClient } from '../client'

/**
 * In milliseconds, 24 × 3600 × 1000, the unit in which client.pass and endTime reckon here.
 */
const DAY = 86400000
let client: TestClient

beforeAll(async () => {
  client = await startClient()
  await client.connect('坊主', 'level 40', 'stage 12', 'item 0 88 2000')
})
afterAll(() => client.stop())

const openPass = () => client.open<WarorderView>('warorder/Warorder')
/**
 * Asked anew at each call, so an expectation sees the dot as it is after the last press.
 */
const levelDot = () => DotTool.isShow(DotType.WarorderBase)

test('everybody claims the free rewards, a pass brings the others, and what is touched without a claim is told about', async () => {
  const view = await openPass()
  const page = view.node.getComponentInChildren(WarorderMainPanel)!
  const row = (index: number) => page.list.getCell(index) as WarorderMainCell
  expect([view.labLevel.string, levelDot(), page.labAdvance.string, row(0).lock.active]).toEqual([
    '1',
    true,
    '解锁战令',
    true,
  ])
  // Before the purchase a reward of the pass only opens a tip. The empty list of sent messages
  // proves that no claim went to the server.
  await client.press(row(0).list.getCell(0)!)
  expect([client.sent(MsgSrvWarOrder.WarOrderGetLevelRwdReq), PropTipMan.getIns().opened]).toEqual([[], true])
  PropTipMan.getIns().close()
  await client.press(row(0).lock)
  expect(WarorderRewardMan.getIns().opened).toBe(true)
  WarorderRewardMan.getIns().close()
  // The free reward of level 1 is all that can be claimed so far, so taking it puts out the dot.
  await client.press(row(0).base)
  expect([levelDot(), row(0).base.tick.active]).toEqual([false, true])

  await client.press(page.btnAdvance)
  const offers = WarorderBuyMan.getIns().ui!
  expect([offers.baseOrder.active, offers.adOrder.active, offers.baseList.datas.length]).toEqual([true, true, 2])
  // No level is gained here. The dot comes back because the pass rewards of level 1, locked until
  // now, have become claimable.
  await client.press(offers.btnBase)
  expect([levelDot(), page.labAdvance.string]).toEqual([true, '升级战令'])
  // One press on the first reward claims the whole row, which is why all of its entries must be
  // marked as got.
  await client.press(row(0).list.getCell(0)!)
  expect([levelDot(), row(0).list.datas.every(reward => reward!.got)]).toEqual([false, true])

  await client.press(page.btnAdvance)
  expect([offers.baseOrder.active, offers.labAdPrice.string]).toEqual([false, '￥68'])
  // The second offer lifts the level from 1 to 11, ten at once, and leaves nothing more to
  // upgrade, so the button goes.
  await client.press(offers.btnAd)
  expect([view.labLevel.string, page.btnAdvance.active]).toEqual(['11', false])
  // The 11 entries are level 1, claimed above, and the ten levels that came with the second offer.
  await client.press(page.btnAll)
  expect([levelDot(), Game.data.warOrder.curOrder!.level.advanceGot.length]).toEqual([false, 11])
})

test('tasks bring experience, and tokens buy what the level of the shop allows', async () => {
  const view = await openPass()
  Game.play.warorder.changePanel(1)
  await client.settle()
  const tasks = view.node.getComponentInChildren(WarorderTaskPanel)!
  // The first task gives 20 of the 100 experience a level takes. The last entry of the list is
  // then a claimed one, so finished tasks sink to the end.
  await client.press((tasks.list.getCell(0) as WarorderTaskCell).btnGet)
  expect([view.labExp.string, tasks.list.datas.at(-1)!.data.rewardGot]).toEqual(['20/100', true])

  await client.gm(`item 3 ${propIds.passToken} 100`)
  const fame = Game.data.bag.getNum(0, money.passFame)
  Game.play.warorder.changePanel(2)
  await client.settle()
  const shop = view.node.getComponentInChildren(WarorderExchangePanel)!
  const cell = (index: number) => shop.list.getCell(index) as WarorderExchangeCell
  expect([view.orderInfo.active, cell(0).labLimit.string, fame]).toEqual([false, '每日限购:0/3', 75])
  const tokens = Number(shop.labToken.string)
  // Each purchase is awaited before the next press. Three of them at 10 tokens use up the daily
  // limit and account for the 30 tokens below.
  for (let time = 0; time < 3; time++) await client.press(cell(0).btnBuy)
  expect([cell(0).labLimit.string, cell(0).soldOut.active, tokens - Number(shop.labToken.string)]).toEqual([
    '每日限购:3/3',
    true,
    30,
  ])
  // The index is kept rather than the entry, so that the same place can be read again after the
  // fame has grown. Were nothing locked, the index would be -1 and the next line would fail.
  const locked = shop.list.datas.findIndex(({ lock }) => lock)
  expect(shop.list.datas[locked]!.tpl.shopLevel).toBe(3)
  await client.gm(`item 0 ${money.passFame} 100`)
  expect(shop.list.datas[locked]!.lock).toBe(false)
  // The shop stays open over midnight, so the count has to fall back to 0 without a new visit.
  await client.pass(DAY)
  expect(cell(0).labLimit.string).toBe('每日限购:0/3')
})

test('levels are sold in the last days, and the next pass begins while the window is open', async () => {
  const view = await openPass()
  const { endTime } = Game.data.warOrder.curOrder!.base
  // Leaves three and a half days, just too many for the sale. The further day passed below leaves
  // two and a half, which is within the three that the toast names.
  await client.pass(endTime - clock.now() - 3.5 * DAY)
  await client.press(view.btnBuyLevel)
  expect(client.toasts().at(-1)).toBe('活动剩余3天时可购买')
  await client.pass(DAY)
  const before = Game.data.warOrder.level
  await client.press(view.btnBuyLevel)
  const levels = WarorderBuyLevelMan.getIns().ui!
  // The picker starts at one level, so a single press on its plus makes two, hence before + 2. The
  // new levels bring unclaimed rewards and with them the dot.
  await client.press(levels.picker.addbtn)
  await client.press(levels.btnBuy)
  expect([Game.data.warOrder.level, levelDot()]).toEqual([before + 2, true])
  const title = view.labTitle.string
  // Looks into the server's own role, and anew at each call, so that letters can serve as the
  // count from before. The title inside the filter is that of a mail, not the label kept one line
  // earlier.
  const mails = () =>
    client.server.world.roles.get(Game.data.login.roleId!)!.mails.filter(({ title }) => title === '战令')
  const letters = mails().length
  // Jumps exactly to the end of the order while the window is open. The title must change, the
  // level return to 1 and a single mail arrive.
  await client.pass(endTime - clock.now())
  expect([view.labTitle.string === title, view.labLevel.string, mails().length - letters]).toEqual([false, '1', 1])
  // Two levels, each with a free reward and two of the pass.
  expect(mails().at(-1)!.reward!.items.length).toBeGreaterThan(3)
  // Whoever forgets a task of the day loses nothing.
  await client.pass(DAY)
  // The 20 experience of the unclaimed task is credited to the new order by itself. No second mail
  // comes with it, so the difference stays 1.
  expect([mails().length - letters, Game.data.warOrder.curOrder!.level.exp]).toEqual([1, 20])
})

test('levels, dots and the first record follow what the server says', () => {
  const { warOrder } = Game.data
  // Taken before the empty list below sets curOrder to null, because push needs both parts to
  // build its messages.
  const { base, mall } = warOrder.curOrder!
  // Hands the client an order as if the server had sent it. Each message starts from the empty
  // values in none, so nothing of one case leaks into the next.
  const push = (level: Partial<PassLevel>) => {
    const none = { exp: 0, baseGot: [], advanceGot: [], activeType: 0, overFlowExp: 0, gotBox: false }
    Game.msg.sendCli(MsgSrvWarOrder.WarOrderResp, { data: { base, mall, level: { ...none, ...level } } })
    return [warOrder.level, levelDot()]
  }
  Game.msg.sendCli(MsgSrvWarOrder.AllWarOrderResp, { list: [] })
  expect([warOrder.curOrder, levelDot(), Game.play.warorder.checkOpen()]).toEqual([null, false, false])
  const all = Array.from({ length: 30 }, (_, index) => index + 1)
  // 2900 experience is 29 full levels above the first, which gives level 30. The overflow of 200
  // is just enough for the box, as the case with 199 shows.
  const full = { exp: 2900, baseGot: all, advanceGot: all, overFlowExp: 200 }
  // Each row holds the pushed values, the expected level and the expected dot. A level takes 100
  // experience, counted from level 1: 399 gives 3 + 1 = 4, and 400 gives 5. Unclaimed pass rewards
  // light the dot only with activeType 1, and so does the box, which also needs enough overflow
  // and must not have been taken.
  const cases: [Partial<PassLevel>, number, boolean][] = [
    [{ exp: 399, baseGot: [1, 2, 3, 4] }, 4, false],
    [{ exp: 400, baseGot: [1, 2, 3, 4] }, 5, true],
    [{ exp: 400, baseGot: [1, 2, 3, 4, 5], advanceGot: [1, 2, 3, 4] }, 5, false],
    [{ exp: 400, baseGot: [1, 2, 3, 4, 5], advanceGot: [1, 2, 3, 4], activeType: 1 }, 5, true],
    [full, 30, false],
    [{ ...full, activeType: 1 }, 30, true],
    [{ ...full, activeType: 1, gotBox: true }, 30, false],
    [{ ...full, activeType: 1, overFlowExp: 199 }, 30, false],
  ]
  for (const [level, ...expected] of cases) expect(push(level)).toEqual(expected)
  expect(warOrder.funcId).toBe(FuncId.WarOrder)
})

// Sends its requests as plain messages instead of pressing buttons, so it is the server that has
// to refuse or grant them.
test('who bought the pass before it opens claims what it brings, and gets the rest by mail', async () => {
  const { role } = client.server.world.enrol('早鸟')
  await client.connect('早鸟', 'level 5')
  const letters = () => role.mails.filter(({ title }) => title === '战令').length
  const { funcId, curOrder } = Game.data.warOrder
  // Asked before the payment, the claim for all levels must leave baseGot empty.
  Game.msg.sendSrv(MsgSrvWarOrder.WarOrderBatchGotReq, { funcId })
  await client.settle()
  expect(curOrder!.level.baseGot).toEqual([])
  Game.play.pay.payReq(8002)
  await client.settle()
  Game.msg.sendSrv(MsgSrvWarOrder.WarOrderGetLevelRwdReq, { funcId, level: 1 })
  await client.settle()
  // Read from Game.data again instead of the variable taken before the payment. The order's end
  // time is still taken from that variable below.
  expect(Game.data.warOrder.curOrder!.level.advanceGot).toEqual([1])
  await client.pass(curOrder!.base.endTime - clock.now())
  expect(letters()).toBe(1)
})
