/*
 * Draws the small marks of many windows, such as bars, badges, locks, medals and emblems, along
 * with scenic cards and chat faces. A recipe ties a path pattern to a function, and the parts of
 * the path that the pattern captures choose the colour, glyph, figure or place. Helpers at the top
 * cover the shapes that recur, and the long list below uses them or paints its own layers.
 * Captured parts are text, so the code converts them before using them as numbers, and many tables
 * are read with an index that starts at 1.
 */
import { campColors, qualityColors } from '../../assets/res/kit/theme'
import { cast } from '../cast'
import { places } from '../looks'
import { field } from './backgrounds'
import {
  across,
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
  turned,
} from './draw'
import { figure } from './figure/figure'
import { ball, form, shine, slab } from './figure/form'
import { flatGlyph, glyphPath, solidGlyph } from './glyphs'
import { letters } from './letters'
import { bust } from './portraits'
import { type Recipe, recipe } from './recipe'

/**
 * The first and third numbers are margins along the width, the second and fourth along the height:
 * [70, 10, 70, 10] on a picture of 160 by 40 leaves 20 by 20 to stretch.
 */
type Insets = [number, number, number, number]
/**
 * For a path that draws one thing: the body takes no captured parts. Without insets the option is
 * passed as undefined.
 */
const fixed = (path: string, width: number, height: number, body: () => string, insets?: Insets) =>
  recipe(path, () => picture(width, height, body, { insets }))

/** A flat round-cornered strip with a thin lit edge, for bars and plates that stretch. */
const strip = (width: number, height: number, fill: string, edge: string, r = height / 2) =>
  box(0, 0, width, height, r, edge) + box(1.5, 1.5, width - 3, height - 3, r - 1.5, fill)

/**
 * The margins of 6 and 4 hold the rounded corners, of radius 4, and leave 20 by 2 in the middle to
 * stretch.
 */
const bar = (path: string, color: string) =>
  fixed(
    path,
    32,
    10,
    () => box(0, 0, 32, 10, 4, down(lighter(color, 0.45), `${color} 0.5`, darker(color, 0.18))),
    [6, 4, 6, 4],
  )

/** A word on a coloured slip. */
export const slip = (text: string, color: string, width = 96, height = 40, line = 0.14): Picture =>
  picture(
    width,
    height,
    () =>
      strip(width, height, down(lighter(color, 0.25), color), darker(color, 0.5), 12) +
      letters(text, width / 2, height * 0.72, height * 0.56, '#fffaf0', { edge: darker(color, 0.6), line }),
  )

/** A cell of the board where spirits are placed. */
const cell = (color: string, bright: boolean) => () =>
  picture(
    170,
    110,
    () =>
      oval(85, 60, 80, 44, '#2b1609', { opacity: 0.3, filter: blur(3) }) +
      oval(85, 54, 80, 45, darker(color, 0.4)) +
      oval(85, 51, 77, 42, down(lighter(color, 0.5), color)) +
      oval(85, 51, 60, 31, 'none', { stroke: '#ffffff', 'stroke-width': 3, opacity: bright ? 0.9 : 0.4 }) +
      (bright ? oval(85, 51, 60, 31, outwards([0.5, 0.5, 0.5], '#fffbe0 0 0.9', '#fffbe0 1 0')) : ''),
  )

/** The seats of a formation, as numbers of its cells: rows of 3, 4 and 3 from front to back. */
const seats: Record<string, number[]> = {
  1: [1, 2, 3, 8, 9, 10],
  2: [1, 3, 4, 7, 8, 10],
  3: [2, 4, 5, 6, 7, 9],
  4: [1],
}
/**
 * Called first with the picture's size, then by the recipe with the kind taken from the path.
 * Everything is laid out on a square of 100 and scaled. A kind that has no seats listed still gets
 * its ten cells, with none lit.
 */
const lineup = (size: number) => (kind: string) =>
  picture(size, size, () =>
    group(
      { transform: `scale(${size / 100})` },
      strip(100, 100, down('#fff3d6', '#f2d5a4'), '#b9743c', 20),
      ...Array.from({ length: 10 }, (_, index) => {
        // Indexes 0 to 2, 3 to 6 and 7 to 9 form the three columns. Column 0, the front, is
        // painted furthest right, at x 75.
        const column = index < 3 ? 0 : index < 7 ? 1 : 2
        // Subtracting the column's first index gives the place within it: index 5 is in column 1,
        // row 2.
        const row = index - [0, 3, 7][column]!
        // Cells are numbered from 1 in the seats but from 0 here.
        const on = (seats[kind] ?? []).includes(index + 1)
        // Subtracting half the column's span centres it on y 50, so the column of four lies
        // between the cells of its neighbours. Index 5 lands at x 50, y 50 + (2 - 1.5) * 20 = 60.
        return disc(
          75 - column * 25,
          50 + (row - (column === 1 ? 1.5 : 1)) * 20,
          8,
          on ? '#f27a1a' : '#dcb98a',
          on ? { stroke: '#fffaf0', 'stroke-width': 2 } : {},
        )
      }),
    ),
  )

/**
 * The glyph takes 84% of the square, which leaves a margin for its outline.
 */
const glyphOn = (path: string, size: number, glyph: string, color: string) =>
  fixed(path, size, size, () => solidGlyph(glyph, size / 2, size / 2, size * 0.84, color))

const packet = (kind: string, width: number, height: number) => {
  // Only kind 2 is gold; another kind is red. The packet's card makes the same choice, so change
  // both together.
  const color = kind === '2' ? '#d99a2b' : '#dc3d2e'
  // Drawn on 200 by 250 and scaled separately in each direction. A size of 120 by 150 gives 0.6
  // both ways; other proportions would squash the round seal.
  return picture(width, height, () =>
    group(
      { transform: `scale(${width / 200} ${height / 250})` },
      form(slab(8, 6, 184, 236, 24), color, { line: 6, light: [-8, -9] }) +
        form('M8 40 Q8 6 32 6 H168 Q192 6 192 40 V78 Q100 140 8 78 Z', lighter(color, 0.16), {
          line: 5,
          light: [-4, -7],
        }) +
        form(ball(100, 108, 32), '#ffd45c', { line: 5 }) +
        flatGlyph('knife-fork', 100, 108, 40, '#a8520d'),
    ),
  )
}

/** Where a packet lies within a message. */
const packetCard = (kind: string) => {
  const color = kind === '2' ? '#d99a2b' : '#dc3d2e'
  // The emblem is only slightly lighter than the card and sits at its right, leaving the left side
  // plain.
  return picture(
    460,
    150,
    () =>
      form(slab(5, 5, 450, 140, 22), color, { line: 5, light: [-6, -7] }) +
      box(14, 14, 432, 122, 15, 'none', { stroke: '#ffd98a', 'stroke-width': 3, opacity: 0.8 }) +
      flatGlyph('knife-fork', 386, 76, 84, lighter(color, 0.18)),
  )
}

/** The faces people send each other: the cast with a mood. */
const moods = [20100, 40070, 50100, 60500, 20500, 40400, 30500, 10400, 60200, 50500, 90200, 90600]

/**
 * A place as backdrop, with a figure standing at the right if an id is given. An id of 0 counts as
 * none. What over returns is painted last, in the units of the card itself and not those of the
 * scaled backdrop.
 */
export const scenicCard = (
  width: number,
  height: number,
  place: keyof typeof places,
  id?: number,
  /** Drawn over it. */
  over = () => '',
  /** How much of the height the figure takes. */
  share = 1,
) =>
  picture(
    width,
    height,
    () => {
      // The backdrop is painted 1080 wide whatever the card's width, so its details keep their
      // proportion.
      const scale = width / 1080
      // The backdrop moves up by a tenth of the card's height, so it must be taller than the card;
      // 1.2 times covers that shift with some to spare. A card of 1080 by 1400 asks for 1680,
      // while a low one gets the minimum of 1500. The last argument is capped too: that same card
      // works out at 1008 and gets 820. The figure's scale follows the height, so at 320 it is
      // about 0.62.
      return (
        group(
          { transform: `translate(0 ${-height * 0.1}) scale(${scale})` },
          field(
            places[place],
            1080,
            Math.max(1500, (height * 1.2) / scale),
            Math.min(820, (height * 0.62) / scale + 140),
          ),
        ) +
        (id ? turned(width * 0.74, height * 0.98, 0, (share * height) / 520, figure(id)) : '') +
        over()
      )
    },
    { quality: 82 },
  )

/**
 * The order of the keys in places decides which place a number gets, so reordering them changes
 * the numbered pictures.
 */
const placeNames = Object.keys(places) as (keyof typeof places)[]
/**
 * Wraps round, so a number beyond the list still finds a place. It needs a whole number from 0 up;
 * the chapter recipe turns a suffix that is no number into 0 for this reason. Store banners pass
 * the sum of their name's character codes, which ties a name to one place without a table.
 */
const placeAt = (index: number) => placeNames[index % placeNames.length]!

/** Asleep, halos are grey. */
const haloLooks = [
  ['flame', '#f0962a'],
  ['steam', '#3f9fe6'],
  ['leek', '#62b83f'],
] as const

/**
 * Text rather than numbers, since they are joined into the pattern of the digit recipe.
 */
const digits = Array.from({ length: 10 }, (_, digit) => String(digit))

/**
 * A function receives one argument for each brace group or star in its pattern, from left to
 * right, which is why some skip the first. Order matters where patterns overlap: lineup_icon_* has
 * to come before lineup*, which would otherwise take the icons as well and draw them at 260 with
 * no seat lit.
 */
export const markRecipes: Recipe[] = [
  // Battle
  fixed('img/battle/atlas/yingzi', 120, 40, () =>
    oval(60, 20, 56, 16, outwards([0.5, 0.5, 0.5], '#2b1609 0 0.55', '#2b1609 0.6 0.35', '#2b1609 1 0')),
  ),
  fixed('img/battle/atlas/dikuang', 32, 14, () => strip(32, 14, '#3a1c0b', '#fff0cf', 6), [8, 6, 8, 6]),
  fixed('img/battle/atlas/heidi', 32, 10, () => box(0, 0, 32, 10, 4, '#2b1609'), [6, 4, 6, 4]),
  bar('img/battle/atlas/hong', '#e8402c'),
  bar('img/battle/atlas/lv', '#6cc23a'),
  bar('img/battle/atlas/huang', '#f7c531'),
  ...(['lvkuang', 'hongkuang'] as const).map(name =>
    fixed(`img/battle/atlas/${name}`, 120, 32, () => {
      const color = name === 'lvkuang' ? '#6cc23a' : '#e8402c'
      // From back to front: dark edge, coloured band, then a dark trough of 100 by 14 that leaves
      // the band visible as a frame. The stars are centred on x 9 and 111, equally far from the
      // middle at 60.
      return (
        box(3, 4, 114, 24, 12, darker(color, 0.4)) +
        box(5, 6, 110, 20, 10, down(lighter(color, 0.5), color)) +
        box(10, 9, 100, 14, 7, '#3a1c0b') +
        [3, 105]
          .map(x =>
            shape(star(x + 6, 16, 11, 5, 4), lighter(color, 0.6), { stroke: darker(color, 0.5), 'stroke-width': 2 }),
          )
          .join('')
      )
    }),
  ),
  fixed(
    'img/battle/atlas/buffzidi',
    160,
    40,
    () => box(0, 0, 160, 40, 0, across('#2b1609 0 0', '#2b1609 0.3 0.7', '#2b1609 0.7 0.7', '#2b1609 1 0')),
    [70, 10, 70, 10],
  ),
  recipe('img/battle/atlas/dangqian', () => slip('当前', '#ff9a2b')),
  recipe('img/battle/atlas/shibai', () => slip('失败', '#8f8378')),
  recipe('img/battle/atlas/weikaishi', () => slip('未开始', '#b9a184', 112)),
  fixed(
    'img/battle/atlas/stat/hongdi',
    64,
    28,
    () => strip(64, 28, down('#ff9378', '#e03a28'), '#8f2017', 9),
    [20, 12, 20, 12],
  ),
  fixed(
    'img/battle/atlas/stat/landi',
    64,
    28,
    () => strip(64, 28, down('#8fcbff', '#3282d6'), '#1f4c86', 9),
    [20, 12, 20, 12],
  ),
  recipe('img/battle/atlas/stat/sheng', () =>
    picture(80, 80, () => form(star(40, 43, 36, 25, 12), '#f7a531', { line: 5, light: [-4, -5] })),
  ),
  recipe('img/battle/atlas/stat/bai', () =>
    picture(80, 80, () => form(star(40, 43, 36, 25, 12), '#8fa3c2', { line: 5, light: [-4, -5] })),
  ),
  recipe('img/battle/atlas/pvp/juese{0,1}', sex =>
    picture(520, 560, () => turned(sex === '1' ? 250 : 270, 540, 0, 1, figure(sex === '1' ? 70200 : 70100)), {
      quality: 86,
    }),
  ),

  // Signing in
  fixed('img/jdtd', 64, 30, () => strip(64, 30, '#4a2410', '#fff0cf', 15), [24, 14, 24, 14]),
  fixed('img/jdt', 60, 22, () => strip(60, 22, down('#ffe08a', '#ff9a2b'), '#c7620d', 11), [22, 10, 22, 10]),

  // The board before a fight
  recipe('img/position/set/atlas/di1', cell('#a98a68', false)),
  recipe('img/position/set/atlas/di2', cell('#e9b56c', false)),
  recipe('img/position/set/atlas/di3', cell('#ffb436', true)),
  recipe('img/position/set/atlas/lineup_icon_*', lineup(100)),
  recipe('img/position/set/atlas/lineup*', lineup(260)),
  recipe('img/position/set/atlas/piece{0-6}', camp =>
    picture(64, 64, () => {
      // The cast only satisfies the type of the table; the real index runs from 0 to 6, as the
      // pattern allows, so the table needs an entry for each.
      const color = campColors[Number(camp) as 0]
      return form('M32 5 L57 18 V46 L32 59 L7 46 V18 Z', color, { line: 4, light: [-4, -5] })
    }),
  ),
  fixed(
    'img/position/set/atlas/jiahao',
    64,
    64,
    () => stroke('M32 14 V50 M14 32 H50', '#7a4222', 17) + stroke('M32 14 V50 M14 32 H50', '#fff3d6', 9),
  ),
  ...['hallow_frame', 'ghk'].map(name =>
    fixed(
      `img/position/set/atlas/${name}`,
      110,
      110,
      () =>
        disc(55, 55, 50, '#8a4d1c') +
        disc(55, 55, 46, down('#ffe3a1', '#eda13c')) +
        disc(55, 55, 39, down('#7a4a2a', '#a86b3c')),
    ),
  ),
  recipe('img/{position/set/atlas,wild/findSweetMap/atlas}/xing{,5,6,7}', (atlas, kind) => {
    // Stars of conditions that are met; the two windows number them the other way round.
    const lit = kind === '' || kind === (atlas!.startsWith('position') ? '6' : '7')
    // In the position window the bare name and 6 are gold while 5 and 7 are grey; in the other
    // window the bare name and 7 are gold. The bare name arrives as empty text, from the empty
    // alternative in the pattern.
    return picture(40, 40, () => form(star(20, 21, 17, 8.5), lit ? '#f7c531' : '#a89c8c', { line: 4, light: [-3, -4] }))
  }),
  fixed('img/position/preview/atlas/tx-hui', 140, 140, () => box(10, 10, 120, 120, 24, '#eadbc0')),
  glyphOn('img/position/preview/atlas/jiban2', 56, 'linked-rings', '#f0962a'),

  // Locks and slots
  ...(['hero/develop/atlas/peiyang/suoding', 'hero/badge/atlas/suoding'] as const).map(path =>
    glyphOn(`img/${path}`, 56, 'padlock', '#f0b73c'),
  ),
  ...(['hero/develop/atlas/peiyang/suoding2', 'hero/badge/atlas/jiesuo'] as const).map(path =>
    glyphOn(`img/${path}`, 56, 'padlock-open', '#b8a58c'),
  ),
  recipe('img/hero/badge/atlas/xiyou', () => slip('稀有', '#a865e6', 76, 36)),
  recipe('img/bag/tip_q{0-8}', quality => {
    // Nine qualities, 0 to 8, index the colours directly, with no shift by one.
    const color = qualityColors[Number(quality) as 0]
    // Insets of 60 enclose the corners, of radius 30, and the bend of the inner line, so neither
    // is distorted. The middle that stretches is 80 by 60.
    return picture(
      200,
      180,
      () =>
        shape(
          'M30 0 H170 Q200 0 200 30 V150 Q200 180 170 180 H30 Q0 180 0 150 V30 Q0 0 30 0 Z',
          down(darker(color, 0.2), `${darker(color, 0.42)} 0.6`, darker(color, 0.55)),
        ) +
        shape('M34 8 H166 Q192 8 192 34 V146 Q192 172 166 172 H34 Q8 172 8 146 V34 Q8 8 34 8 Z', 'none', {
          stroke: '#ffffff',
          'stroke-width': 3,
          opacity: 0.45,
        }),
      { insets: [60, 60, 60, 60] },
    )
  }),
  recipe('img/astrology/atlas/pao{0-8}', quality => {
    const color = qualityColors[Number(quality) as 0]
    // The gradient's centre lies up and to the left, and its opacity falls from 0.75 to 0.3 before
    // rising to 0.8 at the rim. What lies behind the bubble therefore shows through between
    // highlight and edge.
    return picture(
      150,
      150,
      () =>
        disc(
          75,
          75,
          70,
          outwards([0.4, 0.35, 0.65], '#ffffff 0 0.75', `${lighter(color, 0.4)} 0.5 0.3`, `${color} 1 0.8`),
        ) +
        disc(75, 75, 69, 'none', { stroke: lighter(color, 0.5), 'stroke-width': 3 }) +
        shine('M30 58 Q40 32 66 24', 8, 0.85),
    )
  }),

  // The leader
  recipe('img/master/beijing{1-4}', which =>
    scenicCard(1080, 1400, (['kitchen', 'dough', 'arena', 'larder'] as const)[Number(which) - 1]!),
  ),
  recipe('img/friends/help', () => scenicCard(1000, 280, 'lake')),
  recipe('img/master/road', () => scenicCard(968, 460, 'teahill')),
  recipe('img/master/halo/atlas/haloIcon{1-3}_{1,2}', (id, state) =>
    picture(130, 130, () => {
      // Ids in the path start at 1 and the list at 0, so haloIcon2 takes the steam.
      const [glyph, awake] = haloLooks[Number(id) - 1]!
      // State 1 is the sleeping one; state 2 uses the halo's own colour.
      const color = state === '1' ? '#b5a794' : awake
      // Both rings share the radius 52. The one 20 wide shows 3.5 on either side of the one 13
      // wide and reaches 62 of the 65 available, so it isn't cut off.
      return (
        disc(65, 65, 52, 'none', { stroke: darker(color, 0.45), 'stroke-width': 20 }) +
        disc(65, 65, 52, 'none', { stroke: down(lighter(color, 0.55), color), 'stroke-width': 13 }) +
        solidGlyph(glyph, 65, 65, 66, color)
      )
    }),
  ),
  recipe('img/master/vehicle/ring', () =>
    picture(132, 132, () => disc(66, 66, 59, 'none', { stroke: down('#ffd86b', '#ff9a2b'), 'stroke-width': 10 })),
  ),
  recipe('img/master/hallow/atlas/zhu', () => slip('主', '#ff9a2b', 44, 44)),
  recipe('img/master/hallow/atlas/bei', () => slip('被', '#8f9fb0', 44, 44)),

  // People
  recipe('img/chat/redpacket/atlas/hongbao{1,2}', kind => packet(kind!, 120, 150)),
  recipe('img/chat/redpacket/atlas/hongbaokuang{1,2}', kind => packetCard(kind!)),
  recipe('img/chat/emoji/atlas/{1-12}', index =>
    picture(
      134,
      134,
      () =>
        disc(67, 67, 65, '#d98a35') +
        disc(67, 67, 61, outwards([0.5, 0.5, 0.5], '#fffbe6', '#ffdc92')) +
        group(
          { 'clip-path': clip(disc(67, 67, 61, '#000')) },
          turned(
            0,
            0,
            0,
            1,
            bust(moods[Number(index) - 1]!, 66, 112, 0.46, { head: Number(index) % 2 ? 5 : -5 }, ['weapon']),
          ),
        ),
    ),
  ),
  recipe('img/guild/flag/back*', index =>
    picture(180, 220, () => {
      // The remainder makes any whole number usable: back1 is blue, back6 returns to the first
      // colour, and back7 matches back1. The flag icons wrap in the same way over eight glyphs.
      const color = ['#d9543b', '#4a8fd0', '#5aa84a', '#e0a032', '#8a63cf', '#d9729a'][Number(index) % 6]!
      // The inner line follows the banner's notched foot, 14 in from its sides.
      return (
        form('M14 14 H166 V190 L90 160 L14 190 Z', color, { line: 6, light: [-8, -8] }) +
        shape('M28 28 H152 V168 L90 144 L28 168 Z', 'none', { stroke: '#ffe2a3', 'stroke-width': 4 })
      )
    }),
  ),
  recipe('img/guild/flag/icon*', index =>
    picture(110, 110, () =>
      solidGlyph(
        ['cooking-pot', 'chili-pepper', 'knife-fork', 'noodles', 'teapot', 'chef-toque', 'fish-cooked', 'watermelon'][
          Number(index) % 8
        ]!,
        55,
        55,
        92,
        '#fff0c8',
      ),
    ),
  ),
  ...(['', '1'] as const).map(on =>
    glyphOn(`img/video/atlas/dianzan${on}`, 48, 'thumb-up', on ? '#f0962a' : '#c5b49c'),
  ),
  ...(['', '2'] as const).map(on =>
    fixed(`img/video/atlas/shoucang${on}`, 48, 48, () =>
      form(star(24, 25, 20, 9.5), on ? '#f7c531' : '#d9c8ae', { line: 4 }),
    ),
  ),
  fixed(
    'img/video/atlas/shengdi',
    64,
    40,
    () => strip(64, 40, down('#ffc25a', '#f0801c'), '#a34708', 12),
    [22, 16, 22, 16],
  ),
  fixed(
    'img/video/atlas/baidi',
    64,
    40,
    () => strip(64, 40, down('#c9c2ba', '#968c82'), '#6a6058', 12),
    [22, 16, 22, 16],
  ),
  recipe('img/video/atlas/头像框/tx{0-8}', quality =>
    picture(
      110,
      110,
      () =>
        strip(110, 110, 'none', 'none') +
        box(4, 4, 102, 102, 22, 'none', {
          stroke: darker(qualityColors[Number(quality) as 0], 0.4),
          'stroke-width': 8,
        }) +
        box(4, 4, 102, 102, 22, 'none', {
          stroke: lighter(qualityColors[Number(quality) as 0], 0.2),
          'stroke-width': 4,
        }),
    ),
  ),
  fixed('img/video/atlas/头像框/tx-null', 110, 110, () => strip(110, 110, '#e8d3b0', '#cfae80', 22)),

  // Roads and ranks
  recipe('img/{wild/findSweetMap/chapter,wild/elementTemple/bg,wild/findSweetMap/bg}*', (_, index) =>
    scenicCard(1080, 900, placeAt(Number(index) || 0)),
  ),
  recipe('img/wild/elementTemple/atlas/wz{1-6}', camp =>
    picture(110, 110, () =>
      letters(['水', '火', '木', '土', '光', '暗'][Number(camp) - 1]!, 55, 84, 80, campColors[Number(camp) as 1], {
        rim: '#fff6dc',
      }),
    ),
  ),
  recipe('img/wild/trial/atlas/camp{1-6}', camp =>
    picture(
      80,
      80,
      () =>
        disc(40, 40, 37, darker(campColors[Number(camp) as 1], 0.5)) +
        disc(40, 40, 33, down(lighter(campColors[Number(camp) as 1], 0.4), campColors[Number(camp) as 1])) +
        flatGlyph(['drop', 'flame', 'oak-leaf', 'mountains', 'sun', 'moon'][Number(camp) - 1]!, 40, 40, 46, '#fffdf4'),
    ),
  ),
  recipe(`img/wild/trial/atlas/{${digits.join(',')}}`, digit =>
    picture(48, 64, () => letters(digit!, 24, 50, 56, '#f27a1a', { rim: '#fff6dc' })),
  ),
  recipe('img/{wild/trial/atlas/s,rank/sub/atlas/}{1-3}', (_, place) =>
    picture(84, 84, () => {
      // The place is the second captured part, after the folder. It counts from 1, so 1 is gold, 2
      // silver and 3 bronze.
      const color = ['#f5bd2f', '#b9c4cf', '#d58a4e'][Number(place) - 1]!
      // The ribbons come first so that the medal, whose top is at y 25, covers their lower ends at
      // y 36. The place's own text is then lettered on it.
      return (
        form('M22 6 H40 L48 36 H30 Z', '#e8553a', { line: 3 }) +
        form('M62 6 H44 L36 36 H54 Z', '#4a8fd0', { line: 3 }) +
        form(ball(42, 52, 27), color, { line: 4, light: [-4, -5] }) +
        letters(place!, 42, 63, 32, '#fffaf0', { edge: darker(color, 0.55) })
      )
    }),
  ),
  recipe('img/rank/atlas/*', name =>
    picture(150, 150, () => solidGlyph(glyphPath(name!) ? name! : 'trophy', 75, 75, 120, '#f5bd2f')),
  ),
  // A rumour, by how much it is worth.
  recipe('img/manor/base/lv{0-5}', quality =>
    picture(96, 96, () => {
      const color = qualityColors[Number(quality) as 0]
      // The upper disc is smaller by 4 and higher by 2, so the dark rim shows 2 at the top and 6
      // at the bottom, which makes the badge look raised.
      return (
        disc(48, 49, 45, darker(color, 0.45)) +
        disc(48, 47, 41, down(lighter(color, 0.45), color)) +
        solidGlyph('scroll-unfurled', 48, 47, 58, '#fffaf0')
      )
    }),
  ),
  recipe('img/hero/familyCrest/zuhui{1-6}', camp =>
    picture(320, 340, () => {
      // Colours are read at the camp's own number, while the glyph list below starts at 0 and
      // needs one less: camp 2 takes colour 2 and the second glyph, the flame. That list follows
      // the same order as the one for the trial camps and the lettered elements, so a change of
      // order has to be made in all three.
      const color = campColors[Number(camp) as 1]
      return (
        form(
          'M160 12 C220 44 270 44 300 40 C306 180 260 280 160 328 C60 280 14 180 20 40 C50 44 100 44 160 12 Z',
          color,
          { line: 9, light: [-12, -13] },
        ) +
        flatGlyph(
          ['drop', 'flame', 'oak-leaf', 'mountains', 'sun', 'moon'][Number(camp) - 1]!,
          160,
          160,
          170,
          '#fff6dc',
        )
      )
    }),
  ),

  // Stores and festivals
  recipe('img/store/spree/*', name =>
    scenicCard(
      960,
      320,
      placeAt([...name!].reduce((sum, letter) => sum + letter.charCodeAt(0), 0)),
      cast[[...name!].reduce((sum, letter) => sum + letter.charCodeAt(0) * 3, 0) % 30]!.protoId,
    ),
  ),
]
