/*
 * Holds what the scenes of the pot share: its heights, the fire, the suns, a white disc and a
 * shaking motion, along with the scene in which it waits. The bits are plain data for `effect`,
 * with y counted upwards from the ground. The waiting scene repeats after 3 seconds, and its
 * tracks end on the values they began with.
 */
import { tints } from '../looks'
import { disc, group, lighter, outwards, picture, shape } from '../pictures/draw'
import { embers, potBody, potLid, potMouth } from '../pictures/summon'
import { type Bit, rising, type Scene } from './effect'
import type { Keys } from './motion'

/**
 * A single key holds for the whole scene, whatever its length.
 */
export const always: Keys = [[0, 1]]

/** The pot stands that high above the embers; its mouth above the ground. */
export const FOOT = 54

/**
 * 412 + 54 = 466 above the ground, so raising FOOT lifts the mouth along with the pot.
 */
export const MOUTH = 412 + FOOT

/**
 * Eighteen wedges, 20 degrees apart, under a soft disc. Even ones reach the edge, odd ones are
 * narrower and stop at 80 percent: for size 1000 they are 110 and 60 wide at the outer end.
 */
const sun = (size: number, color: string) =>
  picture(size, size, () => {
    const half = size / 2
    return (
      Array.from({ length: 18 }, (_, index) =>
        group(
          { transform: `rotate(${index * 20} ${half} ${half})` },
          shape(
            `M${half} ${half}L${half - size * (index % 2 ? 0.03 : 0.055)} ${index % 2 ? half * 0.2 : 0}H${half + size * (index % 2 ? 0.03 : 0.055)}Z`,
            outwards([0.5, 1, 1], `${lighter(color, 0.35)} 0 0.95`, `${color} 0.55 0.75`, `${color} 0.95 0`),
          ),
        ),
      ).join('') +
      disc(
        half,
        half,
        half * 0.55,
        outwards([0.5, 0.5, 0.5], `${lighter(color, 0.75)} 0 0.95`, `${color} 0.5 0.6`, `${color} 1 0`),
      )
    )
  })

/**
 * Made once and shared, because `effect` recognises a picture by its object and would store a
 * second copy under another path.
 */
export const suns = Object.fromEntries(
  (['blue', 'purple', 'gold'] as const).map(tint => [tint, sun(1000, tints[tint])]),
) as Record<'blue' | 'purple' | 'gold', ReturnType<typeof sun>>

/**
 * Solid up to 70 percent of the radius, then fading, so that it has no hard edge as it grows.
 */
export const white = picture(256, 256, () =>
  disc(128, 128, 128, outwards([0.5, 0.5, 0.5], '#ffffff', '#ffffff 0.7 1', '#ffffff 1 0')),
)

/** Restless between two moments, and more so towards the end. */
export function shaking(from: number, to: number, strength: number, pace = 0.055): Keys {
  // Swings from side to side, from about a quarter of `strength` up to nearly all of it. For 0 to
  // 1 with strength 9, the first keys are 9 * (0.25 + 0.75 * 0.055) = 2.6 and then -3.0.
  const keys: Keys = [[from, 0]]
  for (let time = from + pace, way = 1; time < to; time += pace, way = -way)
    keys.push([time, way * strength * (0.25 + (0.75 * (time - from)) / (to - from))])
  // It comes to rest on 0 at `to`, so later keys can be appended and a loop can close.
  return [...keys, [to, 0]]
}

/**
 * Neighbouring flames move in opposite beats, and the outer ones are smaller: 1.5 - 215 / 700 =
 * 1.19 against 1.44 in the middle.
 */
export const fire = (seconds: number): Bit[] => [
  { spark: embers, y: -8, tracks: { opacity: always } },
  ...[-215, -130, -45, 45, 130, 215].map((x, index): Bit => {
    // Six beats need seven keys. The number of beats must stay even, or the last key would differ
    // from the first and the loop would jump.
    const beat = seconds / 6
    return {
      spark: 'flame',
      tint: index % 2 ? 'gold' : 'orange',
      x,
      y: 12,
      size: 1.5 - Math.abs(x) / 700,
      pivot: [0.5, 0.1],
      tracks: {
        opacity: [[0, 0.95]],
        scaleY: Array.from({ length: 7 }, (_, step): [number, number] => [
          step * beat,
          (step + index) % 2 ? 0.22 : -0.08,
        ]),
        scaleX: Array.from({ length: 7 }, (_, step): [number, number] => [
          step * beat,
          (step + index) % 2 ? -0.06 : 0.06,
        ]),
      },
    }
  }),
]

/** Waits with its lid ajar. */
export const simmer = (): Scene => ({
  seconds: 3,
  bits: [
    ...fire(3),
    { spark: potMouth, y: MOUTH + 6, tracks: { opacity: always } },
    {
      spark: 'glow',
      tint: 'orange',
      y: MOUTH + 20,
      size: 3.4,
      tracks: {
        scaleY: [[0, -2.4]],
        opacity: [
          [0, 0.5],
          [1.5, 0.85],
          [3, 0.5],
        ],
      },
    },
    ...rising('steam', 7, { width: 360, height: 260, y: MOUTH + 40, seconds: 3, size: 1.5, tint: 'cream' }),
    {
      spark: potBody,
      pivot: [0.5, 0],
      y: FOOT,
      tracks: {
        opacity: always,
        scaleY: [
          [0, 0],
          [1.5, 0.015],
          [3, 0],
        ],
      },
    },
    {
      spark: potLid,
      pivot: [0.12, 0.25],
      x: -236,
      y: MOUTH + 6,
      angle: 13,
      tracks: {
        opacity: always,
        angle: [
          [0, 0],
          [0.7, 2.5],
          [1.3, 0],
          [2.2, 3],
          [3, 0],
        ],
      },
    },
    ...rising('spark', 7, { width: 460, height: 460, y: MOUTH, seconds: 3, size: 0.6, tint: 'gold' }),
  ],
})
