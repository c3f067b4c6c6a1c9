/*
 * Draws the four hallows as SVG text and wraps them in a picture of any size. Each drawing
 * function returns one string of shapes laid out in the same fixed area, and since later shapes
 * paint over earlier ones, the order of the pieces decides what lies in front. hallowPicture finds
 * the drawing by name and hands it to picture uncalled, with a viewBox that fits the fixed
 * coordinates to the wanted width and height. The light is a picture of its own and depends on a
 * colour alone.
 */
import type { HallowName } from '../looks'
import { darker, disc, group, lighter, outwards, picture, shape, star, stroke } from './draw'
import { ball, form, shine, slab } from './figure/form'

/**
 * The area in which the hallows are drawn, and the default size of their picture. The coordinates
 * below stay the same for every output size; the viewBox begins 4 above the area, which leaves
 * room for outlines that touch the upper edge.
 */
const [WIDTH, HEIGHT] = [240, 250]
/**
 * Shared by the pot, the spatula and the salt. The teapot has golds of its own, so a change here
 * doesn't reach it.
 */
const brass = '#f0b845'
/**
 * The white spot scales with the radius and stays inside the ball: for r = 13 it sits 3.9 to the
 * left and 4.55 above the centre, with a radius of 3.12.
 */
const bubble = (x: number, y: number, r: number) =>
  form(ball(x, y, r), '#fff3d6', { line: 3.5, light: [-2, -3] }) + disc(x - r * 0.3, y - r * 0.35, r * 0.24, '#ffffff')
/**
 * The inner measure is a fixed share of the size, so gleams of 17 and 13 get 4.76 and 3.64 and
 * keep the same slender form.
 */
const gleam = (x: number, y: number, size: number) => shape(star(x, y, size, size * 0.28, 4), '#fffbe6')

/** A copper pot that never stops boiling; its lid has given up. */
const pot = () =>
  group(
    { transform: 'translate(12 16) scale(0.9)' },
    ...[-1, 1].flatMap(side => {
      // Side -1 or 1 mirrors the handle about x = 120, the middle of the pot: its start lies at 36
      // or at 204. Each handle is stroked twice along the same path, 21 wide in dark and 12 wide
      // in brass, which leaves a rim of 4.5 on either side. The body comes later and covers the
      // ends.
      const ear = `M${120 + side * 84} 128 C${120 + side * 122} 116 ${120 + side * 122} 172 ${120 + side * 82} 164`
      return [stroke(ear, '#5e2413', 21), stroke(ear, brass, 12)]
    }),
    ...[78, 162].map(x => form(slab(x - 13, 212, 26, 26, 9), brass, { line: 5 })),
    form('M32 106 C28 196 64 226 120 226 C176 226 212 196 208 106 Z', '#e06a34', {
      line: 6,
      light: [-12, -9],
      on: stroke('M28 196 Q120 224 212 196', '#b9482a', 7),
    }),
    form(
      'M120 124 C146 148 156 160 149 180 C144 196 96 196 91 180 C87 166 101 164 103 148 C112 154 116 142 120 124 Z',
      brass,
      {
        line: 4,
        light: [-4, -4],
      },
    ),
    shape('M121 158 C133 170 134 176 130 184 C126 190 114 190 110 184 C107 176 116 172 121 158 Z', '#fff3c4'),
    form(ball(120, 104, 92, 20), darker('#e06a34', 0.35), { line: 5 }),
    shape('M44 104 A76 13 0 0 1 196 104 A76 12 0 0 1 44 104 Z', '#ffd98a'),
    bubble(72, 92, 13),
    bubble(98, 82, 9),
    bubble(162, 100, 8),
    `<g transform="rotate(-11 150 70)">${
      form('M58 78 C66 34 174 34 182 78 Q120 96 58 78 Z', '#ee7d42', {
        line: 6,
        light: [-8, -7],
        on: stroke('M54 66 Q120 86 186 66', brass, 8),
      }) +
      form(ball(120, 34, 15), brass, { line: 5, light: [-4, -4] }) +
      shine('M78 62 Q84 52 98 50', 6, 0.6)
    }</g>`,
    bubble(46, 68, 7),
    shine('M48 124 Q48 158 62 182', 8, 0.55),
  )

/** A spatula as broad as a shield, with a winged guard and a tassel. */
const spatula = () =>
  [
    stroke('M120 214 C150 224 160 206 170 220', '#7c1f1c', 9),
    stroke('M120 214 C150 224 160 206 170 220', '#e0483c', 5),
    form('M162 216 L182 214 L186 246 L160 246 Z', '#e0483c', {
      line: 4,
      on: stroke('M168 222 V248 M177 222 V248', '#a82c26', 3),
    }),
    form(slab(108, 150, 24, 84, 10), '#9a5a34', {
      line: 5,
      on: stroke('M100 186 L140 172 M100 204 L140 190 M100 222 L140 208', '#e0483c', 7),
    }),
    form(ball(120, 232, 15), brass, { line: 5, light: [-4, -4] }),
    form('M62 18 Q120 -2 178 18 C186 66 178 112 150 142 H90 C62 112 54 66 62 18 Z', '#b9cad6', {
      line: 6,
      light: [-11, -8],
      on: shape('M146 -10 H200 V160 H128 C160 110 164 60 146 -10 Z', '#e9f3f7', { opacity: 0.55 }),
    }),
    stroke('M76 32 Q120 16 164 32 C169 68 162 100 142 126 H98 C78 100 71 68 76 32 Z', '#7f98a8', 4),
    ...[96, 120, 144].map(x =>
      form(slab(x - 6, 44 - (x === 120 ? 6 : 0), 12, 44, 6), '#5d7484', { line: 3.5, light: [3, 3] }),
    ),
    form(ball(120, 112, 13), '#4fb3e0', { line: 4, light: [-4, -4] }),
    form(
      'M120 136 C142 128 170 138 196 120 C192 152 160 168 120 160 C80 168 48 152 44 120 C70 138 98 128 120 136 Z',
      brass,
      {
        line: 5,
        light: [-4, -6],
      },
    ),
    disc(115, 107, 4, '#ffffff'),
    shine('M76 44 Q76 72 86 96', 7, 0.75),
  ].join('')

/** A teapot of gold. What runs out of it is gold as well. */
const teapot = () =>
  [
    stroke('M80 116 C78 6 188 6 186 116', '#6e1f1c', 21),
    stroke('M80 116 C78 6 188 6 186 116', '#d9493c', 12),
    stroke('M30 104 C10 118 10 168 16 226', '#a8620c', 15),
    stroke('M30 104 C10 118 10 168 16 226', '#ffd24d', 9),
    stroke('M26 116 C16 134 15 164 17 196', '#fff6c8', 3),
    form('M74 172 C44 164 58 112 26 108 L34 92 C80 88 66 134 92 138 Z', '#f2b22e', { line: 5, light: [-4, -6] }),
    form(slab(92, 208, 82, 24, 9), '#c97f1c', { line: 5 }),
    form(
      'M62 156 C62 104 92 88 133 88 C176 88 206 104 206 156 C206 198 174 220 133 220 C94 220 62 198 62 156 Z',
      '#f7bd38',
      {
        line: 6,
        light: [-11, -10],
        on: stroke('M54 176 C84 158 104 194 134 176 S184 158 214 176', '#c97f1c', 7),
      },
    ),
    form('M94 92 C98 66 168 66 172 92 Q133 104 94 92 Z', '#ffd15c', { line: 5, light: [-5, -5] }),
    form(ball(133, 62, 13), '#4fae7e', { line: 4.5, light: [-4, -4] }),
    form(ball(134, 136, 20), '#4fae7e', { line: 4.5, light: [-5, -5] }),
    stroke('M126 136 H142 M134 128 V144', '#d9f4df', 4),
    shine('M80 146 Q82 116 108 106', 8, 0.75),
    gleam(188, 62, 17),
    gleam(44, 210, 13),
  ].join('')

/** Salt of which nobody knows the name: the label is empty. */
const salt = () => {
  // The origin is the middle of the foot and the tip points to negative y. Moving comes before
  // turning in the transform, so the foot stays at x, y and a positive lean tips the crystal to
  // the right. Only the height varies, not the width: 74 puts the shoulders at -48.84 and the tip
  // at -74.
  const crystal = (x: number, y: number, height: number, lean: number) =>
    `<g transform="translate(${x} ${y}) rotate(${lean})">${
      form(`M-14 0 L-16 ${-height * 0.66} L0 ${-height} L16 ${-height * 0.66} L14 0 Z`, '#8fe0ea', {
        line: 4.5,
        light: [-8, -3],
      }) + stroke(`M0 ${-height + 4} V-6`, '#e6fcff', 3)
    }</g>`
  // The two tall crystals come first and stand behind the bottle; the two small ones follow after
  // the label and stand in front of it. Leaning outwards by 24 and 22 degrees, the tall ones end
  // near x = 20 and x = 224, still inside the width of 240.
  return [
    crystal(50, 224, 74, -24),
    crystal(192, 224, 86, 22),
    form(
      'M76 78 H164 C166 98 198 108 198 150 V196 C198 220 184 232 162 232 H78 C56 232 42 220 42 196 V150 C42 108 74 98 76 78 Z',
      '#c6edf2',
      {
        line: 6,
        light: [-9, -7],
        on:
          shape('M36 150 Q70 124 104 142 T206 134 V240 H36 Z', '#ffffff') +
          shape('M36 206 Q90 190 130 210 T206 198 V240 H36 Z', '#d3f1f5') +
          [
            [72, 164],
            [166, 160],
            [146, 208],
            [64, 208],
            [178, 198],
          ]
            .map(([x, y]) => shape(star(x!, y!, 9, 2.6, 4), '#6fcfdd'))
            .join(''),
      },
    ),
    form(slab(68, 56, 104, 28, 10), brass, { line: 5, light: [-5, -5] }),
    form('M80 58 C80 14 160 14 160 58 Z', '#5b8fd0', { line: 5.5, light: [-8, -6] }),
    ...[
      [102, 44],
      [120, 34],
      [138, 44],
    ].map(([x, y]) => disc(x!, y!, 5, '#1f3f72')),
    stroke('M72 92 Q88 100 94 114 M168 92 Q152 100 146 112', '#8a5230', 5),
    `<g transform="rotate(-5 120 150)">${form(slab(88, 112, 64, 58, 8), '#fff0cf', { line: 4.5, light: [-4, -4] })}</g>`,
    crystal(84, 240, 46, -10),
    crystal(162, 242, 40, 12),
    shine('M58 188 V154 Q60 132 76 120', 8, 0.8),
  ].join('')
}

/**
 * The Record type asks for a drawing for every HallowName, so a new name in looks doesn't compile
 * until it has one here. The functions are stored, not called.
 */
const drawn: Record<HallowName, () => string> = { hallow1: pot, hallow2: spatula, hallow3: teapot, hallow4: salt }

/** What a leader wins on its road, in whatever size. */
export const hallowPicture = (name: HallowName, width = WIDTH, height = HEIGHT) =>
  picture(width, height, drawn[name], { viewBox: `0 -4 ${WIDTH} ${HEIGHT + 4}` })

/** The light in which a hallow floats. */
export const hallowLight = (color: string) =>
  picture(360, 360, () =>
    disc(
      180,
      180,
      180,
      outwards([0.5, 0.5, 0.5], `${lighter(color, 0.7)} 0 0.9`, `${lighter(color, 0.45)} 0.55 0.4`, `${color} 1 0`),
    ),
  )
