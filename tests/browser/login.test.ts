/*
 * Walks through the login form as a browser with stored passwords would: filled in by script,
 * refused, loaded anew, and then accepted. The account is enrolled on the server beforehand, and
 * the name has to survive the reload.
 */
import { expect, test } from 'vitest'
import { openHouse } from './house'

const house = openHouse()

test('the browser fills in what it remembers, a wrong password keeps the name, and the right one leads in', async () => {
  const player = await house.arrive('坊主')
  const { page } = player
  house.server.world.enrol('坊主')
  await player.opened('login/DevLogin')
  /** As browsers do: no key is pressed, and the field has no focus. */
  const remember = (kind: string, text: string) =>
    page.locator(`form input[autocomplete=${kind}]`).evaluate((field: HTMLInputElement, text) => {
      // Setting `value` from a script fires no events, so both are sent by hand.
      field.value = text
      for (const type of ['input', 'change']) field.dispatchEvent(new Event(type, { bubbles: true }))
    }, text)
  await remember('username', '坊主')
  await remember('current-password', '旧的')
  await expect.poll(() => player.read('login/DevLogin', 'username')).toBe('坊主')
  await player.tap('login/DevLogin', 'login')
  await expect.poll(() => player.read('notice/MsgBox', 'text')).toBe('密码不对，再想一想')
  // The wait begins before the tap; a load that came quickly would otherwise be missed.
  await Promise.all([page.waitForEvent('load'), player.tap('notice/MsgBox', 'yes')])

  await player.opened('login/DevLogin')
  await expect.poll(() => player.read('login/DevLogin', 'username')).toBe('坊主')
  await player.write('login/DevLogin', 'password', '坊主')
  // No tap on the login button is needed here: writing the right password has to be enough.
  await player.closed('login/DevLogin')
  expect(await page.locator('form').count()).toBe(0)
})
