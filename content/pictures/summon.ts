/*
 * Draws what the summoning pages need: the yard at night, card back, card rims and gleam, the pot
 * in separate layers, camp lanterns and the starry room. The large scenes are lists of markup
 * painted from back to front, with scattered lights placed by a generator that is started from a
 * fixed text. Scenes and card parts are reached through the recipes at the end. The letter, the
 * pot's mouth, body and lid, the embers and the camp lanterns are exported for callers that put
 * them together themselves.
 */
import { qualityColors } from '../../assets/res/kit/theme'
import {
  blur,
  box,
  darker,
  dice,
  disc,
  down,
  group,
  lighter,
  outwards,
  oval,
  picture,
  shape,
  star,
  stroke,
} from './draw'
import { ball, form, slab } from './figure/form'
import { flatGlyph } from './glyphs'
import { type Recipe, recipe } from './recipe'
import { garland, house } from './scenery'

const reds = ['#e8442f', '#f28a2c']
/**
 * The ground starts 60 below this, and houses, floor lines and the warm haze are placed relative
 * to it. The hearth, the garlands and the dark shades have fixed heights, so moving the horizon
 * alone would pull the scene apart.
 */
const HORIZON = 1240

/** The yard behind the kitchen at night: whoever is invited steps out of the pot here. */
const yard = () => {
  // Each star takes four values in turn: x, y, radius and opacity. A call added before or among
  // them changes the whole sky.
  const roll = dice('yard')
  // Stars and glow come first so that the houses stand before them, then the haze over the small
  // houses, then the two large houses at the sides. The remainder varies the height of the small
  // ones without chance: 250, 347, 274, 371, 298, 395. The shades at the top and bottom come last
  // and darken everything under them.
  return [
    box(0, 0, 1080, HORIZON + 60, 0, down('#1d1a3f', '#3f2a5e 0.45', '#8a4a63 0.8', '#e08a5a')),
    ...Array.from({ length: 70 }, () =>
      disc(roll() * 1080, roll() * 900, 1.4 + roll() * 2.8, '#fff6d8', { opacity: 0.4 + roll() * 0.5 }),
    ),
    disc(540, 1010, 620, outwards([0.5, 0.5, 0.5], '#ffe3a0 0 0.85', '#ffb765 0.35 0.45', '#ff9a4a 1 0')),
    group(
      { opacity: 0.85 },
      ...[0, 1, 2, 3, 4, 5].map(index =>
        house(index * 200 - 60, HORIZON + 20, 190, 250 + ((index * 97) % 170), '#5a3a5e', '#3b2647', `y${index}`),
      ),
    ),
    box(0, HORIZON - 160, 1080, 230, 0, down('#ffb46a 0 0', '#ffb46a 0.7 0.45', '#ffb46a 1 0')),
    house(-110, HORIZON + 90, 300, 760, '#7a4a52', '#3f2440', 'yl'),
    house(900, HORIZON + 90, 320, 700, '#7a4a52', '#3f2440', 'yr'),
    garland(-20, 330, 1100, 300, 9, 1.15, reds),
    garland(-20, 520, 1100, 560, 8, 0.85, ['#f28a2c', '#f2c14e']),
    box(0, HORIZON + 60, 1080, 1160, 0, down('#b56a48', '#6b3a3c 0.35', '#2e1a2c')),
    ...Array.from({ length: 9 }, (_, row) => {
      // Squaring the row widens the gaps towards the viewer: the lines start at 1310 and 1323, and
      // the last lies at 2142, 195 below the one before it.
      const y = HORIZON + 70 + row * row * 13
      return stroke(`M0 ${y}H1080`, '#3a1f2c', 3 + row * 0.6, { opacity: 0.35 })
    }),
    ...Array.from({ length: 13 }, (_, index) =>
      stroke(`M${540 + (index - 6) * 84} ${HORIZON + 62}L${540 + (index - 6) * 420} 2400`, '#3a1f2c', 4, {
        opacity: 0.28,
      }),
    ),
    // The round hearth that the pot stands on.
    oval(540, 1560, 430, 120, '#1f1020', { opacity: 0.5, filter: blur(14) }),
    oval(540, 1540, 410, 110, '#5a3638'),
    oval(540, 1526, 410, 110, down('#d9986a', '#9a5f4c')),
    oval(540, 1524, 340, 86, down('#b8714f', '#7d4740')),
    ...Array.from({ length: 16 }, (_, index) => {
      // Sixteen joints, 22.5 degrees apart, cross the hearth's rim. They start just outside the
      // inner oval of 340 by 86 and stop just inside the outer one of 410 by 110, so both radii
      // must follow those ovals. At index 4 the joint runs straight down from 1611 to 1635.
      const turn = (index / 16) * Math.PI * 2
      return stroke(
        `M${540 + Math.cos(turn) * 342} ${1524 + Math.sin(turn) * 87}L${540 + Math.cos(turn) * 408} ${1526 + Math.sin(turn) * 109}`,
        '#6b3d38',
        5,
        { opacity: 0.7 },
      )
    }),
    oval(540, 1520, 250, 60, '#ffb45a', { opacity: 0.3, filter: blur(12) }),
    box(0, 1900, 1080, 500, 0, down('#1c0f20 0 0', '#1c0f20 1 0.7')),
    box(0, 0, 1080, 360, 0, down('#120e2a 0 0.55', '#120e2a 1 0')),
  ].join('')
}

/** The back of a card: the kitchen's menu, closed. */
const cardBack = () =>
  [
    box(4, 6, 412, 630, 34, '#2b1609', { opacity: 0.5 }),
    box(2, 0, 416, 630, 34, '#5c2618'),
    box(10, 8, 400, 612, 28, down('#d2553a', '#9c2f2a')),
    box(26, 24, 368, 580, 20, 'none', { stroke: '#f7cf7a', 'stroke-width': 6 }),
    box(38, 36, 344, 556, 14, 'none', { stroke: '#f7cf7a', 'stroke-width': 2, opacity: 0.7 }),
    disc(210, 314, 150, outwards([0.5, 0.5, 0.5], '#ffd98a 0 0.55', '#ffd98a 1 0')),
    disc(210, 314, 112, '#fff1cf'),
    disc(210, 314, 100, down('#e9683f', '#b83a2c')),
    flatGlyph('cooking-pot', 210, 314, 140, '#ffe9b8'),
    ...[
      [70, 70],
      [350, 70],
      [70, 558],
      [350, 558],
    ].map(([x, y]) => shape(star(x!, y!, 20, 8, 4), '#f7cf7a')),
  ].join('')

/**
 * Runs clockwise from the end of the top left corner. The sides back are written as `2 * r - w`
 * and `2 * r - h`, which are negative and so lead left and up. `r` may be at most half the shorter
 * side, or the straight parts turn back on themselves.
 */
const rounded = (x: number, y: number, w: number, h: number, r: number) =>
  `M${x + r} ${y}h${w - 2 * r}a${r} ${r} 0 0 1 ${r} ${r}v${h - 2 * r}a${r} ${r} 0 0 1 ${-r} ${r}h${2 * r - w}a${r} ${r} 0 0 1 ${-r} ${-r}v${2 * r - h}a${r} ${r} 0 0 1 ${r} ${-r}z`

/** The rim of a card that lies open, in the colour of the hero's quality; the portrait shows through. */
const cardRim = (quality: number) => {
  // The cast matters to the type checker alone. At run time the index is the number from the path,
  // 0 to 8, so `qualityColors` needs a colour for each of these.
  const color = qualityColors[quality as 0]
  // Two outlines in one path, the inner one moved in by `width`. Both run the same way round, so
  // without the even-odd rule the middle would be filled and hide the portrait. The inner corner
  // keeps a radius of at least 8: a ring of width 14 and radius 26 gets 12.
  const ring = (edge: number, width: number, radius: number, fill: string) =>
    shape(
      rounded(edge, edge, 348 - 2 * edge, 531 - 2 * edge, radius) +
        rounded(
          edge + width,
          edge + width,
          348 - 2 * (edge + width),
          531 - 2 * (edge + width),
          Math.max(8, radius - width),
        ),
      fill,
      { 'fill-rule': 'evenodd' },
    )
  // The dark ring covers 0 to 21 and the coloured one 4 to 18, which leaves a dark line of 4
  // outside and 3 inside; the thin highlight lies on the colour. From quality 3 on, a star sits at
  // the top and the bottom, 11 from the edge, the middle of the coloured band.
  return [
    ring(0, 21, 29, darker(color, 0.55)),
    ring(4, 14, 26, down(lighter(color, 0.65), color, darker(color, 0.2), lighter(color, 0.35))),
    ring(6, 3, 24, lighter(color, 0.75)),
    ...(quality >= 3
      ? [
          [174, 11],
          [174, 520],
        ].map(([x, y]) =>
          shape(star(x!, y!, 20, 8, 4), lighter(color, 0.8), { stroke: darker(color, 0.5), 'stroke-width': 3 }),
        )
      : []),
  ].join('')
}

/** A letter with a wax seal. */
export const letter = picture(
  170,
  124,
  () =>
    form(slab(8, 10, 154, 104, 10), '#fdeccb', { line: 5, light: [-5, -6] }) +
    stroke('M14 18 L85 72 L156 18', '#c98a52', 5) +
    disc(85, 70, 20, down('#ff7a5a', '#b82a24'), { stroke: '#7a1d1a', 'stroke-width': 4 }) +
    shape(star(85, 70, 11, 5), '#ffd9a8'),
)

/** The great pot: what stands behind the letters, its front, and the lid. */
export const potMouth = picture(
  600,
  190,
  () => oval(300, 95, 268, 78, '#20131f') + oval(300, 104, 240, 62, down('#3a1e24', '#c8542c')),
)

export const potBody = picture(620, 480, () => {
  // The rim's gradient ends in this same colour, written out again there, so change both.
  const iron = '#4d4a5e'
  // The handles come first so that the body hides their inner halves. The belt is two strokes: the
  // dark one is wider and 4 lower, so it shows about 1 above the gold and 9 below, like a shadow.
  // The rim is painted last, over the top edge of the body.
  return [
    ...[60, 560].map(
      x => form(ball(x, 130, 46, 40), '#d98a3c', { line: 7, light: [-6, -6] }) + oval(x, 130, 20, 16, '#3a2030'),
    ),
    form('M34 70 C130 130 490 130 586 70 C600 250 540 430 420 452 H200 C80 430 20 250 34 70 Z', iron, {
      line: 8,
      light: [-22, -16],
      on:
        shape('M0 300 C160 370 460 370 620 300 V480 H0 Z', '#ff8a3c', { opacity: 0.28, filter: blur(14) }) +
        stroke('M96 130 C90 250 130 350 190 396', '#ffffff', 16, { opacity: 0.28 }),
    }),
    // A belt with the kitchen's sign.
    stroke('M52 190 C190 236 430 236 568 190', '#2b2336', 30),
    stroke('M54 186 C190 232 430 232 566 186', '#e0a24a', 20),
    disc(310, 226, 62, down('#ffd98a', '#c9782f'), { stroke: '#5c2f1c', 'stroke-width': 8 }),
    flatGlyph('knife-fork', 310, 226, 76, '#7a3a1c'),
    // The rim leaves the mouth open.
    shape(
      'M26 66 C40 120 580 120 594 66 C602 84 600 104 586 112 C500 158 120 158 34 112 C20 104 18 84 26 66 Z',
      down('#8a86a0', '#4d4a5e'),
      { stroke: '#241a2c', 'stroke-width': 7 },
    ),
  ].join('')
})

/**
 * As wide as `potBody`, and its edge from 24 to 596 nearly matches the rim's 26 to 594, so the two
 * fit when their left sides are aligned. The knob comes last and covers the top of the dome.
 */
export const potLid = picture(620, 270, () =>
  [
    form('M24 214 C40 96 170 52 310 52 C450 52 580 96 596 214 C500 262 120 262 24 214 Z', '#5f5b74', {
      line: 8,
      light: [-20, -16],
      on: stroke('M110 190 C120 130 190 96 260 88', '#ffffff', 14, { opacity: 0.35 }),
    }),
    stroke('M34 208 C130 252 490 252 586 208', '#e0a24a', 14),
    form(ball(310, 40, 40, 30), '#e0a24a', { line: 7, light: [-7, -6] }),
  ].join(''),
)

/** Logs and embers under the pot. */
export const embers = picture(
  520,
  130,
  () =>
    form(slab(20, 62, 300, 46, 22), '#8a4f2c', { line: 6 }) +
    form(slab(190, 72, 310, 46, 22), '#7a4226', { line: 6 }) +
    [90, 170, 250, 330, 420]
      .map((x, index) =>
        disc(x, 74 + (index % 2) * 14, 16, outwards([0.5, 0.5, 0.5], '#fff1a8', '#ff8a2c 0.5', '#d9362c')),
      )
      .join(''),
)

/**
 * The position is the camp's number, from 1 to 4, and must agree with `campPaint`: camp 2 has the
 * flame and `#f0603a`.
 */
const campSigns = ['', 'droplets', 'flame', 'bamboo', 'wheat']
const campPaint = ['', '#3f9fe6', '#f0603a', '#55b043', '#c98a3c']

/** A lantern with a camp's mark, for the page of the camps. */
export const campLantern = (camp: number, lit: boolean) =>
  picture(230, 320, () => {
    // Only the paper changes with `lit`; the ribs and the mark use the camp's own paint in both
    // states.
    const color = lit ? lighter(campPaint[camp]!, 0.15) : darker(campPaint[camp]!, 0.5)
    // The glow lies behind everything and is left out when the lantern is dark. The ribs bend with
    // their distance from the middle: the one at 60 is pulled to 21.5, close to the lantern's left
    // edge at 21, while the one at 115 stays straight.
    return [
      lit
        ? disc(
            115,
            164,
            114,
            outwards([0.5, 0.5, 0.5], '#fff4c0 0 0.9', `${campPaint[camp]} 0.6 0.5`, `${campPaint[camp]} 1 0`),
          )
        : '',
      stroke('M115 0V46', '#6b3a2a', 8),
      form(slab(70, 42, 90, 26, 10), '#e0a24a', { line: 5 }),
      form(ball(115, 160, 94, 98), color, {
        line: 6,
        on: [60, 115, 170]
          .map(x =>
            stroke(
              `M${x} 60 C${x + (x - 115) * 0.7} 120 ${x + (x - 115) * 0.7} 200 ${x} 262`,
              darker(campPaint[camp]!, 0.4),
              4,
              { opacity: 0.35 },
            ),
          )
          .join(''),
      }),
      form(slab(70, 250, 90, 24, 10), '#e0a24a', { line: 5 }),
      ...[92, 115, 138].map(x => stroke(`M${x} 276V${x === 115 ? 314 : 304}`, '#e8442f', 7)),
      disc(115, 160, 58, lit ? '#fff6d6' : '#c7a98a'),
      flatGlyph(campSigns[camp]!, 115, 160, 84, campPaint[camp]!),
    ].join('')
  })

/** The sky through the roof of the astrology house. */
const starRoom = () => {
  // The 150 dots use four values each, then the 12 larger stars use three each from the same
  // sequence, so changing the number of dots also moves the stars.
  const roll = dice('star room')
  // The circle below is divided by a plain 6, so adding or removing a sign means changing that
  // number too.
  const signs = ['wok', 'cooking-pot', 'knife-fork', 'teapot', 'chopsticks', 'dumpling']
  // Rings, ticks and signs share the centre 540, 1080.
  const ring = (r: number, width: number, opacity: number) =>
    disc(540, 1080, r, 'none', { stroke: '#f7cf7a', 'stroke-width': width, opacity })
  return [
    box(0, 0, 1080, 2400, 0, down('#0f1440', '#27225e 0.35', '#4a2f74 0.62', '#2a1a48')),
    disc(540, 1080, 760, outwards([0.5, 0.5, 0.5], '#a77be0 0 0.55', '#6a4ab0 0.5 0.25', '#6a4ab0 1 0')),
    ...Array.from({ length: 150 }, () =>
      disc(roll() * 1080, roll() * 2000, 1.2 + roll() * 3, '#fff6d8', { opacity: 0.35 + roll() * 0.6 }),
    ),
    ...Array.from({ length: 12 }, () =>
      shape(star(roll() * 1080, roll() * 1900, 9 + roll() * 12, 3, 4), '#ffe9b0', { opacity: 0.8 }),
    ),
    ring(500, 3, 0.35),
    ring(476, 8, 0.3),
    ring(330, 3, 0.3),
    ring(190, 5, 0.4),
    ...Array.from({ length: 24 }, (_, index) => {
      // The 24 ticks, 15 degrees apart, span the space between the rings of radius 476 and 500;
      // new radii there must be repeated in the stroke.
      const turn = (index / 24) * Math.PI * 2
      const [c, s] = [Math.cos(turn), Math.sin(turn)]
      return stroke(`M${540 + c * 476} ${1080 + s * 476}L${540 + c * 500} ${1080 + s * 500}`, '#f7cf7a', 4, {
        opacity: 0.5,
      })
    }),
    ...signs.map((sign, index) => {
      // The added half step puts the first sign at 30 degrees, about 767, 1211, and the others 60
      // degrees further each. Their radius of 262 lies about midway between the rings of 190 and
      // 330.
      const turn = ((index + 0.5) / 6) * Math.PI * 2
      return flatGlyph(sign, 540 + Math.cos(turn) * 262, 1080 + Math.sin(turn) * 262, 84, '#f7cf7a', { opacity: 0.16 })
    }),
    box(0, 0, 1080, 300, 0, down('#0a0c26 0 0.7', '#0a0c26 1 0')),
  ].join('')
}

/**
 * The quality arrives as text and is turned into a number before `cardRim` compares it and looks
 * up the colour. In the gleam, the inner box keeps 28 free on every side (28 + 108 + 28 = 164),
 * which gives the blur room to fade out before the edge.
 */
export const summonRecipes: Recipe[] = [
  recipe('img/astrology/sky', () => picture(1080, 2400, starRoom, { quality: 78 })),
  recipe('img/heroCall/yard', () => picture(1080, 2400, yard, { quality: 78 })),
  recipe('img/heroCall/atlas/ani/quality{0-8}', quality => picture(348, 531, () => cardRim(Number(quality)))),
  // Light around a card, drawn small and white: cards stretch and colour it.
  recipe('img/heroCall/gleam', () =>
    picture(
      164,
      225,
      () =>
        box(28, 28, 108, 169, 12, '#ffffff', { filter: blur(10) }) +
        box(24, 24, 116, 177, 14, '#ffffff', { filter: blur(5), opacity: 0.8 }),
    ),
  ),
  recipe('img/heroCall/cardback', () => picture(420, 640, cardBack)),
]
