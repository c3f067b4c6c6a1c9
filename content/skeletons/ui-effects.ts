/*
 * Builds the light effects of the interface: glows around squares, sweeps, turning rays,
 * dropped-in lettering, cooking pots, bursts and rain. Helpers return either single bits or whole
 * scenes, and the table joins them under paths as functions that run only when a skeleton is asked
 * for. A scene that loops has to end in the state it began in, so the helpers take the scene's
 * length and spread their keys over it. Scale, x and y keys are offsets added to a bit's size and
 * place, while opacity keys are plain values. The numbered circles and leaves are added by a loop
 * before the list of paths is taken.
 */
import type { Tint } from '../looks'
import { blur, box, disc, down, group, lighter, outwards, picture, shape } from '../pictures/draw'
import { ball, form, slab } from '../pictures/figure/form'
import { letters } from '../pictures/letters'
import { type Bit, effect, flash, grow, rising, type Scene, spray } from './effect'
import type { Keys } from './motion'
import type { Skeleton, SkeletonRecipe } from './recipe'

/**
 * A single key that keeps a bit fully visible for the whole scene.
 */
const still: Keys = [[0, 1]]
/**
 * Begins and ends at low, so it repeats without a jump as long as seconds equals the length of the
 * scene. With 2 seconds and 0.2 it runs 0.2, 1, 0.2 at 0, 1 and 2.
 */
const pulse = (seconds: number, low = 0.6): Keys => [
  [0, low],
  [seconds / 2, 1],
  [seconds, low],
]

/**
 * A square picture of twelve rays over a soft disc. The number of rays matters elsewhere: the
 * turning scene moves by exactly one gap between them.
 */
const halo = (size: number, color: string) =>
  picture(size, size, () => {
    const half = size / 2
    // Each ray is a wedge from the centre to the top edge, turned by a multiple of 30 degrees. At
    // size 900 it is 135 wide at the edge, about 17 degrees seen from the centre, so gaps remain
    // between neighbours. Its gradient starts at the bottom middle of the wedge, which is the
    // centre of the picture, and has faded out by 85% of the way, before the cut-off end could
    // show.
    const rays = Array.from({ length: 12 }, (_, index) =>
      group(
        { transform: `rotate(${index * 30} ${half} ${half})` },
        shape(
          `M${half} ${half} L${half - size * 0.075} 0 H${half + size * 0.075} Z`,
          outwards([0.5, 1, 1], `${color} 0 0.75`, `${color} 0.85 0`),
        ),
      ),
    ).join('')
    // The disc comes first so that the rays lie over it; it reaches 80% of the way to the edge and
    // fades to nothing there.
    return (
      disc(half, half, half * 0.8, outwards([0.5, 0.5, 0.5], `${lighter(color, 0.6)} 0 0.8`, `${color} 1 0`)) + rays
    )
  })

/** Lettering that drops in, with light behind it. */
const banner = (text: string, tint: Tint, color: string, seconds: number, stays: boolean, size = 96): Scene => {
  // Room for the letters at 1.08 times their size each, plus 0.6 for the margins. Three characters
  // at size 150 give 150 * (3.24 + 0.6) = 576. The length counts UTF-16 units, so a character
  // outside the basic plane would take the room of two.
  const width = size * (text.length * 1.08 + 0.6)
  // The picture needs whole numbers for its sides, so they are rounded up; the lettering itself is
  // still centred on the exact width.
  const art = picture(Math.ceil(width), Math.ceil(size * 1.5), () =>
    letters(text, width / 2, size * 1.06, size, color, { rim: '#fff6dc' }),
  )
  // Closing keys for the opacity: a scene of 1.5 seconds starts to fade at 1.28. They are placed
  // after the key at 0.1, so a banner that goes away must last longer than 0.32 seconds to keep
  // its keys in order. One that stays has no closing keys and keeps its last opacity of 1.
  const out: Keys = stays
    ? []
    : [
        [seconds - 0.22, 1],
        [seconds, 0],
      ]
  // The glow is listed first to lie behind the letters, and its scaleY of -2.6 on a size of 3.4
  // flattens it to a band of 0.8. The letters fall from 2.5 times their size to 0.92 at 0.16,
  // swing to 1.06 and rest at 1 from 0.36. The wave and the sprays start at 0.14 and 0.15 so that
  // they seem to be struck out by the landing. The reach of the sprays follows the width of the
  // text.
  return {
    seconds,
    bits: [
      {
        spark: 'glow',
        tint,
        size: 3.4,
        tracks: {
          scaleY: [
            [0, -2.6],
            [seconds, -2.6],
          ],
          scaleX: grow(0, 0.4, -1, 0.9),
          opacity: flash(0.05, Math.min(seconds, 1.2), 0.9),
        },
      },
      {
        spark: art,
        tracks: {
          scale: [
            [0, 1.5],
            [0.16, -0.08],
            [0.26, 0.06],
            [0.36, 0],
          ],
          opacity: [[0, 0], [0.1, 1], ...out],
        },
      },
      {
        spark: 'wave',
        tint,
        size: 1.2,
        tracks: { scale: grow(0.14, 0.55, -0.9, 1.4), opacity: flash(0.14, 0.56, 0.9) },
      },
      ...spray('spark', 12, { reach: width * 0.55, from: 0.15, seconds: 0.75, size: 0.75, tint }),
      ...spray('star', 8, { reach: width * 0.5, from: 0.15, seconds: 0.8, fall: 60, size: 0.6, tint }),
    ],
  }
}

/** Light that runs once around a square of this size. */
const runner = (side: number, seconds: number, begin: number, tint?: Tint): Bit => {
  // The square is centred on the bit's own place, so corners lie half a side away on both axes.
  const half = side / 2
  // Clockwise from the upper left. The first corner is repeated at the end so that the fourth side
  // has a corner to run to.
  const corners: [number, number][] = [
    [-half, half],
    [half, half],
    [half, -half],
    [-half, -half],
    [-half, half],
  ]
  // Place on the square after a share of the lap, from 0 to 1. begin moves the start along the
  // path and must not be negative, because the remainder would then be negative too and find no
  // corner.
  const at = (part: number) => {
    // The whole part is the side and the rest is how far along it. The remainder keeps this below
    // 4, so a part of 1 with begin 0 is back at the first corner and the index never passes the
    // end of the list.
    const way = ((part + begin) % 1) * 4
    const [from, to] = [corners[Math.floor(way)]!, corners[Math.floor(way) + 1]!]
    // For side 146, begin 0 and part 0.125, way is 0.5: halfway from (-73, 73) to (73, 73), which
    // is (0, 73).
    return from.map((value, axis) => value + (to[axis]! - value) * (way % 1)) as [number, number]
  }
  // 33 keys make 32 steps, eight to a side. With begin at a multiple of a quarter, as in the calls
  // here, a key falls on each corner; a count that missed them would let the light cut across.
  const steps = Array.from({ length: 33 }, (_, index) => index / 32)
  // x and y are separate tracks and must use the same times, or the light would leave the edge.
  // The last key equals the first in place, which closes the lap.
  return {
    spark: 'spark',
    tint,
    size: 0.9,
    tracks: {
      x: steps.map(part => [part * seconds, at(part)[0]]),
      y: steps.map(part => [part * seconds, at(part)[1]]),
      opacity: still,
    },
  }
}

/**
 * Two lights half a lap apart, so they stay on opposite sides. The runners and the sparks repeat
 * the scene's 2.4 seconds; a different number in one of them would break the loop.
 */
const gridGlow = (): Scene => ({
  seconds: 2.4,
  bits: [
    runner(146, 2.4, 0),
    runner(146, 2.4, 0.5),
    ...rising('spark', 5, { width: 130, height: 120, y: -66, seconds: 2.4, size: 0.42 }),
  ],
})

/**
 * A streak that crosses from 20 left of the area to 20 right of it, fading in over the first fifth
 * and out over the last. The pause lengthens the scene while the streak stays invisible:
 * sweep(140, 140, 0.6, 1.4) runs from -90 to 90 in 0.6 seconds and then waits until 2. The
 * streak's size follows the height, 1 for a height of 240.
 */
const sweep = (width: number, height: number, seconds: number, pause = 0): Scene => ({
  seconds: seconds + pause,
  bits: [
    {
      spark: 'shine',
      size: height / 240,
      x: -width / 2,
      tracks: {
        x: [
          [0, -20],
          [seconds, width + 20],
        ],
        opacity: [
          [0, 0],
          [seconds * 0.2, 0.85],
          [seconds * 0.8, 0.85],
          [seconds, 0],
          [seconds + pause, 0],
        ],
      },
    },
  ],
})

/** Turning rays behind something new: they open once, then go on. */
const rays = (color = '#ffd76a'): Record<string, Scene> => {
  // Drawn once per call and used by both scenes, so the rays that open are the same ones that go
  // on turning.
  const art = halo(900, color)
  // Hides the outer still in this function. It holds what the turning scene builds on; that scene
  // keeps the picture and the opacity and spells out the turn in more keys.
  const still = {
    spark: art,
    tracks: {
      angle: [
        [0, 0],
        [6, -30],
      ] as Keys,
      opacity: [[0, 0.9]] as Keys,
    },
  }
  // Must be given the length of the scene it goes into.
  const sparkles = (seconds: number) => rising('spark', 12, { width: 760, height: 360, y: -240, seconds, size: 0.8 })
  // The opening ends with angle 0, no scale offset and opacity 0.9, the very state in which
  // default1 begins, so the change from one to the other does not show. Change one side only
  // together with the other. The turning scene has evenly spaced keys, 10 degrees every 2 seconds,
  // for a steady pace.
  return {
    default: {
      seconds: 0.6,
      bits: [
        {
          spark: art,
          tracks: {
            scale: grow(0, 0.6, -0.95, 0),
            angle: [
              [0, 40],
              [0.6, 0],
            ],
            opacity: [
              [0, 0],
              [0.15, 0.9],
            ],
          },
        },
        ...spray('star', 12, { reach: 420, seconds: 0.6, size: 0.8 }),
      ],
    },
    // The rays repeat every 30 degrees, so the end of a pass looks like its beginning.
    default1: {
      seconds: 6,
      bits: [
        {
          ...still,
          tracks: {
            ...still.tracks,
            angle: [
              [0, 0],
              [2, -10],
              [4, -20],
              [6, -30],
            ],
          },
        },
        ...sparkles(6),
      ],
    },
  }
}

/**
 * Light around a line of text 552 wide and 47 high. Who shows it stretches it to the text, higher more than wider: round
 * things are drawn wide, so that they come out round.
 */
const textFrame = (): Scene => {
  // The box of 552 by 47 sits inside with 44 free at the left and right and 31 or 32 above and
  // below, room for the thick blurred stroke to fade out without being cut.
  const [width, height] = [640, 110]
  const art = picture(width, height, () => {
    // The same rounded outline each time, without a fill, so that the text within stays free; only
    // colour, thickness and extras differ.
    const line = (color: string, thick: number, more = {}) =>
      box(44, 31, 552, 47, 20, 'none', { stroke: color, 'stroke-width': thick, ...more })
    // From back to front: a wide blurred glow, a middle band and a thin bright core.
    return line('#ff9a2b', 16, { opacity: 0.75, filter: blur(7) }) + line('#ffc43d', 6) + line('#fff6d0', 2.5)
  })
  // Makes bits 1.4 times as wide as high. As scale keys are added to size, the width has to be 1.4
  // * (size + value), and taking size off again leaves value * 1.4 + size * 0.4. For size 0.62 and
  // a key of -0.2 the height is 0.42 and the offset in width -0.032, giving 0.588, which is 0.42 *
  // 1.4. A bit without a scale track counts as one with a single key of 0. The single scale track
  // is taken out, and scaleX or scaleY already on a bit would be overwritten.
  const widened = (bits: Bit[]) =>
    bits.map(({ tracks: { scale = [[0, 0]], ...tracks }, size = 1, ...bit }) => ({
      ...bit,
      size,
      tracks: {
        ...tracks,
        scaleY: scale,
        scaleX: scale.map(([time, value]): [number, number] => [time, value * 1.4 + size * 0.4]),
      },
    }))
  // Spreads single sparks evenly along the frame: ten of them stand from -234 to 234, 52 apart.
  // Every third one, starting with the first, sits on the lower edge and flies down, the others
  // sit on the upper edge and fly up. Starts are staggered by 0.07 in a cycle of four, so
  // neighbours do not go off together. Each is a spray of its own, with a seed made from its kind
  // and index.
  const edge = (spark: string, count: number, from: number, size: number) =>
    Array.from({ length: count }, (_, index) =>
      spray(spark, 1, {
        seed: `${spark}${index}`,
        x: ((index + 0.5) / count - 0.5) * 520,
        y: index % 3 ? 22 : -22,
        reach: 70,
        arc: index % 3 ? [50, 130] : [230, 310],
        from: from + (index % 4) * 0.07,
        seconds: 0.9,
        size,
      }),
    ).flat()
  // The frame snaps in from 1.16 times the width and 1.9 times the height, overshoots slightly and
  // rests at 0.34; it fades from 1.1 to 1.6. It is not widened, because it is meant to be
  // stretched along with the text, while the streak and the sparks go through widened to keep
  // their shape. The streak runs from -250 to 250 within the box.
  return {
    seconds: 1.6,
    bits: [
      {
        spark: art,
        tracks: {
          scaleX: [
            [0, 0.16],
            [0.22, -0.03],
            [0.34, 0],
          ],
          scaleY: [
            [0, 0.9],
            [0.22, -0.06],
            [0.34, 0],
          ],
          opacity: [
            [0, 0],
            [0.12, 1],
            [1.1, 1],
            [1.6, 0],
          ],
        },
      },
      ...widened([
        {
          spark: 'shine',
          size: 0.2,
          x: -250,
          tracks: {
            x: [
              [0.25, 0],
              [0.8, 500],
            ],
            opacity: flash(0.25, 0.8, 0.8),
          },
        },
        ...edge('star', 10, 0.12, 0.62),
        ...edge('spark', 12, 0.1, 0.75),
      ]),
    ],
  }
}

/**
 * Created once and shared. The fingertip lies near x 54 at the top, and the scene that uses the
 * hand sets its pivot at (0.42, 0.93) of the picture, 54.6 across and about 10 below the top, so
 * that the press shrinks the hand towards its fingertip. Redrawing the finger elsewhere means
 * moving that pivot.
 */
const hand = picture(
  130,
  140,
  () =>
    form(
      'M44 128 C20 108 10 88 14 76 C20 66 34 74 42 84 V22 C42 4 66 4 66 22 V58 C70 50 86 52 88 62 C94 56 106 60 108 70 C116 66 124 74 122 86 C122 108 114 120 104 130 Z',
      '#ffe0c2',
      { line: 5, light: [-6, -5] },
    ) + form(slab(40, 122, 70, 16, 6), '#ff9a2b', { line: 4 }),
)

/**
 * Stacked from back to front: body, lighter rim, the filling inside it and three round pieces
 * floating on top. The rim is derived from the body's colour, so one colour is enough for a new
 * pot. The middle of the opening is 114 above the lower edge, which is what the steam's height of
 * 150 in the scenes has to suit.
 */
const pot = (color: string) =>
  picture(
    220,
    180,
    () =>
      form('M20 66 H200 C204 150 168 170 110 170 C52 170 16 150 20 66 Z', color, { line: 5, light: [-12, -12] }) +
      form(ball(110, 66, 94, 24), lighter(color, 0.35), { line: 5, light: [0, -5] }) +
      form(ball(110, 65, 76, 16), '#f0a03a', { line: 4, light: [0, 5] }) +
      [
        [70, 60, 12],
        [110, 68, 14],
        [146, 60, 11],
      ]
        .map(([x, y, r]) => form(ball(x!, y!, r!), '#fff1d0', { line: 3 }))
        .join(''),
  )

/**
 * A thin drop of rain, clear at its upper end and strongest at the lower one, so that it seems to
 * fall. It is shared by the forty bits of the rain scene, where it takes the place of the picture
 * that rising was asked for.
 */
const streak = picture(6, 90, () => box(1, 0, 4, 90, 2, down('#dcebf7 0 0', '#dcebf7 1 0.7')))

/**
 * Runs for 2.4 seconds, so the scenes that use it have to last as long.
 */
const steam = (x = 0, y = 0): Bit[] => rising('steam', 5, { width: 120, height: 110, seconds: 2.4, size: 0.9, x, y })

/** A pot that breathes; two more animations steam above it. */
const meal = (tint: Tint, name: string, kettle: Pick<Bit, 'spark' | 'size'>, glitter: Bit[] = []): Skeleton => {
  // One scene object serves both steaming animations, so a change to it affects the two alike.
  const steaming = { seconds: 2.4, bits: steam(0, 150) }
  // Adds 0.03 to the height at the middle and returns to 0 for the loop. The offset is not
  // multiplied by size: a pot of 1.15 grows to 1.18.
  const scaleY: Keys = [
    [0, 0],
    [1.2, 0.03],
    [2.4, 0],
  ]
  // The pivot is at the foot, so the pot stretches upwards and stays put on the ground. The kettle
  // supplies the picture and, if given, the size; pivot and tracks are set after it.
  const breathing: Bit = { ...kettle, pivot: [0.5, 0], tracks: { scaleY, opacity: still } }
  // The steam is not part of default: whoever plays only that animation sees the pot and its
  // glitter, and the steam comes with default_ji or default_zhu.
  return effect(
    tint,
    { default: { seconds: 2.4, bits: [breathing, ...glitter] }, default_ji: steaming, default_zhu: steaming },
    name,
  )
}

/**
 * Each entry is a function, so the pots, rays and lettering inside them are drawn on demand. Scene
 * names are the animation names: the flash entry names its four tints default, default1, default2
 * and default3, as index 0 turns into an empty ending. The plain rays put default1 in the place of
 * default and so skip the opening. For the pointing hand, the wave starts at 0.42, while the hand
 * rests at its target from 0.4 to 0.55; move these times together.
 */
const made: Record<string, () => Skeleton> = {
  'ui/main/shubiaodianji': () =>
    effect('gold', {
      default: {
        seconds: 0.45,
        bits: [
          { spark: 'wave', size: 0.42, tracks: { scale: grow(0, 0.35, -0.36, 0.1), opacity: flash(0, 0.4) } },
          ...spray('spark', 6, { reach: 62, seconds: 0.42, size: 0.5 }),
        ],
      },
    }),
  'ui/grid/chengse': () => effect('orange', { default: gridGlow() }),
  'ui/grid/hongse': () => effect('red', { default: gridGlow() }),
  'ui/astrology/tx/changtailizi': () => effect('gold', { default: gridGlow() }),
  'ui/grid/chengsezhuangquan': () =>
    effect('gold', { default: { seconds: 1.6, bits: [0, 0.25, 0.5, 0.75].map(begin => runner(150, 1.6, begin)) } }),
  'ui/grid/saoguang': () => effect('gold', { default: sweep(140, 140, 0.6, 1.4) }),
  'ui/sweepLight/qianghuasaoguang': () => effect('gold', { default: sweep(220, 170, 0.6) }),
  'ui/hero/SSR': () =>
    effect('gold', {
      default: {
        seconds: 2,
        bits: [
          ...rising('spark', 5, { width: 120, height: 50, y: -24, seconds: 2, size: 0.55 }),
          { spark: 'glow', size: 0.9, tracks: { scaleY: [[0, -0.5]], opacity: pulse(2, 0.2) } },
        ],
      },
    }),
  'ui/hero/3': () => effect('gold', rays(), 'rays'),
  'ui/battle/over/5': () => effect('orange', rays('#fff3b8'), 'victory'),
  'ui/master/hallow/2': () => effect('cyan', rays('#9fe8ef'), 'hallow'),
  'ui/rank/paimingbang': () =>
    effect('gold', {
      default: {
        seconds: 3,
        bits: [
          {
            spark: 'beam',
            size: 1.5,
            pivot: [0.5, 0],
            y: -40,
            tracks: {
              scaleX: [
                [0, 1],
                [1.5, 1.4],
                [3, 1],
              ],
              opacity: pulse(3, 0.35),
            },
          },
          ...rising('spark', 8, { width: 170, height: 260, seconds: 3, size: 0.6 }),
        ],
      },
    }),
  'ui/battle/tiaozhanchenggong': () =>
    effect('gold', {
      default: {
        seconds: 0.9,
        bits: [
          ...spray('star', 14, { reach: 420, arc: [0, 360], seconds: 0.85, fall: 90, size: 0.9 }),
          ...spray('spark', 14, { reach: 360, seconds: 0.7, size: 0.8 }),
          {
            spark: 'shine',
            size: 0.5,
            x: -230,
            tracks: {
              x: [
                [0.1, 0],
                [0.6, 460],
              ],
              opacity: flash(0.1, 0.62),
            },
          },
        ],
      },
    }),
  'ui/battle/zhandoukaishi': () =>
    effect(
      'gold',
      {
        default: banner('开火！', 'gold', '#f27a1a', 1.5, false, 150),
        default1: banner('第一道菜', 'gold', '#f27a1a', 1.5, false, 120),
        default2: banner('第二道菜', 'orange', '#f27a1a', 1.5, false, 120),
        default3: banner('第三道菜', 'red', '#e2402c', 1.5, false, 120),
      },
      'start',
    ),
  'ui/battle/zhandoukaishipvp': () =>
    effect('red', { default: { ...banner('对决', 'red', '#e2402c', 1.3, false, 170) } }, 'duel'),
  'ui/notice/gongxihuode': () =>
    effect('gold', {
      default: {
        seconds: 0.8,
        bits: [
          ...spray('star', 14, { reach: 330, fall: 80, seconds: 0.8, size: 0.8 }),
          ...spray('heart', 6, { reach: 260, fall: 60, seconds: 0.8, size: 0.7, tint: 'pink' }),
        ],
      },
    }),
  'ui/notice/zhuanquan': () =>
    effect('gold', {
      default: {
        seconds: 0.8,
        bits: [
          { spark: 'wave', tracks: { scale: grow(0, 0.7, -0.8, 0.2), opacity: flash(0, 0.8) } },
          ...spray('spark', 8, { reach: 120, seconds: 0.7, size: 0.7 }),
        ],
      },
    }),
  'ui/notice/xingxing': () =>
    effect('gold', {
      default: { seconds: 3, bits: rising('star', 9, { width: 620, height: 150, seconds: 3, size: 0.7 }) },
    }),
  'ui/notice/lizi': () =>
    effect('orange', {
      default: { seconds: 3, bits: rising('spark', 14, { width: 700, height: 200, seconds: 3, size: 0.6 }) },
    }),
  'ui/notice/zhandouli': () =>
    effect('red', {
      default: {
        seconds: 0.7,
        bits: [
          { spark: 'glow', size: 1.6, tracks: { scale: grow(0, 0.5, -1.2, 0.4), opacity: flash(0, 0.65) } },
          ...[-60, -20, 20, 60].map(
            (x, index): Bit => ({
              spark: 'flame',
              x,
              y: -10,
              size: 0.7,
              tracks: {
                y: [
                  [0.05 * index, 0],
                  [0.6, 60],
                ],
                scale: grow(0.05 * index, 0.4, -0.5, 0.1),
                opacity: flash(0.05 * index, 0.68),
              },
            }),
          ),
        ],
      },
    }),
  'ui/notice/levelup': () => effect('gold', { default: textFrame() }, 'levelup'),
  'ui/xsyindao/shou': () =>
    effect(
      'gold',
      {
        default: {
          seconds: 1,
          bits: [
            {
              spark: 'wave',
              size: 0.5,
              tracks: {
                scale: [
                  [0.42, -0.42],
                  [0.9, 0.15],
                ],
                opacity: flash(0.42, 0.95),
              },
            },
            {
              spark: hand,
              pivot: [0.42, 0.93],
              x: 6,
              y: -6,
              tracks: {
                x: [
                  [0, 16],
                  [0.4, 0],
                  [0.55, 0],
                  [1, 16],
                ],
                y: [
                  [0, -18],
                  [0.4, 0],
                  [0.55, 0],
                  [1, -18],
                ],
                scale: [
                  [0, 0],
                  [0.42, -0.08],
                  [0.6, 0],
                ],
                opacity: still,
              },
            },
          ],
        },
      },
      'hand',
    ),
  'ui/zhuxian/maoxian_ui_ji': () => meal('orange', 'supper', { spark: pot('#d9713a') }),
  'ui/zhuxian/maoxian_ui_zhu': () =>
    meal(
      'gold',
      'feast',
      { spark: pot('#c23b36'), size: 1.15 },
      rising('spark', 6, { width: 220, height: 130, y: 70, seconds: 2.4, size: 0.6 }),
    ),
  'ui/astrology/hunjing/jiantou': () =>
    effect('gold', {
      default: {
        seconds: 1,
        bits: [
          {
            spark: 'bolt',
            angle: -90,
            tracks: {
              y: [
                [0, 12],
                [0.5, -8],
                [1, 12],
              ],
              opacity: still,
            },
          },
        ],
      },
    }),
  'ui/astrology/hunjing/kuang': () =>
    effect('gold', { default: { seconds: 2, bits: [0, 0.5].map(begin => runner(176, 2, begin)) } }),
  'ui/master/lu/shishenzhilu': () =>
    effect('gold', {
      default: { seconds: 4, bits: rising('spark', 16, { width: 900, height: 420, y: -220, seconds: 4, size: 0.7 }) },
    }),
  'ui/master/lu/kelingquzhuangtai': () =>
    effect('gold', {
      default: {
        seconds: 1.6,
        bits: [
          { spark: 'glow', size: 1.4, tracks: { opacity: pulse(1.6, 0.35) } },
          ...rising('spark', 5, { width: 110, height: 90, y: -40, seconds: 1.6, size: 0.5 }),
        ],
      },
    }),
  'ui/master/lu/chucijinruyouxi': () =>
    effect('gold', {
      default: {
        seconds: 0.8,
        bits: [
          { spark: 'wave', size: 1.1, tracks: { scale: grow(0, 0.6, -1, 0.3), opacity: flash(0, 0.7) } },
          ...spray('star', 10, { reach: 170, fall: 40, seconds: 0.75, size: 0.7 }),
        ],
      },
    }),
  /** The boot screen: a pot on the boil. */
  ui: () =>
    effect(
      'orange',
      {
        default: {
          seconds: 2.4,
          bits: [
            {
              spark: pot('#d9713a'),
              pivot: [0.5, 0],
              tracks: {
                scaleY: [
                  [0, 0],
                  [0.6, 0.05],
                  [1.2, 0],
                  [1.8, 0.05],
                  [2.4, 0],
                ],
                angle: [
                  [0, -1],
                  [1.2, 1],
                  [2.4, -1],
                ],
                opacity: still,
              },
            },
            ...steam(0, 150),
          ],
        },
      },
      'boot',
    ),

  // For windows of our own choice.
  'ui/common/sparkles': () =>
    effect('gold', {
      default: { seconds: 3, bits: rising('spark', 9, { width: 260, height: 180, y: -90, seconds: 3, size: 0.6 }) },
    }),
  'ui/common/rays': () => effect('gold', { ...rays(), default: rays().default1! }, 'plainRays'),
  'ui/common/flash': () =>
    effect(
      'gold',
      Object.fromEntries(
        (['gold', 'purple', 'blue', 'red'] as const).map((tint, index) => [
          `default${index || ''}`,
          {
            seconds: 0.7,
            bits: [
              { spark: 'glow', tint, size: 3, tracks: { scale: grow(0, 0.4, -2.8, 1), opacity: flash(0, 0.6) } },
              {
                spark: 'wave',
                tint,
                size: 1.5,
                tracks: { scale: grow(0.05, 0.6, -1.4, 0.9), opacity: flash(0.05, 0.66) },
              },
              ...spray('star', 12, { tint, reach: 260, fall: 50, seconds: 0.68, size: 0.8 }),
            ],
          },
        ]),
      ),
    ),
  'ui/common/confetti': () =>
    effect('gold', {
      default: {
        seconds: 1.8,
        bits: (['red', 'gold', 'green', 'blue', 'pink'] as const).flatMap(tint =>
          spray('crumb', 8, {
            tint,
            seed: tint,
            y: 200,
            reach: 420,
            arc: [20, 160],
            fall: 640,
            seconds: 1.75,
            size: 0.8,
          }),
        ),
      },
    }),
  'ui/common/rain': () =>
    effect(
      'blue',
      {
        default: {
          seconds: 1.2,
          bits: rising('rain', 40, { width: 1240, height: 2300, y: 1100, seconds: 1.2, drop: true }).map(bit => ({
            ...bit,
            spark: streak,
            angle: -12,
          })),
        },
      },
      'rain',
    ),
  'ui/common/steam': () => effect('cream', { default: { seconds: 2.4, bits: steam() } }),
}

// The order of the tints sets the numbers in the paths, gold being 1 and orange 6; put a new tint
// at the end, or the existing numbers change colour.
for (const [index, tint] of (['gold', 'red', 'green', 'blue', 'purple', 'orange'] as const).entries()) {
  // A ring that opens from 0.1 to 0.9 while a beam widens from 0.8 to 1.4 over its foot. The
  // sparks fly only upwards, within 30 to 150 degrees, to go with the beam.
  made[`ui/buzhen/circle${index + 1}`] = () =>
    effect(tint, {
      default: {
        seconds: 0.9,
        bits: [
          { spark: 'ring', size: 0.8, tracks: { scale: grow(0, 0.5, -0.7, 0.1), opacity: flash(0, 0.85) } },
          {
            spark: 'beam',
            size: 0.5,
            pivot: [0.5, 0],
            tracks: {
              scaleX: [
                [0, 0.3],
                [0.9, 0.9],
              ],
              opacity: flash(0, 0.8, 0.7),
            },
          },
          ...spray('spark', 6, { y: 20, reach: 90, arc: [30, 150], seconds: 0.8, size: 0.5 }),
        ],
      },
    })
  // Same number and tint as the circle above, but a plain glow with leaves thrown to a reach of
  // 80. Both fade within the 0.8 seconds of the scene.
  made[`ui/buzhen/leaf${index + 1}`] = () =>
    effect(tint, {
      default: {
        seconds: 0.8,
        bits: [
          { spark: 'glow', size: 0.9, tracks: { opacity: flash(0, 0.75) } },
          ...spray('leaf', 6, { reach: 80, seconds: 0.75, size: 0.6 }),
        ],
      },
    })
}

/**
 * Has to follow the loop above: the keys are copied at this point, and paths added later would not
 * be listed.
 */
export const uiEffects: SkeletonRecipe = {
  paths: Object.keys(made),
  // The check for an own key makes inherited names such as 'constructor' end in null, as unknown
  // paths do, instead of being called.
  make: path => (Object.hasOwn(made, path) ? made[path]!() : null),
}
