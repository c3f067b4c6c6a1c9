import { dice } from '../draw'

export interface Spot {
  x: number
  y: number
}

/** Smooth randomness, about -1 to 1, that changes over `wave` units. */
export function rough(seed: string, wave: number): (x: number, y: number) => number {
  const roll = dice(seed)
  const size = 64
  const grid = Array.from({ length: size * size }, () => roll() * 2 - 1)
  const at = (x: number, y: number) => grid[(((y % size) + size) % size) * size + (((x % size) + size) % size)]!
  const ease = (t: number) => t * t * (3 - 2 * t)
  return (x, y) => {
    const [left, top] = [Math.floor(x / wave), Math.floor(y / wave)]
    const [u, v] = [ease(x / wave - left), ease(y / wave - top)]
    const upper = at(left, top) * (1 - u) + at(left + 1, top) * u
    const lower = at(left, top + 1) * (1 - u) + at(left + 1, top + 1) * u
    return upper * (1 - v) + lower * v
  }
}

const STEP = 12

/** The lines along which `height` is 0, as closed curves around what lies above. */
export function contours(width: number, height: number, depth: (x: number, y: number) => number): string {
  const [columns, rows] = [Math.ceil(width / STEP) + 1, Math.ceil(height / STEP) + 1]
  const values = Array.from({ length: columns * rows }, (_, index) =>
    depth((index % columns) * STEP, Math.floor(index / columns) * STEP),
  )
  const value = (column: number, row: number) => values[row * columns + column]!
  /** Each crossing of the line with the grid, and where the line goes from there. */
  const next = new Map<string, { from: Spot; to: string }>()
  const crossing = (a: readonly [number, number], b: readonly [number, number]): [string, Spot] => {
    const [one, other] = [value(...a), value(...b)]
    const share = one / (one - other)
    const spot = { x: (a[0] + (b[0] - a[0]) * share) * STEP, y: (a[1] + (b[1] - a[1]) * share) * STEP }
    return [[a, b].map(String).sort().join(' '), spot]
  }
  for (let row = 0; row + 1 < rows; row++)
    for (let column = 0; column + 1 < columns; column++) {
      const corners = [[column, row], [column + 1, row], [column + 1, row + 1], [column, row + 1]] as const // biome-ignore format: a square
      const edges = corners.map((corner, index) => [corner, corners[(index + 1) % 4]!] as const)
      // Walking around the square: where the land begins, and where it ends.
      const enters = edges.filter(([a, b]) => value(...a) <= 0 && value(...b) > 0)
      const leaves = edges.filter(([a, b]) => value(...a) > 0 && value(...b) <= 0)
      for (const [index, edge] of leaves.entries()) {
        const [key, from] = crossing(...edge)
        next.set(key, { from, to: crossing(...enters[index]!)[0] })
      }
    }
  let path = ''
  for (const start of [...next.keys()]) {
    const line: Spot[] = []
    for (let key = start; next.has(key); ) {
      const { from, to } = next.get(key)!
      next.delete(key)
      line.push(from)
      key = to
    }
    // Lakes run the other way round: they are filled up.
    if (area(line) > 0) path += curve(line)
  }
  return path
}

const area = (points: readonly Spot[]): number =>
  points.reduce((sum, a, index) => {
    const b = points[(index + 1) % points.length]!
    return sum + (a.x * b.y - b.x * a.y) / 2
  }, 0)

const n = (value: number) => Math.round(value * 10) / 10

/** A closed curve along points, without their corners. */
function curve(points: readonly Spot[]): string {
  const middle = (index: number) => {
    const [a, b] = [points[index % points.length]!, points[(index + 1) % points.length]!]
    return `${n((a.x + b.x) / 2)} ${n((a.y + b.y) / 2)}`
  }
  const bends = points.map((_, index) => {
    const corner = points[(index + 1) % points.length]!
    return `Q${n(corner.x)} ${n(corner.y)} ${middle(index + 1)}`
  })
  return `M${middle(0)}${bends.join('')}Z`
}
