import type { Page } from 'playwright-core'
import { expect, test } from 'vitest'
import { runGM } from '../../tools/gm'
import { openHouse } from './house'
import { touch } from './player'

const house = openHouse()

/** Gives the button of ten calls, which lies on a page of its own, a name in its window. As text: imports would be rewritten. */
const markTen = (page: Page) =>
  page.evaluate(`(async () => {
    const { GuideTool } = await import('/src/game/play/guide/GuideTool.ts')
    let ten = null
    while (!(ten = GuideTool.getItem('call_ten'))) await new Promise(resolve => setTimeout(resolve, 100))
    kvgm_Game.play.heroCall.ui.ten = ten
  })()`)

const result = `client.UIMan.getManByPrefab('heroCall/CallResult')?.ui`

/** Skips the film and looks at every great hero, until the result can be left. */
async function watch(page: Page): Promise<void> {
  for (let tries = 0; tries < 100; tries++) {
    if (await page.evaluate(`!!${result}?.btnConfirm.activeInHierarchy`)) return
    await page.mouse.click(180, 20)
    await page.waitForTimeout(300)
  }
}

test('a player summons ten heroes, ten more, and finds each of them once in the bag', async () => {
  let before = 0
  const { page, role } = await house.enter('city/City', '坊主', role => {
    runGM(house.server, role, 'item 3 100010 10')
    before = role.heroes.length
  })

  await touch(page, 'city/City', 'zhaohuan')
  await markTen(page)
  await touch(page, 'heroCall/HeroCall', 'ten')
  await expect.poll(() => role.heroes.length, { timeout: 20000 }).toBeGreaterThanOrEqual(before + 10)
  await watch(page)
  await touch(page, 'heroCall/CallResult', 'btnAgain.heroCallBtn')
  // The next reveal has begun.
  await page.waitForFunction(`!${result}.btnConfirm.activeInHierarchy`)
  expect(role.heroes.length).toBeGreaterThanOrEqual(before + 20)
  await watch(page)
  await touch(page, 'heroCall/CallResult', 'btnConfirm')
  await page.waitForFunction(`client.UIMan.getManByPrefab('notice/Reward')?.opened`)

  const owned = await page.evaluate(`kvgm_Game.data.bag.hero.list.map(({ uid }) => uid)`)
  expect((owned as string[]).sort()).toEqual(role.heroes.map(({ uid }) => uid).sort())
  const shown = await page.evaluate(
    `client.UIMan.getManByPrefab('notice/Reward').ui.list.datas.reduce((sum, item) => sum + (item.num ?? 1), 0)`,
  )
  expect(shown).toBe(role.heroes.length - before)
}, 180000)
