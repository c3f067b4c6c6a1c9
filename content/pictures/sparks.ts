/*
 * Holds a table of small effect pictures, each with its size and a function that draws it in a
 * given colour, and makes a picture from one entry by name. Tints, shadows and outlines are mixed
 * from that single colour, so one entry serves for any number of hues. Soft ones such as the glow
 * and the beam fade to an opacity of 0 or are blurred, while solid ones such as the heart and the
 * leaf go through form with a line and a light. Within an entry, later shapes lie over earlier
 * ones.
 */
import {
  across,
  blur,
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
} from './draw'
import { ball, form } from './figure/form'
import { glyphPath, solidGlyph } from './glyphs'

/** The small pictures that effects are made of, in one colour each. Light ones have soft edges and no line. */
const sparks: Record<string, [width: number, height: number, draw: (color: string) => string]> = {
  glow: [
    128,
    128,
    color =>
      disc(
        64,
        64,
        64,
        outwards([0.5, 0.5, 0.5], `${lighter(color, 0.6)} 0 0.95`, `${lighter(color, 0.15)} 0.4 0.55`, `${color} 1 0`),
      ),
  ],
  spark: [
    64,
    64,
    color =>
      disc(32, 32, 30, outwards([0.5, 0.5, 0.5], `${lighter(color, 0.3)} 0 0.7`, `${color} 1 0`)) +
      shape(star(32, 32, 29, 5, 4), lighter(color, 0.85)),
  ],
  star: [
    56,
    56,
    color =>
      shape(star(28, 29, 22, 10.5), darker(color, 0.5), {
        stroke: darker(color, 0.5),
        'stroke-width': 8,
        'stroke-linejoin': 'round',
      }) +
      shape(star(28, 29, 22, 10.5), down(lighter(color, 0.8), color), {
        stroke: lighter(color, 0.4),
        'stroke-width': 2,
        'stroke-linejoin': 'round',
      }),
  ],
  ring: [
    256,
    96,
    color =>
      oval(128, 48, 112, 36, 'none', { stroke: color, 'stroke-width': 14, opacity: 0.45, filter: blur(4) }) +
      oval(128, 48, 112, 36, 'none', { stroke: lighter(color, 0.6), 'stroke-width': 5 }) +
      oval(128, 48, 84, 25, 'none', {
        stroke: lighter(color, 0.4),
        'stroke-width': 3,
        'stroke-dasharray': '26 14',
        opacity: 0.9,
      }),
  ],
  wave: [
    200,
    200,
    color =>
      disc(100, 100, 82, 'none', { stroke: color, 'stroke-width': 20, opacity: 0.4, filter: blur(5) }) +
      disc(100, 100, 84, 'none', { stroke: lighter(color, 0.7), 'stroke-width': 6 }),
  ],
  slash: [
    280,
    150,
    color =>
      shape('M6 130 C50 20 180 -20 274 46 C190 24 90 50 6 130 Z', color, { opacity: 0.55, filter: blur(5) }) +
      shape(
        'M10 126 C60 30 180 -4 270 46 C186 30 96 56 10 126 Z',
        across(`${color} 0 0.2`, `${lighter(color, 0.5)} 0.4`, '#ffffff'),
      ),
  ],
  impact: [
    200,
    200,
    color =>
      shape(star(100, 100, 94, 40, 9, 12), color, {
        stroke: darker(color, 0.5),
        'stroke-width': 7,
        'stroke-linejoin': 'round',
      }) +
      shape(star(100, 100, 68, 30, 9, 12), lighter(color, 0.6)) +
      shape(star(100, 100, 42, 20, 9, 12), '#ffffff'),
  ],
  puff: [
    110,
    100,
    color =>
      form('M18 76 C-4 62 8 34 30 38 C32 10 72 6 78 32 C104 28 112 62 92 76 Z', lighter(color, 0.72), {
        line: 3,
        light: [-6, -8],
        ink: lighter(color, 0.2),
      }),
  ],
  steam: [
    70,
    120,
    color =>
      stroke('M34 108 C4 84 62 62 32 12', lighter(color, 0.55), 18, { opacity: 0.35, filter: blur(3) }) +
      stroke('M34 104 C8 82 58 62 33 18', lighter(color, 0.85), 8, { opacity: 0.85 }),
  ],
  drop: [
    44,
    60,
    color =>
      form('M22 5 C30 22 39 30 39 40 A17 16 0 0 1 5 40 C5 30 14 22 22 5 Z', color, { line: 3, light: [-4, -4] }) +
      stroke('M12 41 Q12 48 19 50', '#ffffff', 3.5, { opacity: 0.8 }),
  ],
  crumb: [40, 36, color => form('M6 20 L12 6 L28 4 L36 16 L30 30 L12 32 Z', color, { line: 3, light: [-4, -4] })],
  crown: [
    260,
    170,
    color =>
      form(
        'M14 146 C28 110 34 70 24 34 C50 58 62 74 72 104 C82 66 90 40 92 10 C112 44 122 66 130 96 C140 62 152 40 170 12 C170 46 176 76 186 104 C198 76 212 56 238 34 C226 72 232 112 246 146 C200 164 60 164 14 146 Z',
        color,
        { line: 4, light: [-7, -8] },
      ) + stroke('M44 126 C48 106 50 90 46 74 M96 116 C100 90 102 66 100 46', '#ffffff', 5, { opacity: 0.6 }),
  ],
  leaf: [
    50,
    60,
    color =>
      form('M25 56 C2 42 6 16 25 4 C44 16 48 42 25 56 Z', color, {
        line: 3,
        light: [-4, -4],
        on: stroke('M25 54 V14', darker(color, 0.3), 2.5),
      }),
  ],
  flame: [
    80,
    120,
    color =>
      shape(
        'M40 116 C4 110 2 72 20 52 C22 66 30 68 32 62 C22 36 40 18 52 4 C48 30 76 46 74 82 C72 104 60 114 40 116 Z',
        down(lighter(color, 0.2), color),
        { stroke: darker(color, 0.4), 'stroke-width': 3 },
      ) +
      shape(
        'M40 110 C22 106 22 84 32 70 C36 80 44 74 44 60 C60 74 60 104 40 110 Z',
        down(lighter(color, 0.7), lighter(color, 0.95)),
      ),
  ],
  beam: [
    60,
    360,
    color =>
      shape(
        'M16 356 L8 0 H52 L44 356 Z',
        down(`${color} 0 0`, `${lighter(color, 0.5)} 0.7 0.6`, `${lighter(color, 0.8)} 1 0.9`),
        { filter: blur(4) },
      ),
  ],
  dome: [
    220,
    240,
    color =>
      shape(
        'M8 212 C-2 60 60 8 110 8 C160 8 222 60 212 212 C206 242 14 242 8 212 Z',
        down(`${lighter(color, 0.7)} 0 0.4`, `${color} 0.5 0.08`, `${color} 1 0.28`),
        { stroke: lighter(color, 0.5), 'stroke-width': 4, 'stroke-opacity': 0.7 },
      ) +
      stroke('M34 150 C34 90 52 56 84 40', '#ffffff', 9, { opacity: 0.8 }) +
      stroke('M98 34 l8 -3', '#ffffff', 9, { opacity: 0.8 }) +
      form(ball(110, 12, 11, 9), color, { line: 3 }),
  ],
  orb: [
    120,
    70,
    color =>
      shape(
        'M4 34 C30 10 60 4 90 8 A27 27 0 0 1 90 62 C60 66 30 58 4 34 Z',
        across(`${color} 0 0`, `${color} 0.6 0.6`, `${lighter(color, 0.3)} 1`),
      ) +
      disc(88, 35, 26, outwards([0.4, 0.35, 0.6], '#ffffff', `${lighter(color, 0.5)} 0.4`, color), {
        stroke: darker(color, 0.3),
        'stroke-width': 3,
      }),
  ],
  bolt: [
    150,
    40,
    color =>
      stroke('M6 20 H60', lighter(color, 0.4), 7, { opacity: 0.55 }) +
      stroke('M40 20 H120', darker(color, 0.55), 10) +
      stroke('M42 20 H118', lighter(color, 0.35), 4.5) +
      form('M110 4 L147 20 L110 36 L118 20 Z', color, { line: 3, light: [-2, -4] }),
  ],
  swirl: [
    44,
    44,
    color =>
      stroke('M22 22 C28 16 34 24 26 30 C14 36 6 22 16 12 C28 4 42 14 39 28', darker(color, 0.5), 8) +
      stroke('M22 22 C28 16 34 24 26 30 C14 36 6 22 16 12 C28 4 42 14 39 28', lighter(color, 0.5), 4),
  ],
  heart: [50, 46, color => form('M25 42 C-6 22 6 0 25 13 C44 0 56 22 25 42 Z', color, { line: 3, light: [-4, -4] })],
  plus: [
    44,
    44,
    color => form('M15 4 H29 V15 H40 V29 H29 V40 H15 V29 H4 V15 H15 Z', color, { line: 3, light: [-3, -4] }),
  ],
  food: [76, 76, color => solidGlyph(glyphPath('meatball') ? 'meatball' : 'tomato', 38, 38, 62, color)],
  shine: [
    120,
    240,
    () =>
      group(
        { transform: 'skewX(-18) translate(42 0)' },
        shape('M10 0 H70 V240 H10 Z', across('#ffffff 0 0', '#ffffff 0.5 0.75', '#ffffff 1 0')),
        shape('M78 0 H92 V240 H78 Z', across('#ffffff 0 0', '#ffffff 0.5 0.6', '#ffffff 1 0')),
      ),
  ],
}

/**
 * The name must be a key of the table; the type allows any string, and an unknown one throws at
 * the destructuring, before picture is called. The colour goes into mixes and also into gradient
 * stops as text, with a place and an opacity behind it, so it has to be a plain colour without
 * either. The shine ignores it and is white whatever is passed. The food asks for the meatball
 * glyph when it is drawn and uses the tomato if there is none.
 */
export const drawSpark = (name: string, color: string): Picture => {
  // The coordinates in a drawer are fixed numbers for exactly this width and height, so changing a
  // size alone crops the shape or leaves it off centre. Room for strokes and blur is part of the
  // size: the wave's wide ring has a radius of 82 and a stroke of 20, so it reaches 92 of the 100
  // from centre to edge and leaves 8 for its blur. The glow, at radius 64 in 128, touches the
  // edges but is fully faded there.
  const [width, height, draw] = sparks[name]!
  // The drawer gets nothing but the colour and keeps no state, so the same name can be drawn in
  // several colours, one after another. For the spark this gives a halo that fades from a slightly
  // lighter tint to nothing, and over it a four-pointed star that is almost white.
  return picture(width, height, () => draw(color))
}
