/*
 * Builds the store's pictures by joining strings of drawing markup, where later strings are
 * painted over earlier ones, so the order within a list decides what covers what. The recipes at
 * the end tie image paths to the builders and hand on the matched parts of a path as text. Heaps,
 * plates and banners take their glyph, colour or scene as arguments, while the cat's room is one
 * fixed scene. The cat's body and paw, the coin and the coin heap have no path here and are
 * exported for callers to use directly. Coordinates are written for the size given to the same
 * picture, so size and drawing must change together.
 */
import { tints } from '../looks'
import {
  across,
  at,
  blur,
  box,
  darker,
  disc,
  down,
  group,
  lighter,
  outwards,
  oval,
  type Picture,
  picture,
  shape,
  stroke,
  turned,
} from './draw'
import { ball, form, slab } from './figure/form'
import { flatGlyph, glyphPath, solidGlyph } from './glyphs'
import { scenicCard } from './marks'
import { type Recipe, recipe } from './recipe'
import { garland } from './scenery'

// ---- what is sold ----------------------------------------------------------------------------------

const WIDTH = 220
/**
 * The positions in `heaps` and the outlines in `vessels` are plain numbers for a canvas of 220 by
 * 180, with 110 as the middle across. Changing these two constants alone would push the heap off
 * centre instead of scaling it.
 */
const HEIGHT = 180

/** Where the pieces of a heap lie, from the back to the front. */
const heaps: readonly (readonly (readonly [x: number, y: number, size: number])[])[] = [
  [[110, 104, 84]],
  [[82, 112, 74], [142, 106, 80]],
  [[110, 76, 70], [76, 116, 74], [146, 114, 78]],
  [[84, 74, 60], [138, 70, 62], [60, 104, 62], [160, 104, 62], [110, 104, 70]],
  [[110, 48, 56], [76, 68, 58], [144, 66, 60], [54, 98, 60], [168, 98, 60], [110, 92, 70]],
  [[110, 34, 52], [78, 50, 56], [142, 48, 58], [50, 74, 58], [172, 74, 58], [110, 70, 66], [78, 92, 58], [144, 92, 60]],
] // biome-ignore format: a picture

/** From the fourth heap on, they need something to lie in. */
const vessels = [
  () =>
    form('M30 112 H190 C188 156 160 168 110 168 C60 168 32 156 30 112 Z', '#d9935a', { line: 5 }) +
    stroke('M34 126 H186', '#fff3dc', 5, { opacity: 0.5 }),
  () =>
    stroke('M18 118 H40 M180 118 H202', '#3a2a2a', 13) +
    form('M32 104 H188 C188 152 164 170 110 170 C56 170 32 152 32 104 Z', '#59636e', { line: 5 }) +
    box(36, 116, 148, 12, 4, '#8d9aa5'),
  () =>
    form(slab(24, 100, 172, 70, 12), '#c8622f', { line: 5 }) +
    box(24, 112, 172, 14, 0, '#ffd45c') +
    form(slab(92, 104, 36, 36, 8), '#ffd45c', { line: 4 }) +
    disc(110, 122, 6, '#8a3d10'),
]

/**
 * `size` counts from 1 to 6 and picks both the layout and the vessel. Size 2 takes `heaps[1]` with
 * two pieces, and `vessels[-2]` is undefined, so nothing is added; size 6 takes eight pieces and
 * `vessels[2]`. The vessel comes last so that it hides the lower pieces and they seem to lie
 * inside. A size without a layout throws at the `map`.
 */
const heap = (glyph: string, color: string, size: number): Picture =>
  picture(WIDTH, HEIGHT, () =>
    [
      disc(110, 90, 88, outwards([0.5, 0.5, 0.5], `${lighter(color, 0.6)} 0 0.8`, `${lighter(color, 0.6)} 1 0`)),
      oval(110, 164, 84, 11, '#5b2a10', { opacity: 0.25, filter: blur(4) }),
      ...heaps[size - 1]!.map(([x, y, wide]) => solidGlyph(glyph, x, y, wide, color)),
      vessels[size - 4]?.() ?? '',
    ].join(''),
  )

/** A privilege on its plate. */
const plate = (glyph: string, color: string): Picture =>
  picture(
    220,
    220,
    () =>
      disc(110, 114, 102, '#5b2a10', { opacity: 0.25, filter: blur(4) }) +
      form(ball(110, 108, 100), '#f3c56b', { line: 6 }) +
      disc(110, 108, 82, down(lighter(color, 0.8), lighter(color, 0.35))) +
      disc(110, 108, 82, 'none', { stroke: darker(color, 0.2), 'stroke-width': 4, opacity: 0.5 }) +
      solidGlyph(glyph, 110, 108, 120, color),
  )

// ---- what it is sold before ------------------------------------------------------------------------

type Banner = readonly [width: number, height: number, place: Parameters<typeof scenicCard>[2], hero?: number]

/** A scene that is dark where words stand. */
export const banner = (...[width, height, place, hero]: Banner): Picture =>
  scenicCard(width, height, place, hero, () =>
    box(0, 0, width, height, 0, across('#3a1710 0 0.78', '#3a1710 0.45 0.5', '#3a1710 0.75 0')),
  )

/**
 * The key becomes the end of the image path, so `fund` is served as `img/store/fund` at 1040 by
 * 300 and a slash in a key adds a folder. An entry with no fourth value passes an undefined hero
 * on to `scenicCard`.
 */
const banners: Record<string, Banner> = {
  'month/gourmet': [1000, 280, 'lake', 10200],
  'month/foodie': [1000, 280, 'lantern', 50500],
  fund: [1040, 300, 'dough', 40070],
  daily: [1040, 300, 'bamboo', 30100],
  cheap: [1080, 660, 'lantern'],
  firstpay: [880, 560, 'kitchen'],
  recharge: [848, 300, 'chili'],
  flash: [848, 360, 'night'],
}

/** Where the fortune cat sits: gold from all sides. */
const catRoom = () => {
  // These must equal the size in the `catroom` recipe. They serve the background alone: the rays,
  // the glow and the table are fixed around x 540, half of 1080.
  const [w, h] = [1080, 1900]
  // The 24 rays stand 15 degrees apart and so close the full circle. Each is 1400 long from the
  // centre at 540, 700, more than the 1316 or so to the farthest corner. The ovals of the table
  // follow from the lowest to the highest: shadow, dark side at 990, then the top at 972, which
  // leaves 18 of the side showing as its thickness.
  return [
    box(0, 0, w, h, 0, down('#a8321f', '#e8753a 0.45', '#f6b04e 0.75', '#c8622f')),
    ...Array.from({ length: 24 }, (_, index) =>
      group(
        { transform: `rotate(${index * 15} 540 700)`, opacity: 0.28 },
        shape('M540 700L480 -700H600Z', outwards([0.5, 1, 1], '#ffe9a6 0 0.9', '#ffe9a6 0.9 0')),
      ),
    ),
    disc(540, 700, 520, outwards([0.5, 0.5, 0.5], '#fff6cf 0 0.9', '#ffe08a 0.5 0.45', '#ffe08a 1 0')),
    garland(-20, 130, 1100, 110, 8, 1, ['#e8442f', '#f28a2c']),
    oval(540, 1010, 470, 90, '#5b1f12', { opacity: 0.4, filter: blur(12) }),
    oval(540, 990, 450, 84, '#8a2f1c'),
    oval(540, 972, 450, 84, down('#ffd98a', '#e8a03a')),
    oval(540, 970, 380, 64, '#d9432f'),
    at(540, 970, flatGlyph('two-coins', 0, 0, 70, '#ffd98a')),
  ].join('')
}

// ---- the cat ---------------------------------------------------------------------------------------

const [FUR, RED, GOLD] = ['#fff6e6', '#e04a34', '#f7c04a']

/** Without the paw that beckons. */
export const catBody = picture(460, 520, () =>
  [
    form('M96 500 C60 420 74 300 130 262 H330 C386 300 400 420 364 500 Z', FUR, { line: 7 }),
    form('M92 66 L110 196 L200 128 Z', FUR, { line: 7 }),
    form('M368 66 L350 196 L260 128 Z', FUR, { line: 7 }),
    shape('M112 104 L122 170 L168 136 Z M348 104 L338 170 L292 136 Z', '#f28a7a'),
    form(ball(230, 212, 156, 126), FUR, { line: 7 }),
    shape('M150 110 Q196 70 236 92 Q214 140 176 150 Z', '#f0a03a', { opacity: 0.9 }),
    stroke('M146 206 Q168 180 190 206 M270 206 Q292 180 314 206', '#4a2416', 9),
    oval(136, 246, 26, 16, '#ffa08a', { opacity: 0.7 }),
    oval(324, 246, 26, 16, '#ffa08a', { opacity: 0.7 }),
    shape('M216 228 h28 l-14 15 Z', '#e86a5a'),
    stroke('M230 244 Q214 264 198 254 M230 244 Q246 264 262 254', '#4a2416', 7),
    stroke('M84 222 L36 210 M84 244 L34 250 M376 222 L424 210 M376 244 L426 250', '#8a6a52', 5),
    form('M126 318 Q230 372 334 318 L338 346 Q230 404 122 346 Z', RED, { line: 6 }),
    form(ball(230, 376, 27), GOLD, { line: 5 }),
    stroke('M210 376 H250', '#8a4d12', 5),
    form(slab(168, 408, 124, 96, 40), GOLD, { line: 6 }),
    flatGlyph('two-coins', 230, 456, 66, '#a8601a'),
    form(ball(146, 486, 44, 28), FUR, { line: 6 }),
    form(ball(314, 486, 44, 28), FUR, { line: 6 }),
  ].join(''),
)

/**
 * Shares `FUR`, `RED` and the outline width of 7 with `catBody`, so that the two look like one
 * animal when laid together; a change to one needs the same in the other.
 */
export const catPaw = picture(110, 230, () =>
  [
    form('M24 226 C10 150 14 90 22 60 C26 10 90 10 92 60 C98 110 96 170 88 226 Z', FUR, { line: 7 }),
    box(18, 150, 76, 20, 8, RED),
    stroke('M42 34 V58 M58 30 V56 M74 36 V58', '#c9a58a', 5),
  ].join(''),
)

/** Coins at the cat's feet; `rows` of them, the wider the lower. */
export const coinHeap = (rows: number, seed: number): Picture =>
  picture(720, 60 + rows * 46, () =>
    Array.from({ length: rows }, (_, row) => {
      // An odd seed adds one coin to every row. With seed 3 the first row has 5 coins and the
      // third has 9.
      const count = 4 + row * 2 + (seed % 2)
      return Array.from({ length: count }, (_, index) => {
        // Subtracting half of `count - 1` centres the row on 360, the middle of the picture. The
        // step narrows as `rows` grows: with 3 rows it is 560 / 8 * 1.15 = 80.5, so 8 coins run
        // from about 78 to 642.
        const x = 360 + (index - (count - 1) / 2) * (560 / (rows + 5)) * 1.15
        // Rows lie 46 apart, less than a coin's height of 50, so they overlap. The remainder
        // shifts a coin down by 0 to 12: index 0 with seed 1 gives 3 * 3 = 9, hence y 49 in the
        // first row.
        const y = 40 + row * 46 + ((index * 7 + seed * 3) % 5) * 3
        // The tilt stays between -20 and 19 degrees; index 1 with seed 1 gives 48 % 40 - 20 = -12.
        // It is reckoned from index and seed, not drawn at random, so the same arguments give the
        // same heap.
        return turned(
          x,
          y,
          ((index * 37 + seed * 11) % 40) - 20,
          1,
          form(ball(0, 0, 36, 25), GOLD, { line: 4 }),
          oval(0, 0, 22, 13, 'none', { stroke: '#a8601a', 'stroke-width': 4 }),
        )
      }).join('')
    }).join(''),
  )

/**
 * The radius of 31 leaves 5 on each side of the 72 for the outline.
 */
export const coin = picture(
  72,
  72,
  () => form(ball(36, 36, 31), GOLD, { line: 5 }) + flatGlyph('knife-fork', 36, 36, 34, '#a8601a'),
)

/**
 * Matched parts arrive as text, hence `Number(size)` before the heap looks up its layout. The
 * `*_*` recipe gives null unless the first part is a known glyph and the second a key of `tints`;
 * `crown_gold`, for one, gives the same plate as `vip`.
 */
export const storeRecipes: Recipe[] = [
  recipe('img/store/icon/diamond{1-6}', size => heap('cut-diamond', tints.blue, Number(size))),
  recipe('img/store/icon/shard{1-6}', size => heap('rupee', tints.cyan, Number(size))),
  recipe('img/store/icon/vip', () => plate('crown', tints.gold)),
  recipe('img/store/icon/*_*', (glyph, tint) =>
    glyphPath(glyph!) && tint! in tints ? plate(glyph!, tints[tint as keyof typeof tints]) : null,
  ),
  ...Object.entries(banners).map(([name, scene]) => recipe(`img/store/${name}`, () => banner(...scene))),
  recipe('img/store/catroom', () => picture(1080, 1900, catRoom, { quality: 76 })),
]
