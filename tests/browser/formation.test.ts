/*
 * Checks that a line-up changed by dragging is the one that fights. `drag` moves the mouse over
 * the board, and the two readers give pairs of cell and hero, from the board and from the fight,
 * in the same order, so both can be compared with one expected list.
 */
import { expect, test } from 'vitest'
import { openHouse } from './house'
import type { Player } from './player'

const WINDOW = 'position/PositionSet'
const house = openHouse()

/** Takes a hero by its body and puts it on another cell. */
async function drag(player: Player, from: number, to: number): Promise<void> {
  const at = (field: string) => player.locate(WINDOW, `selfGroup.${field}`)
  // Cells count from 1, the arrays from 0.
  const hero = await at(`models.${from - 1}`)
  const [start, end] = [await at(`positionCircles.${from - 1}`), await at(`positionCircles.${to - 1}`)]
  const { mouse } = player.page
  await mouse.move(hero.x, hero.y)
  await mouse.down()
  // The hero is held by its body, not by its circle, so the pointer moves by the distance between
  // the circles. With circles at (100, 300) and (180, 340) it goes 80 right and 40 down from where
  // it took hold.
  await mouse.move(hero.x + end.x - start.x, hero.y + end.y - start.y, { steps: 8 })
  await mouse.up()
}

/** Cells with the hero on each, as the board and then as the fight shows them. */
const onBoard = ({ page }: Player) =>
  page.evaluate(
    `kvgm_Game.play.positionSet.ui.selfGroup.models.flatMap(({ data }, i) => data ? [[i + 1, data.tid]] : [])`,
  )
/**
 * Gives an empty list until the fight has its heroes, so a poll can go on waiting.
 */
const inFight = ({ page }: Player) =>
  page.evaluate(`[...(kvgm_Game.play.battle.ui?.heroDic?.values() ?? [])]
    .filter(({ data }) => data.team === 1).map(({ data }) => [data.pos, data.tid]).sort(([a], [b]) => a - b)`)

test('two heroes are dragged to other places, and stand there in the fight', async () => {
  const player = await house.enter('zhuxian/ZhuXian')
  await player.tap('zhuxian/ZhuXian', 'btnBattle')
  // Waits for the window, since the board is read directly afterwards.
  await player.locate(WINDOW, 'btnSave')
  const [[first, one], [second, two], [third, three]] = (await onBoard(player)) as [number, number][] as [
    [number, number],
    [number, number],
    [number, number],
  ]
  // Three heroes can take at most three of these six cells, so one is always found.
  const free = [1, 2, 3, 8, 9, 10].find(cell => ![first, second, third].includes(cell))!
  await drag(player, first, free)
  // The target is occupied, so the two heroes are expected to change places.
  await drag(player, second, third)
  const moved = [
    [free, one],
    [third, two],
    [second, three],
  ].sort(([a], [b]) => a! - b!)
  await expect.poll(() => onBoard(player)).toEqual(moved)
  await player.tap(WINDOW, 'btnSave')
  await player.skipTalk()
  await expect.poll(() => inFight(player)).toEqual(moved)
}, 180000)
