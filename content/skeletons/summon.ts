/*
 * Puts together the effect skeletons shown around summoning: card wipes, rising sparks, a brazier,
 * swaying camp lanterns and the burst of a hero's arrival. A table maps each path to a function,
 * so a skeleton is built only when make is called with that path. Small scene builders supply bits
 * and a length in seconds, and effect turns the named scenes into a skeleton. In the tracks, x, y
 * and scale are offsets added to the bit's own place and size, while opacity is the value itself.
 * A loop adds the lantern paths and has to run before the list of paths is taken.
 */
import { campLantern, embers } from '../pictures/summon'
import { astrologyEffects } from './astrology'
import { type Bit, effect, flash, grow, rising, type Scene, spray } from './effect'
import { boiling, boilingOver } from './film'
import { manorEffects } from './manor'
import type { Skeleton, SkeletonRecipe } from './recipe'
import { always, fire, simmer, suns, white } from './stove'

/** Light that wipes over a card of 236 by 360. */
const wipe = (): Scene => ({
  seconds: 0.9,
  bits: [
    {
      spark: 'glow',
      size: 3.4,
      tracks: { scaleX: [[0, -1.2]], opacity: flash(0, 0.8, 0.9), scaleY: grow(0, 0.4, -2, 0.6) },
    },
    {
      spark: 'shine',
      size: 1.6,
      x: -190,
      tracks: {
        x: [
          [0.05, 0],
          [0.6, 380],
        ],
        opacity: flash(0.05, 0.62, 0.9),
      },
    },
    ...spray('star', 9, { reach: 210, seconds: 0.8, size: 0.7, from: 0.1 }),
    ...spray('spark', 10, { reach: 180, seconds: 0.6, size: 0.8, from: 0.06 }),
  ],
})

/**
 * The 2.4 seconds must stay equal to the length of the scene that holds these bits, which is
 * written separately in the table under 'zise'; change both together. The tint given here sits on
 * the bits themselves, beside the one given to effect.
 */
const purpleRise = () =>
  rising('spark', 9, { width: 190, height: 300, y: -160, seconds: 2.4, size: 0.6, tint: 'purple' })

/** A small fire on the ground. */
const brazier = (): Scene => ({
  seconds: 1.2,
  bits: [
    { spark: 'glow', size: 2.6, tracks: { scaleY: [[0, -1.2]], opacity: [[0, 0.7]] } },
    { spark: embers, size: 0.42, y: -6, tracks: { opacity: always } },
    ...fire(1.2)
      .slice(2, 5)
      .map(bit => ({ ...bit, x: (bit.x ?? 0) * 0.45, y: 4, size: 0.9 })),
    ...rising('spark', 5, { width: 90, height: 190, y: 40, seconds: 1.2, size: 0.5, tint: 'gold' }),
  ],
})

/**
 * Rocks a picture about the middle of its top edge (pivot y of 1), as if it hung there. Angle and
 * height end on the values they began with, so the scene repeats without a jump. With a lift the
 * picture also bounces twice per swing: for 0.8 seconds, swing 11 and lift 14 it leans to -11, 11
 * and -11 at 0, 0.4 and 0.8, and is 14 higher at 0.2 and 0.6. A lift of 0 leaves one resting key
 * for y.
 */
const swaying = (art: Bit['spark'], seconds: number, swing: number, lift = 0): Scene => ({
  seconds,
  bits: [
    {
      spark: art,
      pivot: [0.5, 1],
      tracks: {
        opacity: always,
        angle: [
          [0, -swing],
          [seconds / 2, swing],
          [seconds, -swing],
        ],
        y: lift
          ? [
              [0, 0],
              [seconds / 4, lift],
              [seconds / 2, 0],
              [(seconds * 3) / 4, lift],
              [seconds, 0],
            ]
          : [[0, 0]],
      },
    },
  ],
})

/**
 * Entries written here come after the two spreads, so a path that also occurs in one of them is
 * replaced by the one below. The scene names (default, default1, blue, bomb, zise) become the
 * animation names, so renaming one changes what a player has to ask for. Wherever a scene gives
 * its own seconds, its rising bits are given the same number and have to follow it.
 */
const made: Record<string, () => Skeleton> = {
  ...astrologyEffects,
  ...manorEffects,
  'ui/heroCall/stove': () =>
    effect('gold', { default: simmer(), blue: boiling(1), purple: boiling(2), gold: boiling(3) }, 'stove'),
  /** The same pot for the camps: it boils while they come. */
  'ui/heroCall/cauldron': () => effect('gold', { default: simmer(), default1: boilingOver() }, 'cauldron'),
  'ui/heroCall/saoguang': () => effect('gold', { default: wipe() }),
  'ui/heroCall/double': () =>
    effect('pink', {
      default: {
        seconds: 0.9,
        bits: [-70, 70].flatMap(x => [
          {
            spark: 'wave',
            x,
            size: 0.9,
            tracks: { scale: grow(0, 0.6, -0.85, 0.4), opacity: flash(0, 0.7) },
          } satisfies Bit,
          ...spray('heart', 7, { x, reach: 150, seconds: 0.85, fall: 50, size: 0.8, seed: `${x}` }),
        ]),
      },
    }),
  'ui/heroCall/lizi': () => effect('purple', { zise: { seconds: 2.4, bits: purpleRise() } }),
  'ui/heroCall/lizi_xin': () =>
    effect('gold', {
      default: {
        seconds: 2.4,
        bits: [
          ...rising('star', 6, { width: 200, height: 300, y: -160, seconds: 2.4, size: 0.55 }),
          ...rising('spark', 8, { width: 210, height: 320, y: -170, seconds: 2.4, size: 0.7 }),
        ],
      },
    }),
  /** Behind a card that holds something great. */
  'ui/heroCall/halo': () =>
    effect(
      'gold',
      {
        default: {
          seconds: 4,
          bits: [
            {
              spark: suns.gold,
              size: 0.78,
              tracks: {
                opacity: always,
                angle: [
                  [0, 0],
                  [4, -40],
                ],
              },
            },
            ...rising('spark', 10, { width: 380, height: 420, y: -230, seconds: 4, size: 0.9 }),
          ],
        },
      },
      'halo',
    ),
  /** A hero bursts in. */
  'ui/heroCall/qianzou': () =>
    effect(
      'gold',
      {
        bomb: {
          seconds: 1.1,
          bits: [
            {
              spark: white,
              tracks: {
                scale: [
                  [0, 20],
                  [0.34, 20],
                  [0.62, 22],
                ],
                opacity: [
                  [0, 1],
                  [0.12, 1],
                  [0.62, 0],
                ],
              },
            },
            {
              spark: suns.gold,
              tracks: {
                scale: grow(0.1, 0.9, -0.8, 1.6),
                angle: [
                  [0, 0],
                  [1.1, 60],
                ],
                opacity: flash(0.05, 1.1),
              },
            },
            ...[0, 0.12].map(
              (from): Bit => ({
                spark: 'wave',
                tracks: { scale: grow(from, from + 0.7, -0.9, 6), opacity: flash(from, from + 0.75) },
              }),
            ),
            ...spray('star', 26, { reach: 720, seconds: 1, size: 1.5, fall: 120 }),
            ...spray('crumb', 20, { reach: 620, seconds: 1.05, size: 1.3, fall: 420, tint: 'red' }),
            ...spray('spark', 30, { reach: 640, seconds: 0.9, size: 1.4 }),
          ],
        },
      },
      'burst',
    ),
  'ui/heroCall/light': () =>
    effect('gold', {
      default: {
        seconds: 3,
        bits: [
          {
            spark: 'beam',
            size: 2.4,
            pivot: [0.5, 0],
            tracks: {
              scaleX: grow(0, 0.8, -2, 0.4),
              opacity: [
                [0, 0],
                [0.3, 0.85],
                [2.6, 0.85],
                [3, 0],
              ],
            },
          },
          ...rising('star', 10, { width: 170, height: 640, seconds: 3, size: 0.9 }),
        ],
      },
    }),
  'ui/heroCall/ball': () => effect('orange', { default: brazier() }, 'brazier'),
}

// Adds eight paths, four camps each unlit and lit, such as 'ui/heroCall/tag3' and
// 'ui/heroCall/tag3_on'.
for (const camp of [1, 2, 3, 4]) {
  for (const lit of [false, true]) {
    // Both scenes share one lantern picture, drawn when the function runs. The calm sway takes
    // 3.2, 3.4, 3.6 and 3.8 seconds for camps 1 to 4, so lanterns side by side drift out of step;
    // default1 is the quick, bouncing shake. The last argument differs for each camp and state,
    // for example tag2true, since each has a picture of its own.
    made[`ui/heroCall/tag${camp}${lit ? '_on' : ''}`] = () => {
      const art = campLantern(camp, lit)
      return effect(
        'gold',
        { default: swaying(art, 3 + camp * 0.2, 3), default1: swaying(art, 0.8, 11, 14) },
        `tag${camp}${lit}`,
      )
    }
  }
}

/**
 * The keys are read once, here, so an entry added to the table after this point could be made but
 * would be absent from paths.
 */
export const summonEffects: SkeletonRecipe = {
  paths: Object.keys(made),
  // Asking for an own key keeps inherited names such as 'toString' from being called as recipes.
  // An unknown path gives null, and a known one runs its function anew on each call.
  make: path => (Object.hasOwn(made, path) ? made[path]!() : null),
}
