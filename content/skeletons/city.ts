/*
 * Composes a food street in layers on a 1080 x 2400 canvas, one for each tint that has an hour.
 * Pictures are placed by their upper left corner and converted to a centred system with y upwards.
 * All motion fits one loop of 16 seconds: layers drift and lanterns swing back to where they
 * began, while walkers start and end behind the shops. The path's tint selects the hour, which in
 * turn decides the light, the walkers' street and what floats in the air.
 */
import type { Tint } from '../looks'
import { type Hour, hours } from '../pictures/city/hours'
import { garlandRope, heavens, puffOfCloud, shop, shops, square, town } from '../pictures/city/town'
import { disc, outwards, type Picture, picture, turned } from '../pictures/draw'
import { figure } from '../pictures/figure/figure'
import { lantern } from '../pictures/scenery'
import { type Bit, effect, rising } from './effect'
import type { Keys } from './motion'
import type { Skeleton, SkeletonRecipe } from './recipe'

/**
 * Shared by all tracks. A motion that does not close within this time jumps when the loop
 * restarts.
 */
const SECONDS = 16
const shown: Keys = [[0, 1]]

/** Puts a picture by its upper left corner on the street's 1080 x 2400 canvas. */
const layer = (art: Picture, x: number, y: number, tracks: Bit['tracks'] = {}, size = 1): Bit => ({
  spark: art,
  x: x + (art.width * size) / 2 - 540,
  y: 1200 - y - (art.height * size) / 2,
  size,
  tracks: { opacity: shown, ...tracks },
})

/** To one side and back; the nearer a layer, the further it goes. */
const drift = (reach: number): Keys => [
  [0, 0],
  [SECONDS / 4, reach],
  [(SECONDS * 3) / 4, -reach],
  [SECONDS, 0],
]

const swing = (reach: number, seconds: number, begin: number): Keys => {
  // The number of half swings is even, so the last key equals the first. A period of 3.2 gives 5
  // swings, 10 halves and 11 keys. Periods above 32 would round to 0 and break the division.
  const count = Math.round(SECONDS / seconds) * 2
  // begin sets the first side and scales the reach: 5 with -0.7 starts at -3.5 and then
  // alternates.
  const keys = Array.from({ length: count + 1 }, (_, index): [number, number] => [
    (SECONDS * index) / count,
    (index % 2 ? -1 : 1) * reach * begin,
  ])
  return keys
}

/** Somebody on an errand across the square, from behind one shop to behind the other. */
function passerBy(id: number, from: number, to: number, begin: number, end: number, foot: number, size: number): Bit {
  const art = picture(260, 330, () => turned(130, 322, 0, 0.62, figure(id)))
  // A step takes about 0.42 seconds, rounded so that the walk ends on a full step: from 0.5 to 13
  // makes 30.
  const steps = Math.round((end - begin) / 0.42)
  const gait = (reach: number): Keys =>
    Array.from({ length: steps + 1 }, (_, index) => [
      begin + ((end - begin) * index) / steps,
      index % 2 ? reach : -reach,
    ])
  // Twice as many keys as the gait: the feet are down whenever the body leans furthest, and the
  // hop peaks in between.
  const hop: Keys = Array.from({ length: steps * 2 + 1 }, (_, index) => [
    begin + ((end - begin) * index) / (steps * 2),
    index % 2 ? 8 * size : 0,
  ])
  // x starts at the canvas's left edge, so from and to are canvas positions. Before begin and
  // after end the walker waits there. Walking left adds -2 * size to the width, which turns size
  // into -size, a mirror image.
  return {
    spark: art,
    x: -540,
    y: 1200 - foot,
    size,
    pivot: [0.5, 0.02],
    tracks: {
      opacity: shown,
      x: [
        [0, from],
        [begin, from],
        [end, to],
        [SECONDS, to],
      ],
      y: hop,
      angle: gait(4),
      // They look to the right unless they are turned.
      ...(to < from && { scaleX: [[0, -2 * size]] as Keys }),
    },
  }
}

/** Lanterns on a rope across the street, each swinging by itself. */
function garland(y: number, sag: number, count: number, size: number, reach: number, colors: string[]): Bit[] {
  const rope = garlandRope(sag)
  return [
    layer(rope, -60, y, { x: drift(reach) }),
    ...Array.from({ length: count }, (_, index): Bit => {
      // Lanterns hang in the middle of equal shares of the rope. Their height follows a parabola:
      // with a sag of 130 the middle one of seven hangs the full 130 lower, the first about 34.
      // They share the rope's drift, or they would come loose from it.
      const part = (index + 0.5) / count
      const lamp = picture(170, 200, () => lantern(85, 52, 1.25, colors[index % colors.length]))
      return {
        spark: lamp,
        x: -600 + 1200 * part,
        y: 1200 - y - 10 - 4 * sag * part * (1 - part),
        size,
        pivot: [0.5, 0.86],
        tracks: { opacity: shown, x: drift(reach), angle: swing(5, 3.2, index % 2 ? 1 : -0.7) },
      }
    }),
  ]
}

/** Warm air from the pots, in soft puffs. */
const steam = (x: number, y: number): Bit[] => {
  const puff = picture(150, 150, () =>
    disc(75, 75, 75, outwards([0.5, 0.5, 0.5], '#fffaf0 0 0.42', '#fffaf0 0.5 0.18', '#fffaf0 1 0')),
  )
  const bits = rising('steam', 10, { x, y, width: 120, height: 300, seconds: SECONDS, size: 1 })
  // Keeps the places and tracks of the rising bits and swaps just their picture for the soft puff.
  return bits.map(bit => ({ ...bit, spark: puff }))
}

/** Whoever walks here is not of the camp that greets at this hour. */
const walkers: Partial<Record<Tint, [number, number, number]>> = {
  blue: [40070, 20500, 60400],
  red: [30500, 10100, 50200],
  green: [40400, 20300, 60500],
  brown: [20500, 10100, 30200],
  gold: [40070, 60200, 10300],
  purple: [40300, 50400, 20100],
}

function street(tint: Tint, hour: Hour): Skeleton {
  // A tint that has an hour needs an entry in walkers too, or this destructuring throws.
  const [first, second, third] = walkers[tint]!
  const cloud = puffOfCloud(hour)
  const glow = picture(300, 300, () => disc(150, 150, 150, outwards([0.5, 0.5, 0.5], '#ffd27a 0 0.5', '#ffd27a 1 0')))
  // Moves the swing of 0.1 to a mean brightness: 0.8 to 1 at night, 0.35 to 0.55 by day.
  const pulse: Keys = swing(0.1, 4, 1).map(([time, value]) => [time, value + (hour.night ? 0.9 : 0.45)])
  // The bits run from back to front. The walkers come after the square and before the shops, which
  // hide them where their walks begin and end. The glow is 300 * 1.3 = 390 wide, so subtracting
  // 195 centres it on 100 and 980.
  return effect(
    tint,
    {
      default: {
        seconds: SECONDS,
        bits: [
          layer(heavens(hour), 0, 0, {}, 2),
          layer(cloud, 60, 300, { x: drift(50) }),
          layer(cloud, 640, 420, { x: drift(-36) }, 0.8),
          layer(cloud, 380, 170, { x: drift(28) }, 0.6),
          layer(town(hour), 0, 366, { x: drift(8) }, 0.9),
          layer(square(hour), -60, 1270),
          passerBy(first, 120, 980, 0.5, 13, 1338, 0.62),
          passerBy(second, 960, 110, 4, 15.5, 1362, 0.7),
          passerBy(third, 100, 970, 6.5, 15.8, 1392, 0.78),
          layer(shop(hour, shops.left, false), -130, 280, { x: drift(15) }),
          layer(shop(hour, shops.right, true), 780, 280, { x: drift(15) }),
          ...[100, 980].map(x => layer(glow, x - 195, 1020, { opacity: pulse, x: drift(15) }, 1.3)),
          ...[85, 995].flatMap(x => steam(x - 540, -70)),
          ...garland(520, 130, 7, 0.82, 20, ['#e8442f', '#f28a2c']),
          ...rising(hour.night ? 'spark' : 'leaf', 12, {
            width: 1000,
            height: 900,
            y: hour.night ? -420 : 640,
            seconds: SECONDS,
            size: hour.night ? 0.6 : 0.5,
            tint: hour.night ? 'gold' : 'pink',
            drop: !hour.night,
          }),
        ],
      },
    },
    `street_${tint}_`,
  )
}

/** The food street behind the spirit that greets the player: spine/kanbanbg/<tint>/kanban_beijing. */
export const cityStreets: SkeletonRecipe = {
  paths: Object.keys(hours).map(tint => `kanbanbg/${tint}/kanban_beijing`),
  make: path => {
    // The pattern must match the whole path; a path of another form, or a tint without an hour,
    // ends in null.
    const tint = /^kanbanbg\/(\w+)\/kanban_beijing$/.exec(path)?.[1] as Tint | undefined
    const hour = tint && hours[tint]
    return hour ? street(tint, hour) : null
  },
}
