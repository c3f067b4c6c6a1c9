/*
 * Plays the world tree's window through a client whose server runs in the same process, so tests
 * can read and change the server's role beside tapping. The role gets its heroes and goods before
 * the client connects. Before each test all open windows are closed and the tree is opened afresh,
 * but role, goods and clock carry over, so a later test starts from what earlier ones left. A tap
 * is followed by settle for the answers, and by frames where something on the screen needs time to
 * move on.
 */
import { afterAll, beforeAll, beforeEach, expect, test, vi } from 'vitest'
import { MsgSrvResonateTree } from '#game/base/msg/MsgDef'
import { UIMan } from '#game/base/ui/UIMan'
import { ItemType, JobType } from '#game/base/util/def/Type'
import { Game } from '#game/Game'
import { GameAction } from '#game/play/common/GameAction'
import { MsgBoxMan } from '#game/play/notice/MsgBoxMan'
import { RewardMan } from '#game/play/notice/RewardMan'
import { ParyDetailsMan } from '#game/play/resonateTree/pray/ParyDetailsMan'
import type { ResonateTreeView } from '#game/play/resonateTree/ResonateTreeView'
import { TipBoxMan } from '#game/play/resonateTree/TipBoxMan'
import { HeroUpStarCostFilterMan } from '#game/play/resonateTree/tree/HeroUpStarCostFilterMan'
import { heroBreathMan } from '#game/play/resonateTree/tree/heroBreathMan'
import { RemoveMan } from '#game/play/resonateTree/tree/RemoveMan'
import { WorldTreeTipsMan } from '#game/play/resonateTree/tree/WorldTreeTipsMan'
import { heroes as cast } from '../../content/cast'
import { propIds } from '../../content/goods'
import { heroTid } from '../../content/stars'
import type { Role } from '../../server/feature'
import { runGM } from '../../tools/gm'
import { startClient, type TestClient } from '../client'

const kebab = cast.find(({ protoId }) => protoId === 20300)!

let client: TestClient
let role: Role
let window: ResonateTreeView

beforeAll(async () => {
  // Silences log and warn; console.error is left alone, so errors still show.
  for (const kind of ['log', 'warn'] as const) vi.spyOn(console, kind).mockImplementation(() => {})
  client = await startClient()
  // The player is enrolled on the server before connecting, so the client's first data already
  // holds the gifts and levels set below.
  role = client.server.world.enrol('坊主').role
  const gifts = [`item 1 ${heroTid(kebab, 6)} 8`, 'item 0 8 9000', 'item 3 100007 9']
  for (const line of ['level 30', 'item 0 1 1000', ...gifts]) runGM(client.server, role, line)
  role.selfArranged = true
  // Levels run from 1 to the number of heroes, so the sixth strongest has that number less five.
  // With nine heroes these would be 9 down to 4, and 9 - 5 = 4.
  for (const [index, hero] of role.heroes.entries()) hero.level = 1 + index
  await client.connect()
})
afterAll(() => client.stop())
beforeEach(async () => {
  // Walks over a copy, since closing a window may change the list of open ones.
  for (const man of [...UIMan.doOpenList]) man.close()
  window = await client.open(Game.play.resonateTree)
})

const toast = () => client.toasts().at(-1)
async function tap(node: Parameters<TestClient['tap']>[0]): Promise<void> {
  client.tap(node)
  await client.settle()
}
/**
 * Lets frames run after the tab has been tapped, so the page has time to come up before it is
 * used.
 */
async function turnTo(tab: number): Promise<void> {
  await tap(window.tab.cells[tab]!)
  client.frames(600)
}

test('a hero sits down at the level of the tree, and stands up at its own', async () => {
  const { tree } = window
  expect(tree.wordTreeLv.string).toBe(`Lv.${role.heroes.length - 5}`)
  // The first seat is empty, so the tap opens the picker. Confirming without a choice brings just
  // a toast and leaves it open.
  await tap(tree.list.getCell(0)!)
  const picker = HeroUpStarCostFilterMan.getIns().ui!
  await tap(picker.yes)
  expect(toast()).toBe('请先选择食灵!')
  await tap(picker.list.getCell(0)!)
  // The second pick replaces the first: afterwards one of the two seats is taken, not both.
  await tap(picker.list.getCell(1)!)
  await tap(picker.yes)
  const tips = WorldTreeTipsMan.getIns()
  expect(tips.ui!.shareLv.string).toBe(`${role.heroes.length - 5}级`)
  tips.close()
  expect(tree.heroNum.string).toBe('1/2')
  // A tap on a taken seat offers to remove the hero. After that the seat isn't free at once: state
  // 2 is its rest.
  await tap(tree.list.getCell(0)!)
  const removal = RemoveMan.getIns().ui!
  expect(removal.hero1Lv.string).toBe(`Lv.${role.heroes.length - 5}`)
  await tap(removal.argee)
  expect([tree.heroNum.string, tree.list.datas[0]!.state]).toEqual(['0/2', 2])
  // A tap on a resting seat asks whether to end the rest, and agreeing makes it free again, state
  // 1.
  await tap(tree.list.getCell(0)!)
  await tap(MsgBoxMan.getIns().ui!.yes)
  expect(tree.list.datas[0]!.state).toBe(1)
  // Two seats are open, so the fourth can't be unlocked before the third.
  await tap(tree.list.getCell(3)!)
  expect(toast()).toBe('前一个栏位还未解锁')
  await tap(tree.proJiaBtn)
  await tap(MsgBoxMan.getIns().ui!.yes)
  expect(tree.heroNum.string).toBe('0/3')
})

test('a note brings its wish in time, or is taken down', async () => {
  await turnTo(1)
  const { field, panel } = window.pary
  // Without a chosen note the button must refuse. It also makes sure that no choice was there
  // before the one made below.
  await tap(panel.prayBtn)
  expect(toast()).toBe('暂未选择便签哦!')
  await tap(field.cells[0]!)
  await tap(panel.notes.getCell(0)!)
  await tap(panel.quickBtn)
  // There is no note: all free branches are paid for.
  await tap(MsgBoxMan.getIns().ui!.yes)
  // Of the first three branches two are wishing now and the third is still locked, so the quick
  // button left it out.
  const states = () => field.cells.map(({ state }) => state).slice(0, 3)
  expect(states()).toEqual(['正在祈愿', '正在祈愿', '未解锁'])
  await tap(field.cells[1]!)
  const details = ParyDetailsMan.getIns()
  // The cell's declared type doesn't show its button, so the type is borrowed from prayBtn.
  await tap((details.ui!.list.getCell(1) as unknown as { btn: typeof panel.prayBtn }).btn)
  client.frames(3100)
  await tap(MsgBoxMan.getIns().ui!.yes)
  // Taking the note down closes its details and frees the second branch, while the first goes on
  // wishing.
  expect([details.opened, states()[1]]).toEqual([false, '未添加'])
  // Two hours in milliseconds, enough for the remaining wish to come true. The frames after it let
  // the field show the new state.
  client.now += 2 * 3600000
  await client.settle()
  client.frames(100)
  expect(states()[0]).toBe('祈愿完成')
  // Tapping a fulfilled wish collects it right away and leaves the branch empty.
  await tap(field.cells[0]!)
  expect([RewardMan.getIns().opened, states()[0]]).toEqual([true, '未添加'])
  RewardMan.getIns().close()
  await client.settle()
  // The same two hours have also filled the tree's own store, which is collected apart from the
  // wishes.
  await tap(window.pary.receiveBtn)
  expect(RewardMan.getIns().opened).toBe(true)
})

test('the main blessing lifts the cap of the jobs; a reset gives all back', async () => {
  // The window is closed first, so the action itself has to open it and turn to the page of the
  // given job.
  Game.play.resonateTree.close()
  GameAction.do(2702, { job: JobType.J3 })
  await client.settle()
  const page = window.Blessing
  expect([page.title.string, page.tab.selectIndex]).toEqual(['游侠英雄属性加成', 5])
  // A job's blessing can't rise above what the main one allows, and that still stands at 0.
  await tap(page.upBtn)
  expect(toast()).toBe('升级世界树祝福可提升上限')
  await tap(page.mainBtn)
  await tap(page.upBtn)
  // The page stays where the player turned to.
  expect([page.title.string, page.mainLv.string, page.capNum.string]).toEqual(['全英雄属性加成', 'Lv.1', '1(+1)'])
  await client.gm(`item 3 ${propIds.growthRing} 100`)
  await tap(page.tab.cells[5]!)
  // Counts the rings after the gift. The upgrade must take some of them, and the reset must bring
  // back exactly this number.
  const rings = () => Game.data.bag.getNum(ItemType.Prop, propIds.growthRing)
  const before = rings()
  await tap(page.upBtn)
  expect([page.jobLvs[5]!.string, rings() < before]).toEqual(['Lv.1', true])
  await tap(page.resetBtn)
  await tap(TipBoxMan.getIns().ui!.agree)
  expect([page.jobLvs[5]!.string, rings()]).toEqual(['Lv.0', before])
})

test('what falls from a legend is shown when the player next looks', async () => {
  const legend = cast.find(({ bornStar, kind }) => bornStar === 5 && kind !== 'monster')!
  await client.gm(`item 1 ${heroTid(legend, 7)} 1`)
  // Reopening asks for the tree's data and the extra request below asks again, so two answers are
  // under way. The total must still be 700 and not counted twice.
  Game.play.resonateTree.close()
  Game.play.resonateTree.open()
  // Whoever touches the tabs quickly asks again before the list is there.
  Game.msg.sendSrv(MsgSrvResonateTree.ResonateTreeDataReq)
  await client.settle()
  expect(heroBreathMan.getIns().ui!.total.needNum).toBe(700)
  heroBreathMan.getIns().close()
  // What fell has been shown by now, so a further answer must not open the window again.
  Game.msg.sendSrv(MsgSrvResonateTree.ResonateTreeDataReq)
  await client.settle()
  expect(heroBreathMan.getIns().opened).toBe(false)
})

test('the way to more heroes leads to the summons, and time goes on below the tree meanwhile', async () => {
  await client.gm('stage 20')
  await turnTo(1)
  const { hangTime } = window.pary
  // The shop covers the tree, whose page is then no longer active in the hierarchy.
  Game.play.shop.open({ shopID: 12 })
  await client.settle()
  expect(window.pary.node.activeInHierarchy).toBe(false)
  client.frames(5000)
  // Read while the page is still hidden. After the shop has closed the text must move on, which
  // shows that the clock wasn't stopped for good by the hiding.
  const before = hangTime.string
  Game.play.shop.close()
  client.frames(3000)
  expect(hangTime.string).not.toBe(before)
  await turnTo(0)
  await tap(window.tree.list.getCell(0)!)
  const { list } = HeroUpStarCostFilterMan.getIns().ui!
  // The last cell of the picker isn't a hero but the way to the summons: it opens them and closes
  // the picker.
  await tap(list.getCell(list.datas.length - 1)!)
  expect([Game.play.heroCall.opened, HeroUpStarCostFilterMan.getIns().opened]).toEqual([true, false])
})
