/*
 * Draws the front of a head as SVG text: ears, skin, nose, brows and mouth or beard in one piece,
 * and the eyes as separate pieces to lay over it. All pieces share one space in which y runs down,
 * so what lies above the chin has a negative y. Gradients and clips are entered in the drawing at
 * hand, so head and eyesOpen must be called inside a sketch.
 */
import { darker, disc, down, group, lighter, mix, oval, shape, stroke } from '../draw'
import { form } from './form'

const headForm = 'M-98 -104 C-102 -196 104 -196 100 -104 C100 -52 62 -4 10 -2 C-48 -2 -98 -48 -98 -104 Z'

export type EyeKind = 'bright' | 'soft' | 'sharp' | 'sleepy' | 'happy' | 'fierce'

/**
 * `width` is half the eye's width, and h half its height. A happy eye is only an arch, and returns
 * before any lid is worked out.
 */
const eye = (x: number, y: number, width: number, iris: string, kind: EyeKind) => {
  const w = width
  const h = kind === 'sleepy' ? 15 : kind === 'sharp' || kind === 'fierce' ? 21 : 26
  const dark = darker(iris, 0.72)
  if (kind === 'happy') return stroke(`M${x - w} ${y + 6} Q${x} ${y - 24} ${x + w} ${y + 6}`, '#4a2018', 7)
  const slant = kind === 'sharp' || kind === 'fierce' ? 5 : 0
  // The end that faces the middle of the face: 1 is the right end, -1 the left. The limit 8 lies
  // halfway between the two eye centres, -34 and 50.
  const inner = x < 8 ? 1 : -1
  const lidY = y - h + 3
  // Slant lowers only the inner end, which gives the angry look. Fierce left eye: h 21 makes lidY
  // -98, so the lid runs from -89 outside to -84 inside.
  const lid = `M${x - w - 3} ${lidY + 9 + (inner < 0 ? slant : 0)} Q${x} ${lidY - 11} ${x + w + 3} ${lidY + 9 + (inner > 0 ? slant : 0)}`
  return [
    oval(x, y, w, h, '#fffdf8'),
    oval(x + 1, y + 1, w * 0.86, h * 0.94, down(dark, `${mix(iris, dark, 0.35)} 0.45`, lighter(iris, 0.35))),
    oval(x + 1, y + 1, w * 0.42, h * 0.5, mix(dark, '#1a0a10', 0.6)),
    oval(x + 1, y + h * 0.58, w * 0.5, h * 0.24, lighter(iris, 0.7), { opacity: 0.75 }),
    disc(x - w * 0.3, y - h * 0.38, w * 0.33, '#ffffff'),
    disc(x + w * 0.4, y + h * 0.3, w * 0.17, '#ffffff', { opacity: 0.9 }),
    kind === 'sleepy' ? shape(`M${x - w - 2} ${y - h - 4} H${x + w + 2} V${y - 6} H${x - w - 2} Z`, 'none') : '',
    stroke(lid, '#4a2018', 6.5),
    inner > 0
      ? stroke(`M${x - w - 3} ${lidY + 9} l-6 -3`, '#4a2018', 5)
      : stroke(`M${x + w + 3} ${lidY + 9} l6 -3`, '#4a2018', 5),
  ].join('')
}

/**
 * Centre and half width. The right eye is narrower, which turns the face a little to the right.
 */
const eyePlaces = [
  [-34, -80, 18],
  [50, -80, 16],
] as const

export const eyesOpen = (iris: string, kind: EyeKind) => eyePlaces.map(([x, y, w]) => eye(x, y, w, iris, kind)).join('')
export const eyesShut = () =>
  eyePlaces.map(([x, y, w]) => stroke(`M${x - w} ${y - 2} Q${x} ${y + 14} ${x + w} ${y - 2}`, '#4a2018', 6)).join('')
export const eyesHurt = () => stroke('M-50 -94 L-22 -80 L-50 -66 M66 -94 L38 -80 L66 -66', '#4a2018', 7)

export type MouthKind = 'smile' | 'grin' | 'small' | 'pout' | 'fang' | 'open'

/**
 * Built once on loading, before any sketch, so only plain colours work here: a gradient's id would
 * be lost when sketch starts a new list.
 */
const mouths: Record<MouthKind, string> = {
  smile: stroke('M-4 -40 Q9 -28 22 -40', '#8a3a2a', 5),
  grin:
    shape('M-10 -44 Q9 -38 28 -44 Q26 -18 9 -18 Q-8 -18 -10 -44 Z', '#9a2f2f', {
      stroke: '#6b2018',
      'stroke-width': 4,
      'stroke-linejoin': 'round',
    }) + oval(10, -23, 9, 5, '#f58a82'),
  small: stroke('M3 -37 Q9 -33 15 -37', '#8a3a2a', 5),
  pout: stroke('M-1 -34 Q9 -43 19 -34', '#8a3a2a', 5),
  fang:
    stroke('M-8 -40 Q9 -30 26 -42', '#8a3a2a', 5) +
    shape('M15 -36 L22 -37 L19 -27 Z', '#fff', { stroke: '#8a3a2a', 'stroke-width': 2 }),
  open: oval(9, -34, 8, 9, '#9a2f2f', { stroke: '#6b2018', 'stroke-width': 4 }),
}

/** Lies over whatever mouth the face has. */
export const frown = (skin: string) => oval(9, -31, 27, 16, skin) + stroke('M-6 -27 Q9 -42 24 -27', '#8a3a2a', 5.5)

export interface FaceLook {
  skin: string
  brows: string
  /**
   * Not drawn when there is a beard, which brings its own mouth.
   */
  mouth: MouthKind
  /**
   * Only tilts the brows here; the eyes come from eyesOpen.
   */
  eyes: EyeKind
  beard?: string
}

export function head({ skin, brows, mouth, eyes, beard }: FaceLook): string {
  // Positive lowers the inner brow ends and raises the outer ones by half as much: 8 puts them at
  // -106 and -118, -3 at -117 and -112.5.
  const browLift = eyes === 'fierce' || eyes === 'sharp' ? 8 : -3
  const line = mix(darker(skin, 0.55), '#7a3322', 0.4)
  // The ears come first, so that the head covers their inner edges.
  return [
    form('M-96 -92 C-116 -100 -118 -62 -94 -58 Z M96 -92 C114 -100 116 -64 94 -60 Z', skin, { ink: line }),
    form(headForm, skin, {
      ink: line,
      light: [-3, -5],
      on:
        oval(-62, -50, 20, 11, '#ff7f6a', { opacity: 0.42 }) +
        oval(74, -50, 15, 10, '#ff7f6a', { opacity: 0.42 }) +
        shape(
          'M-110 -90 H110 V-200 H-110 Z',
          down(`${darker(skin, 0.3)} 0 0.4`, `${darker(skin, 0.3)} 0.6 0.3`, `${darker(skin, 0.3)} 1 0`),
        ),
    }),
    stroke('M9 -57 Q13 -54 9 -52', line, 4, { opacity: 0.8 }),
    beard
      ? form('M-64 -44 C-42 -34 -18 -48 8 -50 C34 -48 60 -34 78 -46 C76 4 40 42 10 54 C-24 42 -62 6 -64 -44 Z', beard) +
        stroke('M-2 -30 Q9 -22 20 -30', '#8a3a2a', 5)
      : mouths[mouth],
    group(
      { opacity: 0.9 },
      stroke(`M-52 ${-114 - browLift * 0.5} Q-36 -122 -20 ${-114 + browLift}`, brows, 6),
      stroke(`M38 ${-114 + browLift} Q52 -122 66 ${-114 - browLift * 0.5}`, brows, 6),
    ),
  ].join('')
}
