/*
 * Draws a tall room and a round clock as strings of vector shapes, joined from back to front, so a
 * shape hides what comes before it in the list. The room gets its jars from a single seeded dice
 * that its shelves share, which makes the order of the calls part of the picture. The recipes at
 * the end tie each drawing to its image name and size.
 */
import {
  across,
  blur,
  box,
  darker,
  dice,
  disc,
  down,
  group,
  lighter,
  outwards,
  oval,
  picture,
  shape,
  stroke,
  turned,
} from './draw'
import { type Recipe, recipe } from './recipe'
import { garland } from './scenery'

const HORIZON = 900

/** A jar of something that has been there for years. */
function jar(x: number, y: number, size: number, color: string): string {
  // The jar is drawn around its own foot, with everything above at negative heights, so x and y
  // name the spot on the board where it stands, and scaling never lifts it off the shelf.
  return turned(
    x,
    y,
    0,
    size,
    shape(
      'M-26 0 C-36 -18 -34 -52 -20 -62 H20 C34 -52 36 -18 26 0 Z',
      across(darker(color, 0.3), lighter(color, 0.25), darker(color, 0.2)),
    ),
    box(-22, -74, 44, 14, 5, '#d9b37a'),
    stroke('M-18 -14 C-24 -28 -22 -44 -14 -52', '#fff8e0', 4, { opacity: 0.5 }),
  )
}

/** The room behind the kitchen where nothing grows old: shelves of jars in the light of a late afternoon. */
const room = () => {
  const roll = dice('time')
  const colors = ['#b86a4a', '#7a9a6a', '#c99a4a', '#8a6a9a', '#5f8a9a']
  // Places 3 to 7 stay empty and roll nothing, which leaves jars at 40, 140, 240, 840, 940 and
  // 1040, over the two boards. Each jar rolls first for size, then for color.
  const shelf = (y: number) =>
    Array.from({ length: 11 }, (_, index) =>
      Math.abs(index - 5) < 3
        ? ''
        : jar(40 + index * 100, y, 0.8 + roll() * 0.35, colors[Math.floor(roll() * colors.length)]!),
    ).join('') +
    box(-20, y, 330, 22, 4, down('#a86a3e', '#6b3c22')) +
    box(770, y, 330, 22, 4, down('#a86a3e', '#6b3c22'))
  return [
    box(0, 0, 1080, HORIZON, 0, down('#4a3560', '#8a5a6e 0.55', '#d99a6a')),
    ...Array.from({ length: 12 }, (_, index) => stroke(`M${index * 98} 0V${HORIZON}`, '#3a2440', 3, { opacity: 0.22 })),
    disc(540, 520, 560, outwards([0.5, 0.5, 0.5], '#ffe9b8 0 0.7', '#ffc98a 0.4 0.28', '#ffc98a 1 0')),
    shelf(420),
    shelf(590),
    shelf(760),
    garland(-20, 200, 1100, 190, 8, 0.8, ['#f2a43c', '#e8743b']),
    box(0, HORIZON, 1080, 1500, 0, down('#9a5f42', '#5a3330 0.3', '#34202c')),
    ...Array.from({ length: 13 }, (_, index) =>
      stroke(`M${540 + (index - 6) * 100} ${HORIZON}L${540 + (index - 6) * 380} 2400`, '#3a1f2c', 4, { opacity: 0.3 }),
    ),
    oval(540, HORIZON + 10, 620, 90, '#ffd9a0', { opacity: 0.22, filter: blur(18) }),
  ].join('')
}

/** The old wall clock; its hands point at dinner time. */
const clock = () =>
  group(
    { transform: 'translate(230 230)' },
    disc(0, 0, 222, outwards([0.5, 0.5, 0.5], '#fff2c4 0.7 0.5', '#fff2c4 1 0')),
    disc(0, 0, 186, down('#c98a4a', '#7a4222')),
    disc(0, 0, 160, down('#fff6e0', '#f2d9ae')),
    ...Array.from({ length: 12 }, (_, hour) =>
      turned(0, 0, hour * 30, 1, box(-5, -148, 10, hour % 3 ? 20 : 34, 4, hour % 3 ? '#b88a5a' : '#8a4a2a')),
    ),
    turned(0, 0, 180, 1, box(-9, -92, 18, 104, 8, '#5a3020')),
    turned(0, 0, 0, 1, box(-6, -130, 12, 146, 6, '#8a3d20')),
    disc(0, 0, 16, '#f2b23c'),
    stroke('M-110 -96 A146 146 0 0 1 -20 -144', '#ffffff', 9, { opacity: 0.55 }),
  )

/**
 * The clock's group moves its zero point to 230 230, half of 460, so a new size needs a new shift.
 */
export const timeHouseRecipes: Recipe[] = [
  recipe('img/timeHouse/bg', () => picture(1080, 2400, room, { quality: 80 })),
  recipe('img/timeHouse/clock', () => picture(460, 460, clock)),
]
