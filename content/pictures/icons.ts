/*
 * Draws the icons and small marks of the game and ties each to a path pattern. A recipe's function
 * receives the varying parts of the path as text and returns a picture, or null for a thing that
 * can't be drawn. Names of things pass through thing, which splits them into glyph and colour, and
 * drawThing, which adds a size and a way of drawing; numbered names are looked up in tables of
 * glyphs and colours instead. The helpers build SVG text in layers, from the lowest to the
 * highest.
 */
import { campColors, qualityColors } from '../../assets/res/kit/theme'
import { type HallowName, type Tint, tints, treasureIcons } from '../looks'
import {
  blur,
  box,
  darker,
  disc,
  down,
  group,
  lighter,
  mix,
  outwards,
  oval,
  picture,
  shape,
  star,
  stroke,
} from './draw'
import { ball, form, inkOf, shine, slab } from './figure/form'
import { flatGlyph, glyphPath, solidGlyph } from './glyphs'
import { hallowPicture } from './hallows'
import { letters } from './letters'
import { type Recipe, recipe } from './recipe'

/** What can be done with a hero now and then. */
const heroTools: Record<string, [glyph: string, color: string]> = {
  zhuanyi: ['card-exchange', '#4a9be0'],
  chongsheng: ['cycle', '#62b83f'],
  fenxiang: ['share', '#a865e6'],
  pinglun: ['conversation', '#ee6f9c'],
}

/**
 * Comes from thing after both the glyph and the tint have been found, so the drawing functions
 * needn't handle missing ones. The colour is the looked-up value, not the name of the tint.
 */
interface Thing {
  glyph: string
  color: string
}

/** "salt-shaker_gold": a thing and its tint. Names that aren't of this form, or that no one drew, have no picture. */
function thing(icon: string): Thing | null {
  // The first group is greedy, so the split is at the last underscore: "a_b_gold" gives "a_b" and
  // "gold". Without a match the empty list leaves both undefined.
  const [, glyph, tint] = /^(.+)_([a-z]+)$/.exec(icon) ?? []
  // The order counts: an absent glyph stops the test before tint is used, and the outline is
  // looked up last, once the cheaper checks have passed.
  return glyph && tint! in tints && glyphPath(glyph) ? { glyph, color: tints[tint as Tint] } : null
}

/**
 * Takes size and drawing first and the icon name later, so one call makes the function a recipe
 * needs. An unknown thing comes out as null rather than as an empty picture.
 */
const drawThing = (size: number, draw: (thing: Thing) => string) => (icon: string) => {
  const found = thing(icon)
  return found && picture(size, size, () => draw(found))
}

/**
 * The height is a fifth of the width: rx = 42 gives ry = 8.4.
 */
const shadowUnder = (x: number, y: number, rx: number) =>
  oval(x, y, rx, rx * 0.2, '#4a2010', { opacity: 0.28, filter: blur(2.5) })
/**
 * Laid out for a picture of 164. The glyph spans y = 25 to 133 and the shadow is centred at 136,
 * so part of it shows below the thing.
 */
const item = ({ glyph, color }: Thing) => shadowUnder(82, 136, 42) + solidGlyph(glyph, 82, 79, 108, color)

/**
 * Three layers: a dark base, the colour 2.5 further in, which leaves the base visible as a rim,
 * and a white glow from the upper left. A round plate is a box whose radius is half its size; a
 * square one of 44 gets 8.8.
 */
const plate = (size: number, color: string, round: boolean) => {
  const r = round ? size / 2 : size * 0.2
  return (
    box(1, 1, size - 2, size - 2, r, darker(color, 0.5)) +
    box(3.5, 3.5, size - 7, size - 7, r - 2, down(lighter(color, 0.3), color, darker(color, 0.3))) +
    box(3.5, 3.5, size - 7, size - 7, r - 2, outwards([0.3, 0.2, 0.8], '#ffffff 0 0.4', '#ffffff 1 0'))
  )
}
/**
 * The glyph is drawn twice, the dark copy first and 2% lower, 2.24 on a plate of 112. It shows as
 * a thin shadow below the light copy, which must come second.
 */
const onPlate =
  (size: number, round: boolean) =>
  ({ glyph, color }: Thing) =>
    plate(size, color, round) +
    flatGlyph(glyph, size / 2, size / 2 + size * 0.02, size * 0.68, darker(color, 0.6), { opacity: 0.45 }) +
    flatGlyph(glyph, size / 2, size / 2, size * 0.68, down('#ffffff', lighter(color, 0.75)))

/** Camps and jobs: a gem with a white mark. */
const gem = (size: number, color: string, glyph: string, square = false) => {
  // The inner box shrinks side and radius by the same 0.76, so a round gem stays round: at 46 the
  // side is 34.96 and the radius 17.48, exactly half.
  const r = square ? size * 0.26 : size / 2
  // From below: blurred shadow, dark rim, gold rim, coloured face, the glyph's dark copy, its
  // light copy, and a pale gloss that lies over the mark as well. The two copies are 2% of the
  // size apart, 1.44 on a gem of 72.
  return [
    box(2, 3, size - 4, size - 5, r, '#3a1710', { opacity: 0.35, filter: blur(1.2) }),
    box(1.5, 1, size - 3, size - 3, r, darker(color, 0.55)),
    box(3.5, 3, size - 7, size - 7, r - 2, down('#fff3cf', '#eebd66')),
    box(
      size * 0.12,
      size * 0.11,
      size * 0.76,
      size * 0.76,
      r * 0.76,
      down(lighter(color, 0.35), `${color} 0.5`, darker(color, 0.25)),
    ),
    flatGlyph(glyph, size / 2, size * 0.51, size * 0.56, darker(color, 0.6), { opacity: 0.5 }),
    flatGlyph(glyph, size / 2, size * 0.49, size * 0.56, '#fffdf4'),
    oval(size / 2, size * 0.27, size * 0.28, size * 0.12, '#ffffff', { opacity: 0.28 }),
  ].join('')
}

/**
 * Camps count from 1, so entry 0 is empty. The filter recipe does ask for 0 and puts 'knife-fork'
 * in its place; that works with || but wouldn't with ??, because an empty string isn't null.
 */
const campGlyphs = ['', 'drop', 'flame', 'oak-leaf', 'mountains', 'sun', 'moon']
/**
 * Read with the same number as jobColors, so both lists must keep their order: job 3 is
 * 'bow-arrow' on '#4f9b45'. Entry 0 is a filler, as the recipe starts at 1.
 */
const jobGlyphs = ['', 'meat-cleaver', 'fairy-wand', 'bow-arrow', 'shield', 'whirlwind', 'health-normal']
const jobColors = ['', '#d9543b', '#8a63cf', '#4f9b45', '#4a7fb8', '#c48a2a', '#de6f95']

/**
 * Keys are the attribute types from the path. 16 to 19 repeat the pictures of 1 to 4. A type
 * without an entry, such as 15, gets 'sparkles' from the recipe.
 */
const attributeGlyphs: Record<string, [string, string]> = {
  1: ['meat-cleaver', '#d9543b'],
  2: ['hearts', '#e0527a'],
  3: ['shield', '#4a84c4'],
  4: ['run', '#3fa48f'],
  5: ['bullseye', '#e07b25'],
  6: ['cracked-shield', '#8a7a66'],
  7: ['shield-reflect', '#5a8fb8'],
  8: ['fist', '#c9453a'],
  9: ['armor-vest', '#6a7f94'],
  10: ['crosshair', '#c47a25'],
  11: ['dodge', '#4fa48f'],
  12: ['health-normal', '#5aa84a'],
  13: ['whirlwind', '#8a63cf'],
  14: ['meditation', '#7a6ac0'],
  16: ['meat-cleaver', '#d9543b'],
  17: ['hearts', '#e0527a'],
  18: ['shield', '#4a84c4'],
  19: ['run', '#3fa48f'],
  30: ['burning-dot', '#e0602a'],
}

const qualityStar = (color: string, size: number) => {
  const half = size / 2
  // The centre lies 4% below the middle, at 20.8 for a size of 40, because the points of a star
  // reach less far down than up.
  const d = star(half, half * 1.04, half * 0.82, half * 0.42)
  const joined = { 'stroke-linejoin': 'round' }
  // The dark star is wider by its stroke: at 40 that is 6.4, of which 3.2 lies outside the form.
  // The coloured star adds 1 by its own stroke, so a rim of 2.2 remains. Round joins keep the tips
  // from growing into spikes beyond the picture.
  return (
    shape(d, inkOf(color), { ...joined, stroke: inkOf(color), 'stroke-width': size * 0.16 }) +
    shape(d, down(lighter(color, 0.75), `${lighter(color, 0.2)} 0.5`, color), {
      ...joined,
      stroke: lighter(color, 0.35),
      'stroke-width': size * 0.05,
    })
  )
}

/**
 * Index is the grade in the path, shared with gradeColors: grade 4 is 'SSR' in '#ff9a1f'. Grades 0
 * and 1 look the same.
 */
const gradeNames = ['N', 'N', 'R', 'SR', 'SSR', 'UR', 'EX']
const gradeColors = ['#9a8f84', '#9a8f84', '#4b9fe0', '#a865e6', '#ff9a1f', '#ee4b3c', '#f0639e']

const lock = (size: number, color = '#f0b73c') => {
  // The lock is drawn for a size of 60 and scaled as a whole, lines included: 40 gives two thirds.
  // The shackle comes first, so the body covers its open ends.
  const s = size / 60
  return group(
    { transform: `scale(${s})` },
    stroke('M19 28 V19 C19 4 41 4 41 19 V28', '#5a3410', 11),
    stroke('M19 28 V19 C19 4 41 4 41 19 V28', '#e5ddd2', 6),
    form(slab(10, 26, 40, 29, 8), color, { line: 3.5, light: [-3, -4] }),
    disc(30, 38, 4, '#5a3410'),
    box(28.2, 39, 3.6, 9, 1.8, '#5a3410'),
  )
}

/** Fills the upper left corner of a frame: sharp there, round towards the picture. */
const cornerTab = (color: string) => {
  // A larger edge pulls the outline in on every side: 0 spans 0 to 52, 5 spans 5 to 47. The corner
  // radii of 4 and 14 stay, and the lower right is one wide curve that starts halfway along the
  // side.
  const leaf = (edge: number) =>
    `M${edge + 4} ${edge} H${52 - edge - 14} Q${52 - edge} ${edge} ${52 - edge} ${edge + 14} V26 Q${52 - edge} ${52 - edge} 26 ${52 - edge} H${edge + 14} Q${edge} ${52 - edge} ${edge} ${52 - edge - 14} V${edge + 4} Q${edge} ${edge} ${edge + 4} ${edge} Z`
  // Largest first: what the next leaf leaves free shows as a dark rim of 2 and a gold one of 3.
  return (
    shape(leaf(0), darker(color, 0.55)) +
    shape(leaf(2), down('#fff3cf', '#eebd66')) +
    shape(leaf(5), down(lighter(color, 0.35), `${color} 0.5`, darker(color, 0.25)))
  )
}

/** A ribbon across the upper left corner; its text is written by the game, 30 degrees up. */
const cornerRibbon = (color: string) => () =>
  picture(
    96,
    74,
    () =>
      shape('M0 52 L72 0 H96 L0 74 Z', darker(color, 0.45)) +
      shape('M2 50 L71 1.500 H92 L2 70 Z', down(lighter(color, 0.35), color)) +
      stroke('M4 52 L74 3', '#ffffff', 1.5, { opacity: 0.7 }),
  )

/**
 * Knobs stick out at the top and right, notches cut in at the bottom and left. The piece and its
 * plain white form 'suipian_zhezhao' share this outline and the scale of 0.9, so they keep the
 * same shape and size.
 */
const puzzle =
  'M20 34 C20 24 26 18 36 18 H66 C60 -4 104 -4 98 18 H128 C138 18 144 24 144 34 V64 C166 58 166 102 144 96 V128 C144 138 138 144 128 144 H98 C104 122 60 122 66 144 H36 C26 144 20 138 20 128 V96 C42 102 42 58 20 64 Z'

/**
 * The functions for wheel, jar, title, medal and frame are constants declared below this list, so
 * they may be used only inside arrow functions that run later. Passing medal straight to drawThing
 * would read it before it exists and throw while the module loads. A pattern's varying parts
 * arrive in order, which is why some functions skip the first. A head number found in
 * treasureIcons is replaced by its thing, any other text is taken as a thing's name itself, and an
 * unknown title tint falls back to gold.
 */
export const iconRecipes: Recipe[] = [
  recipe(
    'img/icon/item*S',
    drawThing(64, ({ glyph, color }) => solidGlyph(glyph, 32, 32, 54, color)),
  ),
  recipe('img/icon/{item,equip,badge,lq,zj,jj}*', (_, icon) => drawThing(164, item)(icon!)),
  recipe(
    'img/icon/xl*',
    drawThing(
      300,
      ({ glyph, color }) =>
        shadowUnder(150, 250, 76) +
        group({ transform: 'translate(-14 -14) scale(2)' }, solidGlyph(glyph, 82, 79, 112, color)),
    ),
  ),
  recipe('img/icon/head*', icon => drawThing(164, item)(treasureIcons[Number(icon)] ?? icon)),
  recipe('img/icon/skill*', drawThing(112, onPlate(112, false))),
  recipe('img/icon/buff*', drawThing(64, onPlate(64, true))),
  recipe(
    'img/master/attr/uplevel/atlas/gn*',
    drawThing(120, ({ glyph, color }) => solidGlyph(glyph, 60, 60, 98, color)),
  ),
  recipe(
    'img/icon/medal*',
    drawThing(200, found => medal(found)),
  ),
  recipe('img/icon/title_*', tint => picture(300, 84, () => titlePlate(tints[tint as Tint] ?? tints.gold))),
  recipe('img/icon/frame*', id =>
    picture(200, 200, () => headFrame(['#c98a3c', '#e0527a', '#4a8fd0', '#9a68c8'][Number(id) % 4]!, Number(id))),
  ),
  recipe('img/icon/{hallow1,hallow2,hallow3,hallow4}{,S}', (name, small) => {
    // The second part is 'S' or an empty string, and the empty one counts as false: hallow1S is 96
    // wide, hallow1 164.
    const size = small ? 96 : 164
    return hallowPicture(name as HallowName, size, size)
  }),

  recipe('img/base/atlas/camp{1-6}', camp =>
    picture(46, 46, () => gem(46, campColors[Number(camp) as 1], campGlyphs[Number(camp)]!)),
  ),
  recipe('img/base/atlas/hero/camp{1-6}', camp =>
    picture(
      52,
      52,
      () =>
        cornerTab(campColors[Number(camp) as 1]) +
        flatGlyph(campGlyphs[Number(camp)]!, 25, 26, 31, darker(campColors[Number(camp) as 1], 0.6), { opacity: 0.5 }) +
        flatGlyph(campGlyphs[Number(camp)]!, 25, 25, 31, '#fffdf4'),
    ),
  ),
  recipe('img/base/atlas/hero/kuang', () => picture(52, 52, () => cornerTab('#e2a04a'))),
  recipe('img/base/atlas/hero/camp_a{1-6}', camp =>
    picture(72, 72, () => gem(72, campColors[Number(camp) as 1], campGlyphs[Number(camp)]!)),
  ),
  recipe('img/base/atlas/{,hero/}job{1-6}', (_, job) =>
    picture(52, 52, () => gem(52, jobColors[Number(job)]!, jobGlyphs[Number(job)]!, true)),
  ),
  recipe('img/base/atlas/{,hero/}star{0-8}', (_, quality) =>
    picture(40, 40, () => qualityStar(qualityColors[Number(quality) as 0], 40)),
  ),
  recipe('img/hero/atlas/bag/star{0-8}', quality =>
    picture(34, 34, () => qualityStar(qualityColors[Number(quality) as 0], 34)),
  ),
  recipe('img/base/atlas/hero/pinji/S{0-6}', grade =>
    picture(84, 44, () =>
      letters(gradeNames[Number(grade)]!, 42, 34, 34, gradeColors[Number(grade)]!, { rim: '#fff8e6' }),
    ),
  ),
  recipe('img/base/atlas/hero/pinji/L{0-6}', grade =>
    picture(170, 88, () =>
      letters(gradeNames[Number(grade)]!, 85, 68, 70, gradeColors[Number(grade)]!, { rim: '#fff8e6' }),
    ),
  ),
  recipe('img/base/atlas/attr/attr*', type => {
    const [glyph, color] = attributeGlyphs[type!] ?? ['sparkles', '#a08060']
    // Checks the glyph again, since a name in the table may be absent from the set and flatGlyph
    // would then draw an empty outline. The colour of the attribute is kept.
    return picture(
      44,
      44,
      () => plate(44, color, false) + flatGlyph(glyphPath(glyph) ? glyph : 'sparkles', 22, 22, 31, '#fffaf0'),
    )
  }),
  recipe('img/base/atlas/sex{0,1}', sex =>
    picture(
      40,
      40,
      () =>
        plate(40, sex === '1' ? '#4a9be0' : '#ee6f9c', true) +
        (sex === '1'
          ? stroke('M21 19 L28 12 M22 11.500 H28.500 V18', '#fff', 3.5) +
            disc(17, 23, 6, 'none', { stroke: '#fff', 'stroke-width': 3.5 })
          : stroke('M20 22 V32 M15.500 27.500 H24.500', '#fff', 3.5) +
            disc(20, 15.5, 6, 'none', { stroke: '#fff', 'stroke-width': 3.5 })),
    ),
  ),
  recipe('img/base/atlas/suo', () => picture(60, 60, () => lock(60))),
  // The player's own lock on a hero: open, and closed.
  recipe('img/hero/develop/atlas/peiyang/suoding{,2}', closed =>
    picture(72, 72, () => solidGlyph(closed ? 'padlock' : 'padlock-open', 36, 36, 60, closed ? '#e07a3a' : '#c9a06a')),
  ),
  recipe('img/base/atlas/suo3', () => picture(40, 40, () => lock(40))),
  recipe(`img/hero/develop/atlas/peiyang/{${Object.keys(heroTools).join(',')}}`, tool => {
    // The pattern is made from the keys of heroTools, so a tool that matches it has an entry.
    const [glyph, color] = heroTools[tool!]!
    return picture(72, 72, () => solidGlyph(glyph, 36, 36, 60, color))
  }),
  recipe('img/base/atlas/item_time', () =>
    picture(
      44,
      44,
      () =>
        form(ball(22, 22, 18), '#fff6df', { line: 5, ink: '#b3541c', light: [-2, -2] }) +
        stroke('M22 12 V22 L29 26', '#b3541c', 4),
    ),
  ),
  recipe('img/base/atlas/item_tag', cornerRibbon('#ee5a45')),
  recipe('img/activity/atlas/stored/jbh2', cornerRibbon('#f0962a')),
  recipe('img/base/atlas/hero/filter{0-6}', camp =>
    picture(60, 60, () => gem(60, campColors[Number(camp) as 0], campGlyphs[Number(camp)] || 'knife-fork')),
  ),
  recipe('img/base/atlas/grid/elite{0-8}', quality =>
    picture(
      56,
      56,
      () =>
        form('M10 42 L6 18 L18 26 L28 8 L38 26 L50 18 L46 42 Z', lighter(qualityColors[Number(quality) as 0], 0.15), {
          light: [-3, -4],
        }) + form(slab(9, 40, 38, 9, 4), qualityColors[Number(quality) as 0], { line: 3 }),
    ),
  ),
  // The game writes the level 5 below the middle, up to 10 from the right edge.
  recipe('img/base/atlas/grid/qianghuadi', () =>
    picture(
      102,
      46,
      () =>
        shape('M38 6 H97 Q101 6 101 10 V36 Q101 45 92 45 H48 Q28 45 28 26 V16 Q28 6 38 6 Z', '#ffd98a') +
        shape('M38 8 H96 Q99 8 99 11 V36 Q99 43 92 43 H48 Q30 43 30 26 V16 Q30 8 38 8 Z', down('#7a4222', '#4a2410')),
    ),
  ),

  recipe('img/icon/suipian_Q{0-8}{,ZX}', (quality, chosen) => {
    const color = qualityColors[Number(quality) as 0]
    // Made once and handed to form as on: a white glow, strongest a little above the middle, that
    // fades out towards the edge of the disc.
    const light = group({ opacity: 0.4 }, disc(82, 82, 64, outwards([0.5, 0.4, 0.6], '#ffffff 0 1', '#ffffff 1 0')))
    // The shift of 8.2 is 5% of 164 and makes up for the scale, so the middle stays put: 82 * 0.9
    // + 8.2 = 82.
    return picture(164, 164, () =>
      group(
        { transform: 'translate(8.2 8.2) scale(0.9)' },
        form(puzzle, mix(color, '#fff4dc', 0.35), { light: [-5, -6], on: light }) +
          (chosen
            ? flatGlyph('cook', 84, 84, 82, darker(color, 0.5), { opacity: 0.3 }) +
              flatGlyph('cook', 82, 81, 82, '#fffaf0')
            : ''),
      ),
    )
  }),
  recipe('img/icon/suipian_zhezhao', () =>
    picture(150, 150, () => group({ transform: 'translate(1.2 1.2) scale(0.9)' }, shape(puzzle, '#ffffff'))),
  ),
  // The game writes a character 5 below the middle.
  recipe('img/hero/spices/atlas/xljb', () =>
    picture(52, 62, () => form(ball(26, 35, 23), '#fff3d6', { line: 3.5, ink: '#b3742c', light: [-2, -3] })),
  ),
  recipe('img/hero/spices/wheel', () => picture(720, 720, turntable)),
  recipe('img/hero/spices/atlas/pz{0-8}', quality =>
    picture(140, 140, () => jar(qualityColors[Number(quality) as 0], quality === '0')),
  ),
]

/** A wooden turntable for the spices of one hero. */
const turntable = () =>
  form(ball(360, 356, 344), '#c98d52', { line: 8, light: [-10, -10] }) +
  disc(360, 356, 300, outwards([0.5, 0.5, 0.5], '#f3d5a2', '#dca869')) +
  Array.from({ length: 8 }, (_, index) =>
    group({ transform: `rotate(${index * 45 + 22.5} 360 356)` }, box(356, 60, 8, 180, 4, '#b9793f', { opacity: 0.55 })),
  ).join('') +
  disc(360, 356, 128, '#fff3d6', { stroke: '#b9793f', 'stroke-width': 7 })

/**
 * Quality 0 is the empty jar: it gets plain colours and no filling, and its quality colour goes
 * unused. Otherwise the glass is a pale tone of the colour, and the filling starts at a wavy line
 * near y = 76.
 */
const jar = (color: string, empty: boolean) =>
  shadowUnder(70, 128, 44) +
  form(
    'M38 34 H102 C104 46 120 54 120 72 V112 Q120 126 106 126 H34 Q20 126 20 112 V72 C20 54 36 46 38 34 Z',
    empty ? '#e9dcc4' : lighter(color, 0.55),
    { light: [-7, -6], on: empty ? '' : shape('M10 76 Q40 66 70 76 T130 74 V140 H10 Z', color) },
  ) +
  form(slab(32, 16, 76, 22, 8), empty ? '#cdb38e' : '#b9763c', { light: [-4, -5] }) +
  shine('M32 72 Q34 62 44 56', 6)

/**
 * Draws no text. Plate and stars are symmetrical about x = 150, the middle of the picture: 150 -
 * 128 = 22 and 150 + 128 = 278.
 */
const titlePlate = (color: string) =>
  form('M24 14 H276 L292 42 L276 70 H24 L8 42 Z', color, { light: [-3, -9] }) +
  shape('M32 20 H268 L282 42 L268 64 H32 L18 42 Z', 'none', { stroke: '#ffe9b0', 'stroke-width': 3 }) +
  [22, 278].map(x => shape(star(x, 42, 16, 7, 4), '#fff4cf', { stroke: inkOf(color), 'stroke-width': 2.5 })).join('')

/** A medal on its ribbon. */
const medal = ({ glyph, color }: Thing) =>
  form('M58 8 H96 L116 78 H82 Z', '#d9543b', { line: 5 }) +
  form('M142 8 H104 L84 78 H118 Z', '#4a8fd0', { line: 5 }) +
  form(ball(100, 122, 68), '#f5bd2f', { line: 7, light: [-7, -9] }) +
  disc(100, 122, 50, darker('#f5bd2f', 0.2)) +
  solidGlyph(glyph, 100, 122, 76, color)

/**
 * The seed sets the number of balls, 3, 5 or 7, spread evenly about the top in steps of 32
 * degrees. Seed 4 gives 4 % 3 = 1, so five balls from -64 to 64 degrees. They sit 84 above the
 * centre before turning, on the middle of the ring. The ring is 20 wide, which leaves a free
 * circle with a radius of 74 for the head.
 */
const headFrame = (color: string, seed: number) =>
  disc(100, 102, 84, 'none', { stroke: '#3a1710', 'stroke-width': 18, opacity: 0.25, filter: blur(3) }) +
  disc(100, 100, 84, 'none', { stroke: inkOf(color), 'stroke-width': 20 }) +
  disc(100, 100, 84, 'none', {
    stroke: down(lighter(color, 0.6), `${color} 0.5`, darker(color, 0.2)),
    'stroke-width': 13,
  }) +
  disc(100, 100, 79, 'none', { stroke: '#fff5da', 'stroke-width': 2 }) +
  Array.from({ length: 3 + (seed % 3) * 2 }, (_, index) =>
    group(
      { transform: `rotate(${(index - (1 + (seed % 3))) * 32} 100 100)` },
      form(ball(100, 16, 11), lighter(color, 0.4), { line: 3.5, light: [-3, -3] }),
    ),
  ).join('')
