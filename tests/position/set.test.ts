/*
 * Plays the formation window with taps and drags against a test server. Three places are compared:
 * the working teams in `PositionTool.positionList`, which a drag or tap changes; the stored teams
 * in `Game.data.position`, which change once a save is agreed; and the messages and formations
 * that reach the server. `beforeEach` resets the stored teams and closes the window, and the tests
 * open it with arguments of their own. The server keeps what was saved, which the last test builds
 * on.
 */
import { afterAll, beforeAll, beforeEach, expect, test, vi } from 'vitest'
import { input, type Node } from '#engine'
import { MsgSrvBattle } from '#game/base/msg/MsgDef'
import { Handler } from '#game/base/util/Handler'
import { Game } from '#game/modules'
import { MsgBoxMan } from '#game/play/notice/MsgBoxMan'
import { PositionSaveTypeEnum, type PositionSetArgs } from '#game/play/position/args'
import { PositionToastMan } from '#game/play/position/bindings/PositionToastMan'
import { PositionMatrixMan } from '#game/play/position/PositionMatrixMan'
import type { PositionSetView } from '#game/play/position/PositionSetView'
import { PositionTool } from '#game/play/position/PositionTool'
import { heroes as cast } from '../../content/cast'
import { heroTid } from '../../content/stars'
import { startClient, type TestClient } from '../client'

const STAGE_OF_TWO_TEAMS = 120
const enemy = '阵法=1&阵容=1:90100:1:0'
let client: TestClient
let window: PositionSetView

/** Two of one character, and one of each other camp. */
const owned = [
  ['ana', 10100, 30],
  ['bob', 10400, 20],
  ['cid', 20200, 10],
  ['dot', 30400, 5],
  ['eve', 40070, 3],
  ['twin', 10100, 1],
] as const

beforeAll(async () => {
  vi.spyOn(console, 'log').mockImplementation(() => {})
  client = await startClient()
  const { role } = client.server.world.enrol('坊主')
  role.stage = STAGE_OF_TWO_TEAMS
  role.selfArranged = true
  role.heroes = owned.map(([uid, protoId, level]) => {
    // A character that is no longer in the cast would make the next line throw, so the ids in
    // `owned` have to exist there.
    const member = cast.find(hero => hero.protoId === protoId)!
    return { type: 1, uid, tid: heroTid(member, member.bornStar), level, grade: 0 }
  })
  await client.connect()
  Game.play.guide.close()
})
afterAll(() => client.stop())

/** Ana stands in front, Bob behind her; Cid is in the second team. */
beforeEach(() => {
  Game.data.position.data = {
    1000: {
      funcId: 1000,
      positions: [
        { posNum: 1, tid: 1, grids: [{ uid: 'ana', pos: 1 }, { uid: 'bob', pos: 8 }] }, // biome-ignore format: one glance
        { posNum: 2, tid: 1, grids: [{ uid: 'cid', pos: 2 }] },
      ],
    },
  }
  Game.play.positionSet.close()
})

const open = async (args: PositionSetArgs = {}) => {
  window = await client.open(Game.play.positionSet, args)
}
/**
 * Maps cell to uid for one working team. `team` is an index from 0, while `posNum` in the stored
 * teams starts at 1.
 */
const standing = (team = 0) =>
  Object.fromEntries(PositionTool.positionList[team]!.grids.map(({ pos, uid }) => [pos, uid]))
const shown = () => window.heroes.list.datas.map(({ hero }) => hero.uid)
const tapHero = async (uid: string) => {
  // The uid has to be in the list as it is filtered now; otherwise `indexOf` gives -1 and there is
  // no cell to tap.
  client.tap(window.heroes.list.getCell(shown().indexOf(uid))!)
  await client.settle()
}
const middle = (node: Node) => {
  const { x, y, width, height } = node.worldBox()
  return { x: x + width / 2, y: y + height / 2 }
}
const figure = (cell: number) => window.selfGroup.models[cell - 1]!
/** Drags a figure by its body until its feet stand on another cell; `release` lets go. */
const drag = (from: number, to: number, release = true) => {
  // The finger holds the middle of the body, but the feet decide the cell, so the way between the
  // two circles is added to the start. With the body at (100, 180) and circles at (100, 100) and
  // (250, 40), the finger ends at (250, 120).
  const start = middle(figure(from).node)
  const [a, b] = [from, to].map(cell => middle(window.selfGroup.positionCircles[cell - 1]!.node)) as [typeof start, typeof start] // biome-ignore format: one glance
  const end = { x: start.x + b.x - a.x, y: start.y + b.y - a.y }
  input.down(0, start)
  // The finger travels in three steps, as a drag needs movement between touch and release. The
  // frames afterwards let the figures catch up before the state is read.
  for (const share of [0.3, 0.7, 1])
    input.move(0, { x: start.x + (end.x - start.x) * share, y: start.y + (end.y - start.y) * share })
  client.frames(300)
  if (release) input.up(0, end)
  client.frames(300)
}

test('heroes move and change places under a finger, and come back when it is taken away', async () => {
  await open()
  drag(1, 3)
  expect(standing()).toEqual({ 3: 'ana', 8: 'bob' })
  // The finger stays down here, so the touch has to be ended by `input.cancel` below before
  // another drag can start.
  drag(3, 8, false)
  // Bob shows already where he would stand.
  expect([figure(8).node.x, figure(8).node.y]).toEqual([figure(3).rawX, figure(3).rawY])
  input.cancel(0)
  client.frames(300)
  // Cancelling drops the preview: the working team is as it was, and Bob's figure is back at its
  // own x.
  expect([standing(), figure(8).node.x]).toEqual([{ 3: 'ana', 8: 'bob' }, figure(8).rawX])
  drag(3, 8)
  expect(standing()).toEqual({ 8: 'ana', 3: 'bob' })
  // Cell 5 is closed.
  drag(8, 5)
  expect([standing(), figure(8).data?.uid, figure(8).node.x]).toEqual([{ 8: 'ana', 3: 'bob' }, 'ana', -150])
  // A tap without a drag takes the hero off the field, and the figure's data becomes null.
  client.tap(figure(3).node)
  expect([standing(), figure(3).data]).toEqual([{ 8: 'ana' }, null])
})

test('the list places heroes, and knows who stands elsewhere or has a twin here', async () => {
  await open()
  // The levels in `owned` fall from 30 to 1, and the list shows the heroes in that same order.
  expect(shown()).toEqual(['ana', 'bob', 'cid', 'dot', 'eve', 'twin'])
  await tapHero('dot')
  // The cell is not simply the first free one. Dot gets 2, but Cid further down gets 8 while 3 is
  // still empty.
  expect(standing()).toEqual({ 1: 'ana', 8: 'bob', 2: 'dot' })
  // A tap on a hero who already stands in this team removes him.
  await tapHero('bob')
  expect(standing()).toEqual({ 1: 'ana', 2: 'dot' })
  // The twin has another uid but the same character as Ana, so it is refused and the team stays as
  // it is.
  await tapHero('twin')
  expect(client.toasts().at(-1)).toBe('不能同时上阵2个相同食灵')
  await tapHero('cid')
  client.tap(MsgBoxMan.getIns().ui!.yes)
  await client.settle()
  // Saying yes only takes Cid out of the second team. It needs another tap to place him in this
  // one.
  expect([standing(), standing(1)]).toEqual([{ 1: 'ana', 2: 'dot' }, {}])
  await tapHero('cid')
  expect(standing()).toEqual({ 1: 'ana', 2: 'dot', 8: 'cid' })
  // One of each camp.
  await tapHero('eve')
  expect(PositionToastMan.getIns().ui!.lab.string).toBe('激活:团圆饭')
})

test('one key fills a team, everybody where the job belongs', async () => {
  await open()
  client.tap(window.btnOneKey)
  // Four of the six are placed: Cid stands in the second team, and the twin is the same character
  // as Ana.
  expect(standing()).toEqual({ 2: 'eve', 8: 'dot', 1: 'bob', 9: 'ana' })
  // The twin carries the number of Ana's team without standing in it itself, so `team` alone
  // doesn't tell who is on the field.
  expect(window.heroes.heroDataList.find(({ hero }) => hero.uid === 'twin')).toMatchObject({
    team: 1,
    inPosition: false,
  })
  // This stage wishes for another layout.
  const button = window.btnMatrix.url
  await open({ challenge: { ids: '3' } })
  client.tap(window.btnOneKey)
  expect(window.btnMatrix.url).not.toBe(button)
})

test('saving tells the mode once the server agreed, and leaving never does', async () => {
  const ready = vi.fn()
  const saved = () => client.sent(MsgSrvBattle.PositionUpdateReq)
  await open({ callback: new Handler(ready) })
  client.tap(window.btnBack)
  // A later save elsewhere starts no fight that the player left.
  Game.msg.exeMsg({ msg: MsgSrvBattle.PositionUpdateRec, body: { position: { funcId: 0, positions: [] } } })
  expect([ready.mock.calls.length, saved().length]).toEqual([0, 0])
  await open({ callback: new Handler(ready), notice: true })
  drag(1, 2)
  client.tap(window.btnSave)
  // The handler has to wait for the server's answer, which arrives only during `settle`.
  expect(ready).not.toHaveBeenCalled()
  await client.settle()
  // `[[]]` means one call without arguments.
  expect([ready.mock.calls, Game.play.positionSet.opened]).toEqual([[[]], false])
  const [{ funcPosition, notice }] = saved() as [ReturnType<typeof saved>[number]]
  // Both teams are sent although only the first was changed, and `notice` is passed on from the
  // arguments.
  expect([notice, funcPosition.positions.map(({ grids }) => grids.map(({ uid }) => uid))]).toEqual([
    true,
    [['ana', 'bob'], ['cid']],
  ])
  expect(Game.data.position.getPositionData(1000)!.positions[0]!.grids[0]).toMatchObject({ uid: 'ana', pos: 2 })
})

test('attack and defence are saved together: one that is refused keeps the window open', async () => {
  const ready = vi.fn()
  // Delivers the server's agreement for one mode by hand. With `sendMsg` replaced below, no real
  // answer can come between.
  const confirm = (funcId: number) =>
    Game.msg.exeMsg({ msg: MsgSrvBattle.PositionUpdateRec, body: { position: { funcId, positions: [] } } })
  await open({ defenceFuncId: 1600, callback: new Handler(ready) })
  const send = vi.spyOn(Game.net, 'sendMsg').mockImplementation(() => {})
  client.tap(window.btnSave)
  // One agreement out of two is not enough. After the second save both arrive, 1600 before 1000,
  // and the handler runs once.
  confirm(1000)
  expect([ready.mock.calls.length, Game.play.positionSet.opened]).toEqual([0, true])
  client.tap(window.btnSave)
  confirm(1600)
  confirm(1000)
  expect([ready.mock.calls.length, Game.play.positionSet.opened]).toEqual([1, false])
  send.mockRestore()
})

test('a mode without formations goes on at once; one for a single hero hears who it is', async () => {
  const ready = vi.fn()
  const { position } = Game.data
  // With both presets at 0 the mode keeps no formation. `open` is called directly, because no
  // window appears that `client.open` could wait for.
  const config = vi.spyOn(position, 'getPositionCfg').mockReturnValue([{ preset: 0, battlePreset: 0 }] as never)
  Game.play.positionSet.open({ funcId: 1, callback: new Handler(ready) })
  expect([ready.mock.calls, Game.play.positionSet.opened]).toEqual([[[]], false])
  config.mockRestore()
  await open({ funcId: 1600, heroNum: 1, saveType: PositionSaveTypeEnum.NO, callback: new Handler(ready) })
  // Nothing is stored for mode 1600, and yet the window starts with Ana, alone because `heroNum`
  // is 1.
  expect([standing(), window.items.node.active]).toEqual([{ 1: 'ana' }, false])
  client.tap(figure(1).node)
  client.tap(window.btnSave)
  // An empty team can't be saved: the tap brings a toast, and the window stays open for the next
  // choice.
  expect(client.toasts().at(-1)).toBe('必须上阵至少1个英雄')
  await tapHero('bob')
  client.tap(window.btnSave)
  // For a single hero the handler receives the uid.
  expect([ready.mock.lastCall, Game.play.positionSet.opened]).toEqual([['bob'], false])
})

test('another layout takes the heroes along, place by place', async () => {
  await open()
  client.tap(window.btnMatrix)
  await client.settle()
  const matrix = PositionMatrixMan.getIns().ui!
  // Heroes keep their rank among the places of a layout, not the number of their cell. Ana
  // therefore goes from cell 1 to cell 3, while Bob's place is cell 8 in both.
  client.tap(matrix.matrixList.getCell(1)!)
  client.tap(matrix.btnConfirm)
  await client.settle()
  // Ana is third in both, Bob second.
  expect([standing(), figure(3).data?.uid]).toEqual([{ 3: 'ana', 8: 'bob' }, 'ana'])
})

test('as many teams as there are enemies, or as the player has by now', async () => {
  const tabs = () => window.tab.cells.map(({ node }) => node.active)
  await open()
  expect(tabs()).toEqual([true, true, false, true])
  await open({ enemy, enemyConfig: { name: '赖账的' }, group: 1 })
  // The enemy has one team, so one tab is left although the player has two teams.
  expect([tabs(), window.top.rightName.string]).toEqual([[true, false, false, false], '赖账的'])
  expect([window.selfGroup.node.x, window.enemyGroup.models[7]!.role.url]).toEqual([-300, '90100/battle'])
  expect(Number(window.top.labEnemyCp.string)).toBeGreaterThan(0)
  await open({ group: 2 })
  // The argument `group` counts from 1 and `curGroup` from 0: group 2 is index 1, the team with
  // Cid.
  expect([PositionTool.curGroup, figure(2).data?.uid]).toEqual([1, 'cid'])
})

test('who may come: camps, characters besides them, and whom one should have', async () => {
  await open({ camps: ['3'], heroIds: [20200] })
  // The two filters add up: Dot comes in by camp 3, and Cid by his character.
  expect(shown()).toEqual(['cid', 'dot'])
  await open({ heroRec: { hero: '10400#50100', des: '' } })
  // A recommended character that the player lacks is listed without a uid and comes first. Bob
  // follows, ahead of the stronger Ana.
  expect(shown().slice(0, 2)).toEqual([undefined, 'bob'])
  client.tap(window.heroes.list.getCell(0)!)
  expect(client.toasts().at(-1)).toMatch(/^暂未获得该食灵：./)
})

test('a formation closes with the connection, its mode unasked; two quick taps start one fight', async () => {
  const ready = vi.fn()
  await open({ callback: new Handler(ready) })
  drag(1, 3)
  client.server.dropClients()
  await client.settle()
  client.tap(MsgBoxMan.getIns().ui!.yes)
  await client.settle()
  expect([Game.play.positionSet.opened, ready.mock.calls.length]).toEqual([false, 0])

  // Ana now starts in cell 2 and not in 1, where `beforeEach` put her: the new connection brought
  // the formation that the saving test left on the server. That test has to run before this one.
  await open({ callback: new Handler(ready) })
  // As the server has it.
  drag(2, 3)
  expect(standing()).toEqual({ 3: 'ana', 8: 'bob' })
  client.tap(window.btnSave)
  // The second tap comes before the server has answered the first, and still the handler runs only
  // once.
  client.tap(window.btnSave)
  await client.settle()
  expect([ready.mock.calls.length, Game.play.positionSet.opened]).toEqual([1, false])
  // Enrolling the same name again gives the role that already exists, so its saved formation can
  // be read.
  const { role } = client.server.world.enrol('坊主')
  expect(role.formations[1000]!.positions[0]!.grids).toMatchObject([{ uid: 'ana', pos: 3 }, { uid: 'bob', pos: 8 }]) // biome-ignore format: one glance
})
