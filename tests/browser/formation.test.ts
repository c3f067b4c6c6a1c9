import type { Page } from 'playwright-core'
import { expect, test } from 'vitest'
import { openHouse } from './house'
import { locate, skipTalk, touch } from './player'

const WINDOW = 'position/PositionSet'
const house = openHouse()

/** Takes a hero by its body and puts it on another cell. */
async function drag(page: Page, from: number, to: number): Promise<void> {
  const at = (field: string) => locate(page, WINDOW, `selfGroup.${field}`)
  const hero = await at(`models.${from - 1}`)
  const [start, end] = [await at(`positionCircles.${from - 1}`), await at(`positionCircles.${to - 1}`)]
  await page.mouse.move(hero.x, hero.y)
  await page.mouse.down()
  await page.mouse.move(hero.x + end.x - start.x, hero.y + end.y - start.y, { steps: 8 })
  await page.mouse.up()
}

/** Cells with the hero on each, as the board and then as the fight shows them. */
const onBoard = (page: Page) =>
  page.evaluate(
    `kvgm_Game.play.positionSet.ui.selfGroup.models.flatMap(({ data }, i) => data ? [[i + 1, data.tid]] : [])`,
  )
const inFight = (page: Page) =>
  page.evaluate(`[...(kvgm_Game.play.battle.ui?.heroDic?.values() ?? [])]
    .filter(({ data }) => data.team === 1).map(({ data }) => [data.pos, data.tid]).sort(([a], [b]) => a - b)`)

test('two heroes are dragged to other places, and stand there in the fight', async () => {
  const { page } = await house.enter('zhuxian/ZhuXian')
  await touch(page, 'zhuxian/ZhuXian', 'btnBattle')
  await locate(page, WINDOW, 'btnSave')
  const [[first, one], [second, two], [third, three]] = (await onBoard(page)) as [number, number][] as [
    [number, number],
    [number, number],
    [number, number],
  ]
  const free = [1, 2, 3, 8, 9, 10].find(cell => ![first, second, third].includes(cell))!
  await drag(page, first, free)
  await drag(page, second, third)
  const moved = [
    [free, one],
    [third, two],
    [second, three],
  ].sort(([a], [b]) => a! - b!)
  await expect.poll(() => onBoard(page)).toEqual(moved)
  await touch(page, WINDOW, 'btnSave')
  await skipTalk(page)
  await expect.poll(() => inFight(page), { timeout: 60000 }).toEqual(moved)
}, 180000)
