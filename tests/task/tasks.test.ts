/*
 * Checks how the client shows tasks: red dots, the task window and the banner for a task just
 * done. Most tests do not play for their state but hand messages to the client as if the server
 * had sent them: begin replaces all task data, and change reports single tasks. That leaves the
 * real server untouched, and it matters only where a test turns the day. A test therefore starts
 * with begin, since the data of the one before is still there.
 */
import { afterAll, beforeAll, beforeEach, describe, expect, test, vi } from 'vitest'
import type { TaskItem } from '#game/base/data/task/TaskData'
import { MsgSrvTask } from '#game/base/msg/MsgDef'
import type { MsgBody, MsgId } from '#game/base/msg/message'
import { UIMan } from '#game/base/ui/UIMan'
import { DotType } from '#game/base/util/def/DotType'
import { FuncId } from '#game/base/util/def/FuncId'
import { DotTool } from '#game/base/util/tool/DotTool'
import { Game } from '#game/Game'
import type { TaskCell } from '#game/play/task/TaskCell'
import { TaskChengJiuView } from '#game/play/task/TaskChengJiuView'
import { TaskDoneMan } from '#game/play/task/TaskDoneMan'
import { startClient, type TestClient } from '../client'

const { TaskDaily, TaskWeek, TaskChengjiu } = FuncId

let client: TestClient
beforeAll(async () => {
  // Keeps the log out of the test output for the whole file.
  vi.spyOn(console, 'log').mockImplementation(() => {})
  client = await startClient()
  const { role } = client.server.world.enrol('坊主')
  // Set before connecting, so that the client already logs in at this stage.
  role.stage = 60
  await client.connect()
})
afterAll(async () => {
  await client.stop()
})
beforeEach(() => {
  for (const man of [...UIMan.doOpenList]) if (man !== Game.play.city) man.close()
})

/**
 * Runs a message through the client's own handling without the network. The cast is needed because
 * the compiler cannot tie a generic id to its body.
 */
const server = <K extends MsgId>(msg: K, body: MsgBody<K>) => Game.msg.exeMsg({ msg, body } as never)
/**
 * A task has three states here: in progress, done but not claimed, and claimed, which is done with
 * rewardGot set.
 */
const item = (tid: number, value = 0, done = false, rewardGot = false): TaskItem => ({ tid, value, done, rewardGot })
const done = (tid: number) => item(tid, 1, true)
const claimed = (tid: number) => item(tid, 1, true, true)
const change = (funcId: number, ...changes: TaskItem[]) => server(MsgSrvTask.ChangeRec, { funcId, changes })

/**
 * Sends the full state, as at login. Claimed tasks go to doneList too, since just done decides the
 * list. The parameter active is the activity of the day; that of the week starts at 0, and no box
 * counts as taken.
 */
function begin(daily: TaskItem[] = [], weekly: TaskItem[] = [], achievements: TaskItem[] = [], active = 0): void {
  const group = (funcId: number, items: TaskItem[]) => ({
    funcId,
    enabled: true,
    ingList: items.filter(task => !task.done),
    doneList: items.filter(task => task.done),
  })
  const groupList = [group(TaskDaily, daily), group(TaskWeek, weekly), group(TaskChengjiu, achievements)]
  const data = { daily: { active, rewardGot: {} }, weekly: { active: 0, rewardGot: {} }, groupList }
  server(MsgSrvTask.DataRec, { data })
}

/**
 * The order is entrance, day, week, achievements, and the expected arrays below follow it.
 */
const dots = () =>
  [DotType.TaskEnter, DotType.TaskDaily, DotType.TaskWeek, DotType.TaskChengjiu].map(type => DotTool.isShow(type))

describe('red dots', () => {
  // The states are wrapped in functions because this table is built before beforeAll has connected
  // a client. The last two rows differ in the first step: 230002 can be claimed once 230001 is
  // claimed, but not while that is still in progress.
  test.each([
    ['nothing to claim', () => begin([item(210001), claimed(210002)]), [false, false, false, false]],
    ['a task of the day', () => begin([done(210001)]), [true, true, false, false]],
    ['a box of the day', () => begin([], [], [], 25), [true, true, false, false]],
    ['a task of the week', () => begin([], [done(220001)]), [true, false, true, false]],
    ['the next achievement', () => begin([], [], [claimed(230001), done(230002)]), [true, false, false, true]],
    ['one behind another', () => begin([], [], [item(230001), done(230002)]), [false, false, false, false]],
  ])('for %s', (_what, tell, shown) => {
    tell()
    expect(dots()).toEqual(shown)
  })

  test('go with the claim', () => {
    begin([done(210001)], [], [], 25)
    change(TaskDaily, claimed(210001))
    // The task is claimed, yet the dot stays: 25 activity has also filled the first box. It goes
    // when that box is taken, and 30 activity of the week then lights the week's dot.
    expect(dots()[1]).toBe(true)
    server(MsgSrvTask.BoxPrizeRec, { rewardGot: { 1: true } })
    expect(dots()).toEqual([false, false, false, false])
    server(MsgSrvTask.WeekActiveRec, { active: 30 })
    expect(dots()).toEqual([true, false, true, false])
  })
})

describe('the window', () => {
  const cellOf = (index: number) => Game.play.task.ui!.daily.list.getCell(index) as TaskCell

  test('lists what can be claimed first, and leads to the rest', async () => {
    begin([item(210001, 0), claimed(210002), done(210003), item(210005, 2)])
    const { daily, title } = await client.open(Game.play.task, null)
    const order = daily.list.datas.map(({ tpl }) => tpl.id)
    // What can be claimed comes first and what has been claimed last, with the unfinished ones
    // between, whatever the order in the message.
    expect([title.string, order[0], order.at(-1)]).toEqual(['日常任务', 210003, 210002])
    expect([cellOf(0).btnGet.active, cellOf(0).btnGo.active, cellOf(1).btnGo.active]).toEqual([true, false, true])
    client.tap(cellOf(0).btnGet)
    expect(client.sent(MsgSrvTask.OnePrizeReq).at(-1)).toEqual({ funcId: TaskDaily, taskId: 210003 })
    // The tap has merely sent the request. The claimed state is fed in by hand, and the task then
    // sinks to the end of the list.
    change(TaskDaily, claimed(210003))
    client.frames(100)
    expect(daily.list.datas.at(-1)!.tpl.id).toBe(210003)
  })

  test('opens the boxes that are full, and shows what is in the others until another touch', async () => {
    begin([], [], [], 60)
    server(MsgSrvTask.BoxPrizeRec, { rewardGot: { 1: true } })
    const { daily, title } = await client.open(Game.play.task, null)
    const { boxes, prizeTip } = daily
    // With 60 activity and box 1 taken, the states read 2 for taken, 1 for full and 0 for not
    // reached yet.
    expect(boxes.map(({ state }) => state)).toEqual([2, 1, 0, 0])
    client.tap(boxes[1]!)
    // Box ids start at 1, so the box at index 1 asks for id 2. A full box sends its request and
    // shows no tip.
    expect([client.sent(MsgSrvTask.BoxPrizeReq), prizeTip.node.active]).toEqual([[{ boxId: 2 }], false])
    // A box that is not full sends nothing and lists its 3 prizes instead.
    client.tap(boxes[2]!)
    expect([prizeTip.node.active, prizeTip.list.datas.length]).toEqual([true, 3])
    client.tap(title)
    expect(prizeTip.node.active).toBe(false)
  })

  test('shows the new tasks when the day turns while it is open', async () => {
    begin([claimed(210001)], [], [], 60)
    const { daily } = await client.open(Game.play.task, null)
    expect([daily.labActive.string, daily.list.datas.at(-1)!.tpl.id]).toEqual(['60', 210001])
    // Here the real server turns the day and sends its own tasks, which replace those from begin
    // while the window stays open.
    await client.gm('days 1')
    await client.settle()
    expect([daily.labActive.string, daily.list.datas.some(({ data }) => data?.rewardGot)]).toEqual(['0', false])
  })

  test('opens at a tab, unless that is locked', async () => {
    begin([], [done(220003)])
    expect((await client.open(Game.play.task, { index: 1 })).title.string).toBe('周常任务')
    // Locks the week alone; every other function counts as open. A locked tab leaves the selection
    // at -1.
    const open = vi.spyOn(Game.play.func, 'checkOpen').mockImplementation(id => id !== TaskWeek)
    const { tab } = await client.open(Game.play.task, { index: 1 })
    expect(tab.selectIndex).toBe(-1)
    // Later tests open the week's tab again, so the real check must return.
    open.mockRestore()
  })

  test('shows one step of each ladder of achievements, and how far all are', async () => {
    begin(
      [],
      [],
      [claimed(230001), done(230002), item(230003), done(230101), ...[4, 5, 6, 7].map(i => item(230000 + i))],
    )
    const view = await client.open(Game.play.task, { index: 2 })
    const { list, labPercent, bar } = view.node.getComponentInChildren(TaskChengJiuView)!
    const ids = list.datas.map(({ tpl }) => tpl.id)
    // Of the first ladder just 230002 is shown: 230001 is claimed, and 230003 has to wait for it.
    // 230101 belongs to another ladder and can be claimed, too.
    expect([ids.slice(0, 2), ids.includes(230001), ids.includes(230003)]).toEqual([[230101, 230002], false, false])
    // Eight tasks were sent. One is claimed, which makes the label 1/8 = 12.50%, and three are
    // done, which puts the bar at 3/8.
    expect([labPercent.string, bar.progress]).toEqual(['12.50%', 3 / 8])
  })
})

describe('a task that is done', () => {
  const banner = () => TaskDoneMan.getIns()
  const words = () => [banner().ui!.labName.string, banner().ui!.desc.string]

  test('is told once, the last one of several, and leads to its tab', async () => {
    begin([item(210001), item(210002)])
    // Both are done in one message, and the banner names the last.
    change(TaskDaily, done(210001), done(210002))
    await client.settle()
    expect(words()).toEqual(['日常任务', '挑战2次主线'])
    client.frames(1800)
    expect(banner().opened).toBe(false)
    // The client knows this task as done already, so the repeated message is no news.
    change(TaskDaily, done(210001))
    expect(banner().doOpen).toBe(false)

    change(TaskWeek, done(220001))
    client.frames(1000)
    change(TaskWeek, done(220002))
    // 2000 ms after the first task the banner is still open, though 1800 ms were enough to close
    // it above: the second task started its time again.
    client.frames(1000)
    expect([banner().opened, words()[0]]).toEqual([true, '周常任务'])
    client.tap(banner().ui!.go)
    await client.settle()
    expect([banner().opened, Game.play.task.ui!.title.string]).toEqual([false, '周常任务'])
  })

  // Tasks that were done when the data came must not be told afterwards. 230002 stays silent
  // because 230001 before it is unfinished.
  test('is no news at login, nor behind an earlier step', () => {
    begin([done(210001)], [], [item(230001)])
    change(TaskDaily, done(210001))
    change(TaskChengjiu, done(230002))
    expect(banner().doOpen).toBe(false)
  })
})
