/*
 * Draws the manor: its map, and its buildings as map pieces, small cards and full-height scenes.
 * All building pictures go through one function that paints a house on a canvas of fixed size, and
 * a scaling group then fits that canvas to its use. The table of looks supplies both the
 * appearance of a house and the ids its recipes accept, so the two can't drift apart.
 */
import { ManorBuildingId as Id } from '#game/base/util/def/ManorBuildingId'
import { places, type Tint, tints } from '../looks'
import { field } from './backgrounds'
import { blur, box, darker, dice, disc, down, group, lighter, oval, type Picture, picture, shape, stroke } from './draw'
import { solidGlyph } from './glyphs'
import { type Recipe, recipe } from './recipe'
import { bush, cloud, garland, ground, house, ridge, sky, steam } from './scenery'

interface Look {
  wall: string
  roof: string
  /** On its sign. */
  emblem: [glyph: string, tint: Tint]
  /** Of the house at its smallest. */
  width: number
  height: number
  /** What stands around it; more of it as the manor grows. */
  yard: [glyph: string, tint: Tint]
}

/**
 * An entry here is enough to give a building its pictures, since the recipe patterns are built
 * from these keys. An id without an entry can't be drawn.
 */
const looks: Readonly<Record<number, Look>> = {
  [Id.Lounge]: { wall: '#f6dcb0', roof: '#c8553f', emblem: ['armchair', 'red'], width: 300, height: 190, yard: ['daisy', 'pink'] },
  [Id.Tower]: { wall: '#efe0c4', roof: '#4d7f9a', emblem: ['spyglass', 'blue'], width: 170, height: 290, yard: ['pine-tree', 'green'] },
  [Id.Restaurant]: { wall: '#fbe4ba', roof: '#d9822e', emblem: ['knife-fork', 'orange'], width: 310, height: 180, yard: ['hot-meal', 'orange'] },
  [Id.Teahouse]: { wall: '#eadfbc', roof: '#4f8f6a', emblem: ['teapot', 'green'], width: 290, height: 200, yard: ['bamboo', 'green'] },
  [Id.Farm]: { wall: '#d9745a', roof: '#8a4a32', emblem: ['corn', 'gold'], width: 220, height: 150, yard: ['wheat', 'gold'] },
  [Id.Ranch]: { wall: '#f2e2c0', roof: '#6f9a4a', emblem: ['shiny-apple', 'red'], width: 200, height: 140, yard: ['fruit-tree', 'green'] },
  [Id.Institute]: { wall: '#e6e2ea', roof: '#7a5aa8', emblem: ['erlenmeyer', 'purple'], width: 290, height: 200, yard: ['microscope', 'purple'] },
  [Id.BakingHouse]: { wall: '#fbe9c8', roof: '#b8743a', emblem: ['sliced-bread', 'orange'], width: 250, height: 160, yard: ['bread', 'gold'] },
  [Id.Caravan]: { wall: '#e9d6a8', roof: '#a85a3a', emblem: ['old-wagon', 'brown'], width: 220, height: 140, yard: ['old-wagon', 'brown'] },
  [Id.Hall]: { wall: '#fdeac6', roof: '#b83f36', emblem: ['crown', 'gold'], width: 340, height: 250, yard: ['daisy', 'gold'] },
  [Id.Ranking]: { wall: '#f4e6c8', roof: '#e0a53a', emblem: ['podium', 'gold'], width: 220, height: 170, yard: ['trophy', 'gold'] },
  [Id.Apartment]: { wall: '#f6dccb', roof: '#c86a80', emblem: ['bed', 'pink'], width: 230, height: 240, yard: ['daisy', 'pink'] },
  [Id.WareHouse]: { wall: '#c98f5a', roof: '#7a4a34', emblem: ['wooden-crate', 'brown'], width: 330, height: 150, yard: ['wooden-crate', 'orange'] },
} // biome-ignore format: a line each

const [WIDTH, HEIGHT, FOOT] = [600, 620, 560]

/**
 * x is the middle of the doorway and y its threshold. The frame is 68 wide and the leaf 54, so 7
 * of the darkened wall colour shows on either side.
 */
function door(x: number, y: number, color: string): string {
  return [
    shape(`M${x - 34} ${y}V${y - 62}a34 34 0 0 1 68 0V${y}Z`, darker(color, 0.5)),
    shape(`M${x - 27} ${y}V${y - 60}a27 27 0 0 1 54 0V${y}Z`, down('#a8652f', '#7a4222')),
    disc(x + 15, y - 34, 4, '#ffd25a'),
  ].join('')
}

const sign = (x: number, y: number, size: number, [glyph, tint]: Look['emblem']): string =>
  [
    disc(x, y + 4, size * 0.62, '#2b1609', { opacity: 0.25 }),
    disc(x, y, size * 0.62, '#8a4a22'),
    disc(x, y, size * 0.55, down('#fffdf4', '#fbe6c4')),
    solidGlyph(glyph, x, y, size * 0.8, tints[tint]),
  ].join('')

/** A building at one of its three sizes, on its plot of ground. */
function building(id: number, size: number): string {
  const { wall, roof, emblem, width, height, yard } = looks[id]!
  // Sizes count from 1 to 3; another number would find no factor here.
  const grown = [0.86, 1, 1.12][size - 1]!
  // The largest size gains more height than width: the Hall, 340 by 250, becomes 380.8 by 310.
  const [w, h] = [width * grown, height * (size === 3 ? 1.24 : grown)]
  const left = WIDTH / 2 - w / 2
  // Wings are half as wide as the house and stick out by 42% of their own width. They are painted
  // before the house, which covers the rest. Size 2 has the left one, size 3 both.
  const wing = w * 0.5
  // The key holds the id but not the size, so the yard is rolled from the same key at all three
  // sizes.
  const roll = dice(`yard ${id}`)
  // Four, six or eight plants, by size.
  const plants = Array.from({ length: 2 + size * 2 }, (_, index) => {
    const side = index % 2 ? 1 : -1
    const x = WIDTH / 2 + side * (w * 0.36 + 40 + roll() * 60)
    // The centre is held between 50 and 550 so that a plant stays on the canvas. Each plant stands
    // 5 lower than the one before and is painted after it, so nearer plants overlap farther ones.
    return solidGlyph(yard[0], Math.min(WIDTH - 50, Math.max(50, x)), FOOT - 16 + index * 5, 74 + roll() * 16, tints[yard[1]])
  }) // biome-ignore format: a line
  return [
    oval(WIDTH / 2, FOOT + 6, 270, 46, '#2b1609', { opacity: 0.22, filter: blur(10) }),
    oval(WIDTH / 2, FOOT - 2, 262, 42, down('#d8c088', '#b89a62')),
    size > 1 ? house(left - wing * 0.42, FOOT - 8, wing, h * 0.58, lighter(wall, 0.1), darker(roof, 0.12), `${id}l`) : '',
    size > 2 ? house(left + w - wing * 0.58, FOOT - 8, wing, h * 0.66, wall, darker(roof, 0.12), `${id}r`) : '',
    house(left, FOOT, w, h, wall, roof, String(id)),
    door(WIDTH / 2, FOOT, wall),
    sign(WIDTH / 2, FOOT - h - 26, 96, emblem),
    size > 1 ? garland(left - 20, FOOT - h * 0.78, left + w + 20, FOOT - h * 0.78, 2 + size, 0.36, ['#e8442f', '#f0a53a']) : '',
    id === Id.Restaurant || id === Id.BakingHouse ? steam(left + w * 0.84, FOOT - h - 60, 0.8) : '',
    ...plants,
  ].join('') // biome-ignore format: a line each
}

/**
 * The shift is in units of the target picture, not of the house. In the scene, 600 wide times 1.7
 * is 1020, so an x of 30 centres it on 1080; its foot lands at 560 + 560 * 1.7 = 1512.
 */
const scaled = (id: number, size: number, scale: number, x: number, y: number) =>
  group({ transform: `translate(${x} ${y}) scale(${scale})` }, building(id, size))

/** The land around the buildings: meadows, ways between them, a brook. */
function land(): string {
  const [w, h, horizon] = [1080, 2400, 470]
  // The wide dark stroke under the lighter one leaves a border of 6 on both sides.
  const way = (d: string) => stroke(d, '#b8935a', 74, { opacity: 0.5 }) + stroke(d, '#ecd3a0', 62)
  // These run past both edges of the map so that no line end shows. They are joined with the
  // upright way into one path, which keeps borders from cutting across the junctions.
  const ways = [840, 1190, 1545, 1895].map(y => `M-40 ${y}Q270 ${y + 26} 540 ${y}T1120 ${y}`).join('')
  const roll = dice('manor')
  return [
    sky(w, horizon, '#8fcbe6', '#f3f8ec'),
    cloud(260, 150, 1.1) + cloud(860, 250, 0.85),
    ridge(w, horizon - 90, 190, '#b9d3b4', 'manor far', horizon + 100),
    ridge(w, horizon - 10, 120, '#94bd84', 'manor near', horizon + 100),
    ground('grass', w, horizon + 90, h - horizon - 90, '#9cc35c', 'manor'),
    way(`${ways}M540 800V2400`),
    stroke('M-20 2090Q300 2040 520 2150T1110 2110', '#5aa8c8', 70),
    stroke('M-20 2082Q300 2032 520 2142T1110 2102', '#a8dcec', 44),
    box(496, 2090, 88, 110, 12, down('#c98f5a', '#8a5230')),
    ...Array.from({ length: 16 }, (_, index) =>
      bush(
        index % 2 ? 1050 - roll() * 50 : roll() * 50,
        700 + index * 105,
        0.5 + roll() * 0.3,
        index % 3 ? '#6fa84f' : '#86b84a',
      ),
    ),
  ].join('')
}

/**
 * Joined by commas, the keys become the alternatives inside the braces of the recipe patterns.
 */
const ids = Object.keys(looks).join(',')
const sizes = { small: 0.62, card: 0.4 } as const

/**
 * Canvas and drawing shrink by the same factor, so the margins keep their proportion: a card is
 * 240 by 248.
 */
const one = (id: number, size: number, scale: number): Picture =>
  picture(WIDTH * scale, HEIGHT * scale, () => scaled(id, size, scale, 0, 0), { quality: 84 })

export const manorRecipes: Recipe[] = [
  recipe('img/manor/map', () => picture(1080, 2400, land, { quality: 74 })),
  recipe(`img/manor/building/{${ids}}_{1-3}`, (id, size) => one(Number(id), Number(size), sizes.small)),
  recipe(`img/manor/hall/{${ids}}`, id => one(Number(id), 2, sizes.card)),
  recipe(`img/manor/place/{${ids}}`, id =>
    picture(1080, 2400, () => field(places.teahill, 1080, 2400, 900) + scaled(Number(id), 3, 1.7, 30, 560), {
      quality: 74,
    }),
  ),
]
