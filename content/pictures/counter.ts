/*
 * Paints a wooden counter with food and cookware standing on it. Each thing is drawn around its
 * own 0 0, with its foot near height 0 and its body at negative y; served says where it goes and
 * whether it steams. counter paints the wood first and then walks through served, and the recipe
 * hands counter itself to picture as the drawing function.
 */
import { across, at, blur, box, darker, dice, disc, down, lighter, oval, picture, shape, stroke, turned } from './draw'
import { ball, form, shine, slab } from './figure/form'
import { type Recipe, recipe } from './recipe'
import { steam } from './scenery'

const sprig = () => shape('M0 -22 C-16 -30 -10 -20 -20 -20 C-8 -12 8 -12 20 -20 C10 -20 14 -30 0 -22 Z', '#5d9a3c')

/**
 * The two upper ones come last, to lie in front of the row below.
 */
const tomatoes = () =>
  [
    [-44, -26],
    [44, -26],
    [0, -24],
    [-22, -62],
    [24, -62],
  ]
    .map(([x, y]) =>
      at(x!, y!, form(ball(0, 0, 28, 25), '#e5483a', { light: [-5, -6] }), shine('M-14 -6 Q-12 -15 -3 -17'), sprig()),
    )
    .join('')

/**
 * The tiers are 48 high but 44 apart, so they overlap by 4. Of the buns, the one at 0 comes last
 * and stands in front of its neighbours.
 */
const steamer = () =>
  [0, -44]
    .map(y =>
      form(slab(-84, y - 48, 168, 48, 12), '#dfa75e', {
        on: stroke(`M-84 ${y - 24} H84`, '#b3713a', 5) + stroke(`M-50 ${y - 48} v48 M50 ${y - 48} v48`, '#b3713a', 5),
      }),
    )
    .join('') +
  form(ball(0, -92, 82, 16), '#f3d29a', { light: [0, -4] }) +
  [-42, 40, 0]
    .map(x => form(`M${x - 34} -92 C${x - 36} -134 ${x + 36} -134 ${x + 34} -92 Q${x} -80 ${x - 34} -92 Z`, '#fffaf0'))
    .join('')

/**
 * The handles come first, so the pot covers their inner ends, which lie at 70 inside a rim of 78.
 */
const pot = () =>
  stroke('M-92 -74 H-70 M70 -74 H92', '#3a2a2a', 15) +
  form('M-78 -96 H78 C80 -28 62 0 0 0 C-62 0 -80 -28 -78 -96 Z', '#59636e', {
    on: box(-90, -70, 180, 14, 0, '#78848f'),
  }) +
  form(ball(0, -96, 79, 17), '#8d9aa5', { light: [0, -4] }) +
  oval(0, -95, 66, 11, '#d9582f') +
  disc(-24, -96, 9, '#ffc94d') +
  disc(20, -93, 8, '#6fae45')

const bottle = () =>
  form(
    'M-13 -164 H13 V-122 C34 -108 34 -96 34 -80 V-12 Q34 0 22 0 H-22 Q-34 0 -34 -12 V-80 C-34 -96 -34 -108 -13 -122 Z',
    '#7a3b22',
  ) +
  form(slab(-16, -178, 32, 20, 6), '#e0a032', { line: 3.5 }) +
  box(-34, -76, 68, 44, 0, '#fff3dc') +
  disc(0, -54, 13, '#d8453a')

const WIDTH = 1080
const HEIGHT = 700
/** Where its board begins; what stands on it rises above. */
const BOARD = 190
const WOOD = '#c4814a'
/** Things on the counter, each drawn to stand on 0 0. */
const served: readonly (readonly [draw: () => string, x: number, hot: boolean])[] = [
  [steamer, 116, true],
  [tomatoes, 292, false],
  [bottle, 796, false],
  [pot, 966, true],
]

/** What the wandering kitchen fights for: whoever watches a fight stands behind it. */
function counter(): string {
  const roll = dice('counter')
  // The lit edge runs from 74 to 98 below BOARD and overlaps the top by 2; the front face starts
  // where that edge ends, at 288.
  const front = BOARD + 98
  return [
    box(0, BOARD - 90, WIDTH, 94, 0, down('#2b1609 0 0', '#2b1609 1 0.3')),
    box(0, BOARD, WIDTH, 76, 0, down(lighter(WOOD, 0.42), lighter(WOOD, 0.14))),
    Array.from({ length: 9 }, () => {
      // Grain lines lie between 202 and 252, inside the top, which runs from 190 to 266.
      const [x, y] = [roll() * WIDTH, BOARD + 12 + roll() * 50]
      return stroke(`M${x} ${y}h${60 + roll() * 140}`, darker(WOOD, 0.2), 3, { opacity: 0.3 })
    }).join(''),
    box(0, BOARD + 74, WIDTH, 24, 0, down(lighter(WOOD, 0.55), WOOD)),
    box(0, front, WIDTH, HEIGHT - front, 0, down(darker(WOOD, 0.3), darker(WOOD, 0.55))),
    Array.from({ length: 10 }, (_, index) =>
      box((WIDTH / 9) * index - 3, front, 6, HEIGHT - front, 0, across('#2b1609 0 0.35', '#fff3dc 1 0.08')),
    ).join(''),
    box(0, front, WIDTH, 30, 0, down('#2b1609 0 0.4', '#2b1609 1 0')),
    served
      .map(
        ([draw, x, hot]) =>
          oval(x, BOARD + 30, 84, 13, '#2b1609', { opacity: 0.3, filter: blur(5) }) +
          turned(x, BOARD + 28, 0, 1, draw()) +
          (hot ? steam(x, BOARD - 70, 0.7) : ''),
      )
      .join(''),
  ].join('')
}

export const counterRecipe: Recipe = recipe('img/battle/counter', () =>
  picture(WIDTH, HEIGHT, counter, { quality: 80 }),
)
