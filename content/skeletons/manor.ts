/*
 * Offers the effect of the melting pot in two animations: a loop of 2.4 seconds whose glow ends as
 * it began, and a burst of 0.7 seconds.
 */
import { effect, flash, grow, rising, spray } from './effect'
import type { Skeleton } from './recipe'

/**
 * In the burst two waves, 0.2 s apart, close in from 1 + 1.8 = 2.8 to 0.4 times their size, and
 * the stars fly out from 0.25 s on, while the second wave is still closing.
 */
export const manorEffects: Record<string, () => Skeleton> = {
  /** The institute's melting pot: it glows, and boils over when badges are merged. */
  'ui/manor/forge': () =>
    effect('orange', {
      default: {
        seconds: 2.4,
        bits: [
          {
            spark: 'glow',
            size: 2.6,
            tracks: {
              opacity: [
                [0, 0.5],
                [1.2, 0.9],
                [2.4, 0.5],
              ],
            },
          },
          ...rising('spark', 9, { width: 220, height: 190, seconds: 2.4, size: 0.7, y: -60 }),
        ],
      },
      default1: {
        seconds: 0.7,
        bits: [
          { spark: 'glow', tint: 'gold', tracks: { scale: grow(0, 0.6, 1, 4), opacity: flash(0, 0.7) } },
          ...[0, 0.2].map(from => ({
            spark: 'wave',
            tracks: { scale: grow(from, from + 0.45, 1.8, -0.6), opacity: flash(from, from + 0.45) },
          })),
          ...spray('star', 16, { reach: 260, from: 0.25, seconds: 0.42, size: 0.8, tint: 'gold' }),
        ],
      },
    }),
}
