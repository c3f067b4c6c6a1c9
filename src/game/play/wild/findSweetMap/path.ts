import type { Node } from '#engine'

/** The path on which the checkpoints stand: five are seen, the nearest first; one place lies before them, one beyond. */
export interface Place {
  x: number
  y: number
  scale: number
  opacity: number
}

const SEEN = 5
/** How far a finger moves the path by one place. */
export const STEP = 200

const scales = [0.5, 1, 1.1, 1, 0.75, 0.5, 0.3]

/** `nodes` stand where the layout put them. */
export function placesOf(nodes: readonly Node[]): Place[] {
  const [first, last] = [nodes[0]!, nodes.at(-1)!]
  const points = [{ x: first.x, y: first.y - 100 }, ...nodes.map(({ x, y }) => ({ x, y })), { x: 0, y: last.y + 200 }]
  return points.map(({ x, y }, index) => ({
    x,
    y,
    scale: scales[index]!,
    opacity: index === 0 || index > SEEN ? 0 : 255,
  }))
}

/** Between the resting place `id` and its neighbours, -1 to 1. */
export function placeBetween(places: readonly Place[], id: number, way: number): Place {
  const [from, to] = [places[id]!, places[id + Math.sign(way)]!]
  const at = (key: keyof Place) => from[key] + (to[key] - from[key]) * Math.abs(way)
  return { x: at('x'), y: at('y'), scale: at('scale'), opacity: at('opacity') }
}

/** The first checkpoint on the path when a chapter is opened: the one to fight for is the second, unless it is the first. */
export const firstSeen = (passed: number): number => (passed >= 8 ? 6 : Math.max(passed, 1))
