/*
 * Draws the heroes' house: three storeys of one common size, two tall backdrops for the workshop
 * and the sky, and the outlines that mark places. Each scene is a function without arguments that
 * joins SVG pieces from back to front, so moving a piece in its list changes what it hides. The
 * recipes at the end build their path patterns from the keys of the tables, and the part of the
 * path that varies then picks the function from the same table.
 */
import { across, blur, box, darker, dice, disc, down, lighter, outwards, oval, picture, shape, stroke } from './draw'
import { solidGlyph } from './glyphs'
import { type Recipe, recipe } from './recipe'
import { bush, cloud, garland, ground, lantern, ridge, shelves, sky, steam } from './scenery'

/** A storey of the heroes' house. */
const [W, H] = [1048, 480]
const WOOD = '#b8723c'
const ROOF = '#d2573f'

/**
 * Takes up 26 at the side where it stands. The wall, floor and shadows of the room begin at 26 and
 * are W - 52 wide to fit between two posts, so a change of this width must be made there too.
 */
const post = (x: number) => box(x, 0, 26, H, 0, across(lighter(WOOD, 0.35), WOOD, darker(WOOD, 0.3)))
/**
 * The second box is the shadow the beam throws, 16 high and fading out downwards. It is narrower
 * than the beam because it falls on the wall between the posts.
 */
const beam = (y: number, h: number) =>
  box(0, y, W, h, 0, down(lighter(WOOD, 0.4), WOOD, darker(WOOD, 0.25))) +
  box(26, y + h, W - 52, 16, 0, down('#2b1609 0 0.3', '#2b1609 1 0'))

/**
 * Stripes of 30 at a distance of 62. The last one runs from 1018 to 1048, mostly under the right
 * post, which room paints later; an eighteenth would begin at 1080, outside the storey.
 */
const paper = () =>
  Array.from({ length: 17 }, (_, index) => box(26 + index * 62, 56, 30, 262, 0, '#ffffff', { opacity: 0.22 })).join('')

/**
 * x and y are the corner of the glass; frame, curtains and rod are offsets from it and reach
 * further out. At x = 72 the rod spans 40 to 264. The curtains mirror each other about x + 80.
 */
const windowPane = (x: number, y: number) =>
  box(x - 8, y - 8, 176, 156, 14, darker(WOOD, 0.1)) +
  box(x, y, 160, 140, 8, down('#8fd0ef', '#e4f6ff')) +
  disc(x + 116, y + 40, 20, '#fff3b0') +
  stroke(`M${x + 80} ${y}V${y + 140}M${x} ${y + 70}H${x + 160}`, '#f6dfb4', 8) +
  shape(`M${x - 22} ${y - 14}h62q-4 90 -54 132q-14 -60 -8 -132Z`, down('#f7a6a0', '#e8776f')) +
  shape(`M${x + 182} ${y - 14}h-62q4 90 54 132q14 -60 8 -132Z`, down('#f7a6a0', '#e8776f')) +
  box(x - 32, y - 22, 224, 12, 6, '#f2c14e')

const planks = () => {
  // Upper edges of the boards. H is no board but closes the last one, which is why slice drops it.
  // The heights are 22, 30, 40, 50 and 20: they grow towards the viewer, and the lowest board is
  // cut off by the edge.
  const rows = [318, 340, 370, 410, 460, H]
  return rows
    .slice(0, -1)
    .map((y, index) => {
      // The remainder scatters the joints without chance, so that they don't line up: the five
      // boards have them at x = 180, 517, 214, 551 and 248.
      const h = rows[index + 1]! - y
      return (
        box(26, y, W - 52, h, 0, index % 2 ? '#d9a268' : '#e2ae76') +
        box(26, y, W - 52, 3, 0, '#fff0d0', { opacity: 0.5 }) +
        box(180 + ((index * 337) % 640), y, 4, h, 0, '#8a5230', { opacity: 0.35 })
      )
    })
    .join('')
}

const room = () =>
  [
    box(0, 0, W, H, 0, down('#fdeecb', '#f6d9a5')),
    paper(),
    windowPane(72, 92),
    box(26, 292, W - 52, 26, 0, down('#fff8e6', '#e8c890')),
    planks(),
    // The shelf for small things.
    box(316, 188, 672, 16, 8, down(lighter(WOOD, 0.5), WOOD)),
    box(322, 204, 660, 18, 0, down('#2b1609 0 0.22', '#2b1609 1 0')),
    // Where the tenant stands.
    oval(150, 420, 124, 32, '#d8604f'),
    oval(150, 418, 104, 24, '#f0947f'),
    oval(150, 418, 76, 16, '#f9c3a4'),
    post(0),
    post(W - 26),
    beam(0, 56),
    box(0, H - 10, W, 10, 0, darker(WOOD, 0.35)),
  ].join('')

const tiles = () => {
  const rows = 6
  return Array.from({ length: rows }, (_, row) => {
    // Rows are 34 apart, but a tile reaches 22 + 18 = 40 down, so each row covers the 6 lowest
    // units of the tips above it. The last row reaches 460 and ends behind the wooden edge that
    // roof lays over it at 436.
    const y = 250 + row * 34
    // Follows the slope of the shape beneath: the top row starts 130 in, the bottom row at 0.
    const inset = (rows - 1 - row) * 26
    const count = 16 + row
    // The width is fitted to the row, so no tile is cut: 788 / 16 = 49.25 at the top and 1048 /
    // 21, about 49.9, at the bottom.
    const w = (W - 2 * inset) / count
    return Array.from({ length: count }, (_, index) =>
      shape(
        `M${inset + index * w} ${y}h${w}v22a${w / 2} 18 0 0 1 ${-w} 0Z`,
        down(lighter(ROOF, (index + row) % 3 ? 0.12 : 0.26), darker(ROOF, 0.14)),
      ),
    ).join('')
  }).join('')
}

/**
 * The chimney comes before the roof, which hides its foot below y = 250. The ridge and the lower
 * edge come after the tiles and cover where they start and end.
 */
const roof = () =>
  [
    steam(846, 150, 0.9),
    box(800, 130, 92, 140, 8, across('#d9a07a', '#b3714a', '#8a5230')),
    box(790, 120, 112, 24, 8, '#8a5230'),
    shape(`M130 250H${W - 130}L${W} 440H0Z`, darker(ROOF, 0.2)),
    tiles(),
    box(120, 232, W - 240, 26, 13, down(lighter(ROOF, 0.45), darker(ROOF, 0.1))),
    box(0, 436, W, 44, 10, down(lighter(WOOD, 0.4), darker(WOOD, 0.15))),
    lantern(120, 400, 0.8),
    lantern(W - 120, 400, 0.8),
  ].join('')

/**
 * The slats reach down to 310; the lawn, painted later by yard from 296 on, hides their feet.
 */
const fence = () =>
  Array.from({ length: 18 }, (_, index) =>
    shape(`M${14 + index * 60} 214l16 -20l16 20v96h-32Z`, down('#fffaf0', '#eed9b4')),
  ).join('') +
  box(0, 234, W, 12, 4, '#f6e4c4') +
  box(0, 280, W, 12, 4, '#f6e4c4')

const yard = () => {
  const roll = dice('yard')
  // Each blossom takes four rolls in the order x, y, radius, colour, so another call in between
  // shifts what the later ones get. The colour relies on a roll staying below 1, as 1 would give
  // index 3 of three colours.
  const blossoms = Array.from({ length: 26 }, () =>
    disc(roll() * W, 330 + roll() * 130, 6 + roll() * 5, ['#ffffff', '#ffd25a', '#f59ab0'][Math.floor(roll() * 3)]!),
  )
  // The path comes after the blossoms, so those that fall on it are covered.
  return [
    box(0, 0, W, 56, 0, down('#2b1609 0 0.3', '#2b1609 1 0')),
    bush(120, 224, 1.1, '#6fae52'),
    bush(420, 220, 0.9, '#82ba5a'),
    bush(930, 224, 1.2, '#6fae52'),
    fence(),
    box(0, 296, W, H - 296, 0, down('#a8d06a', '#6f9f48')),
    ...blossoms,
    shape(`M440 296H608L760 ${H}H288Z`, down('#f6e0b6', '#d9b280')),
    oval(524, 372, 120, 20, '#fff0d0', { opacity: 0.7 }),
    oval(524, 436, 170, 26, '#fff0d0', { opacity: 0.6 }),
    bush(80, 440, 0.8, '#5a9a48'),
    bush(972, 448, 0.9, '#5a9a48'),
  ].join('')
}

const heaven = () =>
  sky(1080, 2400, '#7cc4ea', '#fdf0cf') +
  oval(760, 420, 320, 320, outwards([0.5, 0.5, 0.5], '#fffbe6 0 0.8', '#fffbe6 1 0')) +
  cloud(240, 420, 1.5) +
  cloud(860, 620, 1.9) +
  cloud(180, 980, 1.3) +
  cloud(900, 1300, 1.6) +
  ridge(1080, 2080, 160, '#9cc78a', 'hills', 2400) +
  ridge(1080, 2220, 120, '#7fb26a', 'near', 2400) +
  oval(540, 2400, 700, 60, '#5a9a48', { filter: blur(10) })

/** The joiner's: shelves of tins, and a bench with what is in the making. */
const workshop = () =>
  box(0, 0, 1080, 2400, 0, down('#f8dfb4', '#e9bd84')) +
  shelves(90, 480, 900, 620, 3, WOOD, 'joiner') +
  garland(40, 440, 1040, 440, 7, 0.8, ['#e8442f', '#f0b73c']) +
  ground('planks', 1080, 1500, 900, '#c9935c', 'joiner') +
  oval(540, 1640, 470, 40, '#2b1609', { opacity: 0.28, filter: blur(12) }) +
  box(130, 1330, 44, 300, 8, darker(WOOD, 0.2)) +
  box(906, 1330, 44, 300, 8, darker(WOOD, 0.2)) +
  box(80, 1270, 920, 70, 16, down(lighter(WOOD, 0.5), WOOD, darker(WOOD, 0.2))) +
  solidGlyph('wooden-chair', 540, 1090, 380, '#9a6a42') +
  solidGlyph('claw-hammer', 250, 1190, 170, '#8d9298') +
  solidGlyph('packed-planks', 830, 1180, 200, '#c08a52')

/**
 * The keys are also the file names under img/heroRoom, so renaming one changes the path of its
 * picture.
 */
const storeys: Record<string, () => string> = { room, roof, yard }

/** Lines around a place that can take something, and around what is chosen. */
const outline = (fill: string, color: string, width: number, dashes?: string) =>
  box(8, 8, 108, 108, 20, fill, { stroke: '#7a4222', 'stroke-width': width + 4, opacity: 0.35 }) +
  box(8, 8, 108, 108, 20, 'none', { stroke: color, 'stroke-width': width, 'stroke-dasharray': dashes })
/**
 * The dark line under each colour is 4 wider and has no dashes, so the gaps of place still show a
 * faint edge. The corners end at 28, inside the insets of 34.
 */
const lines: Record<string, () => string> = {
  place: () => outline('none', '#fff6e4', 4, '14 10'),
  place_on: () => outline('#ffd25a', '#ffb02b', 7),
  chosen: () => outline('none', '#ffc23a', 9),
}

export const housingRecipes: Recipe[] = [
  recipe(`img/heroRoom/atlas/{${Object.keys(lines).join(',')}}`, name =>
    picture(124, 124, lines[name!]!, { insets: [34, 34, 34, 34] }),
  ),
  recipe(`img/heroRoom/{${Object.keys(storeys).join(',')}}`, name => picture(W, H, storeys[name!]!)),
  recipe('img/heroRoom/workshop', () => picture(1080, 2400, workshop, { quality: 80 })),
  recipe('img/heroRoom/sky', () => picture(1080, 2400, heaven, { quality: 80 })),
]
