/*
 * Plays the heroes' rooms on both sides at once: a client taps through the windows, while the
 * tests read and change the server's role directly. The tests form one story and must run in
 * order, since later ones rely on who lives where, on the furniture placed and on the floors built
 * before. The helpers bring a room into view, tap and settle, or choose a tenant; the client, the
 * role and the open window are shared by all of them.
 */
import { afterAll, beforeAll, expect, test, vi } from 'vitest'
import { input, type Node, ScrollView } from '#engine'
import { MsgCliHeroRoom, MsgSrvHeroRoom } from '#game/base/msg/MsgDef'
import { AttrTool } from '#game/base/util/tool/AttrTool'
import { HeroTool } from '#game/base/util/tool/HeroTool'
import { Game } from '#game/Game'
import { FurAttrMan } from '#game/play/heroRoom/FurAttr/FurAttrMan'
import type { FurCell } from '#game/play/heroRoom/FurBag/FurCell'
import { FurStrengthenMan } from '#game/play/heroRoom/FurStrengthen/FurStrengthenMan'
import type { HeroRoomView } from '#game/play/heroRoom/HeroRoomView'
import type { RoomCell } from '#game/play/heroRoom/RoomCell'
import { HeroRoomTool } from '#game/play/heroRoom/roomTool/HeroRoomTool'
import { RemindMan } from '#game/play/heroRoom/selectTenants/RemindMan'
import { SelectTenantsMan } from '#game/play/heroRoom/selectTenants/SelectTenantsMan'
import { heroes } from '../../content/cast'
import { bonusesOf } from '../../content/furniture'
import { heroTid } from '../../content/stars'
import type { Role } from '../../server/feature'
import { remove } from '../../server/goods/bag'
import { fightAttrs, powerOfHero } from '../../server/strength'
import { runGM } from '../../tools/gm'
import { startClient, type TestClient } from '../client'

/**
 * Taken from the content instead of being written down, so the tests hold as long as three heroes
 * are born with four stars.
 */
const tenants = heroes.filter(({ bornStar }) => bornStar === 4).slice(0, 3)
const [first, second, third] = tenants.map(member => heroTid(member, 13)) as [number, number, number]
const PLANKS = 100121

let client: TestClient
let role: Role
let window: HeroRoomView
beforeAll(async () => {
  vi.spyOn(console, 'log').mockImplementation(() => {})
  client = await startClient()
  // The role is enrolled and given its goods before the client connects, so the client finds
  // everything there from the start.
  role = client.server.world.enrol('坊主').role
  const gifts = [...[first, second, third].map(tid => `1 ${tid} 1`), '13 6001 1', '13 6002 1', `3 ${PLANKS} 100`]
  for (const gift of ['level 30', ...gifts.map(gift => `item ${gift}`)]) runGM(client.server, role, gift)
  // Made for the first tenant.
  const { camp, job } = tenants[0]!
  // With the camp and the job of the first tenant on the pieces, both kinds of bonus count for
  // that hero, and the strength test can add them up.
  for (const piece of role.items.filter(({ type }) => type === 13)) Object.assign(piece, { camp, job })
  await client.connect()
  window = await client.open(Game.play.heroRoom)
})
afterAll(() => client.stop())

const heroOf = (tid: number) => Game.data.bag.hero.list.find(hero => hero.tid === tid)!
/**
 * Rows without a floor are in the list too, so a room's number is not its place in the list. An
 * unknown number gives -1.
 */
const index = (no: number) => window.roomList.datas.findIndex(row => 'floor' in row && row.floor.no === no)
const toast = () => client.toasts().at(-1)

async function room(no: number): Promise<RoomCell> {
  // Brings the row into view and settles before asking for its cell; the cast below does not check
  // that there is one.
  window.roomList.scrollTo(index(no))
  await client.settle()
  return window.roomList.getCell(index(no)) as RoomCell
}

async function tap(node: Node): Promise<void> {
  client.tap(node)
  await client.settle()
}

/** Opens the list of tenants for a room and touches a hero in it. */
async function choose(no: number, tid: number) {
  await tap((await room(no)).heroPos)
  const { ui } = SelectTenantsMan.getIns()
  // The place is looked up among the data and then used for the cell, so the hero must be offered
  // in the list.
  const place = ui!.list.datas.findIndex(({ hero }) => hero.tid === tid)
  await tap(ui!.list.getCell(place)!.node)
  return ui!
}

test('heroes move in by touch, and change rooms only when the player says yes', async () => {
  await tap((await choose(1, first)).yesBtn)
  await tap((await choose(2, second)).yesBtn)
  // The third hero never moves in, and a hero without a room has an empty text.
  expect([first, second, third].map(tid => HeroRoomTool.getFloorStr(heroOf(tid)))).toEqual(['1号楼1层', '1号楼2层', ''])
  // A refused question leaves nobody chosen.
  const chooser = await choose(1, second)
  await tap(RemindMan.getIns().ui!.noBtn)
  await tap(chooser.yesBtn)
  // Still the two requests of the first moves: after the refusal, the yes button of the chooser
  // has nobody to send.
  expect(client.sent(MsgSrvHeroRoom.InHeroReq).length).toBe(2)
  await choose(1, second)
  await tap(RemindMan.getIns().ui!.yesBtn)
  expect([RemindMan.getIns().opened, SelectTenantsMan.getIns().opened]).toEqual([false, false])
  // Moving the second hero into the first room does not drive the first one out: the two change
  // places.
  expect([first, second].map(tid => HeroRoomTool.getFloorStr(heroOf(tid)))).toEqual(['1号楼2层', '1号楼1层'])
  expect((await room(2)).labName.string).toContain('的房间')
})

test('a hero is as much stronger as its furniture promises, in windows and in fights', async () => {
  const hero = heroOf(first)
  const record = role.heroes.find(({ uid }) => uid === hero.uid)!
  const team = { grids: [{ uid: hero.uid!, pos: 1 }] } as Parameters<typeof fightAttrs>[1]
  // The same hero's attributes, reckoned in three ways: by the client for its windows, by the
  // server for the hero's power, and by the server for a fight. They must grow alike.
  const strength = () => [
    HeroTool.getAttrCP(hero).attr,
    powerOfHero(role, record).attr,
    fightAttrs(role, team).get(hero.uid!)!,
  ]
  // Compares the present strength with an earlier one, attribute by attribute, for each of the
  // three ways. One that was missing before counts as 0, and those that did not change are left
  // out, so the result can be compared directly with the promised bonuses.
  const gained = (before: ReturnType<typeof strength>) =>
    strength().map((attr, way) =>
      Object.fromEntries(
        Object.keys(attr).flatMap(type => {
          // Rounding removes the small remainders of floating-point arithmetic.
          const more = Math.round(attr[Number(type)]! - (before[way]![Number(type)] ?? 0))
          return more ? [[type, more]] : []
        }),
      ),
    )
  // Spread into an object of its own, because the merge below adds the job bonuses to it in place.
  const promised = { ...AttrTool.splitStr2Dic(bonusesOf(6001).campAttrStr) }
  AttrTool.mergeStr2Dic(promised, bonusesOf(6001).jobAttrStr)

  const before = strength()
  const place = (await room(2)).places[0]!
  // A long press begins to furnish, a short one does nothing.
  await tap(place.node)
  expect(window.bag.node.active).toBe(false)
  const { x, y, width, height } = place.node.worldBox()
  // Pressed by hand instead of through tap(), since the finger has to stay down while the frames
  // pass.
  input.down(0, { x: x + width / 2, y: y + height / 2 })
  client.frames(1100)
  input.up(0, { x: x + width / 2, y: y + height / 2 })
  await client.settle()
  // Two pieces are owned, but only one is offered for this place, so the list is empty once it has
  // been put there.
  expect([window.bag.node.active, window.bag.FurList.datas.length]).toEqual([true, 1])
  await tap((window.bag.FurList.getCell(0) as FurCell).btnPut)
  expect([window.bag.placed.active, window.bag.FurList.datas.length]).toEqual([true, 0])
  expect(gained(before)).toEqual([promised, promised, promised])

  await tap(window.bag.btnUp)
  const strengthen = FurStrengthenMan.getIns().ui!
  expect(strengthen.labRaise.map(({ string }) => string)).toEqual(['+0', '+10'])
  await tap(strengthen.btnPick.node)
  await tap(strengthen.btnUp.node)
  expect(strengthen.labLevel.map(({ string }) => string)).toEqual(['+1', '+2'])
  FurStrengthenMan.getIns().close()
  // One level adds a tenth, rounded down for each attribute: a bonus of 25 becomes 27, not 27.5.
  // The comparison is still with the strength before any furniture, so the whole raised bonus is
  // expected.
  const raised = Object.fromEntries(Object.entries(promised).map(([type, value]) => [type, Math.floor(value * 1.1)]))
  expect(gained(before)).toEqual([raised, raised, raised])
  await tap(window.FurXQBtn)
  expect(FurAttrMan.getIns().ui!.strengthenList.datas.length).toBe(2)
  FurAttrMan.getIns().close()

  await tap(window.OneKeyDecBtn)
  // The single tap has filled the second place as well. The floors are counted from 0 here, so
  // floors[1] is the room on the second floor.
  expect(Object.keys(role.housing.buildings[0]!.floors[1]!.furs!)).toEqual(['1', '2'])
  await tap(window.bag.btnTake)
  // The piece taken down returns to the bag with the level it was raised to, while the other one
  // stays in the room.
  expect(Game.data.bag.furniture.list.map(({ tid, level }) => [tid, level])).toEqual([[6001, 1]])
  // Whoever lives elsewhere gains nothing.
  expect(powerOfHero(role, role.heroes.find(({ tid }) => tid === second)!).attr).toEqual(
    HeroTool.getAttrCP(heroOf(second)).attr,
  )
})

test('the shelf hides no place of the lowest room', async () => {
  Game.msg.sendCli(MsgCliHeroRoom.heroRoomEvent, { eventId: 1, body: { floor: 1 } })
  await client.settle()
  const { places } = window.roomList.getCell(index(1)) as RoomCell
  const shelf = window.bag.node.worldBox()
  // y grows upwards, so the lowest edge of all the places has to lie above the top of the shelf.
  expect(Math.min(...places.map(({ node }) => node.worldBox().y))).toBeGreaterThan(shelf.y + shelf.height)
})

test('the house grows with its owner; another building is told of, not shown', async () => {
  await tap(window.DecRoomBtn)
  const extend = async () => {
    // The button for building sits in the first row, which may have been scrolled out of view.
    window.roomList.scrollTo(0)
    await client.settle()
    await tap((window.roomList.getCell(0) as RoomCell).extensionBtn)
  }
  for (const floors of [3, 4, 5]) {
    // The list has two rows more than there are floors, and the newest floor comes right after the
    // first row: with 3 floors there are 5 rows, and floor 3 is at index 1.
    await extend()
    expect([window.roomList.datas.length, index(floors)]).toEqual([floors + 2, 1])
  }
  await extend()
  expect(toast()).toContain('每升10级')
  await tap(window.tab.cells[1]!.node)
  // The tab goes back to the first building when the second one is still locked.
  expect([toast(), window.tab.selectIndex]).toEqual(['大楼暂未解锁！', 0])
  role.player.level = 45
  await extend()
  // The sixth room starts the second building. The list still shows the first, so it keeps its 7
  // rows, and only the message tells of the new floor.
  expect([window.roomList.datas.length, toast()]).toEqual([7, '2号楼1层盖好了'])
  await tap(window.tab.cells[1]!.node)
  // One floor and the two other rows make 3.
  expect([window.tab.selectIndex, window.roomList.datas.length]).toEqual([1, 3])
  role.player.level = 200
  const { extensionBtn } = window.roomList.getCell(0) as RoomCell
  // Nine taps take the house from 6 rooms to 15, where the button disappears.
  for (let rooms = 6; rooms < 15; rooms++) {
    expect(extensionBtn.active).toBe(true)
    await tap(extensionBtn)
  }
  expect(extensionBtn.active).toBe(false)
})

test('with the roof at the upper edge no room is chosen, and the way back leads to where the player came from', async () => {
  window.roomList.getComponent(ScrollView)!.scrollToOffset({ x: 0, y: 0 })
  await tap(window.DecRoomBtn)
  await tap(window.FurXQBtn)
  expect(toast()).toBe('此房间暂无英雄入住！')
  await tap(window.close)
  expect([Game.play.heroRoom.opened, Game.play.city.opened]).toEqual([false, true])
  // Opened from a hero, the window shows the building where that hero lives, and closing it leads
  // back to the heroes instead of the city.
  window = await client.open(Game.play.heroRoom, { source: 'hero', heroData: heroOf(first) })
  expect(window.tab.selectIndex).toBe(0)
  await tap(window.close)
  expect(Game.play.hero.opened).toBe(true)
})

test('news before the first look at the houses mean nothing; a hero who leaves or falls frees its room', async () => {
  const { furData } = Game.data
  const known = furData.RoomData
  // Without room data the news must neither fail nor create any, and a hero's floor is then an
  // empty text.
  furData.RoomData = undefined
  furData.Unlock({ buildingNo: 1, floor: 3 })
  furData.check({ livein: { buildingNo: 1, no: 1, heroUid: 'x' } })
  expect([furData.RoomData, HeroRoomTool.getFloorStr(heroOf(first))]).toEqual([undefined, ''])
  // The same object is put back, as the checks below need the real tenants.
  furData.RoomData = known
  remove(client.server.world.playerOf(role)!, [heroOf(second).uid!])
  // The hero was removed on the server directly; the command starts an exchange through which the
  // client hears of it.
  await client.gm('item 0 0 1')
  // The first room is free again, while the first hero keeps the second one.
  expect(furData.floors.map(({ heroUid }) => heroUid).slice(0, 2)).toEqual([null, heroOf(first).uid])
  // Stars can be taken back.
  role.heroes.find(({ tid }) => tid === first)!.tid -= 8
  await client.gm('item 0 0 1')
  // The hero still exists, but with the lowered tid it no longer holds its room on the second
  // floor.
  expect(furData.floors[1]!.heroUid).toBeNull()
})
