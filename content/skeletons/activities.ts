/*
 * Builds two glowing, gold-tinted skeletons on request: a piggy bank with an idle and a livelier
 * animation, and a short trail of falling sparks. The recipe lists the keys of one table as its
 * paths and looks a path up in the same table, so a new entry is listed and buildable at once.
 */
import { at, disc, outwards, picture } from '../pictures/draw'
import { solidGlyph } from '../pictures/glyphs'
import { effect, rising, type Scene } from './effect'
import type { Keys } from './motion'
import type { Skeleton, SkeletonRecipe } from './recipe'

/**
 * One key at time 0 holds the value for the whole scene, so these bits neither fade in nor out.
 */
const always: Keys = [[0, 1]]

const bank = picture(300, 300, () => at(150, 150, solidGlyph('piggy-bank', 0, 0, 260, '#e58aa5')))

/** Rewards land 500 above the place that the page gives it: its slot is there. */
const FEET = 270

/** Breathes while it waits, and hops when something falls in. */
const pig = (seconds: number, squeeze: number, hop: number): Scene => ({
  seconds,
  bits: [
    {
      spark: bank,
      pivot: [0.5, 0],
      y: FEET,
      tracks: {
        opacity: always,
        scaleY: [
          [0, 0],
          [seconds * 0.5, squeeze],
          [seconds, 0],
        ],
        y: [
          [0, 0],
          [seconds * 0.5, hop],
          [seconds, 0],
        ],
      },
    },
    ...(hop
      ? rising('spark', 14, { width: 320, height: 300, seconds, size: 1, tint: 'gold' as const }).map(bit => ({
          ...bit,
          y: (bit.y ?? 0) + FEET,
        }))
      : []),
  ],
})

const glow = picture(120, 120, () =>
  disc(60, 60, 58, outwards([0.5, 0.5, 0.5], '#fff6cf 0 1', '#ffc83a 0.4 0.8', '#ffc83a 1 0')),
)

const made: Record<string, () => Skeleton> = {
  'activity/bank': () => effect('gold', { default: pig(2.4, 0.02, 0), default1: pig(0.9, 0.06, 46) }, 'bank'),
  'activity/trail': () =>
    effect(
      'gold',
      {
        default: {
          seconds: 0.5,
          bits: [
            { spark: glow, tracks: { opacity: always } },
            ...rising('spark', 10, { width: 110, height: 90, seconds: 0.5, size: 0.8, tint: 'gold', drop: true }),
          ],
        },
      },
      'trail',
    ),
}

/**
 * The own-property test keeps names inherited from Object, such as "toString", from being taken
 * for a recipe; they give null like other unknown paths.
 */
export const activitySkeletons: SkeletonRecipe = {
  paths: Object.keys(made),
  make: path => (Object.hasOwn(made, path) ? made[path]!() : null),
}
