/*
 * Plays through the manor's hall, its staff and its warehouse with one client and a test server.
 * The tests share the account and build on each other in order: the first brings the manor to
 * level 2, the third opens the lounge and leaves a housekeeper there, and the fifth replaces that
 * one. Actions are mostly taps on the windows' own buttons, with a settle before the results are
 * read from the client's data. The last test writes level 30 on the server and connects anew.
 */
import { afterAll, beforeAll, expect, test } from 'vitest'
import { bundles } from '#engine'
import { MsgCliManor, MsgSrvManor } from '#game/base/msg/MsgDef'
import { TplType } from '#game/base/tpl/TplType'
import { UIMan } from '#game/base/ui/UIMan'
import { Game } from '#game/modules'
import { ManorRestaurantMan } from '#game/play/manor/buildingMans'
import type { ManorHallBonusUpCell } from '#game/play/manor/hall/ManorHallBonusUpCell'
import { ManorHallBonusUpMan } from '#game/play/manor/hall/ManorHallBonusUpMan'
import { ManorHallChangeNameMan } from '#game/play/manor/hall/ManorHallChangeNameMan'
import { ManorHallLevelUpMan } from '#game/play/manor/hall/ManorHallLevelUpMan'
import { ManorHallMan } from '#game/play/manor/hall/ManorHallMan'
import { ManorHallStrengthenMan } from '#game/play/manor/hall/ManorHallStrengthenMan'
import { ManorWareHouseHangRwdMan } from '#game/play/manor/wareHouse/ManorWareHouseHangRwdMan'
import { MsgBoxMan } from '#game/play/notice/MsgBoxMan'
import { rowsOf } from '../../server/rows'
import { startClient, type TestClient } from '../client'

const LOUNGE = 101
const RESTAURANT = 103
const TEAHOUSE = 104
const WAREHOUSE = 113
/** One of the lounge's own housekeepers, and a better hero from elsewhere. */
const [own, rare] = [tidOf(20100, 5), tidOf(40200, 7)]

/**
 * A function declaration is hoisted, so the constants above can already use it. A protoId has a
 * row for more than one star, hence both are needed to find the id.
 */
function tidOf(protoId: number, star: number): number {
  return rowsOf(TplType.Hero).find(row => row.protoId === protoId && row.star === star)!.id
}

let client: TestClient
const manor = () => Game.data.manorData

beforeAll(async () => {
  client = await startClient()
  await client.connect('坊主', 'level 60', 'stage 30', 'item 0 9 200000', 'item 0 0 50000')
})
afterAll(() => client.stop())

test('a level pays for itself at once, in the open window and in the hall', async () => {
  const hall = await client.open(ManorHallMan.getIns())
  expect([hall.list.datas.length, hall.labLv.string, hall.dotLevelUp.active]).toEqual([0, 'Lv.1', true])
  const view = await client.open(ManorHallLevelUpMan.getIns())
  // The price is checked as a difference, so the starting sum doesn't matter. Neither window is
  // opened again: both have to follow the news by themselves.
  const before = manor().getCapitalNum()
  client.tap(view.btnUp)
  await client.settle()
  expect([view.labNow.string, view.labNext.string, hall.labLv.string]).toEqual(['Lv.2', 'Lv.3', 'Lv.2'])
  expect(manor().getCapitalNum()).toBe(before - 1500)
  ManorHallLevelUpMan.getIns().close()
})

test('a new name counts also where the hall is closed by then', async () => {
  const view = await client.open(ManorHallChangeNameMan.getIns())
  view.input.string = '月光小院'
  client.tap(view.btnYes)
  // Closed after the request has gone out but before its answer is handled, so the name has to be
  // stored without the window's help.
  ManorHallMan.getIns().close()
  await client.settle()
  expect(manor().data.name).toBe('月光小院')
})

test('heroes are appointed by one key or by hand, also away from another building, and raise its output', async () => {
  for (const tid of [own, rare]) await client.gm(`item 1 ${tid} 1`)
  // Whoever appoints nobody has not opened a building by that.
  Game.msg.sendSrv(MsgSrvManor.ManorMemberReq, { buildingId: LOUNGE, heroTids: [] })
  // The empty appointment has to leave the lounge closed; the real opening follows below.
  await client.settle()
  expect(manor().getDataById(LOUNGE)).toMatchObject({ enabled: false })
  for (const buildingId of [LOUNGE, TEAHOUSE]) Game.msg.sendSrv(MsgSrvManor.ManorOpenReq, { buildingId })
  await client.settle()
  // The teahouse has one of them already.
  Game.msg.sendSrv(MsgSrvManor.ManorMemberReq, { buildingId: TEAHOUSE, heroTids: [rare] })
  await client.settle()
  // Taken before anybody is appointed here, as the base for the gain checked at the end.
  const plain = manor().getAllBonusById(LOUNGE)

  const bonuses = await client.open(ManorHallBonusUpMan.getIns(), LOUNGE)
  // The button of the first row leads on to the appointment window and closes this one behind it.
  client.tap((bonuses.list.cells.get(0) as ManorHallBonusUpCell).btnGo)
  await client.settle()
  expect(ManorHallBonusUpMan.getIns().opened).toBe(false)
  const view = ManorHallStrengthenMan.getIns().ui!
  // The order is noted once, and later taps find their cell by it. Zeros are dropped before the
  // last hero is looked at.
  const order = view.list.datas.map(({ heroTid }) => heroTid)
  // Free heroes come before those who serve elsewhere, the building's own before all.
  expect([order[0], order.filter(Boolean).at(-1)]).toEqual([own, rare])
  const tapHero = (tid: number) => client.tap(view.list.cells.get(order.indexOf(tid))!)

  // One key takes only who is free: the hero at the teahouse stays there until the player asks for
  // it by hand.
  client.tap(view.btnAll)
  expect(view.labBonus.string).toBe('食灵加成:14.5%')
  // The housekeeper makes room for somebody who serves elsewhere.
  client.tap(view.seats[0]!)
  tapHero(rare)
  await client.settle()
  // Calling somebody away from another building needs a yes first. Until then the seat is not
  // taken, and the tap on the other hero would not be refused.
  client.tap(MsgBoxMan.getIns().ui!.yes)
  await client.settle()
  tapHero(own)
  expect(client.toasts()).toContain('任命食灵数不可大于开启格子数')
  client.tap(view.btnYes)
  await client.settle()
  expect(manor().getDataById(LOUNGE)).toMatchObject({ housekeeper: rare })
  // The hero has left the teahouse by the same request; nothing was sent for that building.
  expect(manor().getDataById(TEAHOUSE)).toMatchObject({ housekeeper: 0 })
  // The gain is 500 + 600 + 150 = 1250 over the lounge without staff.
  expect(manor().getAllBonusById(LOUNGE) - plain).toBe(500 + 4 * 150 + 150)
})

test('one key leaves nothing to improve: a housekeeper of its own, then the highest stars, its own or not', async () => {
  const { role } = client.server.world.enrol('坊主')
  role.manor.level = 2
  const plain = [10100, 30200].map(protoId => tidOf(protoId, 3))
  // Nine stars beat the seven of the hero who is housekeeper so far. The two plain ones have three
  // and should be passed over.
  const high = tidOf(20200, 9)
  for (const tid of [...plain, high]) await client.gm(`item 1 ${tid} 1`)
  const view = await client.open(ManorHallStrengthenMan.getIns(), LOUNGE)
  client.tap(view.btnAll)
  client.tap(view.btnYes)
  await client.settle()
  // The lounge's own hero takes the first seat back in spite of fewer stars, and the nine stars go
  // to the member's seat. With nothing better left to appoint, the red dot goes out.
  expect(manor().getDataById(LOUNGE)).toMatchObject({ housekeeper: own, members: [high] })
  expect(manor().HallDotList![LOUNGE]).toBe(false)
})

test('news of the manor can come in the frame before a window opens for the first time', async () => {
  const man = ManorHallBonusUpMan.getIns()
  man.open(LOUNGE)
  // Waits for the assets only, not for a frame. The manager then counts as opened while its view
  // is still null, which is the moment the message below has to hit.
  await bundles.settled()
  expect([man.opened, man.openView]).toEqual([true, null])
  Game.msg.sendCli(MsgCliManor.ManorConditions)
  await client.settle()
  expect([man.ui!.id, client.errors]).toEqual([LOUNGE, []])
  man.close()
})

test('what lies in the warehouse is got from the map, wherever the player asks for it', async () => {
  await client.open(ManorRestaurantMan.getIns(), RESTAURANT)
  const view = await client.open(ManorHallBonusUpMan.getIns(), RESTAURANT)
  expect(view.tabList[view.tab.selectIndex]).toBe(RESTAURANT)
  client.tap(view.btnGet)
  await client.settle()
  // The map stays, while the building's window and the bonus window on top of it are both closed.
  const windows = [Game.play.manor, ManorRestaurantMan.getIns(), ManorHallBonusUpMan.getIns()]
  expect(windows.map(({ opened }) => opened)).toEqual([true, false, false])
})

test('a day fills the warehouse, up to its limit', async () => {
  await client.gm('days 1')
  const before = manor().getCapitalNum()
  const map = await client.open(Game.play.manor)
  // Buildings are indexed by their id counted from 101, so the warehouse, 113, is at index 12.
  client.tap(map.buildings[WAREHOUSE - LOUNGE]!)
  await client.settle()
  const view = ManorWareHouseHangRwdMan.getIns().ui!
  const minutes = manor().getHangUpTime()
  expect(view.labTime.string).toBe(`${String(minutes / 60).padStart(2, '0')}:00:00`)
  const { level } = manor().data
  // The yield of a minute is rounded down before it is multiplied. At level 2 it is 28 * 1.04 =
  // 29.12, thus 29 a minute.
  expect(manor().getCapitalNum() - before).toBe(minutes * Math.floor((20 + 4 * level) * (1 + 0.02 * level)))
  expect(map.clock.node.active).toBe(true)
})

test('a name plate opens its own building, also where it hangs over the next one', async () => {
  ManorWareHouseHangRwdMan.getIns().close()
  const opened: Record<string, string> = {}
  const map = await client.open(Game.play.manor)
  for (const { label, plate } of map.buildings.filter(({ node }) => node.active)) {
    // The warehouse's plate shows itself by a request rather than by a window, so the requests
    // sent so far are counted before each tap.
    const collected = client.sent(MsgSrvManor.ManorWareHouseRewardReq).length
    client.tap(plate)
    await client.settle()
    // What was opened last stands at the end of the list; for the institute that is the toast.
    const { prefabName } = UIMan.doOpenList.at(-1)!
    opened[label.string] =
      client.sent(MsgSrvManor.ManorWareHouseRewardReq).length > collected ? 'collected' : prefabName
    await client.open(Game.play.manor)
  }
  expect(opened).toEqual({
    会客厅: 'manor/lounge/ManorLounge',
    瞭望塔: 'manor/tower/ManorTower',
    餐厅: 'manor/restaurant/ManorRestaurant',
    茶楼: 'manor/teahouse/ManorTeahouse',
    农场: 'manor/farm/ManorFarm',
    果园: 'manor/ranch/ManorRanch',
    // The manor is too small for it: a toast says so.
    研究院: 'notice/Toast',
    庄园大厅: 'manor/hall/ManorHall',
    排行榜: 'rank/RankManor',
    仓库: 'collected',
  })
})

test('the last level offers no further one', async () => {
  // Written on the server only. The client learns of it by connecting again.
  client.server.world.enrol('坊主').role.manor.level = 30
  await client.connect('坊主')
  const hall = await client.open(ManorHallMan.getIns())
  expect([hall.cost.node.active, hall.btnLevelUp.active, hall.full.active]).toEqual([false, false, true])
  const view = await client.open(ManorHallLevelUpMan.getIns())
  expect([view.cost.node.active, view.btnUp.active, view.full.active]).toEqual([false, false, true])
})
