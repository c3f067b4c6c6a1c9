/*
 * Holds one scene recipe per effect shape and combines it with each tint to serve the battle
 * effect skeletons by URL. A lookup table made at load turns a URL back into its shape and tint;
 * the recipe then runs the scene function and hands the result to the effect builder. Track values
 * are offsets from a bit's own place and size, and times are seconds within the scene. Scenes that
 * go on for a while end on the values they began with, so that they can repeat without a jump.
 */
import { type EffectShape, effectShapes, effectUrl, type Tint, tints } from '../looks'
import { dice } from '../pictures/draw'
import { type Bit, effect, flash, grow, rising, type Scene, spray } from './effect'
import type { SkeletonRecipe } from './recipe'

/** How high a fighter's middle is above its feet, where most effects have their origin. */
const chest = 90

/**
 * Brightness that swells and sinks once: steady(1.6, 0.55) goes from 0.55 to 1 at 0.8 and back to
 * 0.55. The equal ends hide the seam when the scene repeats.
 */
const steady = (seconds: number, low = 0.75): [number, number][] => [
  [0, low],
  [seconds / 2, 1],
  [seconds, low],
]

/** Flour, and water in the camp's colour: what each magic leaves behind. */
const crumbsOf: Partial<Record<Tint, string>> = {
  blue: 'drop',
  cyan: 'drop',
  green: 'leaf',
  red: 'flame',
  purple: 'swirl',
  gold: 'star',
  pink: 'heart',
}

/**
 * The Record type makes the compiler demand a scene for each shape, and the lookup in make relies
 * on that. Heights count upwards from the origin.
 */
const scenes: Record<EffectShape, (tint: Tint) => Scene> = {
  // Two rings follow each other 0.14 apart, and four wisps of steam start 0.08 apart, the last
  // fading out at 0.78, before the scene ends at 0.9. The glow of size 1.5 loses 1 in height,
  // which leaves a flat pool of 0.5.
  cast: tint => ({
    seconds: 0.9,
    bits: [
      { spark: 'ring', tracks: { scale: grow(0, 0.55, -0.8, 0), opacity: flash(0, 0.75) } },
      { spark: 'ring', tracks: { scale: grow(0.14, 0.8, -0.9, 0.2), opacity: flash(0.14, 0.85, 0.7) } },
      { spark: 'glow', y: 20, size: 1.5, tracks: { scaleY: [[0, -1]], opacity: flash(0, 0.8, 0.9) } },
      ...[-66, -22, 22, 66].map(
        (x, index): Bit => ({
          spark: 'steam',
          x,
          y: 24,
          tracks: {
            y: [
              [0.08 * index, 0],
              [0.5 + 0.08 * index, 84],
            ],
            scale: grow(0.08 * index, 0.6, -0.5, 0.1),
            opacity: flash(0.08 * index, 0.6 + 0.06 * index),
          },
        }),
      ),
      ...spray(crumbsOf[tint] ?? 'spark', 7, {
        y: 12,
        reach: 120,
        arc: [25, 155],
        seconds: 0.65,
        size: 0.6,
        from: 0.1,
      }),
    ],
  }),
  // Two cuts cross: the smaller one starts 0.07 later at an almost opposite angle, together with
  // the sparks.
  slash: () => ({
    seconds: 0.42,
    bits: [
      {
        spark: 'slash',
        y: chest,
        angle: 24,
        size: 0.9,
        tracks: {
          scaleX: grow(0, 0.16, -0.8, 0.08),
          angle: [
            [0, 24],
            [0.16, -6],
            [0.4, -10],
          ],
          opacity: flash(0, 0.34),
        },
      },
      {
        spark: 'slash',
        y: chest - 6,
        angle: -142,
        size: 0.6,
        tracks: { scaleX: grow(0.07, 0.22, -0.6, 0.1), opacity: flash(0.07, 0.38, 0.8) },
      },
      ...spray('spark', 6, { y: chest, reach: 84, from: 0.07, seconds: 0.32, size: 0.55 }),
    ],
  }),
  // Two sides times two steps give four puffs of dust. They shoot out and then slow down: the
  // outer right one starts at 30, moves 96 by 0.25 and just 28 more by 0.7.
  smash: () => ({
    seconds: 0.75,
    bits: [
      { spark: 'ring', y: 4, tracks: { scale: grow(0.02, 0.4, -0.7, 0.5), opacity: flash(0.02, 0.55) } },
      {
        spark: 'impact',
        y: 64,
        size: 1,
        tracks: {
          scale: grow(0, 0.16, -0.8, 0.1),
          angle: [
            [0, -14],
            [0.3, 8],
          ],
          opacity: flash(0, 0.3),
        },
      },
      ...[-1, 1].flatMap((side): Bit[] =>
        [0, 1].map(step => ({
          spark: 'puff',
          x: side * 30,
          y: 14 + step * 6,
          size: 0.8 - step * 0.15,
          tracks: {
            x: [
              [0.03, 0],
              [0.25, side * (62 + step * 34)],
              [0.7, side * (84 + step * 40)],
            ],
            y: [
              [0.03, 0],
              [0.7, 20 + step * 26],
            ],
            scale: grow(0.03, 0.5, -0.6, 0.1),
            opacity: flash(0.03, 0.7),
          },
        })),
      ),
      ...spray('crumb', 10, { y: 16, reach: 130, arc: [18, 162], fall: 120, seconds: 0.66, size: 0.75 }),
    ],
  }),
  // The crown's pivot is at its bottom edge, so it grows out of the ground. Its height starts at
  // 0.72 - 0.7 = 0.02, overshoots to 0.92 at 0.16, settles at 0.76 and sinks to 0.12 by 0.5, while
  // it fades.
  splash: tint => ({
    seconds: 0.72,
    bits: [
      {
        spark: 'crown',
        y: 6,
        pivot: [0.5, 0],
        size: 0.72,
        tracks: {
          scaleY: [
            [0, -0.7],
            [0.16, 0.2],
            [0.3, 0.04],
            [0.5, -0.6],
          ],
          scaleX: grow(0, 0.3, -0.4, 0.12),
          opacity: flash(0, 0.52),
        },
      },
      {
        spark: 'ring',
        y: 2,
        size: 0.9,
        tracks: { scale: grow(0.08, 0.6, -0.5, 0.35), opacity: flash(0.08, 0.65, 0.8) },
      },
      ...spray('drop', 11, { y: 40, reach: 140, arc: [22, 158], fall: 130, seconds: 0.66, size: 0.62, tint }),
      {
        spark: 'steam',
        x: 14,
        y: 96,
        size: 0.8,
        tracks: {
          y: [
            [0.2, 0],
            [0.7, 50],
          ],
          opacity: flash(0.2, 0.7, 0.8),
        },
      },
    ],
  }),
  // Glow, impact and wave share the chest height as their centre, so a change of one height must
  // be made to all. A tint without a crumb of its own, such as brown, throws plain sparks.
  burst: tint => ({
    seconds: 0.66,
    bits: [
      { spark: 'glow', y: chest, size: 1.7, tracks: { scale: grow(0, 0.25, -1, 0.2), opacity: flash(0, 0.4) } },
      {
        spark: 'impact',
        y: chest,
        size: 0.95,
        tracks: {
          scale: grow(0, 0.18, -0.7, 0.15),
          angle: [
            [0, 20],
            [0.3, 0],
          ],
          opacity: flash(0, 0.3),
        },
      },
      {
        spark: 'wave',
        y: chest,
        size: 0.9,
        tracks: { scale: grow(0.05, 0.45, -0.6, 0.45), opacity: flash(0.05, 0.48) },
      },
      ...spray('crumb', 9, { y: chest, reach: 130, fall: 60, seconds: 0.6, size: 0.75 }),
      ...spray(crumbsOf[tint] ?? 'spark', 6, { y: chest, reach: 100, seconds: 0.5, size: 0.6, seed: 'more' }),
    ],
  }),
  // Falling food, each piece paired with the mark it makes on landing.
  rain: tint => {
    // The dice are seeded with the tint, so each colour has its own pattern that stays the same
    // between builds. The rolls are taken in sequence, four per piece; one more or one fewer
    // shifts all that come after it.
    const roll = dice(`rain${tint}`)
    return {
      seconds: 1.5,
      bits: Array.from({ length: 22 }, (_, index): Bit[] => {
        // Pieces start 0.042 apart plus up to 0.05 of chance, so neighbours may swap order. The
        // last one, index 21, starts between 0.882 and 0.932.
        const begin = index * 0.042 + roll() * 0.05
        // Shared by the piece and its mark: the piece vanishes just after this moment, and the
        // mark starts at it.
        const land = begin + 0.32
        const x = (roll() - 0.5) * 640
        // Landing heights lie within 190 of -40, from -230 to 150, which spreads the hits over the
        // depth of the field.
        const ground = -40 + (roll() - 0.5) * 380
        // Of the 22 pieces, 8 take the tint's own crumb (index 0, 3, up to 21) and 14 are food.
        const thing = index % 3 === 0 ? (crumbsOf[tint] ?? 'crumb') : 'food'
        // x and ground are the landing point. The tracks begin 620 above and 110 to the left of it
        // and end at 0, so the mark needs no offset to sit under the piece.
        return [
          {
            spark: thing,
            x,
            y: ground,
            size: 0.8 + roll() * 0.4,
            tracks: {
              y: [
                [begin, 620],
                [land, 0],
              ],
              x: [
                [begin, -110],
                [land, 0],
              ],
              angle: [
                [begin, 200],
                [land, 0],
              ],
              opacity: [
                [begin, 0],
                [begin + 0.06, 1],
                [land, 1],
                [land + 0.03, 0],
              ],
            },
          },
          {
            spark: index % 2 ? 'impact' : 'puff',
            x,
            y: ground,
            size: 0.6,
            tracks: { scale: grow(land, land + 0.2, -0.45, 0.1), opacity: flash(land, land + 0.28) },
          },
        ]
      }).flat(),
    }
  },
  // The beam stands on its bottom edge and widens from the feet. Pluses and hearts alternate by
  // index and leave 0.07 apart; the last goes from 0.35 to 0.91, within the scene's one second.
  heal: () => ({
    seconds: 1,
    bits: [
      {
        spark: 'beam',
        y: 0,
        pivot: [0.5, 0],
        size: 0.7,
        tracks: {
          scaleX: [
            [0, 0.1],
            [0.3, 1.3],
            [0.9, 0.4],
          ],
          opacity: flash(0, 0.95, 0.5),
        },
      },
      { spark: 'ring', y: 2, size: 0.7, tracks: { scale: grow(0, 0.5, -0.5, 0.05), opacity: flash(0, 0.8, 0.9) } },
      ...[-46, -16, 20, 48, 0, -34].map(
        (x, index): Bit => ({
          spark: index % 2 ? 'heart' : 'plus',
          x,
          y: 16 + (index % 3) * 16,
          size: 0.62,
          tracks: {
            y: [
              [0.07 * index, 0],
              [0.56 + 0.07 * index, 118],
            ],
            scale: grow(0.07 * index, 0.4, -0.5, 0.05),
            opacity: flash(0.07 * index, 0.56 + 0.07 * index),
          },
        }),
      ),
      ...spray('spark', 7, { y: chest, reach: 80, from: 0.25, seconds: 0.65, size: 0.5, tint: 'gold' }),
    ],
  }),
  // No bit sets a height, so this plays around the effect's own origin and not around the chest.
  hit: () => ({
    seconds: 0.36,
    bits: [
      {
        spark: 'impact',
        size: 0.62,
        tracks: {
          scale: grow(0, 0.14, -0.5, 0.1),
          angle: [
            [0, -24],
            [0.3, 4],
          ],
          opacity: flash(0, 0.26),
        },
      },
      { spark: 'wave', size: 0.5, tracks: { scale: grow(0.04, 0.3, -0.35, 0.25), opacity: flash(0.04, 0.34, 0.8) } },
      ...spray('star', 5, { reach: 78, fall: 22, seconds: 0.34, size: 0.5 }),
    ],
  }),
  // Each row is x, y and size. The cloud starts drawn together at 0.4 of x and then spreads: 44
  // begins at 17.6 and ends at 17.6 + 52.8 = 70.4. Later rows fade a little later, the last at
  // 0.69 of 0.7.
  puff: () => ({
    seconds: 0.7,
    bits: [
      [-44, 12, 0.8],
      [44, 14, 0.8],
      [0, 40, 1.05],
      [-24, 68, 0.7],
      [30, 72, 0.65],
      [0, 10, 0.9],
    ].map(
      ([x, y, size], index): Bit => ({
        spark: 'puff',
        x: x! * 0.4,
        y: y!,
        size,
        tracks: {
          x: [
            [0, 0],
            [0.25, x! * 0.9],
            [0.7, x! * 1.2],
          ],
          y: [
            [0, 0],
            [0.7, 20 + index * 3],
          ],
          scale: [
            [0, -0.6],
            [0.18, 0.1],
            [0.7, -0.15],
          ],
          opacity: flash(0, 0.6 + index * 0.018),
        },
      }),
    ),
  }),
  // The pivot right of the middle keeps the head still while the tail stretches to the left, where
  // the sparks trail off too. They leave 0.12 apart, and the last is gone at 0.39, before the 0.4
  // loop ends.
  orb: () => ({
    seconds: 0.4,
    bits: [
      {
        spark: 'orb',
        pivot: [0.74, 0.5],
        tracks: {
          scaleX: [
            [0, 0],
            [0.2, 0.14],
            [0.4, 0],
          ],
          opacity: [[0, 1]],
        },
      },
      ...[0, 1, 2].map(
        (index): Bit => ({
          spark: 'spark',
          x: -26,
          size: 0.42,
          y: (index - 1) * 14,
          tracks: {
            x: [
              [0.12 * index, 0],
              [0.12 * index + 0.15, -66],
            ],
            opacity: [
              [0, 0],
              [0.12 * index, 1],
              [0.12 * index + 0.15, 0],
            ],
          },
        }),
      ),
    ],
  }),
  // Stays fully visible and trembles by 2 up and down, returning to 0 at the end so that repeats
  // join.
  bolt: () => ({
    seconds: 0.3,
    bits: [
      {
        spark: 'bolt',
        pivot: [0.85, 0.5],
        tracks: {
          y: [
            [0, 0],
            [0.08, 2],
            [0.22, -2],
            [0.3, 0],
          ],
          opacity: [[0, 1]],
        },
      },
    ],
  }),
  // Ring, glow and sparks share the same 1.6 seconds; a different length for one of them would
  // show as a jump at the seam.
  aura: () => ({
    seconds: 1.6,
    bits: [
      {
        spark: 'ring',
        y: 2,
        size: 0.62,
        tracks: {
          scale: [
            [0, 0],
            [0.8, 0.05],
            [1.6, 0],
          ],
          opacity: steady(1.6, 0.55),
        },
      },
      { spark: 'glow', y: 14, size: 1, tracks: { scaleY: [[0, -0.45]], opacity: steady(1.6, 0.5) } },
      ...rising('spark', 6, { width: 118, height: 96, seconds: 1.6, size: 0.45 }),
    ],
  }),
  // Four bits circle the fighter a quarter turn apart.
  swirl: () => ({
    seconds: 1.5,
    bits: [0, 1, 2, 3].map((index): Bit => {
      // Part 8 is one full turn after part 0, so the loop closes.
      const turn = (part: number) => (part / 8 + index / 4) * Math.PI * 2
      // Eight steps need nine keys, both ends included. The circle is squashed to 44 by 12 to look
      // like a ring seen from the side. Low means near: at the bottom a bit is 0.14 larger and at
      // opacity 1, at the top 0.14 smaller and at 0.6.
      const steps = Array.from({ length: 9 }, (_, part) => part)
      return {
        spark: index % 2 ? 'star' : 'swirl',
        size: 0.6,
        tracks: {
          x: steps.map(part => [(part / 8) * 1.5, Math.cos(turn(part)) * 44]),
          y: steps.map(part => [(part / 8) * 1.5, Math.sin(turn(part)) * 12]),
          scale: steps.map(part => [(part / 8) * 1.5, -Math.sin(turn(part)) * 0.14]),
          opacity: steps.map(part => [(part / 8) * 1.5, 0.8 - Math.sin(turn(part)) * 0.2]),
        },
      }
    }),
  }),
  // Width and height change in opposite directions, so the dome seems to wobble without growing.
  // The glint shows once per round, brightest at 0.9, and is dark at both ends of the loop.
  shell: () => ({
    seconds: 1.8,
    bits: [
      {
        spark: 'dome',
        y: -8,
        pivot: [0.5, 0],
        size: 0.86,
        tracks: {
          scaleX: [
            [0, 0],
            [0.9, 0.025],
            [1.8, 0],
          ],
          scaleY: [
            [0, 0],
            [0.9, -0.02],
            [1.8, 0],
          ],
          opacity: steady(1.8, 0.75),
        },
      },
      {
        spark: 'spark',
        x: -42,
        y: 150,
        size: 0.6,
        tracks: {
          opacity: [
            [0, 0],
            [0.7, 0],
            [0.9, 1],
            [1.15, 0],
            [1.8, 0],
          ],
          angle: [
            [0.7, 0],
            [1.15, 60],
          ],
        },
      },
    ],
  }),
  // Red gives small flames that rise; other tints give larger drops that fall.
  drip: tint => ({
    seconds: 1.5,
    bits: rising(tint === 'red' ? 'flame' : 'drop', 5, {
      width: 84,
      height: 96,
      y: 130,
      seconds: 1.5,
      size: tint === 'red' ? 0.3 : 0.46,
      drop: tint !== 'red',
    }),
  }),
}

/**
 * Each shape is paired with each tint under its URL. The URLs must differ, as a later pair would
 * replace an earlier one in the Map. Object.keys yields plain strings, hence the casts.
 */
const paths = new Map(
  (Object.keys(effectShapes) as EffectShape[]).flatMap(shape =>
    (Object.keys(tints) as Tint[]).map(tint => [effectUrl(shape, tint), { shape, tint }] as const),
  ),
)

export const battleEffects: SkeletonRecipe = {
  paths: [...paths.keys()],
  // Builds a fresh scene per call; a path that is not in the table gives null.
  make(path) {
    const found = paths.get(path)
    return found ? effect(found.tint, { default: scenes[found.shape](found.tint) }) : null
  },
}
