import type { Page } from 'playwright-core'
import { expect, test } from 'vitest'
import { runGM } from '../../tools/gm'
import { openHouse } from './house'
import { fightUntil, touch, watchSummons, write } from './player'

const house = openHouse()
const patient = { timeout: 30000 }

/** Waits for the presents, and puts them away. */
async function takePresents(page: Page): Promise<void> {
  await page.waitForFunction(`client.UIMan.getManByPrefab('notice/Reward')?.opened`, null, { timeout: 60000 })
  for (const open = `client.UIMan.getManByPrefab('notice/Reward').opened`; await page.evaluate(open); ) {
    await page.mouse.click(180, 420)
    await page.waitForTimeout(300)
  }
}

test('an evening in the kitchen: summon, feed, dress, buy, talk, line up, fight and collect, all by touch', async () => {
  const { page, role } = await house.enter('city/City', '坊主', role => {
    const gear = [1, 2, 3, 4, 5, 6].map(job => `item 2 1${job}1 1`)
    for (const line of ['stage 4', 'item 0 0 90000', 'item 0 4 90000', 'item 3 100010 10', ...gear])
      runGM(house.server, role, line)
    role.idleSince -= 120000
  })
  const heroes = role.heroes.length

  await touch(page, 'city/City', 'zhaohuan')
  await touch(page, 'heroCall/HeroCall', '#call_ten')
  await watchSummons(page)
  await touch(page, 'heroCall/CallResult', 'btnConfirm')
  await takePresents(page)
  expect(role.heroes.length).toBeGreaterThanOrEqual(heroes + 10)
  await touch(page, 'heroCall/HeroCall', '#call_back')

  await touch(page, 'city/BottomBar', '#zjm_shiling')
  await touch(page, 'hero/Hero', '#yx_diyige')
  const best = () => role.heroes.reduce((a, b) => (b.level > a.level ? b : a))
  for (const level of [6, 11]) {
    await touch(page, 'hero/HeroDevelop', 'levelView.lvUp')
    await expect.poll(() => best().level, patient).toBe(level)
  }
  await touch(page, 'hero/HeroDevelop', 'levelView.onAll')
  await expect.poll(() => Object.keys(best().equipsOn?.equipMap ?? {}).length, patient).toBe(1)
  await touch(page, 'hero/HeroDevelop', 'btnClose')

  await touch(page, 'city/BottomBar', '#d_dating')
  await touch(page, 'city/City', 'shop')
  await touch(page, 'shop/Shop', 'pages.0.list.cells.0.goumai')
  await touch(page, 'shop/goumai', 'goumaicg')
  await takePresents(page)
  await touch(page, 'shop/Shop', 'btnClose')

  await touch(page, 'city/City', 'chat')
  await write(page, 'chat/Chat', 'input.inputFrame', '今晚吃什么？')
  await touch(page, 'chat/Chat', 'btnSend')
  await touch(page, 'chat/Chat', 'btnClose')

  await touch(page, 'city/BottomBar', 'change')
  await touch(page, 'zhuxian/ZhuXian', 'btnGetRwd')
  await expect.poll(() => role.deeds.idleReward, patient).toBe(1)
  await page.waitForFunction(`client.UIMan.getManByPrefab('zhuxian/ZhuXianHangRwd')?.opened`)
  await page.mouse.click(180, 620)
  await touch(page, 'zhuxian/ZhuXian', 'btnBattle')
  await touch(page, 'position/PositionSet', 'btnOneKey')
  await touch(page, 'position/PositionSet', 'btnSave')
  await fightUntil(page, 'battle/win/BattleWin')
  expect(role.stage).toBe(5)
}, 180000)
