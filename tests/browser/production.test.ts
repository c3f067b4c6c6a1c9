/*
 * Breaks a page on purpose and checks what the player is told and how the game recovers. Scripts
 * are withheld by aborting their requests, and WebGL is taken away before the page's own code
 * runs. Both tests use the same house and end with a touch that must load the page afresh.
 */
import { expect, test } from 'vitest'
import { openHouse } from './house'
import type { Player } from './player'

const house = openHouse({}, true)

/**
 * Types the same word into both fields, going from one to the other with the tab key. The policy
 * is ticked for a newcomer alone. Once the city's bar is open the guide is closed, so that the
 * test decides what is touched next.
 */
async function logIn(player: Player, isNew: boolean): Promise<void> {
  const { keyboard } = player.page
  await player.page.waitForSelector('input:focus', { timeout: 60000 })
  await keyboard.press('ControlOrMeta+A')
  await keyboard.type('坊主')
  await keyboard.press('Tab')
  await keyboard.type('坊主')
  await keyboard.press('Enter')
  if (isNew) await player.tap('login/Login', 'policy')
  await player.tap('login/Login', 'btnStart')
  await player.opened('city/BottomBar')
  await player.page.evaluate('kvgm_Game.play.guide.close()')
}

test('a window that did not load asks the player to enter the game again, and opens then', async () => {
  house.server.world.enrol('坊主')
  const player = await house.arrive('坊主')
  const { page } = player
  await logIn(player, true)

  // Something that the window needs.
  await page.route('**/ZhuXianMapMan-*.js', route => route.abort())
  await player.tap('city/BottomBar', 'change')
  await expect.poll(() => player.read('notice/MsgBox', 'labYes')).toBe('重新进入')
  // The abort has to be lifted before the reload, or the script would be missing again and the
  // last wait for the window would run out.
  await page.unrouteAll()
  // The wait for the load event starts together with the tap; begun afterwards, it could miss a
  // quick reload.
  await Promise.all([page.waitForEvent('load'), player.tap('notice/MsgBox', 'yes')])

  await logIn(player, false)
  await player.tap('city/BottomBar', 'change')
  await player.opened('zhuxian/ZhuXian')
}, 240000)

test('a page without WebGL, or without its first scripts, says what is missing', async () => {
  const { page } = await house.arrive('坊主')
  const said = () => page.textContent('#welcome text')
  await page.addInitScript(() => {
    HTMLCanvasElement.prototype.getContext = () => null
  })
  await page.reload()
  await expect.poll(said).toContain('WebGL')
  // The init script outlives the reload, so WebGL is still missing here, yet the text must now
  // speak of trying again.
  await page.route('**/engine-*.js', route => route.abort())
  await page.reload()
  await expect.poll(said).toContain('重试')
  await page.unrouteAll()
  await Promise.all([page.waitForEvent('load'), page.click('#welcome')])
}, 120000)
