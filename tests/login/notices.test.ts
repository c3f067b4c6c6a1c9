/*
 * Exercises the announcement window, the agreement page and the preload of tables and fonts with
 * one client that is started for all the tests. Windows and `kvcfg` are shared, so what one test
 * leaves in them is still there for the next; the second test therefore starts by closing the
 * window of the first.
 */
import { afterAll, beforeAll, expect, test, vi } from 'vitest'
import { Game } from '#game/modules'
import { announcementMap } from '#game/play/login/announcements'
import { LoginNoticeMan } from '#game/play/login/LoginNoticeMan'
import { ProtoMan } from '#game/play/login/ProtoMan'
import { startClient, type TestClient } from '../client'

let client: TestClient
beforeAll(async () => {
  vi.spyOn(console, 'log').mockImplementation(() => {})
  client = await startClient()
})
afterAll(() => client.stop())

const entry = (type: number | string, title = `t${type}`) => ({ type, title, content: `c${title}` })

test('tabs show what there is, and the first of them is open', async () => {
  // Types may be text or numbers, and type t belongs to cell t - 1: 2 and 3 show cells 1 and 2,
  // while 0 and 5 have no cell. Of two entries with the same type the later one wins, here 'new'.
  const dataDic = announcementMap([entry('0'), entry(0), entry(2), entry('3', 'old'), entry(3, 'new'), entry(5)])
  const view = await client.open(LoginNoticeMan.getIns(), { dataDic })
  const tabs = () => view.tab.cells.map(cell => cell.node.active)
  expect([tabs(), view.tab.selectIndex, view.text.string]).toEqual([[false, true, true], 1, 'ct2'])
  client.tap(view.tab.cells[2]!)
  expect([view.text.string, view.chosenNames[2]!.string]).toEqual(['cnew', 'new'])
  // An empty map has to clear the former choice too, hence the index of -1.
  await client.open(LoginNoticeMan.getIns(), { dataDic: new Map() })
  expect([tabs(), view.tab.selectIndex]).toEqual([[false, false, false], -1])
})

test('from within the game the announcements are fetched first', async () => {
  LoginNoticeMan.getIns().close()
  LoginNoticeMan.getIns().openNoData()
  await client.settle()
  expect(LoginNoticeMan.getIns().ui!.names[0]!.string).toBe('开张大吉')
  LoginNoticeMan.getIns().close()
  // Nothing answers at this address, and then a short message takes the place of the window.
  kvcfg.announceUrl = 'http://127.0.0.1:1/'
  LoginNoticeMan.getIns().openNoData()
  await client.settle()
  expect([client.toasts(), LoginNoticeMan.getIns().opened]).toEqual([['暂无公告'], false])
})

test.each([
  ['https://a.b/c', true],
  ['HTTP://a.b', true],
  ['javascript:alert(1)', false],
  ['file:///etc/hosts', false],
  ['//a.b', false],
  ['', false],
  [undefined, false],
])('the agreement page %s opens: %s', async (url, opens) => {
  ProtoMan.getIns().open({ url })
  await client.settle()
  // `opens && …` makes both outcomes one comparison: an accepted address must arrive unchanged, a
  // refused one gives false on both sides.
  expect([ProtoMan.getIns().opened, opens && ProtoMan.getIns().ui?.web.address]).toEqual([opens, opens && url])
  ProtoMan.getIns().close()
})

test('the tables and the login follow the loads, also when a font is missing', async () => {
  // Bound before the spy is set; calling `Game.res.load` inside the mock would only lead back into
  // the mock.
  const load = Game.res.load.bind(Game.res)
  vi.spyOn(Game.res, 'load').mockImplementation((path, type, done) =>
    load(path.startsWith('font/') ? 'font/none' : path, type, done),
  )
  vi.spyOn(console, 'warn').mockImplementation(() => {})
  const open = vi.spyOn(Game.play.login, 'open').mockImplementation(() => {})
  // Emptied so that the size checked below comes from this preload alone.
  Game.tpl.tplInsDic.clear()
  Game.play.preload.open()
  await client.settle()
  expect(open).toHaveBeenCalledOnce()
  expect(Game.tpl.tplInsDic.size).toBeGreaterThan(100)
})
