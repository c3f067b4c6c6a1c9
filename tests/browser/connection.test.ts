/*
 * Takes one player through a lost connection, a failed attempt to reconnect and a successful one.
 * Playwright routes stand between page and server: one delays a window, one blocks further
 * prefabs, one answers the connection request with a web page. They stay in force until they are
 * removed together, before the second attempt.
 */
import type { Page } from 'playwright-core'
import { expect, test } from 'vitest'
import { openHouse } from './house'

const house = openHouse()

/** Holds requests back; the answer lets them go. */
async function hold(page: Page, files: string): Promise<() => void> {
  let release = () => {}
  // The executor runs at once, so release is already the resolver when it is returned.
  const released = new Promise<void>(resolve => (release = resolve))
  await page.route(files, async route => {
    // Requests that match wait on the same promise; after the release later ones pass without
    // delay.
    await released
    await route.continue()
  })
  return release
}

test('a player loses the connection while a window loads, meets a Wi-Fi login page on the way back, and plays on', async () => {
  const player = await house.arrive('坊主')
  const { page } = player
  const { server } = house
  const question = () => player.read('notice/MsgBox', 'text')
  const { role } = server.world.enrol('坊主')
  // By keyboard alone.
  await page.waitForSelector('input:focus', { timeout: 60000 })
  await page.keyboard.type('坊主')
  await page.keyboard.press('Tab')
  await page.keyboard.type('坊主')
  await page.keyboard.press('Enter')
  await player.tap('login/Login', 'policy')
  await player.tap('login/Login', 'btnStart')
  await player.opened('city/BottomBar')
  await page.evaluate('kvgm_Game.play.guide.close()')

  const arrive = await hold(page, '**/prefab/zhuxian/ZhuXian.tsx*')
  await player.tap('city/BottomBar', 'change')
  // What asks the player must not have to be loaded now.
  await page.route(/prefab\/(notice|city)\//, route => route.abort())
  // The window is still held back here, so the question has to open while that load is pending.
  server.dropClients()
  await player.opened('notice/MsgBox')
  arrive()
  await player.opened('zhuxian/ZhuXian')
  expect(await question()).toBe('服务器连接中断，是否重新连接？')

  // The header lets the page read the answer across origins: it gets a successful reply with the
  // wrong content, not a network error.
  const wifi = { contentType: 'text/html', body: '<h1>Wi-Fi</h1>', headers: { 'access-control-allow-origin': '*' } }
  await page.route('**/connect/target*', route => route.fulfill(wifi))
  await player.tap('notice/MsgBox', 'yes')
  await expect.poll(() => question()).toBe('服务器连接失败，是否重新连接')
  // Without this the second "yes" would meet the same login page again.
  await page.unrouteAll()
  await player.tap('notice/MsgBox', 'yes')
  await expect.poll(() => server.world.isOnline(role)).toBe(true)
  await expect.poll(() => question()).toBe(null)
  await player.tap('city/BottomBar', 'change')
  await player.tap('zhuxian/ZhuXian', 'btnBattle')
  await player.tap('position/PositionSet', 'btnSave')
  await player.skipTalk()
  await player.opened('battle/Battle')
}, 180000)
