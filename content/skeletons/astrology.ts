/*
 * Describes three star effects as timed bits, each behind a function that builds its skeleton when
 * called. The sky has a calm and a crowded animation made by one helper, which spreads the stars'
 * starts and places by arithmetic on their index. The other two layer glows, waves and sprays
 * whose start times overlap, so one motion leads into the next.
 */
import { type Bit, effect, flash, grow, type Scene, spray } from './effect'
import type { Skeleton } from './recipe'
import { suns } from './stove'

/** Stars that fall past the window; more of them while something is drawn. */
const shooting = (seconds: number, count: number): Scene => ({
  seconds,
  bits: Array.from({ length: count }, (_, index): Bit => {
    // Starts are spread over the first three quarters of the scene: 3 stars in 7 seconds begin at
    // 0, 1.75 and 3.5, and each flies for 0.9.
    const from = (index / count) * seconds * 0.75
    // The remainders scatter the stars without chance, so a rebuild gives the same sky: index 0
    // starts at (380, 760), index 1 at (49, 587). The angle of -145 matches the flight of 520 left
    // and 360 down.
    const [x, y] = [380 - ((index * 331) % 900), 760 - ((index * 173) % 500)]
    return {
      spark: 'orb',
      tint: index % 3 ? 'gold' : 'cream',
      angle: -145,
      size: 0.7 + (index % 3) * 0.2,
      x,
      y,
      tracks: {
        x: [
          [from, 0],
          [from + 0.9, -520],
        ],
        y: [
          [from, 0],
          [from + 0.9, -360],
        ],
        opacity: flash(from, from + 0.9),
      },
    }
  }),
})

export const astrologyEffects: Record<string, () => Skeleton> = {
  'ui/astrology/sky': () => effect('gold', { default: shooting(7, 3), default1: shooting(1.6, 12) }),
  /** A new deal: everything is drawn into the middle and comes out again. */
  'ui/astrology/shuaxin': () =>
    effect('purple', {
      default: {
        seconds: 1,
        bits: [
          {
            spark: 'glow',
            tint: 'gold',
            size: 3,
            tracks: {
              scale: [
                [0, -2],
                [0.45, 3],
                [1, -1],
              ],
              opacity: flash(0, 1),
            },
          },
          { spark: 'wave', tracks: { scale: grow(0.4, 1, -0.9, 4), opacity: flash(0.4, 1) } },
          ...spray('star', 18, { reach: 460, from: 0.42, seconds: 0.55, size: 1 }),
        ],
      },
    }),
  'ui/astrology/choujiang': () =>
    effect(
      'gold',
      {
        default: {
          seconds: 1.5,
          bits: [
            {
              spark: suns.gold,
              tracks: {
                scale: grow(0.2, 1.1, -0.9, 0.3),
                angle: [
                  [0, 0],
                  [1.5, 80],
                ],
                opacity: flash(0.2, 1.5),
              },
            },
            ...[0, 0.25, 0.5].map(
              (from): Bit => ({
                spark: 'wave',
                tracks: { scale: grow(from, from + 0.8, -0.9, 3.5), opacity: flash(from, from + 0.8) },
              }),
            ),
            ...spray('star', 24, { reach: 520, from: 0.5, seconds: 0.9, size: 1.2, fall: 80 }),
            ...spray('spark', 24, { reach: 480, from: 0.3, seconds: 1, size: 1.2 }),
          ],
        },
      },
      'draw',
    ),
}
