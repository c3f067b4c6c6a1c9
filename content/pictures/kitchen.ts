/*
 * Draws the two pictures whose paths come from the theme: a pale wall patterned with tilted
 * kitchen tools, and a plate with a closed-eyed face. Each drawing function returns one string of
 * markup in which later pieces paint over earlier ones, and the recipes pass those functions to
 * picture together with the canvas size.
 */
import { frames } from '../../assets/res/kit/theme'
import { blur, box, disc, down, group, outwards, oval, picture, shape, stroke } from './draw'
import { flatGlyph } from './glyphs'
import { type Recipe, recipe } from './recipe'

const tools = ['whisk', 'cooking-pot', 'mushroom', 'ladle', 'teapot', 'chef-toque', 'salt-shaker', 'carrot'] as const

/** A quiet kitchen wall: whatever stands on it is read first. */
function wall(): string {
  const step = 180
  const signs: string[] = []
  for (let row = 0; row * step < 2500; row++)
    for (let column = -1; column * step < 1200; column++) {
      // Odd rows sit half a step further right, like bricks: with column -1, row 0 starts at x -90
      // and row 1 at x 0.
      const x = column * step + (row % 2 ? step : step / 2)
      const y = row * step + 60
      // Adding 1 keeps the index from going negative at column -1. Eight columns meet eight tools,
      // so a row shows each tool once, and the next row starts three tools later.
      const name = tools[(column + 1 + row * 3) % tools.length]!
      signs.push(
        group({ transform: `rotate(${(column + row) % 2 ? 14 : -14} ${x} ${y})` }, flatGlyph(name, x, y, 76, '#e9a95c')),
      )
    }
  return [
    box(0, 0, 1080, 2400, 0, down('#ffe7bd', '#fbd7a0 0.5', '#f3bd7e')),
    group({ opacity: 0.26 }, ...signs),
    box(0, 0, 1080, 2400, 0, outwards([0.5, 0.42, 0.75], '#fff8e6 0 0.55', '#fff8e6 0.6 0', '#a75a1e 1 0.28')),
  ].join('')
}

/** A plate that waits for a meal. */
function plate(): string {
  // The fork is stroked twice on one path, 11 wide and then 5, which leaves a dark edge 3 wide on
  // both sides.
  return [
    oval(160, 214, 118, 14, '#7a3f12', { opacity: 0.22, filter: blur(5) }),
    disc(160, 116, 98, '#c98f52'),
    disc(160, 114, 94, down('#fffdf6', '#ffeccb')),
    disc(160, 116, 70, '#ecc999'),
    disc(160, 118, 68, down('#ffefd2', '#fffaf0')),
    stroke('M124 112 Q134 122 144 112 M176 112 Q186 122 196 112', '#8a5a35', 6),
    stroke('M148 138 Q160 130 172 138', '#8a5a35', 6),
    oval(116, 130, 11, 6, '#ff9c7a', { opacity: 0.5 }),
    oval(204, 130, 11, 6, '#ff9c7a', { opacity: 0.5 }),
    // A fork and a knife beside it.
    stroke('M30 60 V92 M42 60 V92 M54 60 V92 M30 92 Q42 108 54 92 M42 100 V190', '#c98f52', 11),
    stroke('M30 60 V92 M42 60 V92 M54 60 V92 M30 92 Q42 108 54 92 M42 100 V190', '#ffe2b4', 5),
    shape('M272 56 Q296 84 290 128 H276 V190 H270 Z', '#ffe2b4', { stroke: '#c98f52', 'stroke-width': 4, 'stroke-linejoin': 'round' }),
    stroke('M232 44 H250 L232 64 H250', '#d9ac74', 6),
    stroke('M258 14 H270 L258 28 H270', '#d9ac74', 5),
  ].join('')
}

export const kitchenRecipes: Recipe[] = [
  recipe(frames.screen, () => picture(1080, 2400, wall, { quality: 82 })),
  recipe(frames.empty, () => picture(320, 236, plate)),
]
