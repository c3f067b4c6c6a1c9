import type { SkeletonPart } from '../../src/engine/assets/asset'
import type { Tint } from '../looks'
import { tints } from '../looks'
import { dice } from '../pictures/draw'
import type { Picture } from '../pictures/recipe'
import { drawSpark } from '../pictures/sparks'
import { animation, type Keys, type Property } from './motion'
import type { Skeleton } from './recipe'

/** One small picture of an effect and what it does. It is unseen wherever `opacity` doesn't show it. */
export interface Bit {
  /** A name of pictures/sparks, or a picture of the effect's own. */
  spark: string | Picture
  tint?: Tint
  x?: number
  y?: number
  angle?: number
  size?: number
  /** The point of the picture that x and y place; the middle when absent. */
  pivot?: [number, number]
  tracks: Partial<Record<Property | 'scale', Keys>>
}

export interface Scene {
  seconds: number
  bits: Bit[]
}

/** An effect whose animations each have their own bits. */
export function effect(tint: Tint, scenes: Record<string, Scene>, name = ''): Skeleton {
  const pictures: Skeleton['pictures'] = new Map()
  const own = new Map<Picture, string>()
  const parts: SkeletonPart[] = []
  const animations: Skeleton['data']['animations'] = {}
  for (const [scene, { seconds, bits }] of Object.entries(scenes)) {
    const tracks: Parameters<typeof animation>[1] = {}
    for (const bit of bits) {
      const part = `${parts.length}`
      const color = bit.tint ?? tint
      let path: string
      if (typeof bit.spark === 'string') {
        path = `spine/effect/${color}/atlas/${bit.spark}`
        if (!pictures.has(path)) pictures.set(path, drawSpark(bit.spark, tints[color]))
      } else {
        path = own.get(bit.spark) ?? `spine/effect/own/${name}${own.size || ''}`
        own.set(bit.spark, path)
        pictures.set(path, bit.spark)
      }
      parts.push({
        name: part,
        picture: path,
        x: bit.x ?? 0,
        y: bit.y ?? 0,
        pivotX: bit.pivot?.[0] ?? 0.5,
        pivotY: bit.pivot?.[1] ?? 0.5,
        opacity: 0,
        ...(bit.angle && { angle: bit.angle }),
        ...(bit.size && { scale: bit.size }),
      })
      tracks[part] = bit.tracks
    }
    animations[scene] = animation(seconds, tracks)
  }
  return { data: { width: 200, height: 200, parts, animations }, pictures }
}

/** Seen from one time to another, quickly there and slowly gone. */
export const flash = (from: number, to: number, strength = 1): Keys => [
  [from, 0],
  [from + Math.min(0.06, (to - from) * 0.2), strength],
  [from + (to - from) * 0.55, strength],
  [to, 0],
]

/** Grows from small to large, fast at first. Values are added to the bit's size. */
export const grow = (from: number, to: number, begin: number, end: number): Keys => [
  [from, begin],
  [from + (to - from) * 0.35, begin + (end - begin) * 0.8],
  [to, end],
]

/** Many bits thrown out from a point; `fall` pulls them down on the way. */
export function spray(
  spark: string,
  count: number,
  {
    x = 0,
    y = 0,
    reach = 100,
    from = 0,
    seconds = 0.5,
    size = 1,
    fall = 0,
    arc = [0, 360],
    seed = spark,
    tint,
  }: {
    x?: number
    y?: number
    reach?: number
    from?: number
    seconds?: number
    size?: number
    fall?: number
    arc?: [number, number]
    seed?: string
    tint?: Tint
  } = {},
): Bit[] {
  const roll = dice(`${seed}${count}`)
  return Array.from({ length: count }, (_, index) => {
    const turn = ((arc[0] + ((arc[1] - arc[0]) * (index + 0.2 + roll() * 0.6)) / count) * Math.PI) / 180
    const far = reach * (0.65 + roll() * 0.45)
    const [dx, dy] = [Math.cos(turn) * far, Math.sin(turn) * far]
    const begin = from + roll() * 0.05
    const end = begin + seconds * (0.75 + roll() * 0.25)
    const middle = begin + (end - begin) * 0.4
    return {
      spark,
      x,
      y,
      tint,
      size: size * (0.7 + roll() * 0.5),
      angle: fall || spark === 'crumb' || spark === 'leaf' ? roll() * 360 : 0,
      tracks: {
        x: [
          [begin, 0],
          [middle, dx * 0.72],
          [end, dx],
        ],
        y: [
          [begin, 0],
          [middle, dy * 0.75 - fall * 0.12],
          [end, dy - fall],
        ],
        angle: [
          [begin, 0],
          [end, (roll() - 0.5) * 260],
        ],
        scale: [
          [begin, -0.3],
          [middle, 0],
          [end, -size * 0.5],
        ],
        opacity: flash(begin, end),
      },
    }
  })
}

/** Bits that rise one after the other, for ever: the last frame meets the first. */
export function rising(
  spark: string,
  count: number,
  {
    width = 100,
    height = 120,
    seconds = 2,
    size = 1,
    x = 0,
    y = 0,
    tint,
    drop = false,
  }: {
    width?: number
    height?: number
    seconds?: number
    size?: number
    x?: number
    y?: number
    tint?: Tint
    drop?: boolean
  } = {},
): Bit[] {
  const roll = dice(`${spark}${count}${width}`)
  const life = seconds * 0.55
  const bits: Bit[] = []
  for (let index = 0; index < count; index++) {
    const begin = (index / count) * seconds
    const place = (roll() - 0.5) * width
    const way = (drop ? -1 : 1) * height * (0.8 + roll() * 0.3)
    const sway = (roll() - 0.5) * 24
    const own = size * (0.7 + roll() * 0.5)
    // A life that runs past the end goes on at the beginning, by a second bit.
    for (const start of begin + life > seconds ? [begin, begin - seconds] : [begin]) {
      const at = (part: number) => start + life * part
      const keep = (keys: Keys): Keys => keys.filter(([time]) => time > -life && time < seconds + life)
      bits.push({
        spark,
        tint,
        x: x + place,
        y,
        size: own,
        tracks: {
          x: keep([
            [at(0), 0],
            [at(0.5), sway],
            [at(1), 0],
          ]),
          y: [
            [at(0), 0],
            [at(1), way],
          ],
          opacity: [
            [at(0), 0],
            [at(0.25), 1],
            [at(0.65), 0.9],
            [at(1), 0],
          ],
          scale: [
            [at(0), -own * 0.5],
            [at(0.3), 0],
            [at(1), -own * 0.25],
          ],
        },
      })
    }
  }
  return bits
}
