/*
 * Makes the hair of a figure in one colour, as a table from the name of a style to a function that
 * draws it. Most styles join a back shape, often the common bowl, to one of a few fringes that
 * share the same crown. Each form enters its clip and paint in the drawing at hand, so the
 * functions must be called inside a sketch and their results not kept for another one.
 */
import { darker, lighter, stroke } from '../draw'
import { ball, form } from './form'

/** Hair in two layers: behind the body, and over the brow. The chin is at 0 0, the head about 200 wide and high. */
export interface Hair {
  /**
   * Lies behind the torso too, so long hair and tails can fall past the shoulders without covering
   * the clothes.
   */
  back: string
  /**
   * Lies over face and eyes, so a fringe must leave the eyes free.
   */
  front: string
}

/**
 * Two light streaks on the upper left and the top. front passes them as `on`, so they are cut at
 * the edge of the fringe.
 */
const gleam = (color: string) =>
  stroke('M-74 -158 C-50 -182 -14 -190 18 -186', lighter(color, 0.55), 7, { opacity: 0.7 }) +
  stroke('M34 -182 C42 -180 48 -177 54 -173', lighter(color, 0.55), 6, { opacity: 0.6 })

const strands = (color: string, ...lines: string[]) =>
  lines.map(line => stroke(line, darker(color, 0.38), 3, { opacity: 0.75 })).join('')

/**
 * An open path, which each fringe carries on from 114 -86 and closes at its start, -112 -84. It
 * peaks near -186, a little above the head's own -173, so no skin shows over the hair.
 */
const crown = 'M-112 -84 C-128 -216 128 -222 114 -86 '

/**
 * Only the lower edge differs, drawn from right to left; a point with a smaller y bares more of
 * the brow.
 */
const fringes = {
  soft: `${crown}C108 -70 104 -62 98 -56 C100 -92 94 -118 80 -138 C70 -122 54 -112 34 -110 C44 -118 50 -128 52 -138 C24 -114 -14 -108 -44 -112 C-34 -120 -28 -128 -26 -136 C-54 -124 -78 -104 -86 -58 C-98 -60 -108 -70 -112 -84 Z`,
  straight: `${crown}C112 -66 108 -50 104 -36 C96 -60 96 -92 92 -110 L60 -106 L54 -116 L40 -104 L6 -104 L-2 -116 L-14 -104 L-48 -106 L-54 -116 L-66 -106 L-80 -108 C-88 -88 -88 -58 -96 -34 C-104 -50 -112 -66 -112 -84 Z`,
  parted: `${crown}C112 -64 108 -52 102 -44 C102 -90 76 -132 26 -152 C-2 -128 -50 -112 -82 -74 C-86 -66 -90 -54 -92 -42 C-104 -54 -112 -68 -112 -84 Z`,
  spiky: `${crown}C112 -74 108 -66 102 -60 C102 -84 96 -104 88 -118 L72 -96 C70 -112 64 -122 56 -128 L30 -98 C30 -112 26 -122 18 -128 L-16 -98 C-14 -112 -16 -120 -22 -128 L-58 -96 C-56 -110 -60 -116 -64 -120 C-80 -104 -88 -84 -90 -58 C-102 -62 -110 -72 -112 -84 Z`,
  swept: `${crown}C112 -74 110 -66 104 -60 C106 -84 104 -108 92 -126 C60 -100 -10 -92 -60 -120 C-58 -112 -52 -104 -44 -100 C-62 -102 -74 -104 -82 -108 C-90 -94 -92 -76 -92 -58 C-104 -62 -110 -72 -112 -84 Z`,
}

/**
 * Moves the light mostly upwards, which leaves a shaded rim along the lower edge of the fringe.
 */
const front = (kind: keyof typeof fringes, color: string) =>
  form(fringes[kind], color, { on: gleam(color), light: [-4, -9] })

/**
 * A closed cap behind the head, down to the chin. Tails and topknot are drawn before it, so that
 * it hides their roots.
 */
const bowl =
  'M-114 -96 C-130 -214 130 -214 116 -96 C122 -50 108 -16 84 -6 C30 8 -34 8 -84 -6 C-108 -18 -120 -52 -114 -96 Z'

/**
 * The keys are plain strings, so the compiler doesn't notice an unknown one; figureParts then
 * takes `short`, which must therefore stay.
 */
export const hairs: Record<string, (color: string) => Hair> = {
  bob: color => ({ back: form(bowl, color), front: front('straight', color) }),
  long: color => ({
    back: form(
      'M-112 -104 C-130 -214 132 -214 116 -104 C128 -50 126 26 112 92 C96 84 90 92 76 106 C56 84 30 98 4 112 C-22 94 -48 90 -74 108 C-86 94 -100 86 -114 94 C-128 24 -124 -54 -112 -104 Z',
      color,
      { on: strands(color, 'M-84 -10 C-90 30 -88 60 -80 96', 'M86 -10 C94 30 90 60 82 96') },
    ),
    front: front('parted', color),
  }),
  tails: color => ({
    back:
      form(
        'M-96 -128 C-150 -150 -186 -96 -176 -34 C-170 8 -186 34 -204 46 C-160 60 -118 20 -118 -38 C-118 -76 -108 -100 -92 -110 Z',
        color,
      ) +
      form(
        'M98 -128 C152 -150 188 -96 178 -34 C172 8 188 34 206 46 C162 60 120 20 120 -38 C120 -76 110 -100 94 -110 Z',
        color,
      ) +
      form(bowl, color),
    front: front('soft', color),
  }),
  ponytail: color => ({
    back:
      form(
        'M-62 -176 C-138 -206 -190 -150 -176 -72 C-170 -26 -186 6 -206 22 C-152 36 -114 -6 -116 -70 C-116 -110 -98 -132 -62 -140 Z',
        color,
      ) + form(bowl, color),
    front: front('soft', color),
  }),
  // The buns belong to the front layer but come before the fringe, which covers their lower edge.
  buns: color => ({
    back: form(bowl, color),
    front: form(ball(-78, -184, 36, 34), color) + form(ball(80, -184, 36, 34), color) + front('straight', color),
  }),
  // Four balls that shrink and drift outwards on the way down, over the bowl: the last is centred
  // at -119 74 and is 17 by 18. Their steps of 30 are less than two radii, so they overlap like
  // plaits.
  braid: color => ({
    back:
      form(bowl, color) +
      [0, 1, 2, 3].map(step => form(ball(-104 - step * 5, -16 + step * 30, 23 - step * 2, 21 - step), color)).join('') +
      form('M-130 96 C-140 120 -132 130 -124 140 C-110 128 -104 112 -112 96 Z', color),
    front: front('parted', color),
  }),
  short: color => ({
    back: form(
      'M-110 -90 C-126 -212 128 -212 112 -90 C118 -62 108 -42 94 -34 L-92 -34 C-108 -44 -116 -62 -110 -90 Z',
      color,
    ),
    front: front('spiky', color),
  }),
  neat: color => ({
    back: form(
      'M-108 -90 C-122 -210 124 -210 110 -90 C114 -66 106 -50 94 -44 L-92 -44 C-104 -50 -112 -66 -108 -90 Z',
      color,
    ),
    front: front('swept', color),
  }),
  wild: color => ({
    back: form(
      'M-108 -60 L-146 -56 L-122 -96 L-156 -124 L-116 -140 L-132 -186 L-84 -182 L-70 -220 L-34 -196 L4 -228 L30 -196 L74 -218 L84 -182 L134 -184 L118 -140 L158 -122 L124 -94 L148 -54 L104 -56 Z',
      color,
    ),
    front: front('spiky', color),
  }),
  topknot: color => ({
    back: form('M-18 -196 C-54 -246 -20 -266 6 -250 C44 -270 62 -236 24 -196 Z', color) + form(bowl, color),
    front: front('swept', color),
  }),
  // Has no fringe: the front is two patches at the temples, in one path with two closed loops, and
  // the brow stays bare.
  elder: color => ({
    back: form(
      'M-108 -90 C-124 -190 -92 -120 0 -128 C92 -120 126 -190 110 -90 C118 -54 106 -36 88 -34 L-88 -34 C-106 -36 -118 -54 -108 -90 Z',
      color,
    ),
    front: form(
      'M-104 -70 C-124 -92 -120 -132 -94 -140 C-90 -118 -90 -94 -88 -62 Z M104 -70 C124 -92 120 -132 96 -140 C94 -118 94 -94 92 -62 Z',
      color,
    ),
  }),
  // Both layers are empty, but the rear of a dish can still fill the back part.
  none: () => ({ back: '', front: '' }),
}
