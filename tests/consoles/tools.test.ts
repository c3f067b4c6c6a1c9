/*
 * Works the developer tools of the game the way a user would: shortcut keys, the command console,
 * the table editor and the statistics panel. Views are opened through the client, their fields
 * filled and buttons tapped, and the outcome is read from labels, toasts, sent messages or game
 * data. The shortcut test must come first, because it needs the time before client.connect() and
 * then makes the connection that the other tests go on using.
 */
import { afterAll, beforeAll, expect, test, vi } from 'vitest'
import { EditBox, input, keyboard } from '#engine'
import { MsgSrvGM } from '#game/base/msg/MsgDef'
import { TplType } from '#game/base/tpl/TplType'
import { ItemType } from '#game/base/util/def/Type'
import { Game } from '#game/modules'
import { type GMCmdCell, GMMenuCell, GMTypeCell, type GMView } from '#game/play/gm/GMView'
import type { GMCommand } from '#game/play/gm/messages'
import { TplModifyCell } from '#game/play/gm/TplModifyCell'
import type { TplModifyView } from '#game/play/gm/TplModifyView'
import { MsgBoxMan } from '#game/play/notice/MsgBoxMan'
import type { StatsView } from '#game/play/stats/StatsView'
import { startClient, type TestClient } from '../client'

let client: TestClient

beforeAll(async () => {
  for (const kind of ['log', 'warn'] as const) vi.spyOn(console, kind).mockImplementation(() => {})
  client = await startClient()
})
afterAll(() => client.stop())

/**
 * Shift is held around the whole stroke of the key and let go at the end, so no later key event is
 * taken as a shortcut by mistake.
 */
const press = (key: string) => {
  input.keyDown('Shift')
  input.keyDown(key)
  input.keyUp(key)
  input.keyUp('Shift')
}

test('shortcuts wait for a role, for the state they show, and for the end of typing', async () => {
  const show = vi.spyOn(Game.play.notice, 'showMsgBox')
  // No role is there yet, so this stroke must not add to the count checked below.
  press('z')
  await client.connect()
  for (const key of 'QWERTYUIPASDFMLZNOX') press(key)
  // The same letter without Shift must not open a second box.
  keyboard.press('z')
  keyboard.release('z')
  expect(show).toHaveBeenCalledOnce()

  // The spy comes after the round of all letters, so the Q and W pressed there are not among its
  // calls.
  const star = vi.spyOn(Game.data.SportsData.SportStage, 'starChange')
  press('q')
  press('w')
  expect(star.mock.calls).toEqual([[-1], [1]])

  // Any object in focused stands for a text box in use. It has to go back to null, or the
  // shortcuts would stay off for the rest of the tests.
  EditBox.focused = {} as EditBox
  press('z')
  EditBox.focused = null
  expect(show).toHaveBeenCalledTimes(1)
  MsgBoxMan.getIns().close()
  // What the keys opened arrives.
  await client.settle()
})

test('the console leads from a type to a command, which changes the own role', async () => {
  const view = await client.open<GMView>('gm/GM')
  expect(view.typeList.datas.map(([type]) => type)).toEqual(['物品', '进度'])
  // The lookup returns the first cell, here the type 物品, and the frames that follow let the next
  // list fill before its first cell is sought.
  client.tap(view.typeList.node.getComponentInChildren(GMTypeCell)!)
  client.frames(200)
  client.tap(view.menuList.node.getComponentInChildren(GMMenuCell)!)
  client.frames(200)
  expect([view.labName.string, view.paramList.cells.length]).toEqual(['加物品', 3])
  const before = Game.data.bag.getNum(ItemType.Wealth, 1)
  // Texts go to the cells by position, so each list needs as many entries as the command has
  // parameters, here three.
  const write = (...texts: string[]) =>
    view.paramList.cells.forEach((cell, index) => void ((cell as GMCmdCell).edit.string = texts[index]!))
  // Only the first of these may count. If -50 were carried out too, the sum would be before + 0
  // and not before + 50.
  for (const texts of [
    ['0', '1', '50'],
    ['0', '1', '-50'],
    ['0', '1', 'x'],
    ['0', '777', '1'],
    ['8', '1', '1'],
  ]) {
    write(...texts)
    client.tap(view.btnExecute)
  }
  await client.settle()
  expect(client.sent(MsgSrvGM.ExecuteReq)[0]).toEqual({ cmd: 'item', params: ['0', '1', '50'] })
  expect(Game.data.bag.getNum(ItemType.Wealth, 1)).toBe(before + 50)

  const opened = Game.data.server.openDay
  // Sent without the view, this shows that the server carries out the command whichever way it
  // arrives.
  Game.msg.sendSrv(MsgSrvGM.ExecuteReq, { cmd: 'days', params: ['7'] })
  await client.settle()
  expect(Game.data.server.openDay).toBe(opened + 7)

  const command = (type: GMCommand['type']): GMCommand => ({ type, name: '', description: '', paramNum: 0, cmd: 1 })
  // Types arrive as 2, 'debug', 1 and are listed as text, numbers first in rising order. A new
  // menu also hides the command that was chosen from the old one.
  Game.msg.exeMsg({ msg: MsgSrvGM.MenuRec, body: { menuList: [2, 'debug', 1].map(command) } })
  expect([view.typeList.datas.map(([type]) => type), view.cmdBox.active]).toEqual([['1', '2', 'debug'], false])
  Game.play.gm.close()
})

test('a table cell is read and written for everybody who looks it up later', async () => {
  const view = await client.open<TplModifyView>('gm/TplModify')
  const cell = view.list.node.getComponentInChildren(TplModifyCell)!
  // Fills the cell, taps the button and returns the newest toast the tap caused. If there was
  // none, the answer is what the value box now holds, which is how a successful read shows itself.
  const told = (button: TplModifyCell['btnRead'], sheet: string, id: string, field: string, value?: string) => {
    const count = client.toasts().length
    cell.editSheet.string = sheet
    cell.editID.string = id
    cell.editField.string = field
    if (value !== undefined) cell.editValue.string = value
    client.tap(button)
    return client.toasts().slice(count).at(-1) ?? cell.editValue.string
  }
  const { btnRead, btnWriteNum, btnWriteStr } = cell
  // Looks the row up afresh on each call, so it sees what any other reader of the table would get.
  const price = () => Game.tpl.getInfo(TplType.Task, 110010)!.target
  // The entries run from left to right, so each price() shows the state after the write before it.
  // Writing 'abc' as a number is refused and leaves 1, '12abc' as a number stores its leading 12,
  // and as a string it is stored whole.
  expect([
    told(btnRead, TplType.Task, '110010', ''),
    told(btnRead, TplType.Task, '7', 'target'),
    told(btnRead, TplType.Task, '110010', 'target'),
    told(btnRead, TplType.Task, '110010', 'nothing'),
    told(btnWriteNum, TplType.Task, '110010', 'target', 'abc'),
    price(),
    told(btnWriteNum, TplType.Task, '110010', 'target', '12abc'),
    price(),
    told(btnWriteStr, TplType.Task, '110010', 'target', '12abc'),
    price(),
  ]).toEqual([
    '字段名无效',
    '表不存在或者ID不存在',
    '1',
    '',
    '要写入的值不是个正确的数值',
    1,
    '写入成功',
    12,
    '写入成功',
    '12abc',
  ])
  client.tap(view.btnAdd)
  expect(view.list.datas).toHaveLength(5)
  // The button of a cell removes that one entry, from five to four, while the button of the view
  // below empties the list.
  client.tap(cell.btnClear)
  expect(view.list.datas).toHaveLength(4)
  client.tap(view.btnClear)
  expect(view.list.datas).toEqual([])
})

test('the statistics show the frame rate, and go at the second tap', async () => {
  const view = await client.open<StatsView>('Stats')
  client.frames(1000)
  // 62.50 is 1000 / 16, so the client advances by frames of 16 milliseconds.
  expect([view.labFps.string, view.labCache.string]).toEqual([
    'frame rate:62.50',
    expect.stringMatching(/^cache num:\d+$/),
  ])
  client.tap(view.panel)
  // The first tap must leave the panel open; only the second closes it.
  expect(Game.play.stats.opened).toBe(true)
  client.tap(view.panel)
  expect(Game.play.stats.opened).toBe(false)
})
