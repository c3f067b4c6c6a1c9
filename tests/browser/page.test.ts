/*
 * Checks where the game meets its browser, partly through the debugging protocol, which can send
 * insets and input method events that ordinary page calls do not offer. The parts run in one page,
 * one after the other: layout, wheel, typing in the chat, and sound while the page is hidden.
 */
import { expect, test } from 'vitest'
import { openHouse } from './house'

const house = openHouse()

test('the game lives with its browser: a notch, an input method, a wheel, a page that is hidden', async () => {
  const player = await house.enter('task/Task', '坊主', 'stage 60', 'level 30')
  const { page } = player
  const browser = await page.context().newCDPSession(page)

  // The page imports the module by its address and so gets the instance that the game already runs
  // on.
  const layer = () =>
    page.evaluate(`import('/src/engine/index.ts').then(({ director }) => {
      const { y, height } = director.scene.find('Canvas/SafeArea/UILayer').worldBox()
      return [y, height]
    })`)
  expect(await layer()).toEqual([0, 1920])
  await browser.send('Emulation.setSafeAreaInsetsOverride', { insets: { top: 40, bottom: 20 } })
  // One pixel of the page is three units here, and `y` counts from the bottom: 20 * 3 = 60 below,
  // 40 * 3 = 120 above, and 1920 - 180 = 1740 remain.
  await expect.poll(layer).toEqual([60, 1740])

  /** Whether a picture stands in the canvas when the page is shown in its new size. */
  const drawn = await page.evaluate(`new Promise(resolve => {
    const canvas = document.querySelector('canvas')
    new ResizeObserver(() => {
      if (!canvas.style.maxHeight) return void (canvas.style.maxHeight = '90%')
      const copy = Object.assign(document.createElement('canvas'), { width: 8, height: 8 }).getContext('2d')
      copy.drawImage(canvas, 0, 0, 8, 8)
      canvas.style.maxHeight = 'none'
      resolve(copy.getImageData(0, 0, 8, 8).data.some((value, index) => index % 4 < 3 && value > 0))
    }).observe(canvas)
  })`)
  // Alpha is left out of the sample, so an opaque but black canvas counts as empty.
  expect(drawn).toBe(true)

  const scrolled = () => player.look<number>('task/Task', task => task.daily.list.scroll.offset.y)
  // The wheel acts on what is under the mouse, so the pointer goes to the middle of the list
  // first.
  const list = await player.locate('task/Task', 'daily.list')
  await page.mouse.move(list.x, list.y)
  await page.mouse.wheel(0, 50)
  await expect.poll(scrolled).toBe(150)
  await player.tap('task/Task', 'btnClose')
  await player.tap('city/City', 'chat')

  // Letters that fill the box; those at its beginning go in and out in front of the others.
  await player.tap('chat/Chat', 'input.inputFrame')
  const field = page.locator('input:focus')
  await field.waitFor()
  // It goes with its box, as when a window still comes in.
  const top = () => field.evaluate(element => Math.round(element.getBoundingClientRect().top))
  const before = await top()
  await player.look('chat/Chat', chat => void (chat.node.y += 90))
  // 90 units are 30 pixels, so 20 leaves some room.
  await expect.poll(top).toBeLessThan(before - 20)
  await player.look('chat/Chat', chat => void (chat.node.y -= 90))
  await expect.poll(top).toBe(before)
  await page.keyboard.insertText('茶'.repeat(59))
  await page.keyboard.press('Home')
  // With 59 letters there, `a` fills the box, `b` finds no room, Backspace removes `a`, and `c`
  // takes its place. Were `b` let in, `a` would remain in front of `c`.
  for (const key of ['a', 'b', 'Backspace', 'c']) await page.keyboard.press(key)
  expect(await field.inputValue()).toBe(`c${'茶'.repeat(59)}`)

  await page.keyboard.press('ControlOrMeta+A')
  await browser.send('Input.imeSetComposition', { text: 'cha', selectionStart: 3, selectionEnd: 3 })
  // Code 229 marks a key that the input method is handling. This Enter confirms the composition
  // and must not send the message, hence `spoke` is still 0 below.
  for (const type of ['rawKeyDown', 'keyUp'] as const)
    await browser.send('Input.dispatchKeyEvent', { type, key: 'Enter', windowsVirtualKeyCode: 229 })
  await browser.send('Input.insertText', { text: '喝茶' })
  expect([await field.inputValue(), house.server.world.roles.of('坊主')[0]!.spoke]).toEqual(['喝茶', 0])
  await page.keyboard.press('Enter')
  await expect.poll(() => player.role.spoke).toBeGreaterThan(0)

  const sound = () => page.evaluate('Howler.ctx.state')
  // `configurable` allows the second call to define the property again.
  const turn = (hidden: boolean) =>
    page.evaluate(`
      Object.defineProperty(document, 'hidden', { configurable: true, value: ${hidden} })
      document.dispatchEvent(new Event('visibilitychange'))
    `)
  // Sound has to be running first, or the suspended state would prove nothing.
  await expect.poll(sound).toBe('running')
  await turn(true)
  await expect.poll(sound).toBe('suspended')
  await turn(false)
  await expect.poll(sound).toBe('running')
}, 180000)
