import { expect, test } from 'vitest'
import { runGM } from '../../tools/gm'
import { openHouse } from './house'
import { touch, watchSummons } from './player'

const house = openHouse()

const result = `client.UIMan.getManByPrefab('heroCall/CallResult')?.ui`

test('a player summons ten heroes, ten more, and finds each of them once in the bag', async () => {
  let before = 0
  const { page, role } = await house.enter('city/City', '坊主', role => {
    runGM(house.server, role, 'item 3 100010 10')
    before = role.heroes.length
  })

  await touch(page, 'city/City', 'zhaohuan')
  await touch(page, 'heroCall/HeroCall', '#call_ten')
  await expect.poll(() => role.heroes.length, { timeout: 20000 }).toBeGreaterThanOrEqual(before + 10)
  await watchSummons(page)
  await touch(page, 'heroCall/CallResult', 'btnAgain.heroCallBtn')
  // The next reveal has begun.
  await page.waitForFunction(`!${result}.btnConfirm.activeInHierarchy`)
  expect(role.heroes.length).toBeGreaterThanOrEqual(before + 20)
  await watchSummons(page)
  await touch(page, 'heroCall/CallResult', 'btnConfirm')
  await page.waitForFunction(`client.UIMan.getManByPrefab('notice/Reward')?.opened`)

  const owned = await page.evaluate(`kvgm_Game.data.bag.hero.list.map(({ uid }) => uid)`)
  expect((owned as string[]).sort()).toEqual(role.heroes.map(({ uid }) => uid).sort())
  const shown = await page.evaluate(
    `client.UIMan.getManByPrefab('notice/Reward').ui.list.datas.reduce((sum, item) => sum + (item.num ?? 1), 0)`,
  )
  expect(shown).toBe(role.heroes.length - before)
}, 180000)
