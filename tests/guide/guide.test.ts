/*
 * Tests the player's guide on a running client with its server. Most tests hand their own steps to
 * the guide helper, tap or move a target node that stands in the city, and compare which parts of
 * the guide are visible. The client lives through the whole file, so the player's level, the main
 * task and the log of sent messages carry over from test to test, and the first test needs the
 * player as newly connected. The target and the list of touches it heard are made new before each
 * test.
 */
import { afterAll, beforeAll, beforeEach, expect, test, vi } from 'vitest'
import { input, Node, type Point, TouchType } from '#engine'
import { MsgCliLogin, MsgSrvGuide, MsgSrvTask } from '#game/base/msg/MsgDef'
import { TplType } from '#game/base/tpl/TplType'
import { UIZindex } from '#game/base/ui/UIDef'
import { UILayer } from '#game/base/ui/UILayer'
import { UIMan } from '#game/base/ui/UIMan'
import { FuncId } from '#game/base/util/def/FuncId'
import { Game } from '#game/modules'
import { GuideTool } from '#game/play/guide/GuideTool'
import type { GuideView } from '#game/play/guide/GuideView'
import type { GuideRow } from '#game/play/guide/rows'
import { MasterLevelUpMan } from '#game/play/master/MasterLevelUpMan'
import { MsgBoxMan } from '#game/play/notice/MsgBoxMan'
import { RewardMan } from '#game/play/notice/RewardMan'
import '../../src/launcher/kvsdk'
import { startClient, type TestClient } from '../client'

const GROUP = 900
let client: TestClient
let target: Node
let heard: string[]

beforeAll(async () => {
  for (const kind of ['log', 'warn'] as const) vi.spyOn(console, kind).mockImplementation(() => {})
  client = await startClient()
  await client.connect()
})
afterAll(() => client.stop())

beforeEach(async () => {
  // A guide left over from the test before is ended first, so that it cannot react to the windows
  // being closed and the city being opened below.
  Game.play.guide.ui?.skip()
  const { city, topBar, bottomBar } = Game.play
  const kept: unknown[] = [city, topBar, bottomBar]
  // Walks over a copy, since closing a window may take it out of the list.
  for (const window of [...UIMan.doOpenList]) if (!kept.includes(window)) window.close()
  Game.play.city.open()
  await client.settle()
  // There is no target yet before the first test, whatever its type says.
  target?.destroy()
  heard = []
  target = Game.play.city.ui!.node.addChild(new Node('target'))
  target.setSize(100, 80)
  // A touch that arrives whole leaves exactly Start and End in the list; a swallowed one leaves
  // nothing.
  for (const type of [TouchType.Start, TouchType.End]) target.on(type, () => heard.push(type))
  // Steps find their target by this registered name, which the click step below uses as its
  // targetComponent.
  GuideTool.regItem('target', target)
})

/**
 * Asked for anew each time, because one test destroys the view and has it loaded again.
 */
const view = (): GuideView => Game.play.guide.ui!
const click: Partial<GuideRow> = { type: 2, targetPanel: 'city/City', targetComponent: 'target' }
const say: Partial<GuideRow> = { type: 1, descTip: '你好' }

/** Begins a guide of these steps. */
async function guide(...steps: Partial<GuideRow>[]): Promise<void> {
  // Ids follow the order of the steps from 1, and a step may override any of the defaults put
  // before it.
  const rows = steps.map((step, index) => ({ id: index + 1, group: GROUP, type: 1, ...step }))
  const { tpl } = Game
  const getInfo = tpl.getInfo
  // Only a look into the guide table for the test group gets the made-up rows; everything else
  // goes on to the real lookup, with tpl as its this.
  const found = (table: string, key?: unknown, filter?: { group?: number }): unknown =>
    filter?.group === GROUP && table === TplType.Guide ? rows : (getInfo as typeof found).call(tpl, table, key, filter)
  tpl.getInfo = found as typeof getInfo
  Game.play.guide.open({ group: GROUP })
  await client.settle()
  // The guide must have read its rows by now, for later lookups see the real tables again.
  tpl.getInfo = getInfo
}

/**
 * Names come out in the order of this object, so expectations have to list them as nodeTip, spot,
 * bubble, btnSkip. Only the node's own active flag is read.
 */
const shown = () => {
  const { nodeTip, spot, bubble, btnSkip } = view()
  return Object.entries({ nodeTip, spot, bubble, btnSkip }).flatMap(([name, node]) => (node.active ? name : []))
}
/**
 * The shift is counted from the centre: on the target, 100 wide, a shift of 200 lands 150 beyond
 * its right edge.
 */
const middle = (node: Node, dx = 0): Point => {
  const { x, y, width, height } = node.worldBox()
  return { x: x + width / 2 + dx, y: y + height / 2 }
}

test('a new player is led to the first present, and on after looking at it', async () => {
  client.tap(target)
  Game.msg.sendCli(MsgCliLogin.CreateRoleOk)
  await client.settle()
  expect(shown()).toEqual(['nodeTip', 'btnSkip'])

  client.tap(view().nodeTip)
  client.frames(1000)
  expect(shown()).toEqual(['spot', 'bubble', 'btnSkip'])
  // While the step points elsewhere, a tap on the mail must bring no message.
  client.tap(Game.play.city.ui!.mail)
  expect(client.toasts()).toEqual([])

  client.tap(GuideTool.getItem('zx_renwu')!)
  await client.settle()
  expect(client.sent(MsgSrvTask.OnePrizeReq)).toEqual([{ funcId: FuncId.MainTask, taskId: 110010 }])
  const levelUp = MasterLevelUpMan.getIns()
  expect([Game.data.player.level, RewardMan.getIns().opened, levelUp.opened]).toEqual([2, true, false])
  // The guide stays open but shows nothing while the present, and then the level-up window behind
  // it, are in front.
  expect([Game.play.guide.opened, shown()]).toEqual([true, []])
  RewardMan.getIns().close()
  await client.settle()
  expect([levelUp.opened, shown()]).toEqual([true, []])
  levelUp.close()
  await client.settle()
  expect(shown()).toEqual(['nodeTip', 'btnSkip'])
})

test('a step waits for its window, which must open while no other step runs', async () => {
  await guide(say, { ...say, openUIName: 'notice/MsgBox' }, { ...say, closeUIName: 'notice/Toast' })
  const ask = async () => {
    Game.play.notice.showMsgBox({ text: '?' })
    await client.settle()
  }
  // The box opens while the first step still runs, so this does not count for the second step,
  // which is left waiting after the tap.
  await ask()
  client.tap(view().nodeTip)
  expect([shown(), view().guiding]).toEqual([[], false])
  await ask()
  expect(shown()).toEqual(['nodeTip', 'btnSkip'])
  client.tap(view().nodeTip)
  Game.play.notice.showToast({ text: '!' })
  await client.settle()
  client.frames(5000)
  // The last step is still waiting here: the guide has not ended, yet nothing of it can be seen.
  expect([shown(), Game.play.guide.opened]).toEqual([[], true])
})

test('a step that is over as soon as its window opens hands on to the next one', async () => {
  // The panel of the first step does not exist, so that step is over once the box opens, and the
  // second one has to show up without a tap.
  await guide({ ...click, targetPanel: 'no/Window', openUIName: 'notice/MsgBox' }, say)
  Game.play.notice.showMsgBox({ text: '?' })
  await client.settle()
  expect(shown()).toEqual(['nodeTip', 'btnSkip'])
})

test('the way out stands beside what is pointed at', async () => {
  await guide(click)
  const { btnSkip } = view()
  const usual = btnSkip.worldPosition
  // Puts the target right where the skip button usually stands. Had the button stayed, it would
  // lie over the target and the tap could not show up in the list.
  const { x, y } = target.parent!.toLocal(usual)
  target.setPosition(x, y)
  client.frames(500)
  client.tap(target)
  expect([heard, btnSkip.worldPosition.x < usual.x]).toEqual([[TouchType.Start, TouchType.End], true])
})

test('only a touch on the target ends its step, and the target gets it whole', async () => {
  await guide(click, click)
  const outside = middle(target, 200)
  input.down(0, outside)
  input.up(0, outside)
  expect([heard, view().guiding]).toEqual([[], true])

  input.down(0, middle(target))
  // The next step shows up while the finger still rests.
  client.frames(1000)
  input.up(0, middle(target))
  expect([heard, shown()]).toEqual([
    [TouchType.Start, TouchType.End],
    ['spot', 'btnSkip'],
  ])

  // A finger that slides onto the target counts from there.
  input.down(0, outside)
  input.move(0, middle(target))
  input.up(0, middle(target))
  expect(Game.play.guide.opened).toBe(false)
})

test('a step may open the city in place of what its target does', async () => {
  const open = vi.spyOn(Game.play.city, 'open')
  await guide({ ...click, specialType: 1 })
  client.tap(target)
  // The step swallows the first touch and opens the city once instead. The guide is gone after
  // that, so the same tap then reaches the target.
  expect([open.mock.calls.length, heard, Game.play.guide.opened]).toEqual([1, [], false])
  client.tap(target)
  expect(heard).toEqual([TouchType.Start, TouchType.End])
  open.mockRestore()
})

test('the finger follows its target, makes way for a question, and comes back', async () => {
  await guide(click)
  const { spot } = view()
  const place = () => [spot.x, spot.y]
  expect(place()).toEqual([target.x, target.y])
  target.setPosition(300, 200)
  client.frames(150)
  expect(place()).toEqual([300, 200])

  Game.play.notice.showMsgBox({ text: '?' })
  await client.settle()
  expect(shown()).toEqual([])
  // Answering the question is enough to bring the finger back; the target is not touched for it.
  client.tap(MsgBoxMan.getIns().ui!.yes)
  await client.settle()
  expect([shown(), MsgBoxMan.getIns().opened]).toEqual([['spot', 'btnSkip'], false])

  target.active = false
  client.frames(500)
  // With its target hidden the step takes everything away, the skip button included.
  expect(shown()).toEqual([])
})

test('what the server waits for is shown when the city opens, until it is complete', async () => {
  const { task } = Game.data
  // The log of sent messages spans the whole file, so only what comes after this count belongs to
  // this test.
  const earlier = client.sent(MsgSrvGuide.CompleteReq).length
  task.setFuncGuideList([1])
  Game.play.city.open()
  await client.settle()
  expect(shown()).toContain('nodeTip')
  client.tap(view().btnSkip)
  // Skipping closes the guide without reporting it as complete.
  expect([Game.play.guide.opened, client.sent(MsgSrvGuide.CompleteReq).length]).toEqual([false, earlier])

  task.setFuncGuideList([GROUP])
  await guide({ ...say, recordComelte: 1 })
  client.tap(view().nodeTip)
  await client.settle()
  // Seeing the recorded step through reports the group once and takes it off the waiting list.
  expect(client.sent(MsgSrvGuide.CompleteReq).slice(earlier)).toEqual([{ tid: GROUP }])
  expect(task.getFuncGuide()).toEqual({ guideIdList: [] })
})

test('only a new main task that has a guide takes the place of the running one', async () => {
  const opened = vi.spyOn(Game.play.guide, 'open')
  const change = (tid: number, done: boolean) =>
    Game.data.task.updateItem(FuncId.MainTask, [{ tid, value: 0, done, rewardGot: false }])
  await guide(click)
  // Beginning the test's own guide was a call too, and must not be counted.
  opened.mockClear()
  change(110040, true)
  change(110010, false)
  change(110030, false)
  // Neither a finished 110040 nor the open tasks 110010 and 110030 disturb the running step.
  // Below, the same 110040 as an open task starts group 4.
  expect([opened.mock.calls, view().guiding]).toEqual([[], true])
  change(110040, false)
  expect(opened.mock.calls).toEqual([[{ group: 4 }]])
  expect(view().guiding).toBe(false)
  opened.mockRestore()
})

test('the helper speaks of a present only once it was looked at', async () => {
  Game.play.notice.showReward({ res: { items: [{ type: 0, tid: 1, num: 2 }] } })
  // Passing through 110010 and skipping what it brought makes the step to 110040 a real change,
  // whichever task the tests before left behind.
  Game.play.guide.mainTaskId = 110010
  Game.play.guide.ui!.skip()
  Game.play.guide.mainTaskId = 110040
  await client.settle()
  expect([RewardMan.getIns().opened, shown()]).toEqual([true, []])
  RewardMan.getIns().close()
  await client.settle()
  expect(shown()).toEqual(['nodeTip', 'btnSkip'])
})

test('a present that was put away while the guide was still loading counts as looked at', async () => {
  const { guide } = Game.play
  Game.play.notice.showReward({ res: { items: [{ type: 0, tid: 1, num: 2 }] } })
  await client.settle()
  // Without its view the guide has to load again. Nothing is awaited until the present is closed,
  // so the closing falls into the loading time, which the check on opening confirms.
  guide.destroyUI()
  guide.mainTaskId = 110010
  guide.close()
  guide.mainTaskId = 110040
  expect([guide.opening, RewardMan.getIns().opened]).toEqual([true, true])
  RewardMan.getIns().close()
  await client.settle()
  expect(shown()).toEqual(['nodeTip', 'btnSkip'])
})

test('steps that have become needless end by themselves', async () => {
  const ended = async (step: Partial<GuideRow>) => {
    await guide({ ...click, ...step }, say)
    // Only the speaking step shows nodeTip, as a click step shows the spot. An active nodeTip thus
    // means the first step ended without a tap.
    const over = view().nodeTip.active
    view().skip()
    return over
  }
  GuideTool.regItem('d_zhandou', target)
  const { masterLu } = Game.play as unknown as { masterLu: { srvData: unknown } }
  masterLu.srvData = { finish: true }
  // Run one after another, since each guide swaps the table lookup for a while. The fourth and
  // fifth differ only in the target's name: the same node counts as needless under d_zhandou but
  // not under target.
  const results = [
    await ended({ targetPanel: 'no/Window' }),
    await ended({ scriptCode: 3 }),
    await ended({ scriptCode: 4, targetPanel: 'gm/GM' }),
    await ended({ scriptCode: 5, scriptParam: 1, targetComponent: 'd_zhandou' }),
    await ended({ scriptCode: 5, scriptParam: 1 }),
    await ended({ scriptCode: 5, scriptParam: 0 }),
    await ended({}),
  ]
  // Cleared before the check, so that a failing one does not leave the made-up data to later
  // tests.
  masterLu.srvData = null
  expect(results).toEqual([true, true, true, true, false, false, false])
})

test('a question about the connection stands in front of a speaking guide, and so does what is said then', async () => {
  await guide(say)
  client.server.dropClients()
  await client.settle()
  const box = MsgBoxMan.getIns()
  Game.play.notice.showToast({ text: '网断了' })
  const front = UILayer.getIns().uiStack.map(({ prefabName }) => prefabName)
  // The end of the stack is the front: the box lies over the guide, and the toast over the box.
  expect(front.slice(-3)).toEqual(['guide/Guide', 'notice/MsgBox', 'notice/Toast'])
  await client.press(box.ui!.yes)
  expect([box.opened, Game.play.notice.socketConnected, view().nodeTip.active]).toEqual([false, true, true])
  Game.play.notice.showMsgBox({ text: '别的事' })
  // The raised place was for the connection only; an ordinary question is back at the usual
  // height.
  expect(box.uiInfo.zIndex).toBe(UIZindex.MsgBox)
})
