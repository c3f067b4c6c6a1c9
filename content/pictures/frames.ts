/*
 * Describes how the interface's frames are drawn: panels, buttons, bars, tabs, slots and small
 * signs, built from layered SVG shapes. The exported list pairs each asset path with a size,
 * optional insets and a body function, which picture receives as a function and not as a finished
 * string. Gradients, blurs and clips are made while a body runs, not as module constants. The
 * bodies share a few painters for raised buttons, sunken fields, item squares and bars, which
 * stack boxes from back to front. States of one control keep the same size and insets, so one can
 * replace the other.
 */
import { frames, palette, qualityColors } from '../../assets/res/kit/theme'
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
  mix,
  outwards,
  oval,
  picture,
  shape,
  star,
  stroke,
} from './draw'
import { type Recipe, recipe } from './recipe'

const { cream, creamDeep, woodDeep, white, main, mainDeep, shade } = palette

/**
 * Margins in picture units: the first and third are the horizontal sides, the second is the top
 * and the fourth the bottom. In each entry below, opposite margins add up to less than the
 * picture's side, so a middle part remains: the button's [46, 44, 46, 50] takes 92 of 130 and 94
 * of 104.
 */
type Insets = [number, number, number, number]
/**
 * Null leaves the insets option out altogether. Where margins are given, they go past the rounded
 * corners: the button's corner starts at 6 with radius 32 and ends at 38, inside the margin of 46.
 */
const frame = (path: string, width: number, height: number, insets: Insets | null, body: () => string): Recipe =>
  recipe(path, () => picture(width, height, body, insets ? { insets } : {}))

/**
 * The last two values are the blur and the opacity. Callers set the shadow a few units lower than
 * the body it belongs to and list it ahead of that body, which then covers all but its rim.
 */
const shadow = (x: number, y: number, w: number, h: number, r: number, soft = 4, strength = 0.3) =>
  box(x, y, w, h, r, '#5b2a10', { opacity: strength, filter: blur(soft) })

/** The candy body of all buttons: a thick lower edge, light from above, a thin rim of light. */
function candy(x: number, y: number, w: number, h: number, r: number, color: string, lip = 8): string {
  // The face is shorter than the button by lip, and the dark box behind it shows there as the
  // lower edge. With y 3, h 92 and lip 8, body is 84: the dark box ends at 95 and the face at
  // 86.5, leaving 8.5 units visible. The radius shrinks with the inner boxes, down to r - 9, so r
  // has to stay above 9.
  const body = h - lip
  return [
    shadow(x + 2, y + 6, w - 4, h - 2, r, 3, 0.34),
    box(x, y, w, h, r, down(darker(color, 0.3), darker(color, 0.48))),
    box(
      x + 2.5,
      y + 2.5,
      w - 5,
      body - 3,
      r - 2,
      down(lighter(color, 0.42), `${mix(color, '#ffd24a', 0.12)} 0.45`, darker(color, 0.06)),
    ),
    box(x + 4.5, y + 4.5, w - 9, body - 7, r - 4, 'none', {
      stroke: down('#ffffff 0 0.85', '#ffffff 0.5 0.18', '#ffffff 1 0.3'),
      'stroke-width': 2.5,
    }),
    box(x + 9, y + 8, w - 18, body * 0.36, r - 9, down('#ffffff 0 0.5', '#ffffff 1 0.06')),
  ].join('')
}

/**
 * The wide stroke lies below the narrow one and shows 3 units of edge colour on each side,
 * whatever the width: 15 under 9 by default.
 */
const mark = (d: string, color: string, edge: string, width = 9) =>
  stroke(d, edge, width + 6, { opacity: 0.85 }) + stroke(d, color, width)

/**
 * With lip 7 the face spans y 5.5 to 77.5, so signs are centred near 46 40, higher than the middle
 * of the whole shape at 46 44. The settings wheel turns its eight teeth around that same point.
 */
const roundButton = (color: string, inner: string) => candy(6, 3, 80, 82, 40, color, 7) + inner

const gloss = (x: number, y: number, rx: number, ry: number, strength = 0.7) =>
  oval(x, y, rx, ry, down(`#ffffff 0 ${strength}`, '#ffffff 1 0'))

/** A shallow hollow in cream: shadow at the upper inner edge, light at the lower. */
const hollow = (x: number, y: number, w: number, h: number, r: number, fill: string, edge: string) =>
  [
    box(x, y + 1.5, w, h, r, '#fffdf6', { opacity: 0.9 }),
    box(x, y, w, h, r, edge),
    box(x + 1.8, y + 1.8, w - 3.6, h - 3.6, r - 1.8, fill),
    group(
      { 'clip-path': clip(box(x + 1.8, y + 1.8, w - 3.6, h - 3.6, r - 1.8, '#000')) },
      box(x - 4, y - 4, w + 8, h + 8, r + 4, 'none', {
        stroke: '#7a3f12',
        'stroke-width': 9,
        opacity: 0.22,
        filter: blur(3),
      }),
    ),
  ].join('')

/**
 * The boxes get smaller from wood to cream. The dark one behind the cream shows as a groove, 2
 * units wide at the sides and 3 at the top; both end at y 219, so none shows at the bottom.
 */
const popup = () =>
  [
    shadow(10, 14, 220, 220, 44, 6, 0.42),
    box(8, 6, 224, 224, 44, down('#d9924e', '#a75f2c')),
    box(10, 8, 220, 219, 42, 'none', {
      stroke: down('#ffd9a0 0 0.9', '#ffd9a0 0.5 0.15', '#ffd9a0 1 0.1'),
      'stroke-width': 3,
    }),
    box(18, 16, 204, 203, 34, '#8f4d22', { opacity: 0.75 }),
    box(20, 19, 200, 200, 32, cream),
    box(22, 21, 196, 196, 30, 'none', { stroke: '#ffffff', 'stroke-width': 3 }),
    box(30, 29, 180, 180, 24, 'none', { stroke: creamDeep, 'stroke-width': 2.5 }),
  ].join('')

const ribbon = () => {
  const red = '#f08a2c'
  // Tails and dark folds go in before the band, which covers their inner ends; the folds stick out
  // only below its lower edge at y 86. Left and right mirror each other around x 160, so a point
  // at 22 belongs with one at 298 and the two have to move together.
  return [
    shape('M2 34 H60 V100 H2 L22 67 Z', down('#c65c17', '#a2430d')),
    shape('M318 34 H260 V100 H318 L298 67 Z', down('#c65c17', '#a2430d')),
    shape('M34 84 H60 V100 Z M286 84 H260 V100 Z', '#6f2b08'),
    shadow(36, 14, 248, 76, 14, 4, 0.4),
    box(34, 6, 252, 80, 14, down('#b9520f', '#9b3f08')),
    box(36, 8, 248, 74, 12, down('#ffc063', `${red} 0.5`, '#ea6f16')),
    box(39, 11, 242, 68, 10, 'none', {
      stroke: down('#fff2c9 0 0.9', '#ffe1a0 0.5 0.25', '#ffe1a0 1 0.5'),
      'stroke-width': 2.5,
    }),
    box(44, 14, 232, 24, 9, down('#ffffff 0 0.42', '#ffffff 1 0.04')),
  ].join('')
}

const chestBody = (lid: 'shut' | 'open', glow: boolean) => {
  const woodPaint = across('#e39a4c', '#f7bb6c 0.3', '#d98a3a')
  const gold = down('#ffe9a0', '#ffc53a 0.5', '#e0930f')
  // Common to both lids and joined first, so that the lid's bar at y 50 lies across its upper
  // edge. The gold straps, edged at x 25 to 38 and 82 to 95, continue in the shut lid's path with
  // the same limits; moving one without the other breaks the line.
  const body = [
    oval(60, 102, 46, 7, '#5b2a10', { opacity: 0.3, filter: blur(3) }),
    box(14, 52, 92, 48, 12, '#7a3d16'),
    box(17, 55, 86, 41, 9, woodPaint),
    shape('M17 76 H103', 'none', { stroke: '#b5692b', 'stroke-width': 2 }),
    box(25, 52, 13, 48, 3, '#9a5b0b'),
    box(27, 53, 9, 45, 2, gold),
    box(82, 52, 13, 48, 3, '#9a5b0b'),
    box(84, 53, 9, 45, 2, gold),
  ]
  // The clasp comes after the bar because it has to lie over it: the bar spans y 50 to 61, the
  // clasp 45 to 72, reaching from the lid down onto the body.
  const shut = [
    shape('M12 56 C12 24 30 16 60 16 S108 24 108 56 Z', '#7a3d16'),
    shape('M16 53 C16 27 32 19.500 60 19.500 S104 27 104 53 Z', down('#ffcf86', '#ec9f4c 0.6', '#d4822f')),
    shape(
      'M25 54 C25 32 28 24 34 20 L42 18 C38 26 37.500 40 38 54 Z M95 54 C95 32 92 24 86 20 L78 18 C82 26 82.500 40 82 54 Z',
      gold,
      { stroke: '#9a5b0b', 'stroke-width': 1.5 },
    ),
    shape('M30 28 C40 22 76 21 88 27', 'none', {
      stroke: '#fff',
      'stroke-width': 4,
      'stroke-linecap': 'round',
      opacity: 0.55,
    }),
    box(10, 50, 100, 11, 5, '#8a4d07'),
    box(12, 51.5, 96, 7, 3.5, gold),
    box(48, 45, 24, 27, 7, '#8a4d07'),
    box(50, 47, 20, 23, 5, gold),
    disc(60, 57, 3.6, '#7a3d16'),
    box(58.5, 58, 3, 7, 1.5, '#7a3d16'),
  ]
  // The bar repeats the one of the shut lid, so the front edge stays in place when one picture
  // replaces the other. It follows the dark opening, whose lower end it covers.
  const open = [
    shape('M16 44 C14 14 30 6 60 6 S106 14 104 44 Z', '#7a3d16'),
    shape('M20 42 C19 18 34 10 60 10 S101 18 100 42 Z', down('#a55d26', '#6f3510')),
    shape('M14 54 L20 40 H100 L106 54 Z', '#4f230a'),
    glow
      ? shape('M22 54 L28 42 Q60 26 92 42 L98 54 Z', outwards([0.5, 0.8, 0.6], '#fff9cf', '#ffe07a', '#ffb62e'))
      : '',
    box(10, 50, 100, 11, 5, '#8a4d07'),
    box(12, 51.5, 96, 7, 3.5, gold),
  ]
  return [...body, ...(lid === 'shut' ? shut : open)].join('')
}

/**
 * The sunken look comes from hollow, in four layers: a pale box shifted 1.5 down that peeks out as
 * light, the rim, the fill 1.8 further in, and a blurred ring clipped to the fill. The ring's
 * stroke is 9 wide on a box 4 units larger all round, so its sharp inner edge would lie at x +
 * 0.5, outside the clip that starts at x + 1.8; only the blur reaches the fill as shade.
 */
const checkBox = (inner: string) => hollow(5, 5, 50, 50, 14, '#fffaf0', '#cfa06a') + inner
/**
 * Used for the ticked box of 60 by 62 and the bare tick of 64 by 60, so it has to fit both. With
 * the widest stroke, 15 units, it spans about x 9.5 to 53.5.
 */
const tickPath = 'M17 31 L27 41 L46 18'

const starFrame = (on: boolean) => {
  const d = star(24, 25, 18, 9.2)
  // Round joins blunt the star's tips, and the stroke of 7 reaches 3.5 units past the outline. The
  // upper copy spreads these values first and then sets its own stroke-width; in the other order
  // the 7 would win and hide the border. The lit star uses 3, which covers 1.5 and leaves 2 units
  // of brown.
  const edge = { 'stroke-linejoin': 'round', 'stroke-width': 7 }
  return on
    ? [
        shape(d, '#a75206', { ...edge, stroke: '#a75206' }),
        shape(d, down('#fff3a6', '#ffcb2d 0.5', '#ff9d12'), {
          ...edge,
          'stroke-width': 3,
          stroke: down('#ffe98a', '#ff9d12'),
        }),
        shape('M15 21 L21.500 20 L24 13', 'none', {
          stroke: '#fff',
          'stroke-width': 3,
          'stroke-linecap': 'round',
          'stroke-linejoin': 'round',
          opacity: 0.85,
        }),
      ].join('')
    : [
        shape(d, '#c9a67c', { ...edge, stroke: '#c9a67c' }),
        shape(d, '#e6cfac', { ...edge, 'stroke-width': 2, stroke: '#dcc09a' }),
      ].join('')
}

const emptySlot = (size: number) => hollow(4, 4, size - 8, size - 8, 24, down('#f3d9b2', '#f9e6c8'), '#d2a269')

/** The square behind an item: cream within a coloured rim whose colour runs into the middle. */
function slotBody(size: number, color: string, rich: boolean, r = 26): string {
  // Places the corner stars of a rich slot: at size 164 this is 148, so they sit at x 15 and 149,
  // equally far from both sides, and at y 15 and 148.
  const inner = size - 16
  // The radius goes down as the boxes shrink, to r - 8, which keeps their corners roughly
  // parallel. The outer box ends 5 units above the lower side, so the shadow, ending at size - 3
  // before its blur, shows below it. A rich slot gets the stars and also a stronger light in the
  // middle, 0.95 instead of 0.75. The top highlight runs from r to size - r and so misses the
  // rounded corners.
  return [
    shadow(6, 8, size - 12, size - 11, r, 3, 0.3),
    box(4, 3, size - 8, size - 8, r, down(darker(color, 0.16), darker(color, 0.42))),
    box(6, 5, size - 12, size - 12, r - 2, down(lighter(color, 0.55), `${color} 0.5`, darker(color, 0.06))),
    box(11, 10, size - 22, size - 22, r - 6, darker(color, 0.3)),
    box(12.5, 12, size - 25, size - 25.5, r - 7, down(mix(color, '#fff4dc', 0.5), mix(color, '#fff4dc', 0.16))),
    box(
      12.5,
      12,
      size - 25,
      size - 25.5,
      r - 7,
      outwards([0.5, 0.42, 0.62], `#fffdf0 0 ${rich ? 0.95 : 0.75}`, '#fffdf0 1 0'),
    ),
    box(14, 13.5, size - 28, size - 28.5, r - 8, 'none', { stroke: '#fff', 'stroke-width': 2, opacity: 0.5 }),
    shape(`M${r} 8 H${size - r}`, 'none', {
      stroke: '#fff',
      'stroke-width': 2.5,
      'stroke-linecap': 'round',
      opacity: 0.75,
    }),
    rich
      ? [
          [15, 15],
          [inner + 1, 15],
          [15, inner],
          [inner + 1, inner],
        ]
          .map(([x, y]) =>
            shape(star(x, y, 9, 4, 4), down('#fffbe0', lighter(color, 0.4)), {
              stroke: darker(color, 0.45),
              'stroke-width': 1.5,
            }),
          )
          .join('')
      : '',
  ].join('')
}

/**
 * The width is fixed for a picture of 60 and only the height varies. A radius of half the height
 * rounds the ends; the shine takes 0.28 of it, 7.28 units for a bar of 26.
 */
const bar = (h: number, paint: string, edge: string) =>
  [
    box(1, 1, 58, h - 2, h / 2, edge),
    box(2.5, 2.5, 55, h - 5, h / 2, paint),
    box(8, 4.5, 44, h * 0.28, h / 4, down('#ffffff 0 0.75', '#ffffff 1 0.15')),
  ].join('')

/**
 * Both states fit the same 120 by 78 picture. The selected tab starts at y 4 instead of 6 and
 * alone has a shadow, so it seems to stand in front.
 */
const tab = (on: boolean) =>
  on
    ? [
        shadow(8, 8, 104, 62, 20, 3, 0.25),
        box(6, 4, 108, 68, 22, darker(main, 0.28)),
        box(8, 6, 104, 62, 20, down('#ffd27c', `${main} 0.55`, '#f9831b')),
        box(10, 8, 100, 58, 18, 'none', {
          stroke: down('#ffffff 0 0.8', '#ffffff 0.6 0.1', '#ffffff 1 0.25'),
          'stroke-width': 2.5,
        }),
        box(16, 11, 88, 18, 10, down('#ffffff 0 0.4', '#ffffff 1 0.02')),
      ].join('')
    : [
        box(6, 6, 108, 65, 22, '#d3a676'),
        box(8, 8, 104, 61, 20, down('#f6dcb4', '#eccb9b')),
        box(10, 10, 100, 57, 18, 'none', { stroke: '#fff6e0', 'stroke-width': 2, opacity: 0.7 }),
      ].join('')

/**
 * Brace groups in a recipe path arrive in the callback as strings, in order. For item_grid the
 * first is the optional folder, which is ignored, and the second a digit, so +quality turns '5'
 * into 5 before it picks a colour and is tested for 4 or more. This needs a colour at each index
 * from 0 to 8. The skill_grid entry compares its group with '1' as text. The top and bottom bars
 * start their shadow at x -10 with width 140, so its soft ends fall outside the 120 wide picture
 * and the sides stay even.
 */
export const frameRecipes: Recipe[] = [
  frame(frames.white, 16, 16, [6, 6, 6, 6], () => box(0, 0, 16, 16, 0, white)),
  frame(frames.whiteRound, 64, 64, [28, 28, 28, 28], () => box(0, 0, 64, 64, 24, white)),
  frame(frames.hexagon, 112, 128, null, () => shape('M56 0 L112 32 L112 96 L56 128 L0 96 L0 32 Z', white)),
  frame(frames.shadow, 96, 96, [44, 44, 44, 44], () =>
    box(16, 16, 64, 64, 22, shade, { opacity: 0.55, filter: blur(8) }),
  ),
  frame(frames.glow, 128, 128, null, () =>
    disc(64, 64, 64, outwards([0.5, 0.5, 0.5], '#ffffff 0 1', '#ffffff 0.35 0.55', '#ffffff 1 0')),
  ),

  frame(frames.popup, 240, 244, [70, 70, 70, 74], popup),
  frame(frames.ribbon, 320, 104, [90, 40, 90, 40], ribbon),
  frame(frames.panel, 120, 124, [44, 44, 44, 48], () =>
    [
      shadow(8, 10, 104, 104, 28, 4, 0.26),
      box(6, 4, 108, 110, 30, down('#e9c28d', '#cf9a5e')),
      box(8.5, 6.5, 103, 104.5, 28, down('#fffdf7', `${cream} 0.4`, '#ffefd2')),
      box(10.5, 8.5, 99, 100.5, 26, 'none', { stroke: white, 'stroke-width': 3 }),
    ].join(''),
  ),
  frame(frames.list, 96, 96, [36, 36, 36, 36], () => hollow(4, 4, 88, 88, 26, '#f7dfba', '#d9ac74')),
  frame(frames.row, 96, 100, [36, 36, 36, 40], () =>
    [
      shadow(7, 8, 82, 84, 22, 3, 0.2),
      box(5, 3, 86, 88, 24, '#e3bb87'),
      box(7, 5, 82, 83, 22, down('#fffcf4', '#fff3dc')),
      box(9, 7, 78, 79, 20, 'none', { stroke: white, 'stroke-width': 2.5 }),
    ].join(''),
  ),
  frame(frames.rowOn, 96, 100, [36, 36, 36, 40], () =>
    [
      shadow(7, 8, 82, 84, 22, 3, 0.28),
      box(5, 3, 86, 88, 24, mainDeep),
      box(8, 6, 80, 81, 21, down('#fffbe6', '#ffe6ac')),
      box(10, 8, 76, 77, 19, 'none', { stroke: white, 'stroke-width': 2.5 }),
    ].join(''),
  ),
  frame(frames.heading, 240, 48, [110, 10, 110, 10], () =>
    [
      box(0, 4, 240, 40, 0, across('#f0b266 0 0', '#f0b266 0.3 0.55', '#f0b266 0.7 0.55', '#f0b266 1 0')),
      box(20, 3, 200, 2, 1, across('#c9803a 0 0', '#c9803a 0.5 0.6', '#c9803a 1 0')),
      box(20, 43, 200, 2, 1, across('#c9803a 0 0', '#c9803a 0.5 0.6', '#c9803a 1 0')),
    ].join(''),
  ),
  frame(
    frames.line,
    64,
    4,
    [28, 0, 28, 0],
    () =>
      box(0, 0, 64, 2, 1, across('#d9ac74 0 0', '#d9ac74 0.4 0.9', '#d9ac74 0.6 0.9', '#d9ac74 1 0')) +
      box(0, 2, 64, 2, 1, across('#ffffff 0 0', '#ffffff 0.5 0.8', '#ffffff 1 0')),
  ),
  frame(frames.veil, 48, 48, [20, 20, 20, 20], () => box(0, 0, 48, 48, 18, shade, { opacity: 0.7 })),
  frame(frames.bubble, 96, 100, [38, 38, 38, 42], () =>
    [
      shadow(8, 9, 80, 82, 26, 4, 0.32),
      box(5, 3, 86, 88, 28, '#c98f52'),
      box(7.5, 5.5, 81, 82.5, 26, down('#fffdf6', '#fff1d6')),
    ].join(''),
  ),
  frame(
    frames.bubbleTip,
    44,
    30,
    null,
    () => shape('M3 0 L22 27 L41 0 Z', '#c98f52') + shape('M6.500 0 L22 22.500 L37.500 0 Z', '#fff1d6'),
  ),
  frame(
    frames.toast,
    200,
    72,
    [90, 30, 90, 30],
    () =>
      box(0, 0, 200, 72, 0, across('#3a1c0b 0 0', '#3a1c0b 0.25 0.82', '#3a1c0b 0.75 0.82', '#3a1c0b 1 0')) +
      box(0, 0, 200, 2, 0, across('#ffd98a 0 0', '#ffd98a 0.5 0.9', '#ffd98a 1 0')) +
      box(0, 70, 200, 2, 0, across('#ffd98a 0 0', '#ffd98a 0.5 0.9', '#ffd98a 1 0')),
  ),

  frame(frames.topBar, 120, 124, [20, 50, 20, 30], () =>
    [
      box(-10, 8, 140, 108, 0, '#5b2a10', { opacity: 0.45, filter: blur(4) }),
      box(0, 0, 120, 112, 0, down('#8f4f26', '#b36a35')),
      box(0, 96, 120, 4, 0, '#6d3818'),
      box(0, 100, 120, 8, 0, down('#ffdc9a', '#f0a950')),
      box(0, 108, 120, 4, 0, '#8a4a1e'),
    ].join(''),
  ),
  frame(frames.bottomBar, 120, 150, [20, 40, 20, 60], () =>
    [
      box(-10, 8, 140, 30, 0, '#5b2a10', { opacity: 0.45, filter: blur(4) }),
      box(0, 10, 120, 140, 0, down('#a9622f', '#7f4420')),
      box(0, 10, 120, 5, 0, '#f3bd7c'),
      box(0, 15, 120, 3, 0, '#6d3818'),
      box(0, 18, 120, 22, 0, down('#ffffff 0 0.14', '#ffffff 1 0')),
    ].join(''),
  ),
  frame(frames.currency, 80, 52, [30, 24, 30, 24], () =>
    [
      box(0, 2, 80, 50, 25, '#fff', { opacity: 0.35 }),
      box(0, 0, 80, 50, 25, '#6d3414'),
      box(2, 2, 76, 46, 23, down('#542610', '#7d4420')),
    ].join(''),
  ),

  frame(frames.button, 130, 104, [46, 44, 46, 50], () => candy(6, 3, 118, 92, 32, main)),
  frame(frames.buttonQuiet, 130, 104, [46, 44, 46, 50], () => candy(6, 3, 118, 92, 32, '#fbdca4')),
  frame(frames.buttonDanger, 130, 104, [46, 44, 46, 50], () => candy(6, 3, 118, 92, 32, '#ef5a45')),
  frame(frames.buttonOff, 130, 104, [46, 44, 46, 50], () => candy(6, 3, 118, 92, 32, '#c9bba9')),
  frame(frames.round, 92, 96, null, () => roundButton(main, '')),
  frame(frames.roundQuiet, 92, 96, null, () => roundButton('#fbdca4', '')),
  frame(frames.close, 92, 96, null, () =>
    roundButton('#ef5a45', mark('M33 27 L59 53 M59 27 L33 53', white, '#a82e1d')),
  ),
  frame(frames.back, 92, 96, null, () =>
    roundButton(main, mark('M50 24 L32 40 L50 56 M34 40 H62', white, '#b4540c', 8)),
  ),
  frame(frames.help, 92, 96, null, () =>
    roundButton(
      '#fbdca4',
      stroke('M36 32 C36 20 57 20 57 33 C57 41 46.500 40 46.500 48', woodDeep, 8) + disc(46.5, 59, 4.8, woodDeep),
    ),
  ),
  frame(frames.plus, 92, 96, null, () => roundButton('#74c04a', mark('M46 25 V55 M31 40 H61', white, '#3c7a1d', 9))),
  frame(frames.minus, 92, 96, null, () => roundButton('#fbb24c', mark('M31 40 H61', white, '#b4540c', 9))),
  frame(frames.arrow, 92, 96, null, () => roundButton(main, mark('M39 24 L55 40 L39 56', white, '#b4540c'))),
  frame(frames.search, 92, 96, null, () =>
    roundButton(
      '#fbdca4',
      stroke('M52 46 L62 57', woodDeep, 9) + disc(43, 36, 12, '#fff6e2', { stroke: woodDeep, 'stroke-width': 7 }),
    ),
  ),
  frame(frames.settings, 92, 96, null, () =>
    roundButton(
      '#fbdca4',
      Array.from({ length: 8 }, (_, index) =>
        group({ transform: `rotate(${index * 45} 46 40)` }, box(41.5, 18, 9, 12, 3, woodDeep)),
      ).join('') + disc(46, 40, 12, 'none', { stroke: woodDeep, 'stroke-width': 9 }),
    ),
  ),

  frame(frames.tabOn, 120, 78, [44, 34, 44, 38], () => tab(true)),
  frame(frames.tabOff, 120, 78, [44, 34, 44, 38], () => tab(false)),
  frame(frames.navOn, 160, 140, [60, 60, 60, 40], () =>
    [
      shape(
        'M0 140 C14 140 14 130 14 112 V34 Q14 6 42 6 H118 Q146 6 146 34 V112 C146 130 146 140 160 140 Z',
        down('#ffe2a1', `${main} 0.6`, '#f0791a'),
      ),
      shape('M17 112 V34 Q17 9 42 9 H118 Q143 9 143 34 V112', 'none', {
        stroke: down('#ffffff 0 0.95', '#ffffff 1 0'),
        'stroke-width': 3,
      }),
      shape('M24 44 Q24 15 50 15 H110 Q136 15 136 44 Z', down('#ffffff 0 0.5', '#ffffff 1 0')),
    ].join(''),
  ),
  frame(
    frames.navOff,
    160,
    140,
    [60, 60, 60, 40],
    () =>
      box(0, 24, 2, 100, 0, down('#ffffff 0 0', '#ffdfae 0.5 0.3', '#ffffff 1 0')) +
      box(158, 24, 2, 100, 0, down('#3c1a08 0 0', '#3c1a08 0.5 0.35', '#3c1a08 1 0')),
  ),

  frame(frames.input, 96, 76, [34, 34, 34, 34], () => hollow(4, 4, 88, 66, 20, '#fffaf0', '#d2a269')),
  frame(frames.checkOff, 60, 62, null, () => checkBox('')),
  frame(frames.checkOn, 60, 62, null, () => checkBox(mark(tickPath, '#5fb534', '#2f7014', 8))),
  frame(frames.tick, 64, 60, null, () => mark(tickPath, '#7bd047', '#2f7014', 9)),
  frame(frames.sliderTrack, 60, 28, [26, 12, 26, 12], () => hollow(1, 1, 58, 24, 12, '#e8c492', '#bf8a52')),
  frame(frames.sliderFill, 60, 22, [26, 10, 26, 10], () => bar(22, down('#ffc25a', main), '#c7620d')),
  frame(
    frames.sliderKnob,
    64,
    68,
    null,
    () => candy(6, 3, 52, 54, 27, '#fff0cf', 4) + disc(32, 28, 9, down('#ffc25a', mainDeep)),
  ),
  frame(frames.track, 60, 34, [28, 16, 28, 16], () => hollow(0, 0, 60, 32, 16, '#9b6338', '#6f3e1c')),
  frame(frames.fill, 60, 26, [28, 12, 28, 12], () => bar(26, down('#ffd463', '#ff9d21'), '#c7620d')),
  frame(frames.fillGreen, 60, 26, [28, 12, 28, 12], () => bar(26, down('#c0ea68', '#66b82c'), '#3f7f17')),
  frame(frames.chest, 120, 116, null, () => chestBody('shut', false)),
  frame(
    frames.chestReady,
    120,
    116,
    null,
    () =>
      disc(60, 60, 58, outwards([0.5, 0.5, 0.5], '#fff6b0 0 1', '#ffd84f 0.6 0.75', '#ffc93a 1 0')) +
      chestBody('shut', true),
  ),
  frame(frames.chestOpen, 120, 116, null, () => chestBody('open', false)),

  frame(frames.redDot, 36, 38, null, () =>
    [
      disc(18, 20, 15, '#5b1608', { opacity: 0.35, filter: blur(2) }),
      disc(18, 18, 16, white),
      disc(18, 18, 13, down('#ff7a60', '#e02a1c')),
      gloss(18, 12.5, 8, 5, 0.8),
    ].join(''),
  ),
  frame(frames.badgeNew, 60, 40, [24, 18, 24, 18], () =>
    [
      box(2, 2, 56, 35, 17, white),
      box(4.5, 4.5, 51, 30, 15, down('#ff7a60', '#e02a1c')),
      box(10, 6.5, 40, 9, 5, down('#ffffff 0 0.6', '#ffffff 1 0.1')),
    ].join(''),
  ),
  frame(frames.slot, 120, 120, [44, 44, 44, 44], () => emptySlot(120)),
  recipe('img/hero/develop/atlas/peiyang/daojuk', () => picture(128, 128, () => emptySlot(128))),
  frame(frames.starOn, 48, 48, null, () => starFrame(true)),
  frame(frames.starOff, 48, 48, null, () => starFrame(false)),

  recipe('img/base/atlas/{,grid/}item_grid{0-8}', (_, quality) =>
    picture(164, 164, () => slotBody(164, qualityColors[+quality], +quality >= 4)),
  ),
  recipe('img/base/atlas/grid/hero_grid{0-8}', quality =>
    picture(186, 186, () => slotBody(186, qualityColors[+quality], +quality >= 4, 30)),
  ),
  recipe('img/base/atlas/grid/skill_grid{0,1}', kind =>
    picture(120, 120, () => slotBody(120, kind === '1' ? qualityColors[4] : '#c08a55', false, 24)),
  ),
  recipe('img/base/atlas/touxiangkuang', () =>
    picture(
      120,
      120,
      () =>
        disc(60, 61, 52, 'none', { stroke: '#5b2a10', 'stroke-width': 12, opacity: 0.3, filter: blur(2) }) +
        disc(60, 60, 52, 'none', { stroke: '#a75b22', 'stroke-width': 14 }) +
        disc(60, 60, 52, 'none', { stroke: down('#fff0c0', '#f6b650 0.5', '#d9822b'), 'stroke-width': 9 }) +
        disc(60, 60, 48, 'none', { stroke: '#fff8e0', 'stroke-width': 1.5, opacity: 0.8 }),
    ),
  ),
]
