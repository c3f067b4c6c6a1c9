/*
 * Builds one SVG string per weapon, placed around the hand at 0 0; long weapons reach up into
 * negative y with a short grip below zero. The table maps each Weapon to a function of two
 * colours, and an entry may ignore one or both. Inside an entry the pieces are joined in paint
 * order, so later ones cover the joints of earlier ones.
 */
import type { Weapon } from '../../cast'
import { darker, lighter, shape, stroke } from '../draw'
import { ball, form, shine, slab } from './form'

const steel = '#c9d3da'
const grip = '#8a5230'
const brass = '#f0b845'

/**
 * The first number is the upper end and has to be the smaller one, since to - from becomes the
 * height: from -118 to 34 is 152. A corner radius of half the width rounds both ends.
 */
const rod = (from: number, to: number, width: number, color: string) =>
  form(slab(-width / 2, from, width, to - from, width / 2), color, { light: [-2, 0], line: 3.5 })

/** Held at 0 0; upright, so that the business end points up. */
export const weapons: Record<Weapon, (main: string, trim: string) => string> = {
  // The Record type demands an entry for each Weapon, so even empty hands need one; its empty
  // string can be joined to other parts without a check.
  none: () => '',
  ladle: () =>
    rod(-118, 34, 10, grip) +
    rod(-122, -40, 8, steel) +
    form('M-36 -160 H36 C36 -116 -36 -116 -36 -160 Z', steel, { light: [-6, -5] }) +
    form(ball(0, -160, 36, 10), darker(steel, 0.25)) +
    shine('M-24 -148 Q-20 -136 -10 -132'),
  spoon: () =>
    rod(-110, 36, 10, brass) +
    form(ball(0, -138, 27, 36), brass, { on: shape(ball(2, -136, 17, 25), darker(brass, 0.22)) }) +
    shine('M-16 -150 Q-14 -162 -6 -166', 4),
  cleaver: () =>
    rod(-30, 32, 15, grip) +
    form('M-14 -138 Q20 -150 56 -134 L52 -34 Q20 -26 -14 -32 Z', steel, {
      light: [-12, -3],
      on: shape('M40 -150 H70 V-20 H38 Z', '#f2f8fb'),
    }) +
    form(ball(0, -122, 6), '#6b7780', { line: 3 }) +
    shine('M2 -104 V-52', 4),
  // A rotate without a centre turns around 0 0, so the two sticks cross in the hand, one leaning 9
  // degrees left and the other 11 right.
  chopsticks: (_, trim) =>
    [-9, 11]
      .map(
        (angle, index) =>
          `<g transform="rotate(${angle})">${rod(-164, 30, 10 - index, '#a8432e') + form(slab(-6, -14, 12, 18, 4), trim, { line: 3 })}</g>`,
      )
      .join(''),
  // The pieces are 27 high at steps of 30, which leaves 3 units of stick between them. Colours are
  // picked by index, so a fifth position needs a fifth colour.
  skewer: () =>
    rod(-176, 36, 6, '#d9a766') +
    [-46, -76, -106, -136]
      .map((y, index) =>
        form(slab(-19, y, 38, 27, 11), ['#a8502a', '#8fb04a', '#a8502a', '#c4633a'][index], { light: [-5, -5] }),
      )
      .join(''),
  fork: () =>
    rod(-96, 40, 11, brass) +
    form(
      'M-30 -170 C-34 -168 -36 -120 -30 -108 C-24 -92 24 -92 30 -108 C36 -120 34 -168 30 -170 C24 -168 24 -130 20 -124 H12 L8 -174 C4 -178 -4 -178 -8 -174 L-12 -124 H-20 C-24 -130 -24 -168 -30 -170 Z',
      steel,
    ),
  // The loops meet at y -60, and the handle, which starts at -70, is painted last to hide where
  // they join.
  whisk: () =>
    [34, 22, 9]
      .map(
        w =>
          stroke(`M0 -60 C${-w * 1.6} -104 ${-w} -168 0 -168 C${w} -168 ${w * 1.6} -104 0 -60`, '#59656d', 8) +
          stroke(`M0 -60 C${-w * 1.6} -104 ${-w} -168 0 -168 C${w} -168 ${w * 1.6} -104 0 -60`, steel, 4),
      )
      .join('') + rod(-70, 34, 15, grip),
  rollingPin: () =>
    rod(-152, 38, 13, darker(grip, 0.1)) +
    form(slab(-20, -130, 40, 124, 14), '#e8bd84', { light: [-8, -3] }) +
    shine('M-9 -114 V-30', 5, 0.5),
  lidShield: (main, trim) =>
    form(ball(10, 0, 68, 70), steel, { light: [-8, -9] }) +
    form(ball(8, -1, 52, 54), main, { light: [-8, -8] }) +
    form(ball(6, -2, 17), trim, { light: [-4, -4] }) +
    shine('M-28 -28 Q-18 -42 0 -44', 7),
  wok: () =>
    rod(-46, 40, 14, grip) +
    form(ball(0, -104, 60, 62), '#4d5560', { light: [-7, -8], on: shape(ball(2, -102, 45, 47), '#353b45') }) +
    shine('M-36 -124 Q-28 -146 -6 -150', 6, 0.5),
  // Spout and handle come first so that the belly, reaching 46 units to each side, covers their
  // ends near x 34 and -34.
  teapot: (main, trim) =>
    form('M34 -52 C64 -56 60 -96 86 -98 L94 -88 C82 -80 76 -30 34 -24 Z', main) +
    stroke('M-34 -66 C-72 -76 -72 -20 -36 -24', darker(main, 0.6), 15) +
    stroke('M-34 -66 C-72 -76 -72 -20 -36 -24', main, 8) +
    form(ball(0, -44, 46, 40), main, { light: [-8, -9], on: stroke('M-60 -40 Q0 -22 60 -40', trim, 7) }) +
    form('M-26 -78 Q0 -96 26 -78 Z', trim) +
    form(ball(0, -92, 7), trim, { line: 3 }),
  bottle: main =>
    form(slab(-9, -130, 18, 40, 5), lighter(main, 0.3)) +
    form('M-12 -98 H12 C14 -82 26 -80 26 -60 V0 Q0 10 -26 0 V-60 C-26 -80 -14 -82 -12 -98 Z', main) +
    form(slab(-20, -54, 40, 32, 5), '#fff3d8', { line: 3 }),
  brush: main =>
    rod(-96, 46, 13, grip) +
    form(slab(-11, -108, 22, 20, 5), brass, { line: 3.5 }) +
    form('M-13 -106 C-32 -130 -8 -150 2 -186 C8 -156 32 -134 13 -106 Z', '#f8f0e2', {
      on: shape('M-40 -200 H40 V-138 Q0 -124 -40 -142 Z', darker(main, 0.2)),
    }),
  fan: (main, trim) =>
    form('M0 4 L-78 -82 C-50 -138 50 -138 78 -82 Z', lighter(main, 0.25), {
      light: [-4, -5],
      on:
        stroke('M0 4 L-50 -110 M0 4 L-18 -124 M0 4 L18 -124 M0 4 L50 -110', darker(main, 0.25), 3) +
        stroke('M-80 -78 C-50 -134 50 -134 80 -78', trim, 13),
    }) + form(ball(0, 2, 9), trim, { line: 3.5 }),
  bow: (_, trim) =>
    stroke('M6 -104 L-16 0 L6 104', '#fff5dd', 3) +
    stroke('M4 -106 C66 -70 34 -26 34 0 C34 26 66 70 4 106', '#4a2616', 18) +
    stroke('M4 -106 C66 -70 34 -26 34 0 C34 26 66 70 4 106', '#b3713a', 10) +
    stroke('M35 -16 V16', trim, 13) +
    stroke('M-26 0 H84', '#6b3a1c', 7) +
    form('M80 -12 L106 0 L80 12 Z', steel, { line: 3 }),
  staff: (main, trim) =>
    rod(-120, 62, 12, grip) +
    stroke('M-4 -116 C-40 -130 -34 -182 4 -180 C34 -178 36 -146 18 -138', darker(grip, 0.5), 17) +
    stroke('M-4 -116 C-40 -130 -34 -182 4 -180 C34 -178 36 -146 18 -138', grip, 10) +
    form(ball(2, -150, 17), lighter(main, 0.25), { light: [-4, -4] }) +
    shine('M-5 -156 Q-2 -161 3 -161', 4, 0.9) +
    form(slab(-9, -104, 18, 12, 4), trim, { line: 3 }),
  // Each strand adds its dark outline and light core before the next one starts, so a strand that
  // crosses another keeps its edge; with all outlines first, the crossings would melt together.
  noodleWhip: () =>
    rod(-24, 34, 15, grip) +
    [
      'M0 -22 C-30 -70 40 -96 20 -140 C8 -172 66 -186 84 -150',
      'M-4 -22 C-44 -80 22 -100 4 -148 C-8 -190 76 -206 98 -160',
      'M5 -22 C-14 -60 56 -90 36 -130 C26 -154 58 -168 68 -144',
    ]
      .map(d => stroke(d, '#a87420', 13) + stroke(d, '#f8d98a', 7))
      .join(''),
}
