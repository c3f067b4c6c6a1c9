/*
 * Summons ten heroes twice and compares three accounts of the result: the server's role, the bag
 * in the browser and the reward window.
 */
import { expect, test } from 'vitest'
import { openHouse } from './house'

const house = openHouse()

test('a player summons ten heroes, ten more, and finds each of them once in the bag', async () => {
  let before = 0
  // The heroes owned at the start are counted while the role is prepared, so that later numbers
  // can be measured against them.
  const player = await house.enter('city/City', '坊主', 'item 3 100010 10', ({ heroes }) => (before = heroes.length))
  const { page, role } = player

  await player.tap('city/City', 'zhaohuan')
  await player.tap('heroCall/HeroCall', '#call_ten')
  await expect.poll(() => role.heroes.length).toBeGreaterThanOrEqual(before + 10)
  await player.watchSummons()
  await player.tap('heroCall/CallResult', 'btnAgain.heroCallBtn')
  // The next reveal has begun.
  await expect.poll(() => player.read('heroCall/CallResult', 'btnConfirm')).toBe(null)
  expect(role.heroes.length).toBeGreaterThanOrEqual(before + 20)
  await player.watchSummons()
  await player.tap('heroCall/CallResult', 'btnConfirm')
  await player.opened('notice/Reward')

  const owned = await page.evaluate(`kvgm_Game.data.bag.hero.list.map(({ uid }) => uid)`)
  // Sorting takes the order out of the comparison, while a hero listed twice would still make the
  // lists differ.
  expect((owned as string[]).sort()).toEqual(role.heroes.map(({ uid }) => uid).sort())
  // An entry without a number counts as one: entries with no number, no number and 3 add up to 5.
  const shown = await player.look('notice/Reward', ({ list }) =>
    list.datas.reduce((sum: number, { num = 1 }) => sum + num, 0),
  )
  expect(shown).toBe(role.heroes.length - before)
}, 180000)
