/*
 * Plays the time house windows through a test client joined to a test server: a test adds heroes
 * by GM command, opens a tab, taps nodes, then compares views, bag and server role with fixed
 * numbers. One client, one role and the last opened window are shared by the whole suite, so what
 * a test leaves behind reaches the next one. beforeEach therefore closes windows and exiles
 * leftover heroes. Requests are answered asynchronously, which is why a step settles before its
 * result is read.
 */
import { afterAll, beforeAll, beforeEach, expect, test, vi } from 'vitest'
import { MsgSrvHero, MsgSrvHeroCall } from '#game/base/msg/MsgDef'
import { UIMan } from '#game/base/ui/UIMan'
import { DotType } from '#game/base/util/def/DotType'
import { HeroCallType } from '#game/base/util/def/HeroCallDef'
import { DotTool } from '#game/base/util/tool/DotTool'
import { Game } from '#game/Game'
import { GameAction } from '#game/play/common/GameAction'
import { HeroUpStarCostMan } from '#game/play/hero/upStar/HeroUpStarCostMan'
import { MsgBoxMan } from '#game/play/notice/MsgBoxMan'
import { RewardMan } from '#game/play/notice/RewardMan'
import type { AwakenView } from '#game/play/timeHouse/awaken/AwakenView'
import { QuickAwakenMan } from '#game/play/timeHouse/awaken/QuickAwakenMan'
import type { BackView } from '#game/play/timeHouse/begin/BackView'
import { GetBoxMan } from '#game/play/timeHouse/begin/GetBoxMan'
import type { RebornView } from '#game/play/timeHouse/begin/RebornView'
import type { ExileView } from '#game/play/timeHouse/exile/ExileView'
import { SeeRebornMan } from '#game/play/timeHouse/SeeRebornMan'
import type { TimeHouseView } from '#game/play/timeHouse/TimeHouseView'
import { heroes as cast } from '../../content/cast'
import { heroTid } from '../../content/stars'
import type { Role } from '../../server/feature'
import { runGM } from '../../tools/gm'
import { startClient, type TestClient } from '../client'

/**
 * The star is part of the id: tid(noodle, 4) and tid(noodle, 5) are two templates of one hero. The
 * protoId must stand in the cast, as the assertion hides a failed search.
 */
const tid = (protoId: number, star: number) => heroTid(cast.find(one => one.protoId === protoId)!, star)
/** A warrior and a mage of soil, and a fighter of fire. */
const [noodle, pickle, kebab] = [40200, 40500, 20300]

let client: TestClient
let role: Role
let window: TimeHouseView

beforeAll(async () => {
  for (const kind of ['log', 'warn'] as const) vi.spyOn(console, kind).mockImplementation(() => {})
  client = await startClient()
  role = client.server.world.enrol('坊主').role
  // An item line reads type, id, number; openWith uses the same form with type 1 for heroes.
  for (const line of ['level 30', 'item 0 0 9000000', 'item 0 1 1000', 'item 0 4 90000'])
    runGM(client.server, role, line)
  // Nobody joins the team by itself, which would hold it.
  role.selfArranged = true
  // Comes last, so that the role already has its level and goods when the client first meets it.
  await client.connect()
})
afterAll(() => client.stop())

beforeEach(async () => {
  // Walks a copy, so that a window that leaves doOpenList on closing cannot make the loop skip its
  // neighbour.
  for (const man of [...UIMan.doOpenList]) man.close()
  // Takes the uids from the client but asks the server's role about heroFight, so the fighting
  // team stays and everybody else goes.
  const exiled = Game.data.bag.hero.list
    .map(({ uid }) => uid!)
    .filter(uid => !role.heroes.find(one => one.uid === uid)?.lock?.heroFight)
  // One request carries at most 20 heroes: 45 leave as 20, 20 and 5, and an empty list sends
  // nothing.
  for (let from = 0; from < exiled.length; from += 20)
    Game.msg.sendSrv(MsgSrvHero.ExileReq, { uids: exiled.slice(from, from + 20) })
  // The reward window can open only once the exiles are answered, so it is closed after settling
  // and not with the others above.
  await client.settle()
  RewardMan.getIns().close()
})

const toast = () => client.toasts().at(-1)

/** Adds heroes and opens a tab. */
async function openWith<View>(tab: number, ...heroes: [tid: number, num: number][]): Promise<View> {
  // The heroes arrive before the window opens, so the page is built with them already in its list.
  for (const [tid, num] of heroes) await client.gm(`item 1 ${tid} ${num}`)
  window = await client.open(Game.play.timeHouse, { index: tab })
  // The cast is unchecked. The caller must pair type and index: 0 AwakenView, 1 ExileView, 2
  // RebornView, 3 BackView.
  return window.panels[tab] as View
}

async function tap(node: Parameters<TestClient['tap']>[0]): Promise<void> {
  client.tap(node)
  await client.settle()
}

const dots = () =>
  [DotType.TimeHouse_Enter, DotType.TimeHouse_Tab_Awaken, DotType.TimeHouse_OnClick, DotType.TimeHouse_Camp4].map(
    dot => (DotTool.isShow(dot) ? 1 : 0),
  )

test('jumps lead to each tab; the last one waits for somebody with six stars', async () => {
  const tabOf = async (action: number) => {
    // Closing first makes each jump choose its tab on a newly opened window, not on one that still
    // shows the tab before.
    Game.play.timeHouse.close()
    GameAction.do(action)
    await client.settle()
    return Game.play.timeHouse.ui!.tab.selectIndex
  }
  // The elements are awaited from left to right, so the toast read next belongs to 2403, which
  // falls back to tab 0 while nobody has six stars.
  expect([await tabOf(2400), await tabOf(2401), await tabOf(2402), await tabOf(2403)]).toEqual([1, 0, 2, 0])
  expect(toast()).toBe('还没有6星以上的食灵，先去升星吧')
  await client.gm(`item 1 ${tid(kebab, 6)} 1`)
  expect(await tabOf(2403)).toBe(3)
})

test('a hero awakes with the five who fit, and nobody pays twice', async () => {
  const view = await openWith<AwakenView>(0, [tid(noodle, 4), 3], [tid(pickle, 4), 3])
  expect(dots()).toEqual([1, 1, 1, 1])
  const entry = () => view.list.datas[0]!
  // Six are needed, the hero and five helpers: one noodle awakes, two noodles and three pickles
  // pay for it.
  expect([entry().tpl.id, entry().haveNum, entry().needNum]).toEqual([tid(noodle, 5), 6, 6])
  await tap(view.list.getCell(0)!)
  // The hero itself and the two other noodles are filled in, but the third slot waits at 0 for the
  // player's choice. That is why the next tap ends in the toast about four-star material.
  expect(view.heroCostCells.map(({ data }) => data.selectedNum)).toEqual([1, 2, 0, undefined])
  await tap(view.awakenBtn)
  expect(toast()).toBe('缺少4星升星材料')
  await tap(view.quxiao)
  await tap(view.oneKeyAwaken)
  const plans = QuickAwakenMan.getIns().ui!
  // Each of the three noodles could awake, yet six heroes pay for one awakening only. A second
  // plan would spend somebody twice.
  expect(plans.list.datas.length).toBe(1)
  await tap(plans.yesBtn)
  expect(Game.data.bag.hero.list.map(hero => hero.tid)).toContain(tid(noodle, 5))
  expect(Game.data.bag.getNum(1, tid(pickle, 4))).toBe(0)
  expect(dots()).toEqual([0, 0, 0, 0])
})

test('the door fills up to its limit with plain heroes, spares the locked, and asks before a precious one leaves', async () => {
  const view = await openWith<ExileView>(1, [tid(kebab, 3), 25], [tid(noodle, 5), 1])
  await tap(view.putput)
  // Of 25 three-star kebabs only 20 fit. The five-star noodle is not picked by this button and has
  // to be chosen by hand below.
  expect(view.wenzi.string).toBe('已放入20/20')
  await tap(view.putput)
  expect(toast()).toBe('每次最多可放逐20个食灵')
  const souls = () => Game.data.bag.getNum(0, 19)
  const before = souls()
  await tap(view.put)
  // Twenty exiles bring 200, ten for each, and the counter starts again at 0.
  expect([souls() - before, view.wenzi.string]).toEqual([200, '已放入0/20'])
  RewardMan.getIns().close()
  const precious = view.list.datas.findIndex(({ it }) => it.tpl.star === 5)
  await tap(view.list.getCell(precious)!)
  // The filter changes what is listed, not what is chosen: the counter stays at 1, and the noodle
  // still leaves on the next put.
  window.heroFilter.tabCamp.selectIndex = 2
  expect([view.list.datas.every(({ it }) => it.tpl.camp === 2), view.wenzi.string]).toEqual([true, '已放入1/20'])
  await tap(view.put)
  const { yes } = MsgBoxMan.getIns().ui!
  // The button opens disabled, so frames must run before a tap on it counts.
  expect(yes.disabled).toBe(true)
  client.frames(3100)
  await tap(yes)
  expect(Game.data.bag.getNum(1, tid(noodle, 5))).toBe(0)
})

test('summons send the plainest away at once while the player wants it so', async () => {
  const view = await openWith<ExileView>(1)
  await tap(view.automatic)
  expect(Game.data.TimeHouseData.autoResolve).toBe(true)
  const count = () => Game.data.bag.hero.list.filter(({ tpl }) => tpl.star <= 3).length
  const before = count()
  await client.gm('item 3 100010 20')
  Game.msg.sendSrv(MsgSrvHeroCall.CallReq, { type: HeroCallType.Super10 })
  await client.settle()
  // An unchanged count means that whoever was summoned with three stars or fewer has already gone
  // again when the answer is in.
  expect(count()).toBe(before)
  // Switches the setting back, since the role is shared and would carry it into the following
  // tests.
  await tap(view.automatic)
})

test('a hero is reborn free at first, then at a price that rises within the day', async () => {
  const view = await openWith<RebornView>(2, [tid(kebab, 3), 4])
  // The server's own objects, newest last, so the final check can read their levels without asking
  // the client.
  const young = role.heroes.filter(hero => hero.tid === tid(kebab, 3)).slice(-4)
  for (const { uid } of young) for (let i = 0; i < 3; i++) Game.msg.sendSrv(MsgSrvHero.LevelUpReq, { uid })
  await client.settle()
  // Builds the list anew, because the page was opened while the four were still untrained.
  view.onOpen()
  const rebirth = async () => {
    const index = view.list.datas.findIndex(({ it, lock }) => !lock && it.tid === tid(kebab, 3))
    await tap(view.list.getCell(index)!)
    await tap(view.resetBtn)
    const { cost, textNode, RebornBtn } = SeeRebornMan.getIns().ui!
    // A visible textNode stands for a free rebirth; the number in cost counts only when that text
    // is hidden.
    const price = textNode.active ? 0 : cost.needNum
    await tap(RebornBtn)
    RewardMan.getIns().close()
    await client.settle()
    return price
  }
  expect(await rebirth()).toBe(0)
  // One rebirth has already been used, yet the cost is still hidden: being free depends on the
  // days, not on a single use.
  SeeRebornMan.getIns().open({ it: Game.data.bag.hero.getItem(young[1]!.uid)! })
  await client.settle()
  const { cost } = SeeRebornMan.getIns().ui!
  expect(cost.node.active).toBe(false)
  await client.gm('days 8')
  // The price changes before the player's eyes.
  expect([cost.node.active, cost.needNum]).toEqual([true, 50])
  SeeRebornMan.getIns().close()
  // The price doubles with each rebirth of the same day. Together with the free one these three
  // use up all four heroes, so every level is back at 1.
  expect([await rebirth(), await rebirth(), await rebirth()]).toEqual([50, 100, 200])
  expect(young.map(({ level }) => level)).toEqual([1, 1, 1, 1])
  // The last rebirth has cleared the choice, so the button can only ask for a hero.
  await tap(view.resetBtn)
  expect(toast()).toBe('请先选择食灵哦!')
})

test('a roll-back frees the hero from all that holds it, and shows it with five stars', async () => {
  const view = await openWith<BackView>(3, [tid(kebab, 7), 1])
  const hero = role.heroes.find(one => one.tid === tid(kebab, 7))!
  Game.msg.sendSrv(MsgSrvHero.LockChangeReq, { uid: hero.uid })
  await client.settle()
  const index = view.list.datas.findIndex(({ it }) => it.uid === hero.uid)
  await tap(view.list.getCell(index)!)
  await tap(view.backBtn)
  const box = GetBoxMan.getIns().ui!
  expect(box.lockText.string).toContain('手动锁定')
  await tap(box.backBtn)
  // The uid survives the roll-back while the tid changes from seven stars to five, so the hero is
  // looked up again by uid.
  const shown = Game.data.bag.hero.getItem(hero.uid)!
  expect([shown.tid, shown.tpl.star, shown.lock?.manual, view.list.datas.some(({ it }) => it === shown)]).toEqual([
    tid(kebab, 5),
    5,
    undefined,
    false,
  ])
})

test('a page follows what happens while another window lies above it', async () => {
  await client.gm('stage 10')
  const view = await openWith<ExileView>(1)
  await tap(view.shop)
  // The page is inactive below the shop while two heroes arrive, so its list has to catch up when
  // the shop closes.
  expect(view.node.activeInHierarchy).toBe(false)
  await client.gm(`item 1 ${tid(kebab, 3)} 2`)
  Game.play.shop.close()
  expect(view.list.datas.length).toBe(Game.data.bag.hero.list.length)
  // Whoever arrives while the player chooses begins the page anew: the choice comes too late.
  const awaken = await openWith<AwakenView>(0, [tid(noodle, 4), 3])
  await tap(awaken.list.getCell(0)!)
  await tap(awaken.heroCostCells[1]!)
  await client.gm(`item 1 ${tid(pickle, 4)} 1`)
  // The chooser was opened for a selection that the arriving pickle has since reset; confirming it
  // must not bring the costs back.
  await tap(HeroUpStarCostMan.getIns().ui!.yes)
  expect(awaken.costs.active).toBe(false)
})
