import type { Point } from '#engine'

/** The world map, and where the titles of its chapters stand: six continents of six, measured from the middle. */
export const MAP = { width: 2960, height: 3000 } as const
/** Its picture comes in tiles; each reaches a little under the next ones, so that no seam shows. */
export const TILES = { columns: 4, rows: 4, rim: 2 } as const

type Place = readonly [x: number, y: number]

const titlePlaces: readonly (readonly Place[])[] = [
  [[-275.1, 1118.9], [-290.3, 898], [116.3, 872], [-624.8, 805.1], [70.4, 673.4], [579.6, 632.5]],
  [[14.5, -104], [-47.7, -383.7], [308, -451.2], [57.3, -682.8], [382.9, -966.3], [708.1, -675.5]],
  [[242.4, 267.6], [484.8, 459.3], [893.6, 252.6], [632.8, 37.4], [344, -162.4], [762.7, -307.5]],
  [[-763.2, 417.7], [-407.2, 328.3], [-950.6, 110.6], [-463.6, 79.9], [-754.9, -151.8], [-478.4, -283.1]],
  [[810.7, 1110.5], [446.5, 1050], [1192.9, 984.2], [614.6, 934.7], [740.3, 754], [971, 864.4]],
  [[-1022.3, -714.3], [-736, -655.4], [-431.7, -860.5], [-785.9, -1104.8], [-1107.4, -935.7], [-765.7, -917.9]],
] // biome-ignore format: six by six

export interface Area {
  /** The continent, and the place within it, from 1. */
  camp: number
  chapter: number
  title: Point
}

/** All areas, continent by continent. */
export const areas: readonly Area[] = titlePlaces.flatMap((places, continent) =>
  places.map(([x, y], place) => ({ camp: continent + 1, chapter: place + 1, title: { x, y } })),
)

/** How far the land reaches around a title. */
const REACH = { x: 262, y: 226 }
/** Water between two continents. */
const STRAIT = 64
const CORNERS = 20

/** A circle around the title, cut where its neighbours are nearer. */
export function outline({ camp, title }: Area): Point[] {
  let points: Point[] = Array.from({ length: CORNERS }, (_, index) => {
    const angle = (index / CORNERS) * 2 * Math.PI
    return { x: title.x + Math.cos(angle) * REACH.x, y: title.y + Math.sin(angle) * REACH.y }
  })
  for (const other of areas) {
    if (other.title === title) continue
    points = cut(points, title, other.title, other.camp === camp ? 0 : STRAIT / 2)
  }
  return points
}

/** The part of a convex outline that is nearer to `own` than to `other`, less a margin. */
function cut(points: readonly Point[], own: Point, other: Point, margin: number): Point[] {
  const way = { x: other.x - own.x, y: other.y - own.y }
  const length = Math.hypot(way.x, way.y)
  /** Above 0 beyond the border. */
  const beyond = ({ x, y }: Point) => ((x - own.x) * way.x + (y - own.y) * way.y) / length - length / 2 + margin
  return points.flatMap((point, index) => {
    const next = points[(index + 1) % points.length]!
    const [here, there] = [beyond(point), beyond(next)]
    const kept = here <= 0 ? [point] : []
    if (here <= 0 === there <= 0) return kept
    const share = here / (here - there)
    return [...kept, { x: point.x + (next.x - point.x) * share, y: point.y + (next.y - point.y) * share }]
  })
}
