import { tints } from '../looks'
import { disc, group, lighter, outwards, picture, shape } from '../pictures/draw'
import { campLantern, embers, letter, potBody, potLid, potMouth } from '../pictures/summon'
import { type Bit, effect, flash, grow, rising, type Scene, spray } from './effect'
import type { Keys } from './motion'
import type { Skeleton, SkeletonRecipe } from './recipe'

const always: Keys = [[0, 1]]
/** The pot stands that high above the embers; its mouth above the ground. */
const FOOT = 54
const MOUTH = 412 + FOOT
/** When the lid falls shut, when the light grows purple and golden, and when the lid flies off. */
const [SHUT, SECOND, THIRD, BURST, END] = [1.0, 1.9, 2.6, 3.2, 3.6]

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
const suns = Object.fromEntries(
  (['blue', 'purple', 'gold'] as const).map(tint => [tint, sun(1000, tints[tint])]),
) as Record<'blue' | 'purple' | 'gold', ReturnType<typeof sun>>

const white = picture(256, 256, () =>
  disc(128, 128, 128, outwards([0.5, 0.5, 0.5], '#ffffff', '#ffffff 0.7 1', '#ffffff 1 0')),
)

/** Restless between two moments, and more so towards the end. */
function shaking(from: number, to: number, strength: number, pace = 0.055): Keys {
  const keys: Keys = [[from, 0]]
  for (let time = from + pace, way = 1; time < to; time += pace, way = -way)
    keys.push([time, way * strength * (0.25 + (0.75 * (time - from)) / (to - from))])
  return [...keys, [to, 0]]
}

const fire = (seconds: number): Bit[] => [
  { spark: embers, y: -8, tracks: { opacity: always } },
  ...[-215, -130, -45, 45, 130, 215].map((x, index): Bit => {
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
const simmer = (): Scene => ({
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

/** An invitation that flies into the pot. */
function flying(index: number): Bit {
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

type Glow = 'blue' | 'purple' | 'gold'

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
function boiling(best: 1 | 2 | 3): Scene {
  const steps = (
    [
      ['blue', SHUT + 0.15],
      ['purple', SECOND],
      ['gold', THIRD],
    ] as [Glow, number][]
  ).slice(0, best)
  const [last] = steps.at(-1)!
  const hops: Keys = [
    [0, 620],
    [SHUT - 0.16, 620],
    [SHUT, 0],
    [SHUT + 0.07, 26],
    [SHUT + 0.14, 0],
  ]
  for (let time = SHUT + 0.4, hop = 0; time < BURST - 0.12; time += 0.2, hop++) {
    const high = 8 + 9 * best * ((time - SHUT) / (BURST - SHUT)) * (1 + (hop % 2))
    hops.push([time, 0], [time + 0.08, high], [time + 0.16, 0])
  }
  hops.push([BURST, 0], [END, 1900])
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
function boilingOver(): Scene {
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

const made: Record<string, () => Skeleton> = {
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

/** Stars that fall past the window; more of them while something is drawn. */
const shooting = (seconds: number, count: number): Scene => ({
  seconds,
  bits: Array.from({ length: count }, (_, index): Bit => {
    const from = (index / count) * seconds * 0.75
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

made['ui/astrology/sky'] = () => effect('gold', { default: shooting(7, 3), default1: shooting(1.6, 12) })
/** A new deal: everything is drawn into the middle and comes out again. */
made['ui/astrology/shuaxin'] = () =>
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
  })
made['ui/astrology/choujiang'] = () =>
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
  )

for (const camp of [1, 2, 3, 4]) {
  for (const lit of [false, true]) {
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

export const summonEffects: SkeletonRecipe = {
  paths: Object.keys(made),
  make: path => (Object.hasOwn(made, path) ? made[path]!() : null),
}
