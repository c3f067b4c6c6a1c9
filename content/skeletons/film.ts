/*
 * Stages the summoning as scenes for `effect`: a film of 3.6 seconds that ends in white, and a
 * loop of one second. In the film, letters fly into the pot, the lid falls, up to three lights
 * follow one another, and the lid is blown off. The moments at the top tie the tracks together, so
 * moving one shifts what is timed by it in several bits. The pot, fire and suns come from the
 * stove, whose heights place everything here.
 */
import { letter, potBody, potLid, potMouth } from '../pictures/summon'
import { type Bit, grow, type Scene, spray } from './effect'
import type { Keys } from './motion'
import { always, FOOT, fire, MOUTH, shaking, simmer, suns, white } from './stove'

/** When the lid falls shut, when the light grows purple and golden, and when the lid flies off. */
const [SHUT, SECOND, THIRD, BURST, END] = [1.0, 1.9, 2.6, 3.2, 3.6]

/** An invitation that flies into the pot. */
function flying(index: number): Bit {
  // Letters start 0.09 s apart from alternating sides. The fifth begins at 0.40 and is gone at
  // 0.96, just before the lid shuts at 1.0; more letters or a longer flight would run into it.
  const begin = 0.04 + index * 0.09
  const end = begin + 0.56
  const side = index % 2 ? 1 : -1
  const from = side * (560 - index * 34)
  return {
    spark: letter,
    y: MOUTH,
    size: 0.95,
    tracks: {
      x: [
        [begin, from],
        [begin + 0.28, from * 0.42],
        [end, 0],
      ],
      y: [
        [begin, -420 + index * 60],
        [begin + 0.3, 300 + index * 14],
        [begin + 0.42, 250],
        [end, -70],
      ],
      angle: [
        [begin, side * -70],
        [end, side * 190],
      ],
      scale: [
        [begin, 0.25],
        [end, -0.4],
      ],
      opacity: [
        [begin - 0.01, 0],
        [begin, 1],
        [end - 0.05, 1],
        [end, 0],
      ],
    },
  }
}

type Glow = keyof typeof suns

/** One step of the light: rays behind the pot, a gleam below the lid, sparks. */
const light = (tint: Glow, from: number, size: number, until = BURST): Bit[] => [
  {
    spark: suns[tint],
    y: MOUTH - 60,
    tracks: {
      scale: [
        [from, -0.95],
        [from + 0.3, size - 1 + 0.12],
        [from + 0.42, size - 1],
        [END, size - 0.85],
      ],
      angle: [
        [from, 0],
        [END, 26],
      ],
      opacity: [
        [from, 0],
        [from + 0.12, 0.95],
        [until, 0.95],
        [until + 0.35, 0],
      ],
    },
  },
]

/**
 * The glow must stay the first bit, because `boilingOver` cuts it off by position. Its single
 * scaleY key holds it flat: 4.6 - 4.6 + 0.9 * size leaves a height of 0.9 for size 1. The two
 * sprays have seeds of their own, so that stars and sparks don't take the same ways.
 */
const gleam = (tint: Glow, from: number, size: number): Bit[] => [
  {
    spark: 'glow',
    tint,
    y: MOUTH + 16,
    size: 4.6,
    tracks: {
      scaleY: [[0, -4.6 + 0.9 * size]],
      scaleX: grow(from, from + 0.3, -2.6, 0.3 * size),
      opacity: [
        [from, 0],
        [from + 0.1, 1],
        [BURST, 1],
        [BURST + 0.12, 0],
      ],
    },
  },
  ...spray('star', 10 + size * 4, {
    tint,
    y: MOUTH,
    reach: 330 + 90 * size,
    arc: [10, 170],
    from,
    seconds: 0.75,
    size: 0.9 + 0.1 * size,
    fall: 120,
    seed: `${tint}s`,
  }),
  ...spray('spark', 10 + size * 5, {
    tint,
    y: MOUTH,
    reach: 420 + 110 * size,
    arc: [0, 180],
    from: from + 0.06,
    seconds: 0.7,
    size: 1,
    seed: `${tint}p`,
  }),
]

/** The whole film, with as much light as the best guest is worth. */
export function boiling(best: 1 | 2 | 3): Scene {
  // A better guest adds steps and keeps the earlier ones. With `best` 2, blue starts at 1.15 and
  // purple at 1.9.
  const steps = (
    [
      ['blue', SHUT + 0.15],
      ['purple', SECOND],
      ['gold', THIRD],
    ] as [Glow, number][]
  ).slice(0, best)
  const [last] = steps.at(-1)!
  // Height of the lid above the mouth: it waits 620 up, drops within 0.16 s and bounces once by
  // 26.
  const hops: Keys = [
    [0, 620],
    [SHUT - 0.16, 620],
    [SHUT, 0],
    [SHUT + 0.07, 26],
    [SHUT + 0.14, 0],
  ]
  // Hops of 0.16 s, one every 0.2 s from 1.4 on; the last starts near 3.0 and lands before BURST,
  // which keeps the keys in order of time. The growing share counts double on odd hops: with
  // `best` 3 the first reaches 8 + 27 * 0.4 / 2.2 = 12.9 and the second 8 + 27 * 0.6 / 2.2 * 2 =
  // 22.7.
  for (let time = SHUT + 0.4, hop = 0; time < BURST - 0.12; time += 0.2, hop++) {
    const high = 8 + 9 * best * ((time - SHUT) / (BURST - SHUT)) * (1 + (hop % 2))
    hops.push([time, 0], [time + 0.08, high], [time + 0.16, 0])
  }
  hops.push([BURST, 0], [END, 1900])
  // The mouth and the lid take their x from these tracks too, so the three shake as one.
  const pot: Bit['tracks'] = {
    opacity: always,
    x: shaking(SHUT + 0.2, BURST, 5 + 4 * best),
    scaleY: [
      [0, 0],
      [SHUT - 0.02, 0],
      [SHUT + 0.05, -0.06],
      [SHUT + 0.2, 0],
      [BURST - 0.25, 0.02],
      [BURST - 0.04, -0.1],
      [BURST + 0.08, 0.1],
      [END, 0],
    ],
    scaleX: [
      [0, 0],
      [SHUT + 0.05, 0.04],
      [SHUT + 0.2, 0],
      [BURST - 0.04, 0.07],
      [BURST + 0.08, -0.05],
      [END, 0],
    ],
  }
  // The bits go from back to front: the rays, the fire and the pot's mouth, then the letters, then
  // the body that hides them as they sink in. Each step's rays start to fade when the next step
  // begins; the last has no next, so `until` falls back to BURST.
  return {
    seconds: END,
    bits: [
      ...steps.flatMap(([tint, from], index) => light(tint, from, 1.25 + index * 0.6, steps[index + 1]?.[1])),
      ...fire(END),
      { spark: potMouth, y: MOUTH + 6, tracks: { opacity: always, x: pot.x! } },
      ...Array.from({ length: 5 }, (_, index) => flying(index)),
      { spark: potBody, pivot: [0.5, 0], y: FOOT, tracks: pot },
      {
        spark: potLid,
        pivot: [0.5, 0.23],
        y: MOUTH + 2,
        tracks: {
          opacity: [
            [0, 0],
            [SHUT - 0.3, 0],
            [SHUT - 0.2, 1],
          ],
          y: hops,
          x: pot.x!,
          angle: [...shaking(SHUT + 0.25, BURST, 1.5 + best), [END, 70]],
        },
      },
      ...steps.flatMap(([tint, from], index) => gleam(tint, from, index + 1)),
      // A column of light, and then nothing but light.
      {
        spark: 'beam',
        tint: last,
        pivot: [0.5, 0],
        y: MOUTH - 20,
        size: 5,
        tracks: {
          scaleX: grow(BURST - 0.02, BURST + 0.2, -4.5, 4),
          opacity: [
            [BURST - 0.03, 0],
            [BURST, 1],
          ],
        },
      },
      {
        spark: white,
        y: MOUTH,
        size: 1,
        tracks: {
          scale: [
            [BURST, -1],
            [BURST + 0.1, 2],
            [END, 21],
          ],
          opacity: [
            [BURST - 0.01, 0],
            [BURST + 0.02, 1],
          ],
        },
      },
    ],
  }
}

/** Boils over and over, as long as it is needed. */
export function boilingOver(): Scene {
  // Only the lid is taken from the waiting pot: it keeps its place, pivot and tilt but gets new
  // tracks. `beats` and `shaking` begin and end on 0, so the second repeats without a jump. The
  // glow of `gleam` is left out, as its light would last until BURST, far beyond this scene.
  const { bits } = simmer()
  return {
    seconds: 1,
    bits: [
      ...fire(1),
      { spark: potMouth, y: MOUTH + 6, tracks: { opacity: always } },
      {
        spark: potBody,
        pivot: [0.5, 0],
        y: FOOT,
        tracks: { opacity: always, x: [...shaking(0, 1, 9)], scaleY: beats(1, 4, 0.04) },
      },
      ...gleam('gold', 0, 1).slice(1),
      { ...bits.find(({ spark }) => spark === potLid)!, tracks: { opacity: always, angle: beats(1, 4, 16) } },
    ],
  }
}

/** Up and down again, so many times. */
const beats = (seconds: number, times: number, high: number): Keys =>
  Array.from({ length: 2 * times + 1 }, (_, half) => [(half * seconds) / (2 * times), half % 2 ? high : 0])
