import type { Page } from 'playwright-core'
import { afterAll, beforeAll, expect, test } from 'vitest'
import { type GameServer, startServer } from '../../server/server'
import { Studio } from '../../tools/browser'
import { skipTalk, touch } from './player'

let server: GameServer
let studio: Studio

beforeAll(async () => {
  server = await startServer()
  process.env.VITE_SERVICES = server.address
  studio = await Studio.open()
}, 120000)
afterAll(async () => {
  await studio?.close()
  await server?.stop()
})

const opened = (page: Page, window: string) =>
  page.waitForFunction(`client.UIMan.getManByPrefab('${window}')?.opened`, null, { timeout: 60000 })
const question = (page: Page) =>
  page.evaluate(`(({ opened, ui }) => opened && ui.text.string)(client.UIMan.getManByPrefab('notice/MsgBox'))`)

/** Holds requests back; the answer lets them go. */
async function hold(page: Page, files: string): Promise<() => void> {
  let release = () => {}
  const released = new Promise<void>(resolve => (release = resolve))
  await page.route(files, async route => {
    await released
    await route.continue()
  })
  return release
}

test('a player loses the connection while a window loads, meets a Wi-Fi login page on the way back, and plays on', async () => {
  const broken: string[] = []
  const page = await studio.page('index.html', { scale: 1, log: () => {} })
  page.on('pageerror', error => broken.push(error.message))
  const { role } = server.world.enrol('坊主')
  // By keyboard alone.
  await page.waitForSelector('input:focus', { timeout: 60000 })
  await page.keyboard.type('坊主')
  await page.keyboard.press('Tab')
  await page.keyboard.type('坊主')
  await page.keyboard.press('Enter')
  await touch(page, 'login/Login', 'policy')
  await touch(page, 'login/Login', 'btnStart')
  await opened(page, 'city/BottomBar')
  await page.evaluate('kvgm_Game.play.guide.close()')

  const arrive = await hold(page, '**/prefab/zhuxian/ZhuXian.tsx*')
  await touch(page, 'city/BottomBar', 'change')
  // What asks the player must not have to be loaded now.
  await page.route(/prefab\/(notice|city)\//, route => route.abort())
  server.dropClients()
  await opened(page, 'notice/MsgBox')
  arrive()
  await opened(page, 'zhuxian/ZhuXian')
  expect(await question(page)).toBe('服务器连接中断，是否重新连接？')

  const wifi = { contentType: 'text/html', body: '<h1>Wi-Fi</h1>', headers: { 'access-control-allow-origin': '*' } }
  await page.route('**/connect/target*', route => route.fulfill(wifi))
  await touch(page, 'notice/MsgBox', 'yes')
  await expect.poll(() => question(page), { timeout: 20000 }).toBe('服务器连接失败，是否重新连接')
  await page.unrouteAll()
  await touch(page, 'notice/MsgBox', 'yes')
  await expect.poll(() => server.world.isOnline(role), { timeout: 20000 }).toBe(true)
  await expect.poll(() => question(page)).toBe(false)
  await touch(page, 'city/BottomBar', 'change')
  await touch(page, 'zhuxian/ZhuXian', 'btnBattle')
  await touch(page, 'position/PositionSet', 'btnSave')
  await skipTalk(page)
  await opened(page, 'battle/Battle')
  expect(broken).toEqual([])
}, 180000)
