/*
 * Makes the drawn parts of the sea as two lists, one to go beneath the land and one before it.
 * Waves, fat and onion rings fall at places thrown by dice that take a seed text, while the
 * dwellers and the compass stand at fixed fractions of the map's size. Each drawing carries its
 * bounds with it.
 */
import { MAP } from '#game/base/rules/worldMap'
import { box, dice, disc, down, outwards, oval, shape, star, stroke, turned } from '../draw'
import { flatGlyph, solidGlyph } from '../glyphs'
import type { Spot } from './coast'
import { around, type Part } from './parts'

const { width, height } = MAP

/**
 * One `roll` serves all spots of a seed: each takes a throw for x, one for y, then whatever `draw`
 * takes. One more throw inside `draw` therefore moves every later spot of that seed.
 */
const scatter = (seed: string, count: number, draw: (spot: Spot, roll: () => number) => string, reach = 60): Part[] => {
  const roll = dice(seed)
  return Array.from({ length: count }, () => {
    const spot = { x: Math.round(roll() * width), y: Math.round(roll() * height) }
    return around(spot, reach, draw(spot, roll))
  })
}

const water = (): Part => ({
  left: 0,
  top: 0,
  right: width,
  bottom: height,
  svg:
    box(0, 0, width, height, 0, down('#9fdcd2', '#6cc0bf 0.5', '#4fa3ad')) +
    oval(
      width * 0.45,
      height * 0.42,
      width * 0.5,
      height * 0.42,
      outwards([0.5, 0.5, 0.5], '#d2f4e0 0 0.6', '#d2f4e0 1 0'),
    ),
})

/**
 * A crest, then its mirrored trough: with `w` at 30 the control points lie 10 above and 10 below
 * the line.
 */
const wave = ({ x, y }: Spot, roll: () => number) => {
  const w = Math.round(18 + roll() * 26)
  return stroke(`M${x} ${y}q${w / 2} ${-w / 3} ${w} 0q${w / 2} ${w / 3} ${w} 0`, '#ffffff', 4, { opacity: 0.3 })
}

/** The sea is soup, after all. */
const onion = ({ x, y }: Spot, roll: () => number) => {
  const r = Math.round(9 + roll() * 9)
  const ring = (dy: number, color: string, line: number, more = {}) =>
    oval(0, dy, r, r * 0.72, 'none', { stroke: color, 'stroke-width': line, ...more })
  // The rings are drawn around 0,0 and `turned` brings them to the spot. The dark one comes first
  // to lie beneath as a shadow; the pale line of 5 over the green one of 9 leaves 2 of green on
  // each side.
  return turned(
    x,
    y,
    Math.round(roll() * 90),
    1,
    ring(4, '#1f6a6a', 6, { opacity: 0.25 }),
    ring(0, '#5d9a3c', 9),
    ring(0, '#c4e88a', 5),
  )
}

const fat = ({ x, y }: Spot, roll: () => number) => {
  const r = Math.round(10 + roll() * 34)
  return oval(x, y, r, r * 0.5, outwards([0.4, 0.3, 0.8], '#fff2b8 0 0.75', '#ffd36a 0.7 0.45', '#f2a93b 1 0.35'))
}

/** Its needle is a star of fire: north is where it is warm. */
const compass = (x: number, y: number, size: number): Part =>
  around(
    { x, y },
    150 * size,
    turned(
      x,
      y,
      0,
      size,
      disc(6, 12, 126, '#12545c', { opacity: 0.25 }),
      disc(0, 0, 122, '#fff6e0', { stroke: '#8a5230', 'stroke-width': 7 }),
      disc(0, 0, 100, 'none', { stroke: '#d9a066', 'stroke-width': 4 }),
      shape(star(0, 0, 96, 22, 4, -45), '#e6c291'),
      shape(star(0, 0, 112, 24, 4), down('#f2662c', '#b8381c')),
      disc(0, 0, 20, '#fff6e0', { stroke: '#8a5230', 'stroke-width': 5 }),
      flatGlyph('knife-fork', 0, 0, 30, '#8a5230'),
    ),
  )

/** Who lives in the soup, or crosses it; places are parts of the map. */
const dwellers: [name: string, x: number, y: number, size: number, color: string][] = [
  ['caravel', 0.471, 0.413, 104, '#e8a24a'],
  ['sea-serpent', 0.09, 0.14, 220, '#e9c98a'],
  ['octopus', 0.93, 0.9, 180, '#e58aa5'],
  ['whale-tail', 0.06, 0.6, 150, '#5f8fb4'],
  ['paper-boat', 0.955, 0.37, 96, '#fff3dc'],
  ['sailboat', 0.43, 0.93, 130, '#d8453a'],
]

const dweller = ([name, x, y, size, color]: (typeof dwellers)[number]): Part => {
  const spot = { x: Math.round(x * width), y: Math.round(y * height) }
  // Foam goes first so that the glyph covers it. At size 104 it lies 43.68 below the spot and
  // spreads 58.24 to either side, within the reach of 104.
  const foam = oval(spot.x, spot.y + size * 0.42, size * 0.56, size * 0.12, '#ffffff', { opacity: 0.55 })
  return around(spot, size, foam + solidGlyph(name, spot.x, spot.y, size, color))
}

/** What lies under the land. */
export const sea = (): Part[] => [
  water(),
  ...scatter('waves', 260, wave),
  ...scatter('fat', 40, fat),
  ...scatter('onion', 56, onion),
]

/** What swims before it. */
export const seafarers = (): Part[] => [...dwellers.map(dweller), compass(width * 0.93, height * 0.6, 0.86)]
