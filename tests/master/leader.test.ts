/*
 * Walks through the leader's screen and its pages, from the road to hallows, halos and vehicles,
 * with one client against a test server. The tests share one account and run in order, so levels,
 * goods and vehicles carry over, while the windows are closed before each of them. States that
 * would take long to reach are written into the server's role or given by gm commands; the steps
 * under test are taps, jumps or requests. Results are read from the open pages, the client's data
 * and the requests it has sent.
 */
import { afterAll, beforeAll, beforeEach, expect, test } from 'vitest'
import { type Component, input } from '#engine'
import { MsgSrvMasterLu, MsgSrvPlayer } from '#game/base/msg/MsgDef'
import { TplType } from '#game/base/tpl/TplType'
import { UIMan } from '#game/base/ui/UIMan'
import { DotType } from '#game/base/util/def/DotType'
import { FuncId } from '#game/base/util/def/FuncId'
import { ItemType } from '#game/base/util/def/Type'
import { DotTool } from '#game/base/util/tool/DotTool'
import { Game } from '#game/modules'
import { GetWayMan } from '#game/play/bag/getWay/GetWayMan'
import { GameAction } from '#game/play/common/GameAction'
import { GuideTool } from '#game/play/guide/GuideTool'
import { MasterAttrUpgradeMan } from '#game/play/master/attr/MasterAttrUpgradeMan'
import { MasterAttrView } from '#game/play/master/attr/MasterAttrView'
import { MasterActiveHallowMan } from '#game/play/master/hallow/MasterActiveHallowMan'
import { MasterHallowView } from '#game/play/master/hallow/MasterHallowView'
import { MasterActiveHaloMan } from '#game/play/master/halo/MasterActiveHaloMan'
import { MasterHaloUpgradeMan } from '#game/play/master/halo/MasterHaloUpgradeMan'
import { MasterHaloUpMan } from '#game/play/master/halo/MasterHaloUpMan'
import { MasterHaloView } from '#game/play/master/halo/MasterHaloView'
import { MasterLevelUpMan } from '#game/play/master/MasterLevelUpMan'
import { unlocksBetween } from '#game/play/master/MasterLevelUpView'
import { MasterVehicleBagView } from '#game/play/master/vehicle/MasterVehicleBagView'
import { MasterVehicleFilterMan } from '#game/play/master/vehicle/MasterVehicleFilterMan'
import { MasterVehicleForgeView } from '#game/play/master/vehicle/MasterVehicleForgeView'
import { MasterVehicleSplitOrBackMan } from '#game/play/master/vehicle/MasterVehicleSplitOrBackMan'
import { MasterVehicleUpgradeMan } from '#game/play/master/vehicle/MasterVehicleUpgradeMan'
import { MasterVehicleView } from '#game/play/master/vehicle/MasterVehicleView'
import { VehicleTipMan } from '#game/play/master/vehicle/VehicleTipMan'
import { MsgBoxMan } from '#game/play/notice/MsgBoxMan'
import { RewardMan } from '#game/play/notice/RewardMan'
import { propIds } from '../../content/goods'
import { guides } from '../../content/guides'
import { rowsOf } from '../../server/rows'
import { startClient, type TestClient } from '../client'

let client: TestClient
const NAME = '坊主'

beforeAll(async () => {
  client = await startClient()
  const props = [propIds.oldAsh, propIds.wheelNut, propIds.flame].map(tid => `item 3 ${tid} 200`)
  await client.connect(NAME, 'stage 30', 'level 20', 'item 0 0 1000000', 'item 3 100064 1', ...props)
})
afterAll(() => client.stop())
beforeEach(async () => {
  const { topBar, bottomBar } = Game.play
  const bars: unknown[] = [topBar, bottomBar]
  // Runs over a copy, because closing a window changes the list. Both bars stay open, as the tests
  // steer by them.
  for (const man of [...UIMan.doOpenList]) if (!bars.includes(man)) man.close()
  await client.settle()
})

/** A page or a part of the leader's screen. */
function part<T extends Component>(type: new () => T): T {
  let found: T | null = null
  // The first component found is kept. With none of the type in the tree the result is null in
  // spite of its type, so the leader's screen and the right page have to be open.
  Game.play.master.ui!.node.walk(node => {
    found ??= node.getComponent(type)
  })
  return found!
}

/**
 * Fetched at each use, since the screen's view exists only while it is open and may be another one
 * the next time.
 */
const tab = () => Game.play.master.ui!.tab
const role = () => client.server.world.enrol(NAME).role

test('the bottom bar and jumps lead to the pages; what is closed says why', async () => {
  await client.open(Game.play.city)
  Game.play.bottomBar.ui!.tab0.selectIndex = 2
  await client.settle()
  expect([Game.play.master.opened, tab().selectIndex]).toEqual([true, 0])
  // The jump does open the screen but finds its page closed: no tab is selected, and the toast
  // tells where to get a hallow.
  GameAction.do(1600)
  await client.settle()
  expect([tab().selectIndex, client.toasts().at(-1)]).toEqual([-1, '请前往食神之路获取圣器'])
  // The leader is there all the same.
  const { nodeRole, model } = Game.play.master.ui!
  expect([nodeRole.active, !!model.url]).toEqual([true, true])
  GameAction.do(1602)
  expect(client.toasts().at(-1)).toBe('主角等级24级开启')
  // With no tab selected after the refused jumps, the first page is chosen again before its button
  // is used.
  client.tap(tab().cells[0]!)
  client.tap(part(MasterAttrView).btnMasterLu)
  await client.settle()
  expect(Game.play.masterLu.opened).toBe(true)
})

test('a new grade is celebrated first, and then the levels that it sets free, once for all of them', async () => {
  // Level 20 is the cap of this grade, so the experience waits until the new grade lifts the cap.
  // Then it turns into several levels at once.
  role().player.exp = 10000
  await client.open(Game.play.master)
  const page = part(MasterAttrView)
  expect([page.labLevel.string, page.labCap.string]).toEqual(['20', '/20'])
  // Noted before the upgrade, to be compared with the old value in the popup.
  const power = page.labCP.string
  client.tap(page.upgradeBtn)
  await client.settle()
  const popup = MasterAttrUpgradeMan.getIns()
  expect([popup.ui!.labOldCP.string, popup.ui!.rewards.datas.length]).toEqual([power, 2])
  // Both windows are due, but the one for the levels has to wait until the one for the grade is
  // closed.
  expect([popup.opened, MasterLevelUpMan.getIns().opened]).toEqual([true, false])
  expect([popup.ui!.labNewName.string, popup.ui!.labSkill.string]).toEqual(['切配学徒', '全圣器解锁第1层 圣技。'])
  popup.close()
  await client.settle()
  const { ui } = MasterLevelUpMan.getIns()
  const level = Game.data.player.level
  expect(level).toBeGreaterThan(21)
  expect([ui!.labOldLevel.string, ui!.labNewLevel.string]).toEqual(['20级', `${level}级`])
  // One row for all levels together: a rise to 23, for instance, would give 100 + 10 * 2 = 120.
  expect(ui!.rewards.datas).toEqual([expect.objectContaining({ num: 100 + 10 * (level - 21) })])
  // Those that open now, and the next ones of all that are to come.
  expect(unlocksBetween(9, 10).map(({ tpl, isOpen }) => [tpl.level, isOpen])).toEqual([
    [10, true],
    [11, false],
  ])
})

test('the road shows a new hallow before its other rewards; holding the button refines on', async () => {
  const { road, player } = role()
  Object.assign(road, { stage: 10 })
  player.level = 40
  // The rows of level 10 give their id, the others an empty list that flatMap drops.
  const tids = rowsOf(TplType.MasterLu).flatMap(({ id, level }) => (level === 10 ? id : []))
  const claimTasks = (count: number) => {
    // Marks the first tasks of the stage as already claimed, on the server only.
    role().taskGroups[FuncId.MasterLu]!.claimed = tids.slice(0, count)
  }
  claimTasks(1)
  await client.gm('level 40')
  const lu = await client.open(Game.play.masterLu)
  expect([lu.tasks.datas.length, lu.prize.btnGet.active, lu.prize.hallowNode.active]).toEqual([3, false, true])
  expect(DotTool.isShow(DotType.MasterLuEnter)).toBe(false)
  Object.assign(role().deeds, { fight: 10, dungeon: 2 })
  // Only the stage's own reward waits.
  claimTasks(3)
  // The command makes the server report, and the client then learns what was written into the
  // role. Button and red dot appear together.
  await client.gm('exp 1')
  expect([lu.prize.btnGet.active, DotTool.isShow(DotType.MasterLuEnter)]).toEqual([true, true])
  client.tap(lu.prize.btnGet)
  await client.settle()
  // One request for stage 10, and the road has moved on to stage 15 by then.
  expect(client.sent(MsgSrvMasterLu.AllPrizeReq)).toEqual([{ stageId: 10 }])
  expect([MasterActiveHallowMan.getIns().opened, Game.play.masterLu.stageId]).toEqual([true, 15])
  // The window may not be there yet, in which case there are no rewards to see.
  const rewards = () => RewardMan.getIns().ui?.list.datas.map(({ tid }) => tid) ?? []
  expect(rewards()).not.toContain(propIds.recipePage)
  MasterActiveHallowMan.getIns().close()
  await client.settle()
  expect(rewards()).toContain(propIds.recipePage)
  RewardMan.getIns().close()
  lu.emitClose()
  // Back in the city, the helper tells of the new hallow, once.
  await client.open(Game.play.master)
  Game.play.bottomBar.ui!.tab0.selectIndex = 0
  await client.settle()
  const { guide } = Game.play
  expect([guide.opened, Game.data.task.getFuncGuide()?.guideIdList]).toEqual([true, [guides.firstHallow]])
  client.tap(guide.ui!.nodeTip)
  await client.settle()
  // The tap on the tip leads on to the first place to be tapped; the server has not recorded the
  // guide as done.
  expect(role().guides).toEqual([])
  // Each step needs time to appear before its place can be tapped, and the tap has to take effect
  // before the next place exists.
  for (const place of ['d_zhujue', 'zj_shengqi']) {
    client.frames(1000)
    client.tap(GuideTool.getItem(place)!)
    await client.settle()
  }
  client.frames(1000)
  expect([tab().selectIndex, guide.ui!.spot.active]).toEqual([1, true])
  guide.ui!.skip()
  Game.play.bottomBar.ui!.tab0.selectIndex = 0

  guide.open({ group: 8 })
  await client.settle()
  // The message reports that the reward window was closed, without one having been open, and the
  // guide goes on from there.
  Game.msg.sendCli('uiManClose', { prefab: 'notice/Reward' })
  client.frames(1000)
  client.tap(guide.ui!.nodeTip)
  for (const place of ['d_zhujue', 'zj_shishenzhilu']) {
    client.frames(1000)
    client.tap(GuideTool.getItem(place)!)
    await client.settle()
  }
  // The guide has led to the road and is still open with its last tip. Only the tap on that ends
  // it.
  expect([Game.play.masterLu.opened, guide.ui!.nodeTip.active]).toEqual([true, true])
  client.tap(guide.ui!.nodeTip)
  expect(guide.opened).toBe(false)

  await client.open(Game.play.master, { type: 1 })
  const { refining, tab: hallows } = part(MasterHallowView)
  // Counts all requests since the client connected, so the numbers below add up over the holds.
  const asked = () => client.sent(MsgSrvPlayer.HallowRefiningReq).length
  const { x, y, width, height } = refining.button.node.worldBox()
  // Presses the middle of the button and lets go at the same point after the given time, as a tap
  // would be too short to repeat.
  const hold = (ms: number) => {
    input.down(0, { x: x + width / 2, y: y + height / 2 })
    client.frames(ms)
    input.up(0, { x: x + width / 2, y: y + height / 2 })
  }
  hold(500)
  expect(asked()).toBe(1)
  // The longer hold sends two more: one at the press and one by repeating, or both by repeating,
  // but never one for each frame.
  hold(1250)
  expect(asked()).toBe(3)
  await client.settle()
  // Three requests have brought the progress to 750.
  expect(refining.labProgress.string).toBe('750/1000')
  client.tap(hallows.cells[1]!)
  // A locked hallow can't be selected, so the first one stays.
  expect([hallows.selectIndex, client.toasts().at(-1)]).toEqual([0, '未解锁'])
  // Without material the repeats end, and the window of its sources opens once.
  const ash = Game.data.bag.prop.list.find(({ tid }) => tid === propIds.oldAsh)!
  // Only the client's count is emptied. It has to stop by itself, so the number of requests stays
  // at 3 although the button is held for longer than before.
  ash.num = 0
  hold(1500)
  await client.settle()
  expect([asked(), GetWayMan.getIns().opened]).toEqual([3, true])
})

test('a halo wakes, rises step by step, and is found by whoever asks for it', async () => {
  await client.open(Game.play.master, { type: 2 })
  const page = part(MasterHaloView)
  // The list's click event is sent directly, with index and data, instead of tapping the cell.
  page.list.node.emit('uiCellClick', 1, page.list.datas[1])
  expect([page.lockNode.active, page.dotUnlock.active]).toEqual([true, true])
  client.tap(page.btnUnlock)
  await client.settle()
  expect([MasterActiveHaloMan.getIns().opened, page.unlockNode.active]).toEqual([true, true])
  // Nothing would come back yet.
  expect(page.btnReborn.active).toBe(false)
  MasterActiveHaloMan.getIns().close()
  client.tap(page.btnUpgrade)
  await client.settle()
  client.tap(MasterHaloUpgradeMan.getIns().ui!.btnUpgrade)
  await client.settle()
  expect(MasterHaloUpMan.getIns().ui!.labNewLevel.string).toBe('2级')
  // The page and the upgrade window under the result window are both still open, and both have to
  // show the new level without being opened again.
  expect([page.labLevel.string, MasterHaloUpgradeMan.getIns().ui!.labNextLevel.string]).toEqual(['2级', '3级'])
  expect(page.btnReborn.active).toBe(true)
})

test('vehicles: forged from a blueprint, enhanced, raised, and taken apart after a question', async () => {
  await client.open(Game.play.master, { type: 3 })
  const page = part(MasterVehicleView)
  // Two vehicles are needed: the second is used up below to raise the first.
  for (let i = 0; i < 2; i++) {
    client.tap(page.forgeBtn)
    await client.settle()
  }
  const { list } = Game.data.bag.vehicle
  expect([list.length, page.getExpYokeL.node.active]).toEqual([2, false])
  client.tap(page.tab.cells[1]!)
  await client.settle()
  client.tap(page.upgradeBtn)
  await client.settle()
  client.tap(MasterVehicleUpgradeMan.getIns().ui!.upgradeBtn)
  await client.settle()
  // The level goes to the vehicle that is worked on; the other one stays at 0.
  expect(list.map(({ level }) => level)).toEqual([1, 0])
  MasterVehicleUpgradeMan.getIns().close()
  client.tap(page.forgeBtn)
  await client.settle()
  // Read anew, since the two have become one: the star rises to 2, and the level 1 is kept.
  const [vehicle] = Game.data.bag.vehicle.list
  expect([vehicle!.tpl.star, vehicle!.level, Game.data.bag.vehicle.list.length]).toEqual([2, 1, 1])
  // Two stars allow four levels: nothing is offered beyond.
  const enhancing = await client.open(MasterVehicleUpgradeMan.getIns(), { cellData: vehicle! })
  const offered = () => [enhancing.upgradeBtn.active, enhancing.cost.node.active]
  expect([enhancing.maxLv.string, ...offered()]).toEqual(['当前星级最多可强化到4', true, true])
  // From level 1 three steps lead to the limit of 4, where button and price disappear.
  for (let i = 0; i < 3; i++) {
    client.tap(enhancing.upgradeBtn)
    await client.settle()
  }
  expect([enhancing.labLevel.string, ...offered()]).toEqual(['4', false, false])
  MasterVehicleUpgradeMan.getIns().close()
  // The smith's leader rides it.
  expect(Game.data.position.checkVehicleInUse(vehicle!.uid!)).toBe(true)
  const tip = await client.open(VehicleTipMan.getIns(), { vehicleData: vehicle!, from: 1 })
  client.tap(tip.btnSplit)
  // Two questions come one after the other, and each has to be on the screen before its yes can be
  // tapped.
  for (let i = 0; i < 2; i++) {
    await client.settle()
    client.tap(MsgBoxMan.getIns().ui!.yes)
  }
  await client.settle()
  // The last vehicle is gone, and the page stays on its second tab with nothing to work on.
  expect([Game.data.bag.getItemList(ItemType.Vehicle), page.tab.selectIndex]).toEqual([[], 1])
})

test('what is worked on follows vehicles that leave; many leave at once, chosen and filtered', async () => {
  for (const tid of [8001, 8001, 8002, 8101]) await client.gm(`item 16 ${tid} 1`)
  await client.open(Game.play.master, { type: 3 })
  const page = part(MasterVehicleView)
  page.tab.selectIndex = 1
  const bag = part(MasterVehicleBagView)
  bag.list.node.emit('uiCellClick', 2)
  // The uid of the vehicle that the page is about to raise, or undefined if there is none.
  const target = () => page.vCostList.datas[0]?.raised?.uid
  const doomed = target()!
  const kept = Game.data.bag.vehicle.list.map(({ uid }) => uid).filter(uid => uid !== doomed)
  // Sent past the windows, so the page learns of the loss only from the server's news and has to
  // choose another vehicle.
  Game.msg.sendSrv(MsgSrvPlayer.VehicleSplitReq, { uids: [doomed] })
  await client.settle()
  expect(kept).toContain(target())

  const window = await client.open(MasterVehicleSplitOrBackMan.getIns(), { operateType: 1 })
  const tids = () => window.list.datas.map(({ itemData }) => itemData.tid)
  // Of the three that are left only one is offered here.
  expect(tids()).toEqual([8001])
  client.tap(window.btnFilter)
  await client.settle()
  const filter = MasterVehicleFilterMan.getIns().ui!
  // The filter matches nothing, so the window must neither offer a vehicle nor send a request.
  filter.stars[3]!.isChecked = true
  client.tap(filter.btnSure)
  expect(tids()).toEqual([])
  client.tap(window.btnSure)
  expect(client.toasts().at(-1)).toBe('没有选中载具')
  // Opening it again resets the filter, and the vehicle is back in the list.
  window.onOpen({ operateType: 1 })
  client.tap(window.btnAll)
  expect(window.gains.datas).toEqual([expect.objectContaining({ tid: propIds.wheelNut, num: 10 })])
  client.tap(window.btnSure)
  await client.settle()
  // The default sort compares text, which gives the right order here because the tids have the
  // same length.
  expect(Game.data.bag.vehicle.list.map(({ tid }) => tid).sort()).toEqual([8002, 8101])

  // What the smith learns by forging opens the next blueprint at once.
  const known = () => part(MasterVehicleForgeView).list.datas.map(({ lvEnough }) => lvEnough)
  // The page of blueprints is chosen first, as its list is read both before and after the forging.
  page.tab.selectIndex = 0
  expect(known()).toEqual([true, false, false])
  Game.msg.sendSrv(MsgSrvPlayer.VehicleForgeReq, { tid: 8001 })
  await client.settle()
  expect(known()).toEqual([true, true, false])
})
