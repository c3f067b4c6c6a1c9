/*
 * Paints the whole world once as a list of parts, each with a box and its shapes, and cuts the map
 * tiles out of it. A tile takes just the parts whose boxes reach into its frame, in the order of
 * the list, so that order decides what covers what on every tile. The clouds are drawn apart from
 * this, each from its own seed.
 */
import { MAP, TILES } from '#game/base/rules/worldMap'
import { chapters } from '../../chapters'
import { type Tint, tints } from '../../looks'
import { dice, disc, lighter, outwards, picture, sketch, stroke } from '../draw'
import { solidGlyph } from '../glyphs'
import { type Recipe, recipe } from '../recipe'
import type { Spot } from './coast'
import { type Continent, ground, growth, makeContinents, shadow, shallows } from './land'
import { around, type Part } from './parts'
import { sea, seafarers } from './sea'

/** The way from chapter to chapter. Ships know theirs by themselves. */
function road({ chapters: own }: Continent): Part[] {
  return own.slice(1).map(({ title: to }, index) => {
    const from = own[index]!.title
    // The control point lies 0.14 of the distance to one side of the middle, and the sides
    // alternate along the way. From 0 0 to 200 0 the first bend puts it at 100 28, and the curve
    // itself swings out by half of that, 14.
    const bend = (index % 2 ? 1 : -1) * 0.14
    const [mx, my] = [(from.x + to.x) / 2 + (to.y - from.y) * bend, (from.y + to.y) / 2 - (to.x - from.x) * bend]
    const d = `M${from.x} ${from.y}Q${Math.round(mx)} ${Math.round(my)} ${to.x} ${to.y}`
    return around(
      { x: (from.x + to.x) / 2, y: (from.y + to.y) / 2 },
      Math.hypot(from.x - to.x, from.y - to.y) / 2 + 60,
      stroke(d, '#6b3414', 15, { 'stroke-dasharray': '1 30', opacity: 0.5, transform: 'translate(0 4)' }) +
        stroke(d, '#fff6da', 12, { 'stroke-dasharray': '1 30' }),
    )
  })
}

/**
 * Half of this plus the lift of 104 above the title makes 186, the height that growth keeps free
 * above a title.
 */
const LANDMARK = 164

function landmark(title: Spot, index: number): Part {
  // The index counts titles across all continents, so their order must match the list of chapters.
  const [emblem, tint] = chapters[index]!.landmark.split('_') as [string, Tint]
  const [x, y] = [Math.round(title.x), Math.round(title.y) - 104]
  return around(
    { x, y },
    LANDMARK,
    shadow(x, y + 66, 78) + solidGlyph(emblem, x, y, LANDMARK, lighter(tints[tint], 0.08)),
  )
}

function world(): Part[] {
  const lands = makeContinents()
  const titles = lands.flatMap(land => land.chapters.map(({ title }) => title))
  // Ships come after the shallows but before the ground, so they sail over pale water and pass
  // behind land. Landmarks are sorted only after mapping, because each needs its original index.
  return [
    ...sea(),
    ...lands.map(shallows),
    ...seafarers(),
    ...lands.map(ground),
    ...lands.flatMap(road),
    ...lands.flatMap(growth),
    ...titles.map(landmark).sort((a, b) => a.top - b.top),
  ]
}

let drawn: ReturnType<typeof sketch<Part[]>> | null = null

/** One tile of the map, with a rim that the next ones cover. */
function tile(number: number) {
  drawn ??= sketch(world)
  const { columns, rows, rim } = TILES
  const [w, h] = [MAP.width / columns, MAP.height / rows]
  // Numbers start at 1 and run row by row; tile 1 begins at minus rim, outside the map.
  const [left, top] = [((number - 1) % columns) * w - rim, Math.floor((number - 1) / columns) * h - rim]
  const [width, height] = [w + 2 * rim, h + 2 * rim]
  const seen = drawn.made.filter(
    part => part.left < left + width && part.right > left && part.top < top + height && part.bottom > top,
  )
  const viewBox = [left, top, width, height].join(' ')
  return drawn.frame(width, height, seen.map(({ svg }) => svg).join(''), { viewBox, quality: 82 })
}

/** Steam that hides where nobody has been. */
function cloud(seed: string): string {
  const roll = dice(`cloud ${seed}`)
  const puffs = Array.from({ length: 15 }, (_, index) => {
    // Every third puff sits close to the middle to fill it.
    const angle = (index / 15) * 2 * Math.PI
    const reach = index % 3 ? 0.66 : 0.3
    return { x: 150 + Math.cos(angle) * 128 * reach, y: 125 + Math.sin(angle) * 98 * reach, r: 40 + roll() * 20 }
  })
  // All shadows go first, so none falls on a neighboring puff.
  return [
    ...puffs.map(({ x, y, r }) => disc(x, y + 12, r + 4, outwards([0.5, 0.5, 0.5], '#3a5a6a 0.7 0.16', '#3a5a6a 1 0'))),
    ...puffs.map(({ x, y, r }) => disc(x, y, r, '#dcebea')),
    ...puffs.map(({ x, y, r }) =>
      disc(x - 3, y - 5, r - 3, outwards([0.4, 0.3, 0.75], '#ffffff', '#f6fbf8 0.6', '#e2f0ee')),
    ),
  ].join('')
}

export const worldRecipes: Recipe[] = [
  recipe(`img/zhuxian/map/world{1-${TILES.columns * TILES.rows}}`, number => tile(Number(number))),
  recipe('img/zhuxian/map/cloud{1-4}', seed => picture(300, 250, () => cloud(seed!), { quality: 86 })),
]
