/*
 * Paints the signs that lead into the city's features, with the frames and plates around them.
 * Three tables pair a name with a glyph and a tint; set turns each table into one recipe and hands
 * the pair to a drawing function. The other recipes paint single pictures, except the last, which
 * reads glyph and tint out of the icon's own name. Shapes are listed from back to front.
 */
import { type Tint, tints } from '../../looks'
import {
  blur,
  box,
  clip,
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
  star,
  stroke,
} from '../draw'
import { form, slab } from '../figure/form'
import { solidGlyph } from '../glyphs'
import { type Recipe, recipe } from '../recipe'

/** A small market stall with its goods: the large entrances of the city. The board below takes the name. */
function stall(glyph: string, tint: Tint): Picture {
  const color = tints[tint]
  const strips = 6
  const [left, width] = [10, 168]
  const sw = width / strips
  const awning = () =>
    Array.from({ length: strips }, (_, index) => {
      // A strip is 28 wide at the hem but about 23.3 at the top, so the awning narrows upwards.
      // The third strip begins at 66 below and at 70.7 above.
      const x = left + index * sw
      const cloth = index % 2 ? '#fff8e8' : color
      const top = 24 + index * ((140 - 0) / strips)
      // The arc runs from right to left and hangs a scallop below the strip; v-6 then climbs back
      // to the hem line at 46.
      return shape(
        `M${top} 12H${top + 140 / strips}L${x + sw} 46v6a${sw / 2} 13 0 0 1 ${-sw} 0v-6Z`,
        down(lighter(cloth, 0.35), cloth, darker(cloth, 0.14)),
        { stroke: darker(color, 0.55), 'stroke-width': 2.5 },
      )
    }).join('')
  // The awning follows the glyph so that its scallops, down to 65, hang in front of the goods. The
  // counter slab begins at 120 and covers the last ten units of the lit window, which ends at 130.
  return picture(188, 208, () =>
    [
      oval(94, 198, 82, 9, '#2b1609', { opacity: 0.4, filter: blur(4) }),
      form(slab(22, 34, 144, 150, 10), '#a8652f', { line: 5 }),
      box(32, 44, 124, 86, 6, down('#7a3a1a', '#ffb650 0.55', '#ffe08c')),
      disc(94, 90, 58, outwards([0.5, 0.5, 0.5], '#fff6c8 0 0.9', '#fff6c8 1 0')),
      solidGlyph(glyph, 94, 88, 78, color),
      awning(),
      box(20, 7, 148, 10, 5, darker(color, 0.4)),
      box(22, 8, 144, 4, 2, lighter(color, 0.4), { opacity: 0.8 }),
      form(slab(3, 120, 182, 80, 14), '#8a4a22', { line: 5, light: [0, -6] }),
      box(11, 127, 166, 65, 8, 'none', { stroke: '#ffcf7a', 'stroke-width': 2.5, opacity: 0.85 }),
    ].join(''),
  )
}

/** Goods on a small china dish: every other way into a feature. */
const dish = (glyph: string, tint: Tint): Picture =>
  picture(128, 124, () =>
    [
      oval(64, 106, 54, 11, '#2b1609', { opacity: 0.42, filter: blur(4) }),
      oval(64, 92, 58, 24, darker(tints[tint], 0.45)),
      oval(64, 90, 55, 21.5, tints[tint]),
      oval(64, 87, 55, 20, down('#fffefa', '#ecdcc0')),
      oval(64, 86, 40, 12.5, down('#e4d0ae', '#fff8ea')),
      solidGlyph(glyph, 64, 52, 88, tints[tint]),
    ].join(''),
  )

const tab = (glyph: string, tint: Tint): Picture =>
  picture(
    120,
    116,
    () =>
      oval(60, 104, 40, 8, '#2b1609', { opacity: 0.35, filter: blur(3) }) + solidGlyph(glyph, 60, 56, 96, tints[tint]),
  )

/** An order slip on a clip, nine-part. */
const slip = (): Picture =>
  picture(
    220,
    120,
    () => {
      // Fourteen teeth of 14 units lead the lower edge from 208 back to exactly 12, where Z closes
      // the left side. A different width needs a different number of teeth, or the left side would
      // slant.
      const paper = `M12 16H208V96${Array.from({ length: 14 }, () => 'l-7 8l-7 -8').join('')}Z`
      return (
        group({ transform: 'translate(2 5)', opacity: 0.35, filter: blur(4) }, shape(paper, '#2b1609')) +
        shape(paper, down('#fffdf4', '#fff1d2'), {
          stroke: '#c9935c',
          'stroke-width': 2.5,
          'stroke-linejoin': 'round',
        }) +
        box(12, 16, 196, 9, 0, '#e8553a') +
        box(12, 16, 196, 3, 0, '#ffb09a', { opacity: 0.8 })
      )
    },
    { insets: [30, 32, 30, 30] },
  )

/** A notice board's wooden frame, nine-part; what hangs in it shows through the middle. */
const board = (): Picture =>
  picture(
    140,
    120,
    () => {
      // Traces a rounded rectangle inside an area of 140 by 112; the 8 units left below make room
      // for the shadow, which is moved down by 5. Two rings in one path fill just the band between
      // them under the evenodd rule: ring(3, 20) + ring(17, 11) is a frame 14 wide with an open
      // middle.
      const ring = (inset: number, r: number) =>
        `M${inset + r} ${inset}H${140 - inset - r}a${r} ${r} 0 0 1 ${r} ${r}V${112 - inset - r}a${r} ${r} 0 0 1 ${-r} ${r}H${inset + r}a${r} ${r} 0 0 1 ${-r} ${-r}V${inset + r}a${r} ${r} 0 0 1 ${r} ${-r}Z`
      return [
        group(
          { transform: 'translate(0 5)', opacity: 0.4, filter: blur(4) },
          shape(ring(4, 20) + ring(16, 12), '#2b1609', { 'fill-rule': 'evenodd' }),
        ),
        shape(ring(3, 20) + ring(17, 11), '#4a2412', { 'fill-rule': 'evenodd' }),
        shape(ring(5.5, 18) + ring(14.5, 12), down('#e8a860', '#b06a32'), { 'fill-rule': 'evenodd' }),
        shape(ring(6, 18) + ring(8.5, 16), '#ffe0a8', { 'fill-rule': 'evenodd', opacity: 0.8 }),
        ...[
          [14, 14],
          [126, 14],
          [14, 98],
          [126, 98],
        ].map(([x, y]) => disc(x!, y!, 5, '#ffd25a', { stroke: '#6b3414', 'stroke-width': 2 })),
      ].join('')
    },
    { insets: [28, 28, 28, 36] },
  )

/** The gong that sends the player out to fight and calls them back. It is turned, so it looks the same upside down. */
const gong = (): Picture =>
  picture(208, 208, () => {
    const petals = Array.from({ length: 12 }, (_, index) =>
      group({ transform: `rotate(${index * 30} 104 104)` }, stroke('M104 22V40', '#ffe9a8', 6, { opacity: 0.9 })),
    ).join('')
    // The petals are 30 degrees apart and the gradients spread from the middle, so a half turn
    // changes nothing; light from above would break that. The disc of radius 74 has to follow the
    // petals, because it covers their inner ends, which reach in to 64.
    return [
      disc(104, 104, 98, '#5a2410'),
      disc(104, 104, 94, outwards([0.5, 0.5, 0.5], '#ffd25a 0.72', '#f0a03a 0.86', '#b8601c 1')),
      petals,
      disc(104, 104, 74, '#8a2c14'),
      disc(104, 104, 71, outwards([0.5, 0.5, 0.5], '#ff8a4a', '#f0562a 0.65', '#d23a1c')),
      disc(104, 104, 62, 'none', { stroke: '#ffc08a', 'stroke-width': 2.5, opacity: 0.6 }),
    ].join('')
  })

const mark = (glyph: string, tint: Tint): Picture =>
  picture(120, 120, () => solidGlyph(glyph, 60, 60, 104, tints[tint]))

/** The chosen tab stands in a pool of light. */
const pool = (): Picture =>
  picture(176, 150, () => {
    // The same path is filled, outlined and used to clip its outline. The clip leaves the inner 3
    // of the stroke's 6 units, so the rim never spreads beyond the pool.
    const d = 'M12 150V44a32 32 0 0 1 32 -32H132a32 32 0 0 1 32 32V150Z'
    return (
      shape(d, down('#ffd98a 0 0.95', '#ffb04a 0.55 0.6', '#ff9a2b 1 0.1')) +
      group({ 'clip-path': clip(shape(d, '#000')) }, stroke(d, '#fff6d0', 6, { opacity: 0.9 })) +
      shape(star(88, 12, 12, 5, 4), '#fff8d8')
    )
  })

const stalls: Record<string, [string, Tint]> = {
  call: ['envelope', 'red'],
  bag: ['knapsack', 'orange'],
  tree: ['fruit-tree', 'green'],
  star: ['crystal-ball', 'purple'],
  market: ['shop', 'gold'],
  time: ['hourglass', 'cyan'],
}

const dishes: Record<string, [string, Tint]> = {
  mail: ['envelope', 'cream'],
  friend: ['three-friends', 'pink'],
  task: ['notebook', 'gold'],
  rank: ['podium', 'orange'],
  video: ['clapperboard', 'blue'],
  packet: ['present', 'red'],
  chat: ['conversation', 'cyan'],
  store: ['open-treasure-chest', 'red'],
  cover: ['three-friends', 'orange'],
  firstPay: ['crown', 'gold'],
  maxLevel: ['rank-3', 'purple'],
  gm: ['gears', 'grey'],
  test: ['crossed-swords', 'grey'],
}

const tabs: Record<string, [string, Tint]> = {
  home: ['family-house', 'orange'],
  hero: ['bowl-of-rice', 'red'],
  leader: ['chef-toque', 'cream'],
  manor: ['windmill', 'green'],
  guild: ['hanging-sign', 'gold'],
  story: ['open-book', 'cyan'],
  daily: ['hot-meal', 'orange'],
  odd: ['perspective-dice-six-faces-random', 'purple'],
  wild: ['forest-camp', 'green'],
  arena: ['trophy', 'gold'],
}

/**
 * The keys are written into the file pattern, so a new table entry brings its own file: stalls
 * gives stall_{call,bag,tree,star,market,time}. The part matched in the braces is then a key of
 * the same table, which the lookup relies on.
 */
const set = (kind: string, all: Record<string, [string, Tint]>, draw: (glyph: string, tint: Tint) => Picture): Recipe =>
  recipe(`img/city/atlas/${kind}_{${Object.keys(all).join(',')}}`, name => draw(...all[name!]!))

export const cityRecipes: Recipe[] = [
  set('stall', stalls, stall),
  set('dish', dishes, dish),
  set('tab', tabs, tab),
  recipe('img/city/atlas/slip', slip),
  recipe('img/city/atlas/board', board),
  recipe('img/city/atlas/gong', gong),
  recipe('img/city/atlas/pool', pool),
  recipe('img/city/atlas/shade', () =>
    picture(420, 90, () => oval(210, 45, 190, 30, '#2b1609', { opacity: 0.5, filter: blur(9) })),
  ),
  recipe('img/city/atlas/chosen', () =>
    picture(
      80,
      80,
      () =>
        box(4, 4, 72, 72, 18, 'none', { stroke: '#b0480c', 'stroke-width': 8 }) +
        box(4, 4, 72, 72, 18, 'none', { stroke: '#ffc94a', 'stroke-width': 5 }),
      { insets: [28, 28, 28, 28] },
    ),
  ),
  recipe('img/city/atlas/go', () => mark('crossed-swords', 'cream')),
  recipe('img/city/atlas/back', () => mark('family-house', 'cream')),
  // Icons that features bring with them lie on the same dishes.
  recipe('img/enter/icon/*', icon => {
    // The first group is greedy, so the name is split at its last underscore: open-book_red gives
    // open-book and red. When nothing matches, the empty array leaves glyph and tint undefined,
    // and the recipe answers null, as it does for a tint that tints does not hold.
    const [, glyph, tint] = /^(.+)_([a-z]+)$/.exec(icon!) ?? []
    return glyph && tint && tint in tints ? dish(glyph, tint as Tint) : null
  }),
]
