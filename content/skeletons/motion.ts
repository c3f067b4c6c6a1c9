import type { SkeletonAnimation } from '../../src/engine/assets/asset'

export type Property = 'x' | 'y' | 'angle' | 'scaleX' | 'scaleY' | 'opacity'
export type Keys = [time: number, value: number][]
/** By part, then by property: where it passes through. Between the keys it eases, and rests where it turns back. */
export type Tracks = Record<string, Partial<Record<Property | 'scale', Keys>>>

const steps = 30
const tolerance: Record<Property, number> = { x: 0.5, y: 0.5, angle: 0.5, scaleX: 0.006, scaleY: 0.006, opacity: 0.02 }

/** A smooth curve through the keys that never runs past them. */
export function curve(keys: Keys, time: number): number {
  const next = keys.findIndex(([at]) => at > time)
  if (next === 0) return keys[0]![1]
  if (next < 0) return keys.at(-1)![1]
  const slope = (index: number) => {
    const [before, here, after] = [keys[index - 1], keys[index]!, keys[index + 1]]
    if (!before || !after) return 0
    const left = (here[1] - before[1]) / (here[0] - before[0])
    const right = (after[1] - here[1]) / (after[0] - here[0])
    return left * right <= 0 ? 0 : (2 * left * right) / (left + right)
  }
  const [t0, v0] = keys[next - 1]!
  const [t1, v1] = keys[next]!
  const span = t1 - t0
  const part = (time - t0) / span
  const [square, cube] = [part * part, part * part * part]
  return (
    (2 * cube - 3 * square + 1) * v0 +
    (cube - 2 * square + part) * span * slope(next - 1) +
    (3 * square - 2 * cube) * v1 +
    (cube - square) * span * slope(next)
  )
}

const round = (value: number) => Math.round(value * 1000) / 1000

/** Few straight lines that stay within `slack` of the curve. */
function straighten(points: Keys, slack: number): Keys {
  const [first, last] = [points[0]!, points.at(-1)!]
  let worst = 0
  let split = 0
  for (let index = 1; index < points.length - 1; index++) {
    const [time, value] = points[index]!
    const line = first[1] + ((last[1] - first[1]) * (time - first[0])) / (last[0] - first[0])
    if (Math.abs(value - line) > worst) {
      worst = Math.abs(value - line)
      split = index
    }
  }
  if (worst <= slack) return [first, last]
  return [...straighten(points.slice(0, split + 1), slack).slice(0, -1), ...straighten(points.slice(split), slack)]
}

/** `scale`: units of the finished skeleton per unit of the tracks' x and y. */
export function animation(seconds: number, tracks: Tracks, scale = 1): SkeletonAnimation {
  const baked: SkeletonAnimation['tracks'] = {}
  for (const [part, properties] of Object.entries(tracks)) {
    const all = { ...properties }
    if (all.scale) {
      all.scaleX = all.scaleY = all.scale
      delete all.scale
    }
    const own: SkeletonAnimation['tracks'][string] = (baked[part] = {})
    for (const [name, keys] of Object.entries(all) as [Property, Keys][]) {
      const factor = name === 'x' || name === 'y' ? scale : 1
      const times = new Set(keys.map(([time]) => time))
      for (let step = 0; step <= seconds * steps; step++) times.add(step / steps)
      const points = [...times]
        .filter(time => time >= keys[0]![0] && time <= keys.at(-1)![0])
        .sort((a, b) => a - b)
        .map(time => [round(time), round(curve(keys, time) * factor)] as [number, number])
      own[name] = points.length > 1 ? straighten(points, tolerance[name]) : points
    }
  }
  return { seconds, tracks: baked }
}

/** A value that is `value` between the two times and 0 elsewhere, without passing through what lies between. */
export const during = (from: number, to: number, value: number): Keys => [
  [Math.max(0, from - 0.012), 0],
  [from, value],
  [to, value],
  [to + 0.012, 0],
]
