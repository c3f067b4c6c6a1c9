/*
 * Follows the teahouse's missions from the closed door to the rewards, and checks the rules for
 * picking a party. Most tests share one client and one account, whose teahouse the first test
 * opens; the later ones then read its state from the client's data. Where a test needs a certain
 * offer or ticket count, it sets the server's role and the client's data to the same value. The
 * tests of the party and of the mission groups call the code directly and need no server.
 */
import { afterAll, beforeAll, expect, test } from 'vitest'
import { MsgSrvManor } from '#game/base/msg/MsgDef'
import { levelConditions } from '#game/base/rules/missions'
import { TplType } from '#game/base/tpl/TplType'
import { Handler } from '#game/base/util/Handler'
import { Game } from '#game/modules'
import type { ManorTeahouseCell } from '#game/play/manor/teahouse/ManorTeahouseCell'
import { ManorTeahouseLvMan } from '#game/play/manor/teahouse/ManorTeahouseLvMan'
import { nextGroup } from '#game/play/manor/teahouse/ManorTeahouseLvView'
import { ManorTeahouseMan } from '#game/play/manor/teahouse/ManorTeahouseMan'
import { ManorTeahouseTaskMan } from '#game/play/manor/teahouse/ManorTeahouseTaskMan'
import { Party } from '#game/play/manor/teahouse/Party'
import { MsgBoxMan } from '#game/play/notice/MsgBoxMan'
import { globalOf, rowsOf } from '../../server/rows'
import { startClient, type TestClient } from '../client'

const HOUR = 3600000
const FIRE = rowsOf(TplType.Hero).find(({ camp, star }) => camp === 2 && star === 5)!.id
let client: TestClient
const state = () => Game.data.manorData.ManorTeahouseData!

beforeAll(async () => {
  client = await startClient()
  await client.connect('坊主', 'level 60', 'stage 30', 'item 0 9 200000', 'item 0 10 3000')
})
afterAll(() => client.stop())

test('the door says why it is closed', async () => {
  const man = ManorTeahouseMan.getIns()
  man.open()
  // Only the client believes in this level, which is enough to get from the first refusal to the
  // second. The server still goes by its own, so the level-ups are requested for real below.
  Game.data.manorData.data.level = 2
  man.open()
  expect(client.toasts().slice(-2)).toEqual(['庄园2级开放', '功能未激活'])
  for (const _ of [1, 2]) Game.msg.sendSrv(MsgSrvManor.ManorLvUpReq)
  Game.msg.sendSrv(MsgSrvManor.ManorOpenReq, { buildingId: 104 })
  await client.settle()
  expect(state().offered.length).toBe(6)
})

test('heroes are sent, come back also out of sight, and bring what was promised', async () => {
  const role = client.server.world.roles.get(Game.data.login.roleId!)!
  // An hour, for somebody of the fire.
  await client.gm(`item 1 ${FIRE} 1`)
  // Both ends get the same single mission, so that the server accepts what the client shows in its
  // first cell.
  role.teahouse.offer = [1003]
  state().updateTeaHouseTask({ tasks: [1003] })
  const view = await client.open(ManorTeahouseMan.getIns())
  const cell = () => view.list.cells.get(0) as ManorTeahouseCell
  client.tap(cell().btnSend)
  await client.settle()
  const dispatch = ManorTeahouseTaskMan.getIns().ui!
  expect(dispatch.list.datas.map(({ item }) => item.tid)).toContain(FIRE)
  client.tap(dispatch.btnAll)
  client.tap(dispatch.btnYes)
  await client.settle()
  client.frames(1500)
  expect([ManorTeahouseTaskMan.getIns().opened, cell().countdown.active, view.mask.active]).toEqual([
    false,
    true,
    false,
  ])
  // A little of the hour has already gone by, so the countdown starts with 59 minutes.
  expect(cell().titleTip.string).toMatch(/^00:59/)
  // The clock jumps, and the frames after it give the open window the chance to notice that the
  // time is up.
  client.now += HOUR
  client.frames(1100)
  expect([cell().btnReceive.active, state().isTeaHouseReceive()]).toEqual([true, true])
  client.tap(view.btnReceive)
  await client.settle()
  // A ticket that comes while the window is open is the next to be used.
  role.teahouse.free = false
  state().updateTeaHouseResetNumber({ freeRefresh: false, refreshTimes: 0 })
  expect(view.costFree.node.active).toBe(true)
  // The table holds the ticket with colons between its parts, the gm command wants blanks: "1:2:3"
  // would become "item 1 2 3".
  await client.gm(`item ${globalOf(80001).replaceAll(':', ' ')}`)
  expect([view.costFree.node.active, view.ticket.labNum.string]).toEqual([false, '1'])
  expect([state().accepted, view.no.active, state().limits!.id]).toEqual([[], true, 2])
})

test('idle rewards wait while their news would overflow, unless the player takes them all the same', async () => {
  // Gives news first, then asks for the rewards. The result is 1 if the handler ran at once, and 0
  // if the question holds it back.
  const warned = async (news: number) => {
    await client.gm(`item 0 10 ${news}`)
    let collected = 0
    state().getRewards(Game.data.server.nowTime, new Handler(() => void collected++))
    await client.settle()
    return collected
  }
  expect(await warned(0)).toBe(1)
  expect(await warned(5000)).toBe(0)
  const box = MsgBoxMan.getIns()
  expect(box.opened).toBe(true)
  client.tap(box.ui!.no)
  await client.settle()
})

test('one key picks somebody of each camp and one with the star, and no more than may go', () => {
  // Just what a party looks at. The protoId follows the uid, so heroes differ unless a test gives
  // them the same one.
  const hero = (uid: string, camp: number, star: number, protoId = Number(uid)) =>
    ({ uid, level: 1, tpl: { camp, star, protoId } }) as unknown as Parameters<Party['add']>[0]
  // Returns whether the party fulfils the mission, and the uids in the order in which they were
  // picked.
  const fill = (mission: { camp: string; star: number; max: number }, ...heroes: ReturnType<typeof hero>[]) => {
    const party = new Party(mission as Party['mission'])
    return [party.fill(heroes), party.heroes.map(({ uid }) => uid).join()]
  }
  const both = { camp: '1#3', star: 5, max: 3 }
  // Hero 3 serves for camp 1 and for the star at once, hero 2 for camp 3, and hero 1 can stay at
  // home.
  expect(fill(both, hero('1', 1, 3), hero('2', 3, 4), hero('3', 1, 5))).toEqual([true, '3,2'])
  // Nobody is of camp 3. The party still takes hero 1 for camp 1 and hero 3 for the star, but it
  // is not enough.
  expect(fill(both, hero('1', 1, 3), hero('2', 2, 4), hero('3', 2, 5))).toEqual([false, '1,3'])
  // With two places both camps are served first, and none is left for the five stars.
  expect(fill({ ...both, max: 2 }, hero('1', 1, 3), hero('2', 3, 4), hero('3', 2, 5))).toEqual([false, '1,2'])
  const party = new Party(both as Party['mission'])
  // Null means that the hero was taken; otherwise the reason comes back. The uids differ here, but
  // the protoId is the same.
  expect([hero('1', 1, 5), hero('2', 1, 6, 1)].map(one => party.add(one))).toEqual([null, '不能使用同一个食灵'])
})

test('the next group of missions is known until all of them are told', () => {
  expect([1, 5, 12].map(level => nextGroup(level)?.lv)).toEqual([2, 8, undefined])
})

test('a level that a privilege adds asks for nothing: the window shows what the earned one asks', async () => {
  const { data } = state()
  // Level 11 is the one shown, level 1 the one earned. The conditions have to come from level 1.
  Object.assign(data as object, { informationLevel: 11, condition: { completedTasks: {}, level: 1 } })
  const view = await client.open(ManorTeahouseLvMan.getIns(), 104)
  const [first] = levelConditions(Game.tpl, 1)
  expect([view.lv.string, view.conditions[0]!.num.string]).toEqual(['情报等级Lv.11', `0/${first!.count}`])
})
