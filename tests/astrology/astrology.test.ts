/*
 * Tests the wish boards from two sides: through the window of a connected client, and by calling
 * the server's deal and drawPrize directly. The window tests share one role and partly change its
 * board on the server in place, so a refresh used in one test is still used up in the next. Before
 * each test the open windows are closed, and openBoard() then opens the house again, which is also
 * how the client learns of a change made on the server.
 */
import { afterAll, beforeAll, beforeEach, expect, test } from 'vitest'
import { MsgSrvAstrology } from '#game/base/msg/MsgDef'
import { TplType } from '#game/base/tpl/TplType'
import { UIMan } from '#game/base/ui/UIMan'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/modules'
import { AstrologyLogMan } from '#game/play/astrology/LogView/AstrologyLogMan'
import { logWords } from '#game/play/astrology/LogView/logText'
import { MakeAWishView } from '#game/play/astrology/MakeAWishView'
import type { Board } from '#game/play/astrology/messages'
import { AstrologyTipMan } from '#game/play/astrology/TipView/AstrologyTipMan'
import { MsgBoxMan } from '#game/play/notice/MsgBoxMan'
import { RewardMan } from '#game/play/notice/RewardMan'
import { Dice } from '../../server/battle/dice'
import { deal, drawPrize } from '../../server/features/astrology/astrology'
import { rowOf, rowsOf } from '../../server/rows'
import { startClient, type TestClient } from '../client'

let client: TestClient

beforeAll(async () => {
  client = await startClient()
  await client.connect('坊主', 'level 20', 'item 3 100012 30')
})
afterAll(() => client.stop())
beforeEach(async () => {
  // The list is copied first, since closing a window may take it out of the list while the loop is
  // running.
  for (const man of [...UIMan.doOpenList]) man.close()
  await client.settle()
})

async function openBoard(): Promise<MakeAWishView> {
  await client.open(Game.play.astrology, 1)
  let found: MakeAWishView | null = null
  Game.play.astrology.ui!.node.walk(node => {
    // Keeps the first match; once found is set, ??= does not even look at the components of later
    // nodes.
    found ??= node.getComponent(MakeAWishView)
  })
  return found!
}

test('the house opens on the ordinary board while the other is locked; ten draws show what they bring', async () => {
  const view = await openBoard()
  // The player has level 20, and the other board asks for 30.
  expect(client.toasts()).toContain('主角等级30级开启')
  expect(view.slots.map(({ node }) => node.active)).toEqual(Array(9).fill(true))
  client.tap(view.ten)
  await client.settle()
  expect(Game.play.astrology.ui!.mask.active).toBe(true)
  // Going back while the mask is up must not break off the draw: the window is still there below,
  // and the reward comes.
  Game.play.astrology.back()
  client.frames(2000)
  await client.settle()
  expect(RewardMan.getIns().opened).toBe(true)
  // Each draw adds one to the wish power, so ten make 10 of 80.
  expect([Game.play.astrology.ui!.mask.active, view.progressValue.string]).toEqual([false, '愿力值:10/80'])

  RewardMan.getIns().close()
  view.ement.links.node.emit('richTextClick', {})
  await client.settle()
  expect(AstrologyLogMan.getIns().ui!.myList.datas).toHaveLength(10)
  AstrologyLogMan.getIns().close()
  const tip = await client.open(AstrologyTipMan.getIns(), 0)
  // parseFloat reads the number at the start of a line and drops the rest. It takes no radix, so
  // the index that map passes along does no harm.
  const chances = tip.label3.string.trim().split('\n').map(Number.parseFloat)
  expect(chances.reduce((sum, chance) => sum + chance)).toBeCloseTo(100, 5)
})

test("players' names stand in the log as they are written", () => {
  const reward = { items: [{ type: 3, tid: 100011, num: 2 }] }
  // The name holds a tag and a placeholder. The tag has to come out escaped, and {s1} has to
  // survive the filling instead of being replaced by the prize.
  const [name, prize] = logWords({ name: '<size=99>{s1}', reward })
  expect(LangTool.fill('{s0}获得{s1}', [name, prize])).toContain('&lt;size=99&gt;{s1}')
})

test('a refresh is free every three hours, and offered once nothing unique is left', async () => {
  const view = await openBoard()
  expect([view.nopaid.active, view.paid.active]).toEqual([true, false])
  client.tap(view.refresh)
  await client.settle()
  client.frames(1500)
  expect([view.nopaid.active, view.paid.active]).toEqual([false, true])
  // About a second and a half of the three hours has gone, so the last digit is left open.
  expect(view.downTime.string).toMatch(/^02:59:5/)
  const board = client.server.world.roles.get(Game.data.login.roleId!)!.boards[0]!
  // Marks every prize as drawn on the server; the board has to be opened again for the client to
  // see it.
  for (const slot of Object.values(board.rewards)) slot.hasDraw = true
  await openBoard()
  const before = client.sent(MsgSrvAstrology.LuckyDrawDataReq).length
  client.tap(view.one)
  await client.settle()
  // The draw is held back behind a question. Only the answer no, which turns the refresh down,
  // sends it.
  expect(client.sent(MsgSrvAstrology.LuckyDrawDataReq)).toHaveLength(before)
  client.tap(MsgBoxMan.getIns().ui!.no)
  await client.settle()
  expect(client.sent(MsgSrvAstrology.LuckyDrawDataReq)).toHaveLength(before + 1)
})

test('the count to the next free refresh goes on when one that costs something is refused', async () => {
  const view = await openBoard()
  // The free refresh was used in the test before, so the tap below asks for one that costs
  // something. The request still goes out once, and the countdown has to keep moving after the
  // refusal.
  const dealt = client.sent(MsgSrvAstrology.ADataReq).length
  client.tap(view.refresh)
  await client.settle()
  const left = view.downTime.string
  client.frames(3000)
  expect(client.sent(MsgSrvAstrology.ADataReq)).toHaveLength(dealt + 1)
  expect(view.downTime.string).not.toBe(left)
})

test('midnight brings free refreshes to the board that is looked at', async () => {
  const view = await openBoard()
  const board = client.server.world.roles.get(Game.data.login.roleId!)!.boards[0]!
  // Without this the board might still have a free refresh, and midnight would change nothing that
  // can be seen.
  board.freeTimes = 0
  await openBoard()
  expect(view.nopaid.active).toBe(false)
  await client.pass(86400000)
  // The view is not opened again after midnight, so the new state has to reach the one already on
  // the screen.
  expect([view.nopaid.active, Game.play.astrology.lastBoard!.mallId]).toEqual([true, 1])
})

test('fresh boards are drawn as their odds say, unique prizes once, and a full wish power grants the wish', () => {
  const dice = new Dice(9)
  // Each of the 20000 draws gets a board of its own, so no earlier draw has removed a prize or
  // raised the wish.
  const fresh = (): Board => ({
    mallId: 1,
    rewards: deal(1, 10200, dice),
    wish: 0,
    lastFreeRefreshTime: 0,
    freeTimes: 0,
  })
  const groups = rowsOf(TplType.AstrologyGrouping).filter(({ shopid }) => shopid === 1)
  const counts = new Map<number, number>()
  for (let i = 0; i < 20000; i++) {
    const { pos } = drawPrize(fresh(), dice)
    counts.set(pos, (counts.get(pos) ?? 0) + 1)
  }
  // A count divided by 200 is a percentage, as 20000 draws make 100. A precision of -0.5 allows a
  // difference below 10^0.5 / 2, about 1.58 points.
  for (const { id, weight1 } of groups) expect(counts.get(id)! / 200).toBeCloseTo(weight1, -0.5)

  const board = fresh()
  const { num } = rowOf(TplType.AstrologyWishThings, 10200)
  // One draw more than num, so that the last one meets a full wish power: it has to bring the last
  // group's prize and set the wish back to 0.
  const drawn = Array.from({ length: num + 1 }, () => drawPrize(board, dice).pos)
  expect([drawn.at(-1), board.wish]).toEqual([groups.at(-1)!.id, 0])
  for (const { id, only } of groups) if (only) expect(drawn.filter(pos => pos === id).length).toBeLessThanOrEqual(1)
})

test('four props of one star become one of the next, and nothing else does', async () => {
  await client.gm('level 30')
  await client.gm('item 3 101340 3')
  await client.gm('item 3 101341 1')
  const props = (tid: number) => Game.data.bag.prop.list.find(item => item.tid === tid)?.num ?? 0
  const ask = async (tids: number[]) => {
    // A prop that is given several times stays several entries of one each.
    const items = tids.map(tid => ({ type: 3, tid, num: 1 }))
    Game.msg.sendSrv(MsgSrvAstrology.HunJingHeChengReq, { tid: 54, dogCost: { items } })
    await client.settle()
    return [props(101340), props(101355)]
  }
  expect(Game.play.astrology.getIsCanHecheng()).toBe(true)
  expect(await ask([101340, 101340, 101340])).toEqual([3, 0])
  expect(await ask([101340, 101340, 101340, 100012])).toEqual([3, 0])
  // Three are too few, and a fourth of another star is refused, both without taking anything. The
  // fourth may be a different prop as long as its star is the same, as 101341 shows.
  expect(await ask([101340, 101340, 101340, 101341])).toEqual([0, 1])
})
