/*
 * Builds the effects shown with hero crests: a looping light in six camp colours and two bursts of
 * 0.9 seconds. A path maps to a function that turns scenes into a skeleton through `effect`; the
 * recipe at the end looks the path up and calls it, so listing the paths draws nothing.
 */
import { campTints } from '../looks'
import { effect, flash, grow, rising, type Scene, spray } from './effect'
import type { Skeleton, SkeletonRecipe } from './recipe'

/** Light behind a crest in its camp's colour, one animation a camp. */
const shine = (camp: number): Scene => {
  // The glow ends on the values it began with, so the loop has no jump. Of the 12 sparks, those
  // that begin after 1.35 s outlive the 3 s and come as two bits.
  const tint = campTints[camp]
  const seconds = 3
  return {
    seconds,
    bits: [
      {
        spark: 'glow',
        tint,
        size: 4.4,
        tracks: {
          scale: [
            [0, 0],
            [1.5, 0.5],
            [3, 0],
          ],
          opacity: [
            [0, 0.6],
            [1.5, 0.95],
            [3, 0.6],
          ],
        },
      },
      ...rising('spark', 12, { width: 360, height: 380, y: -200, seconds, size: 0.8, tint }),
    ],
  }
}

const made: Record<string, () => Skeleton> = {
  'ui/hero/crest/zhuhui': () =>
    effect('gold', Object.fromEntries([1, 2, 3, 4, 5, 6].map(camp => [`default${camp}`, shine(camp)]))),
  'ui/hero/crest/baokai': () =>
    effect('gold', {
      default: {
        seconds: 0.9,
        bits: [
          { spark: 'wave', size: 3, tracks: { scale: grow(0, 0.7, -2.6, 0.6), opacity: flash(0, 0.8) } },
          ...spray('star', 16, { reach: 320, fall: 60, seconds: 0.85, size: 0.9 }),
          ...spray('spark', 16, { reach: 280, seconds: 0.75, size: 0.9 }),
        ],
      },
    }),
  'ui/hero/crest/shengjilizi': () =>
    effect('orange', {
      default: { seconds: 0.9, bits: spray('spark', 24, { reach: 420, arc: [30, 150], seconds: 0.85, size: 0.9 }) },
    }),
}

/** What moves in the window of crests. */
export const crestEffects: SkeletonRecipe = {
  paths: Object.keys(made),
  // `hasOwn` keeps inherited names such as `toString` from passing as a path.
  make: path => (Object.hasOwn(made, path) ? made[path]!() : null),
}
