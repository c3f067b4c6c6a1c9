/*
 * Drives the overview of teams inside the hero window against a test server: its cards, the
 * exchange of two teams and the choice of a hallow. One client and one role serve all the tests,
 * while `beforeEach` restores the two teams and opens the window anew. A choice made from a card
 * is sent to the server and stored after its answer; one made in the formation window stays in the
 * working teams. The tests build on each other's server state and sent messages, so their order
 * matters.
 */
import { afterAll, beforeAll, beforeEach, expect, test, vi } from 'vitest'
import { MasterFucEnum } from '#game/base/data/position/PositionData'
import { MsgSrvBattle } from '#game/base/msg/MsgDef'
import { Game } from '#game/modules'
import type { HeroView } from '#game/play/hero/HeroView'
import { MsgBoxMan } from '#game/play/notice/MsgBoxMan'
import type { PositionHallowCell } from '#game/play/position/items/PositionHallowCell'
import type { PositionHallowView } from '#game/play/position/items/PositionHallowView'
import { PositionMasterMan } from '#game/play/position/items/PositionMasterMan'
import type { PositionAjustCell } from '#game/play/position/overview/PositionAjustCell'
import { PositionAjustMan } from '#game/play/position/overview/PositionAjustMan'
import type { PositionGroupPreviewCell } from '#game/play/position/overview/PositionGroupPreviewCell'
import { PositionTool } from '#game/play/position/PositionTool'
import { PositionView } from '#game/play/position/PositionView'
import type { Role } from '../../server/feature'
import { startClient, type TestClient } from '../client'

const [SPATULA, POT] = [2, 1]
let client: TestClient
let overview: PositionView
let role: Role
let [one, two]: string[] = []

beforeAll(async () => {
  vi.spyOn(console, 'log').mockImplementation(() => {})
  client = await startClient()
  role = client.server.world.enrol('坊主').role
  role.selfArranged = true
  await client.connect('坊主', 'stage 120', 'level 60')
  Game.play.guide.close()
  ;[one, two] = role.heroes.map(({ uid }) => uid)
  const hallow = (type: number) => ({ type, grade: 1, times: 0, skills: {} })
  // Only the client learns of the two hallows here. `role.hallows` on the server is filled by a
  // later test, and the exchange test has to run before that, because it counts on a refusal.
  Game.data.player.hallowData.itemDics = { [POT]: hallow(POT), [SPATULA]: hallow(SPATULA) }
})
afterAll(() => client.stop())

/** The first team has the pot, the second one the spatula. */
beforeEach(async () => {
  // Both windows are shared by the whole program, so one that an earlier test left open would
  // still be there.
  PositionMasterMan.getIns().close()
  Game.play.positionSet.close()
  const team = (posNum: number, uid: string, hallowType: number) => ({
    posNum,
    tid: 1,
    grids: [{ uid, pos: posNum }],
    hallowType,
  })
  const positions = [team(1, one!, POT), team(2, two!, SPATULA)]
  // The teams are new objects each time and are stored before the window opens, so changes from
  // one test don't reach the next.
  Game.data.position.data = { 1000: { funcId: 1000, positions } }
  const window = (await client.open('hero/Hero', { index: 2 })) as HeroView
  overview = window.node.getComponentInChildren(PositionView)!
})

const card = () => overview.postionList.getCell(0) as PositionGroupPreviewCell
/**
 * Gives the visible heads as pairs of cell and uid. Cells count from 1 and the array from 0, so
 * the first team's hero at `pos: 1` is `[1, one]`.
 */
const heads = () => card().heads.flatMap(({ node, data }, index) => (node.active ? [[index + 1, data!.uid]] : []))
const saved = () => client.sent(MsgSrvBattle.PositionUpdateReq)
const story = () => Game.data.position.getPositionData(1000)!.positions

test('a card for each mode that keeps a formation shows its teams, and leads to them', async () => {
  // Only mode 1000 has a stored formation, yet 4100 gets its card too.
  expect(overview.postionList.datas.map(({ pData }) => pData.funcId)).toEqual([1000, 4100])
  // The third tab is hidden because there are two teams. The fourth is no team: it opens the
  // exchange, as the next test uses it.
  expect([heads(), card().groupTab.cells.map(({ node }) => node.active)]).toEqual([
    [[1, one]],
    [true, true, false, true],
  ])
  client.tap(card().groupTab.cells[1]!)
  expect(heads()).toEqual([[2, two]])
  client.tap(card().positions[0]!)
  await client.settle()
  // `curGroup` counts from 0, so 1 is the second team.
  expect([Game.play.positionSet.opened, PositionTool.curGroup]).toEqual([true, 1])
  client.tap(Game.play.positionSet.ui!.btnBack)
  overview.tab.selectIndex = 1
  expect(overview.postionList.datas.map(({ pData }) => pData.funcId)).toEqual([1091])
})

test('teams change places with all that they carry, once the player is sure', async () => {
  // Opens the exchange window from the card, asks for the change and stops at the question. The
  // view is returned so that the caller can cancel or confirm.
  const exchange = async () => {
    client.tap(card().groupTab.cells[3]!)
    await client.settle()
    const { ui } = PositionAjustMan.getIns()
    client.tap((ui!.list.getCell(0) as PositionAjustCell).btnChange)
    return ui!
  }
  // The count of 0 holds because no earlier test saves anything.
  client.tap((await exchange()).btnCancel)
  expect([story()[0]!.grids[0]!.uid, saved().length]).toEqual([one, 0])
  const refused = await exchange()
  client.tap(refused.btnConfirm)
  // The request is read before `settle`, so it shows what was asked and not what the server made
  // of it. The numbers 1 and 2 stay in place while the hallows cross over, from pot and spatula to
  // spatula and pot.
  const [{ funcPosition, notice }] = saved() as [ReturnType<typeof saved>[number]]
  expect([notice, funcPosition.positions.map(({ posNum, hallowType }) => [posNum, hallowType])]).toEqual([
    true,
    [
      [1, SPATULA],
      [2, POT],
    ],
  ])
  // The server doesn't know of the pots yet: nothing changes.
  await client.settle()
  expect(story()[0]!.grids[0]!.uid).toBe(one)
})

test('what another team carries is taken from it only when the player agrees', async () => {
  const before = saved().length
  // Now the server's role owns both hallows, and the saves below can be accepted.
  role.hallows = [POT, SPATULA].map(type => ({ type, grade: 1, times: 0, skills: {} }))
  client.tap(card().btnArtifact)
  await client.settle()
  const { tabP, labTitle } = PositionMasterMan.getIns().ui!
  expect(labTitle.string).toBe('圣器选择')
  // This tab is not open yet: the tap brings a toast, and the hallow tab stays selected.
  client.tap(tabP.tab.cells[MasterFucEnum.Vehicle]!)
  expect([client.toasts().at(-1), tabP.tab.selectIndex]).toEqual(['敬请期待', MasterFucEnum.Hallow])
  const { list } = tabP.panels[MasterFucEnum.Hallow] as PositionHallowView
  // The list is in order of type, and types start at 1.
  const cell = (type: number) => list.getCell(type - 1) as PositionHallowCell
  // Three states of a cell: worn by this team, worn by another team that is named, and not owned,
  // which offers a way to go.
  expect([cell(POT).btnOff.active, cell(SPATULA).labTeam.string, cell(3).btnGo!.active]).toEqual([
    true,
    '（队伍二）',
    true,
  ])
  client.tap(cell(SPATULA).btnOn)
  await client.settle()
  // The spatula belongs to team two, so the tap only asks. Nothing is sent until the player says
  // yes.
  expect(saved().length).toBe(before)
  client.tap(MsgBoxMan.getIns().ui!.yes)
  await client.settle()
  const { positions } = saved().at(-1)!.funcPosition
  // This is no exchange: the first team's pot becomes free, and the second team is left with 0.
  expect(positions.map(({ hallowType }) => hallowType)).toEqual([SPATULA, 0])
  expect(story().map(({ hallowType }) => hallowType)).toEqual([SPATULA, 0])
  expect(card().hallowIcon.url).toMatch(/^img\/icon\/./)
  client.tap(cell(SPATULA).btnOff)
  await client.settle()
  expect([story()[0]!.hallowType, card().hallowIcon.url]).toEqual([0, ''])
})

test('within the formation window the choice waits for its save', async () => {
  const before = saved().length
  const { positionSet } = Game.play
  // Whichever of the two windows was loaded first.
  positionSet.close()
  client.frames(11000)
  await client.open(PositionMasterMan.getIns(), { data: story()[0]! })
  PositionMasterMan.getIns().close()
  const window = await client.open(positionSet)
  client.tap(window.items.hallow)
  await client.settle()
  const { tabP } = PositionMasterMan.getIns().ui!
  const { list } = tabP.panels[MasterFucEnum.Hallow] as PositionHallowView
  const pot = list.getCell(0) as PositionHallowCell
  // Lets some frames pass before it reads the text, so the cell has had time to redraw.
  const label = () => {
    client.frames(32)
    return pot.labTeam.string
  }
  expect(label()).toBe('（队伍一）')
  client.tap(pot.btnOff)
  expect(label()).toBe('')
  client.tap(pot.btnOn)
  expect(label()).toBe('（队伍一）')
  client.tap(pot.btnOff)
  // Off, on and off again leave the working team with 0 and its icon hidden. The stored team still
  // has the pot, and no message has gone out.
  expect([PositionTool.positionList[0]!.hallowType, window.items.hallow.icon.node.active]).toEqual([0, false])
  expect([story()[0]!.hallowType, saved().length]).toEqual([POT, before])
})
