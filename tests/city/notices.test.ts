/*
 * Checks three parts of the city window on one client: the entrance icons, the notice board and
 * the tracker of the main task. Jumps are recorded in a list instead of carried out, so touches
 * can be checked without leaving the city. Most changes are fed in directly, as entries in the
 * icon registry, edited table rows or messages handed to the dispatcher, and the nodes on screen
 * are read afterwards. The groups share this state, so each test clears the list of jumps before
 * it counts on it.
 */
import { afterAll, beforeAll, describe, expect, test, vi } from 'vitest'
import { input, type Node } from '#engine'
import { TplType } from '#game/base/tpl/TplType'
import { FuncId } from '#game/base/util/def/FuncId'
import { DotTool } from '#game/base/util/tool/DotTool'
import { Game } from '#game/Game'
import { Billboard } from '#game/play/city/Billboard'
import { MainTaskView } from '#game/play/city/MainTaskView'
import { GameAction } from '#game/play/common/GameAction'
import { ETEnterManager } from '#game/play/enter/ETEnterManager'
import { EtEnterComp } from '#game/play/enter/EtEnterComp'
import { EtEnterListCell } from '#game/play/enter/EtEnterListCell'
import { GuideTool } from '#game/play/guide/GuideTool'
import { startClient, type TestClient } from '../client'

let client: TestClient
let city: Node
const jumps: number[] = []
beforeAll(async () => {
  vi.spyOn(console, 'log').mockImplementation(() => {})
  vi.spyOn(GameAction, 'do').mockImplementation(id => void jumps.push(id!))
  client = await startClient()
  await client.connect('坊主', 'level 15')
  // An open tutorial would get in the way of the touches and of the hand on the tracker.
  Game.play.guide.close()
  city = Game.play.city.ui!.node
  client.frames(1000)
})
afterAll(async () => {
  await client.settle()
  // The icon that throws on purpose further down stays registered and may complain again at later
  // refreshes. Its message has to be announced before stopping, which fails on any error that is
  // not expected.
  client.expectErrors('no data yet')
  await client.stop()
})

const push = (msg: string, body: unknown) => Game.msg.exeMsg({ msg, body })

describe('entrance icons', () => {
  const group = () => city.getComponentsInChildren(EtEnterComp).find(({ modeID }) => modeID === 2)!
  const slots = () => group().content.children
  // Slots out of use stay in the tree but inactive, so they are filtered out.
  const names = () =>
    slots()
      .filter(({ active }) => active)
      .map(slot => slot.getComponent(EtEnterListCell)!.labName.string)
  const turn = () => group().btnTransition
  const first = ['七日之约', '开服活动', '限时活动', '升星豪礼']
  const { LoginWelfare, Activity, ActivityCircle, UpstarGift } = FuncId
  // Registers these four without a condition for hiding, so they show whatever the server says.
  // Together they fill the first page.
  beforeAll(() => {
    const onOpen = () => {}
    for (const funcId of [LoginWelfare, Activity, UpstarGift]) ETEnterManager.exchangeEnter({ funcId, onOpen })
    ETEnterManager.exchangeEnter({ funcId: ActivityCircle, onOpen, guideKey: 'zjm_xshuodong' })
  })

  test('stand in pages; the page button lights up for what is out of sight, and turning takes a moment', () => {
    const opened: number[] = []
    // The entry that the game registered is kept, and only the three fields named here are
    // replaced. As the fifth icon it lands on the second page.
    const registered = ETEnterManager.getEnterData(FuncId.BattleRoyale)!
    ETEnterManager.exchangeEnter({
      ...registered,
      onOpen: () => void opened.push(1),
      dotFollowID: [77],
      guideKey: 'far',
    })
    expect(names()).toEqual(first)
    DotTool.setDot(77, 'test', true)
    // The dot with id 77 belongs to the icon out of sight, so the page button shows it in its
    // place.
    expect(turn().getChildByName('dot')!.active).toBe(true)
    client.tap(turn())
    client.frames(350)
    expect(names()).toEqual(['奇味远征'])
    client.tap(slots()[0]!)
    // After 350 ms the new page is already there but does not react yet. After 400 ms more the
    // same touch opens it.
    expect(opened).toEqual([])
    client.frames(400)
    client.tap(slots()[0]!)
    expect(opened).toEqual([1])
    expect([slots()[0]!.opacity, GuideTool.getItem('far')]).toEqual([255, slots()[0]])
    expect(turn().getChildByName('dot')!.active).toBe(false)
  })

  test('come and go with their features; one that fails to answer is left out, and the last page stays', () => {
    const complaints = vi.spyOn(console, 'error').mockImplementation(() => {})
    // Registers the same entry again with another answer to whether it is hidden; name, handler
    // and guide key stay.
    const hide = (funcId: number, isDisappear: () => boolean) =>
      ETEnterManager.exchangeEnter({ ...ETEnterManager.getEnterData(funcId)!, isDisappear })
    hide(FuncId.BattleRoyale, () => true)
    // The second page loses its only icon while it is shown, so the view falls back to the first
    // and the page button goes.
    expect([names(), turn().active]).toEqual([first, false])
    hide(FuncId.Activity, () => {
      throw new Error('no data yet')
    })
    expect(names()).toEqual(first.filter(name => name !== '开服活动'))
    expect(complaints).toHaveBeenCalled()
    complaints.mockRestore()
    hide(FuncId.UpstarGift, () => true)
    hide(FuncId.LoginWelfare, () => true)
    // The icon has moved up, and tutorials still find it.
    expect(GuideTool.getItem('zjm_xshuodong')).toBe(slots()[0])
    hide(FuncId.LoginWelfare, () => false)
    // The icon shifts by one slot when its neighbour returns, and the guide key has to follow it.
    expect(GuideTool.getItem('zjm_xshuodong')).toBe(slots()[1])
    for (const id of [FuncId.ActivityCircle, FuncId.LoginWelfare]) hide(id, () => true)
    expect(names()).toEqual([])
  })
})

describe('the notice board', () => {
  const board = () => city.getComponentInChildren(Billboard)!
  const shown = () => board().pageView.datas.map(({ id }) => id)

  test('shows what fits the level, the date and the age of the server, and hides without anything to say', () => {
    const rows = Game.tpl.getInfo(TplType.Billboard)
    // The tests write into the live table rows, so copies are kept and put back at the end for
    // whatever reads the table next.
    const kept = rows.map(row => ({ ...row }))
    const now = Game.data.server.nowTime
    // Shifting by eight hours before printing as UTC gives the servers' local time: 04:00 UTC
    // becomes "12:00:00".
    const text = (time: number) => new Date(time + 8 * 3600000).toISOString().slice(0, 19).replace('T', ' ')
    const day = Game.data.server.openDay
    const set = (...changes: object[]) => {
      // Each row first gets openType 9, which shows nothing, and then its own changes if there are
      // any. Calling this without arguments therefore empties the board.
      for (const [i, row] of rows.entries()) Object.assign(row, { openLv: 0, openType: 9 }, changes[i])
      board().refresh()
    }
    set(
      { openType: 1, openLv: 99 },
      { openType: 1 },
      { openType: 3, startTime: day, endTime: day },
      { openType: 3, startTime: day + 1, endTime: 99 },
    )
    // Row 1 asks for level 99 and the role has 15. Row 3 begins and ends today, so both ends
    // count, while row 4 begins tomorrow.
    expect(shown()).toEqual([2, 3])
    set(
      { openType: 2, startTime: text(now - 1000), endTime: text(now + 9000) },
      { openType: 2, startTime: text(now - 9000), endTime: text(now - 1000) },
    )
    expect(shown()).toEqual([1])
    set()
    expect(board().node.active).toBe(false)
    for (const [i, row] of rows.entries()) Object.assign(row, kept[i])
    // No refresh is called here: the message of the new day has to make the board look again by
    // itself.
    push('common.crossDay', null)
    expect(board().node.active).toBe(true)
  })

  test('a touch runs the action of its page, a drag does not', () => {
    const page = board().pageView.pages[0]!
    const { x, y } = page.worldPosition
    jumps.length = 0
    // Moving by 10 still counts as a touch, 16 is a drag. If both ran the action, the list would
    // hold it twice.
    for (const way of [10, 16]) {
      input.down(0, { x, y })
      client.frames(16)
      // Upwards: sideways it turns the pages.
      input.move(0, { x, y: y + way })
      input.up(0, { x, y: y + way })
      client.frames(16)
    }
    expect(jumps).toEqual([200])
  })
})

describe('the tracker of the main task', () => {
  const tracker = () => city.getComponentInChildren(MainTaskView)!
  const task = (tid: number, value = 0, done = false, rewardGot = false) => ({ tid, value, done, rewardGot })
  const load = (ingList: object[], doneList: object[] = []) =>
    push('100.1', { data: { groupList: [{ funcId: FuncId.MainTask, enabled: true, ingList, doneList }] } })
  const hand = () => tracker().node.children.find(({ name }) => name === 'spineEffect')

  test('leads to the task under way, with a hand until it was touched once', () => {
    // The finished task still has its reward waiting, yet the one under way is shown.
    load([task(110050, 2)], [task(110010, 1, true)])
    const { labName, labVal, nodeKlj, back } = tracker()
    expect([labName.string, labVal.string, nodeKlj.active, !!hand()]).toEqual(['喂饱他们', '(2/5)', false, true])
    // Pretends that a tutorial is guiding: the hand hides for that time and returns once the
    // getter is restored.
    const guide = vi.spyOn(Game.play.guide, 'ui', 'get').mockReturnValue({ guiding: true } as never)
    client.frames(20)
    expect(hand()!.active).toBe(false)
    guide.mockRestore()
    client.frames(20)
    expect(hand()!.active).toBe(true)
    jumps.length = 0
    client.tap(back)
    expect([jumps, hand()]).toEqual([[2600], undefined])
    // Progress in the same task does not bring the hand back; a new task does, and there it goes
    // by itself within about a minute.
    push('100.3', { funcId: FuncId.MainTask, changes: [task(110050, 3)] })
    expect([labVal.string, hand()]).toEqual(['(3/5)', undefined])
    load([task(110060)])
    expect([labVal.string, !!hand()]).toEqual(['(0/1)', true])
    client.frames(60100)
    expect(hand()).toBeUndefined()
  })

  test('gives the reward of a finished one, and hides when nothing is left', () => {
    // The first task has its reward already, so the touch must claim the second one.
    load([], [task(110010, 1, true, true), task(110020, 1, true)])
    const { labVal, nodeKlj, back, node } = tracker()
    expect([labVal.string, nodeKlj.active]).toEqual(['(1/1)', true])
    client.tap(back)
    expect(client.sent('100.10').at(-1)).toEqual({ funcId: FuncId.MainTask, taskId: 110020 })
    load([], [task(110020, 1, true, true)])
    expect(node.active).toBe(false)
    load([task(5)])
    expect(node.active).toBe(false)
  })
})
