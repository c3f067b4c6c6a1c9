/*
 * Turns the outlines of the map's areas into continents and paints them in layers. The areas of
 * one camp are joined into a single depth function, roughened by noise, and its zero line becomes
 * the coast that the water, crust and ground all share. Shallows, ground and growth each return
 * parts with a box, to be painted in that order. Growth uses the straight outlines again, not the
 * rough coast, to keep its things on their own chapter's land.
 */
import { type Area, areas, MAP, outline } from '#game/base/rules/worldMap'
import { clip, darker, dice, disc, group, lighter, mix, outwards, oval, shape, stroke } from '../draw'
import { solidGlyph } from '../glyphs'
import { contours, rough, type Spot } from './coast'
import { around, type Part } from './parts'

/** From the map's middle, upwards, to the picture's corner, downwards. */
const onPicture = ({ x, y }: Spot): Spot => ({ x: x + MAP.width / 2, y: MAP.height / 2 - y })

/** How far a spot lies within an outline; below 0 outside. */
function depthIn(points: readonly Spot[], { x, y }: Spot): number {
  // Measures the distance to the line through each side and keeps the least. It counts as positive
  // only if the points run clockwise on the picture and the outline has no dents. In a square from
  // 0 0 to 10 10, the spot 5 2 gives 2.
  let least = Number.POSITIVE_INFINITY
  for (const [index, a] of points.entries()) {
    const b = points[(index + 1) % points.length]!
    const length = Math.hypot(b.x - a.x, b.y - a.y)
    // A repeated point makes a side of length 0, and dividing by it would turn the result into
    // NaN.
    if (length < 1) continue
    least = Math.min(least, ((b.x - a.x) * (y - a.y) - (b.y - a.y) * (x - a.x)) / length)
  }
  return least
}

/** By continent: what its ground is made of, and what grows there. */
const looks: { color: string; growth: [name: string, color: string][] }[] = [
  { color: '#a9cc62', growth: [['wheat', '#f0b73c'], ['pine-tree', '#5d9a3c'], ['birch-trees', '#7fae4f'], ['mushroom', '#d9603f']] },
  { color: '#f7b3c4', growth: [['candy-canes', '#e5505f'], ['jelly-beans', '#a865e6'], ['wrapped-sweet', '#4fb3ad'], ['cherry', '#d8453a']] },
  { color: '#dd8a54', growth: [['peaks', '#a8503a'], ['flame', '#f28a2c'], ['stone-stack', '#8a5a48'], ['chili-pepper', '#d8352a']] },
  { color: '#8fc79a', growth: [['pine-tree', '#4f8f6a'], ['herbs-bundle', '#6fa84f'], ['daisy', '#f5d76a'], ['high-grass', '#5d9a5c']] },
  { color: '#bfe2f0', growth: [['peaks', '#8fb8d6'], ['ice-cube', '#86c5e6'], ['pine-tree', '#6fa8a8'], ['snowflake-1', '#7fb0dc']] },
  { color: '#b3a55c', growth: [['reed', '#7d8a3c'], ['spotted-mushroom', '#9a68a8'], ['covered-jar', '#9a6a42'], ['lily-pads', '#6f8f4a']] },
] // biome-ignore format: a line each

export interface Continent {
  index: number
  /** Its coast. */
  path: string
  color: string
  /**
   * Points and title are already in picture coordinates, while the area keeps the map's own.
   */
  chapters: { area: Area; points: Spot[]; title: Spot }[]
}

/**
 * Pushes the coast outwards, which also closes narrow gaps between neighboring chapters. With
 * noise of up to 27 either way, the coast runs between 43 outside and 11 inside an outline.
 */
const SOFTNESS = 16
/** Between the land and the picture's edge. */
const SHORE = 40

/** All continents, each a piece of baked dough that swims in the soup. */
export const makeContinents = (): Continent[] =>
  looks.map(({ color }, index) => {
    const chapters = areas
      .filter(({ camp }) => camp === index + 1)
      // Turned upside down, the outlines run the other way round.
      .map(area => ({ area, points: outline(area).map(onPicture).reverse(), title: onPicture(area.title) }))
    const [bays, rocks] = [rough(`bay ${index}`, 130), rough(`rock ${index}`, 42)]
    const { left, right, top, bottom } = boxOf(chapters)
    const depth = (x: number, y: number) => {
      // Saves measuring far from the land. A camp without areas gets an endless left bound from
      // boxOf, so every spot ends here and the path stays empty.
      if (x < left || x > right || y < top || y > bottom) return -1
      // The greatest depth counts, so a spot is land if it lies within one chapter.
      const land = Math.max(...chapters.map(({ points }) => depthIn(points, { x, y })))
      const edge = Math.min(x, y, MAP.width - x, MAP.height - y) - SHORE
      // On the picture's edge this is at most 27 - 40, or -13, so no coast runs off the picture
      // and each curve can close.
      return Math.min(edge, land + SOFTNESS) + bays(x, y) * 20 + rocks(x, y) * 7
    }
    return { index, path: contours(MAP.width, MAP.height, depth), color, chapters }
  })

/**
 * Must match the lowest crust layer in ground, which is written there as 30.
 */
const THICK = 30

function boxOf(chapters: Continent['chapters']) {
  const all = chapters.flatMap(({ points }) => points)
  const [xs, ys] = [all.map(({ x }) => x), all.map(({ y }) => y)]
  const margin = 110
  return {
    left: Math.min(...xs) - margin,
    right: Math.max(...xs) + margin,
    top: Math.min(...ys) - margin,
    bottom: Math.max(...ys) + margin,
  }
}

const moved = (dy: number) => ({ transform: `translate(0 ${dy})` })

export function shallows(land: Continent): Part {
  const { path } = land
  // Strokes lie half on each side of the coast, and the ground later hides most of the inner half.
  const svg = [
    stroke(path, '#12545c', 34, { opacity: 0.14, transform: `translate(14 ${THICK + 26})` }),
    stroke(path, '#12545c', 14, { opacity: 0.2, transform: `translate(10 ${THICK + 16})` }),
    stroke(path, '#d8f5e6', 104, { opacity: 0.16, ...moved(THICK / 2) }),
    stroke(path, '#e4fbee', 64, { opacity: 0.24, ...moved(THICK / 2) }),
    stroke(path, '#ffffff', 5, { opacity: 0.55, 'stroke-dasharray': '60 26 14 30', ...moved(THICK) }),
  ].join('')
  return { ...boxOf(land.chapters), svg }
}

export function ground(land: Continent): Part {
  const { path, color, chapters, index } = land
  const crust = mix(darker(color, 0.3), '#a8642e', 0.55)
  // Painted from the lowest up, so each copy leaves only a strip of the one below in sight. The
  // shifts 30 and 24 get the darker crust.
  const layers = [30, 24, 18, 12, 6].map(dy => shape(path, dy > 20 ? darker(crust, 0.25) : crust, moved(dy)))
  const fields = chapters.map(({ title }, place) => {
    // One tone for each chapter of a continent, so there is room for six; below 0 it darkens.
    const tone = [0.4, -0.14, 0.24, -0.2, 0.5, 0.1][place]!
    const paint = tone > 0 ? lighter(color, tone) : darker(color, -tone)
    return disc(
      title.x,
      title.y - 30,
      300,
      outwards([0.5, 0.5, 0.5], `${paint} 0 0.95`, `${paint} 0.55 0.8`, `${paint} 1 0`),
    )
  })
  const roll = dice(`crumbs ${index}`)
  const crumbs = chapters.flatMap(({ title }) =>
    Array.from({ length: 30 }, () => {
      const [x, y] = [title.x + (roll() - 0.5) * 480, title.y + (roll() - 0.5) * 420]
      const paint = roll() > 0.5 ? '#ffffff' : darker(color, 0.4)
      return oval(Math.round(x), Math.round(y), 3 + Math.round(roll() * 9), 3, paint, { opacity: 0.22 })
    }),
  )
  // The clip holds fields and crumbs on the land and cuts the pale rims to their inner half, so
  // the 26 wide one shows 13.
  const svg = [
    stroke(path, darker(crust, 0.55), 7, moved(THICK)),
    ...layers,
    group(
      { 'clip-path': clip(shape(path, '#000')) },
      shape(path, color),
      ...fields,
      ...crumbs,
      stroke(path, '#fff3d0', 26, { opacity: 0.5 }),
      stroke(path, '#fffaf0', 10, { opacity: 0.75 }),
    ),
    stroke(path, darker(crust, 0.5), 5),
  ].join('')
  return { ...boxOf(land.chapters), svg }
}

/** Room that a chapter's landmark and title need. */
const CENTER = { x: 136, up: 186, down: 50 }

export function growth({ chapters, index }: Continent): Part[] {
  const roll = dice(`growth ${index}`)
  const kinds = looks[index]!.growth
  const things = chapters.flatMap(({ points, title }) => {
    const placed: Spot[] = []
    // The limit on tries ends the search on crowded land, which then gets fewer than nine things.
    for (let tries = 0; tries < 90 && placed.length < 9; tries++) {
      const spot = { x: title.x + (roll() - 0.5) * 500, y: title.y + (roll() - 0.5) * 440 }
      // Checks the titles of all chapters here, since a thing could also cover a neighbor's. A
      // spot 100 beside and 60 below a title is free, because 60 is more than 50.
      const free = chapters.every(({ title }) => {
        const dy = spot.y - title.y
        return Math.abs(spot.x - title.x) > CENTER.x || dy < -CENTER.up || dy > CENTER.down
      })
      const apart = placed.every(other => Math.hypot(other.x - spot.x, other.y - spot.y) > 62)
      // The coast can cut 11 into an outline, so a depth over 26 keeps the middle of each thing
      // clear of the water.
      if (free && apart && depthIn(points, spot) > 26) placed.push(spot)
    }
    return placed.map(({ x, y }) => ({ x, y, kind: kinds[Math.floor(roll() * kinds.length)]!, size: 48 + roll() * 20 }))
  })
  // Lower things are painted later and stand in front, across all chapters of the continent.
  return things
    .sort((a, b) => a.y - b.y)
    .map(({ x, y, kind: [name, color], size }) =>
      around(
        { x, y },
        size,
        shadow(x, y + size * 0.42, size * 0.46) + solidGlyph(name, Math.round(x), Math.round(y), size, color),
      ),
    )
}

/**
 * The landmarks use this as well, so a change here shows under both.
 */
export const shadow = (x: number, y: number, size: number) =>
  oval(x, y, size, size * 0.32, outwards([0.5, 0.5, 0.5], '#3a1710 0 0.4', '#3a1710 0.6 0.24', '#3a1710 1 0'))
