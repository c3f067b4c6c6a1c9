/*
 * Plays the ranking windows through one client that is started and connected before the first test
 * and stopped after the last. A test opens a window through its manager, taps its cells, lets the
 * client settle, and then compares labels, flags and list data, or the requests that went out.
 * Because player and client are shared, claims and stage changes outlast the test that made them:
 * the milestone test claims rewards and then moves the player to stage 400. Requests are therefore
 * counted from a mark taken inside the test, not from zero.
 */
import { afterAll, beforeAll, expect, test } from 'vitest'
import { Label } from '#engine'
import { MsgSrvRank } from '#game/base/msg/MsgDef'
import { TplType } from '#game/base/tpl/TplType'
import { DotType } from '#game/base/util/def/DotType'
import { ItemType } from '#game/base/util/def/Type'
import { DotTool } from '#game/base/util/tool/DotTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/modules'
import type { RankCell } from '#game/play/rank/RankCell'
import { RankCpMan } from '#game/play/rank/RankCpMan'
import { RankPointMan } from '#game/play/rank/RankPointMan'
import type { RankPrizeCell } from '#game/play/rank/RankPrizeCell'
import { RankPrizeMan } from '#game/play/rank/RankPrizeMan'
import { RankTowerMan } from '#game/play/rank/RankTowerMan'
import { chapterText } from '#game/play/rank/RankWildLarderView'
import { startClient, type TestClient } from '../client'

let client: TestClient

/**
 * Waits until what the tap set off has settled, so the next expectation doesn't read the window
 * too early. Where a second tap has to come before the first is answered, client.tap is called
 * directly.
 */
const tap = async (target: Parameters<TestClient['tap']>[0]) => {
  client.tap(target)
  await client.settle()
}

beforeAll(async () => {
  client = await startClient()
  await client.connect('坊主', 'level 60', 'stage 31')
})
afterAll(() => client.stop())

test('the hall shows who leads each list, guilds among them, and leads to the list', async () => {
  const hall = await client.open(Game.play.rank)
  const card = (index: number) => hall.list.getCell(index) as RankCell
  expect([card(0).labName.string, card(0).labValue.string]).toEqual([
    expect.any(String),
    expect.stringMatching(/^关卡：\d+/),
  ])
  // On the second tab the third card stands for a guild, so it shows the flag and hides the
  // player's head.
  await tap(hall.tab.cells[1]!)
  expect([card(2).flag.node.active, card(2).playerHead.node.active, card(2).labValue.string]).toEqual([
    true,
    false,
    expect.stringMatching(/^活跃度：\d+/),
  ])
  await tap(card(0).pic)
  expect(RankCpMan.getIns().opened).toBe(true)
  await tap(hall.tab.cells[2]!)
  RankCpMan.getIns().close()
})

test('each tab asks for its list once, and a camp has no likes below the podium', async () => {
  const view = await client.open(RankCpMan.getIns())
  // Requests pile up over the whole session, and opening the window may itself have asked for a
  // list. Cutting the result at the earlier length leaves just what the tab changes asked for.
  const asked = () => client.sent(MsgSrvRank.RankOneDataReq).map(({ rankId }) => rankId)
  const before = asked().length
  await tap(view.tab.cells[1]!)
  expect([view.list.node.active, view.list6xi.node.active, view.labTitle!.string]).toEqual([false, true, '水系评分'])
  // Going back and forth must add no request: three taps in all leave the single entry 1011.
  await tap(view.tab.cells[0]!)
  await tap(view.tab.cells[1]!)
  expect(asked().slice(before)).toEqual([1011])
  // What another window asked for.
  const stray = { rankId: 1010, list: [], myRank: 0, admireTimes: 0 }
  // Hands the client an empty answer for 1010 while 1011 is on show. If the view took it for its
  // own, list6xi would lose its rows.
  Game.msg.sendCli(MsgSrvRank.RankOneDataRec, stray)
  expect(view.list6xi.datas.length).toBeGreaterThan(0)
  RankCpMan.getIns().close()
})

test('each tab of the towers bears the name of its tower, and a locked one keeps the tab where it was', async () => {
  const view = await client.open(RankTowerMan.getIns())
  // These names are held against the tab labels and against the ranking rows of group 1002, so
  // both tables must list the towers in the same order and number.
  const towers = Game.tpl.getInfo(TplType.LarderConfig).map(({ name }) => LangTool.getStr(name))
  expect(view.tab.cells.map(({ node }) => node.getComponentInChildren(Label)?.string)).toEqual(towers)
  expect(Game.tpl.getInfo(TplType.RankOneAll, null, { rankBigId: 1002 }).map(({ name }) => name)).toEqual(towers)
  await tap(view.tab.cells[1]!)
  // The tap on the locked tab is refused with a toast that names the floors still to be passed,
  // and the selection stays at 0.
  expect([view.tab.selectIndex, client.toasts().at(-1)]).toEqual([0, expect.stringMatching(/^通关缚灵之塔\d+层开启$/)])
  RankTowerMan.getIns().close()
})

test('the arena opens with the tournament when asked to', async () => {
  // The argument picks the tab at opening; index 1 is the second.
  const view = await client.open(RankPointMan.getIns(), { indexe: 1 })
  expect(view.tab.selectIndex).toBe(1)
  RankPointMan.getIns().close()
})

test('a milestone that somebody has reached is celebrated once, and its dot goes out with the last one', async () => {
  const shards = () => Game.data.bag.getNum(ItemType.Wealth, 1)
  const before = shards()
  expect([Game.play.rank.getRankDot(1001), DotTool.isShow(DotType.RankEnter)]).toEqual([true, true])
  const view = await client.open(RankPrizeMan.getIns(), { rankId: 1001 })
  const cell = (index: number) => view.list.getCell(index) as RankPrizeCell
  // A row without a record is a milestone nobody has reached; here that is the fifth.
  expect(view.list.datas.map(({ record }) => !!record)).toEqual([true, true, true, true, false])
  const button = cell(0).btnGet
  // This first tap isn't waited for, so a second follows before the answer is there. The reward of
  // 30 must still come once.
  client.tap(button)
  await tap(button)
  expect(shards()).toBe(before + 30)
  // A claimed row sinks to the very end, even below the one nobody has reached. So cell 3 now
  // holds id 5, not yet reached, and cell 4 holds id 1, already taken and without its button.
  expect(view.list.datas.map(({ tpl }) => tpl.id)).toEqual([2, 3, 4, 5, 1])
  expect([cell(3).wdc.active, cell(4).ylq.active, cell(4).btnGet.active]).toEqual([true, true, false])
  // Asks past the window for all five. Id 1 is already claimed and id 5 unreached, so just 2, 3
  // and 4 pay, 60 together, which brings the gain from 30 to 90. The dot goes out although id 5 is
  // still open, since it can't be claimed.
  for (const rewardId of [1, 2, 3, 4, 5]) Game.msg.sendSrv(MsgSrvRank.RankRewardReceiveReq, { rankId: 1001, rewardId })
  await client.settle()
  expect([shards(), Game.play.rank.getRankDot(1001)]).toEqual([before + 90, false])

  // Whoever goes further than anybody in town is the first.
  await client.gm('stage 400')
  expect(Game.play.rank.getRankDot(1001)).toBe(true)
  const again = await client.open(RankPrizeMan.getIns(), { rankId: 1001 })
  // The newly reached milestone comes first in the list, with this player as its record holder.
  expect(again.list.datas[0]).toMatchObject({ tpl: { level: 400 }, record: { record: { name: '坊主' } } })
})

test('checkpoints are told by their chapter', () => {
  // Ten checkpoints make a chapter and counting starts at 1, so 10 is still 1-10 and 11 opens
  // chapter 2. For 35, three full chapters are behind and five remain: 4-5.
  expect([1, 10, 11, 20, 35].map(chapterText)).toEqual(['1-1', '1-10', '2-1', '2-10', '4-5'])
})
