/*
 * Checks the guide's geometry with plain numbers: where a target may be tapped and where a
 * bubble's arrow ends up.
 */
import { expect, test } from 'vitest'
import { bubblePlaces, centerOf, tapRect } from '#game/play/guide/places'

test('a target is tapped on all of itself, or where its step says', () => {
  const node = { width: 100, height: 40, anchorX: 0, anchorY: 1 }
  const at = { x: 10, y: 200 }
  const all = tapRect(null, at, node)
  // Offsets count from the node's position, not its corner: 10 - 5 = 5 and 200 - 30 = 170, then
  // width and height.
  const part = tapRect('-5#-30#20#10', at, node)
  expect([all, centerOf(all)]).toEqual([
    { x: 10, y: 160, width: 100, height: 40 },
    { x: 60, y: 180 },
  ])
  expect([part, centerOf(part)]).toEqual([
    { x: 5, y: 170, width: 20, height: 10 },
    { x: 15, y: 175 },
  ])
})

test('a bubble grows away from its target, with the arrow on it', () => {
  const tips = [1, 2, 3, 4].flatMap(direction =>
    [88, 130].map(height => {
      const { x, y, arrow } = bubblePlaces(direction, height)
      // The arrow's tip must not depend on the bubble's height.
      return [x + arrow.x, Math.round(y + arrow.y)]
    }),
  )
  expect(tips).toEqual([
    ...Array(2).fill([40, -78]),
    ...Array(2).fill([-40, -78]),
    ...Array(2).fill([40, 80]),
    ...Array(2).fill([-40, 80]),
  ])
})
