/*
 * Turns shapes and posed skeleton frames into quads for the painter. Solid areas sample the middle
 * of a white texture, so the colour passed along decides how they look. Shape and skeleton points
 * have y up and the painter has y down, so the sign changes on the way: before triangulation for
 * fills, at the finished corners for strokes and skeleton pictures.
 */
import { earcut, Texture } from 'pixi.js'
import type { Graphics, Shape } from '../components/graphics'
import type { Skeleton } from '../components/skeleton'
import type { Node, Point } from '../core/node'
import { type Painter, parseColor, withOpacity } from './painter'
import { regionOf } from './textures'

export function solidRect(painter: Painter, x0: number, y0: number, x1: number, y1: number, color: number): void {
  painter.rect(Texture.WHITE, x0, y0, x1, y1, 0.5, 0.5, 0.5, 0.5, color)
}

/** A filled area; y runs down. */
export function solidPolygon(painter: Painter, points: readonly Point[], color: number): void {
  // Earcut answers with indexes into the points, three to a triangle; fewer than three points give
  // none, and nothing is painted.
  const triangles = earcut(points.flatMap(p => [p.x, p.y]))
  const corner = (i: number) => [points[i]!.x, points[i]!.y, 0.5, 0.5]
  for (let i = 0; i < triangles.length; i += 3) {
    const last = corner(triangles[i + 2]!)
    painter.quad(Texture.WHITE, [...corner(triangles[i]!), ...corner(triangles[i + 1]!), ...last, ...last], color)
  }
}

/** A line with mitred joints: one quad for each part, sharing corners with its neighbours. */
function strokeLine(painter: Painter, { points, closed, lineWidth = 1 }: Shape, color: number): void {
  const path = points.filter((p, i) => i === 0 || p.x !== points[i - 1]!.x || p.y !== points[i - 1]!.y)
  const count = path.length
  if (count < 2) return
  const normal = (from: Point, to: Point): Point => {
    const length = Math.hypot(to.x - from.x, to.y - from.y) || 1
    return { x: -(to.y - from.y) / length, y: (to.x - from.x) / length }
  }
  const half = lineWidth / 2
  const sides = path.map((p, i) => {
    const before = path[i - 1] ?? (closed ? path[count - 1] : undefined)
    const after = path[i + 1] ?? (closed ? path[0] : undefined)
    // The ends of an open line have one neighbour, whose normal counts twice and gives a square
    // end.
    const a = before ? normal(before, p) : normal(p, after!)
    const b = after ? normal(p, after) : a
    // A sharp turn would throw its corner far out.
    const reach = half / Math.max(0.35, (1 + a.x * b.x + a.y * b.y) / 2)
    const x = ((a.x + b.x) / 2) * reach
    const y = ((a.y + b.y) / 2) * reach
    return [p.x + x, -(p.y + y), 0.5, 0.5, p.x - x, -(p.y - y), 0.5, 0.5]
  })
  for (let i = 0; i < (closed ? count : count - 1); i++) {
    const from = sides[i]!
    const to = sides[(i + 1) % count]!
    // The far end gives its second side first, so the corners go round the quad instead of
    // crossing.
    painter.quad(Texture.WHITE, [...from, ...to.slice(4), ...to.slice(0, 4)], color)
  }
}

export function paintGraphics(painter: Painter, graphics: Graphics): void {
  for (const shape of graphics.shapes) {
    if (shape.fill) {
      const points = shape.points.map(p => ({ x: p.x, y: -p.y }))
      solidPolygon(painter, points, parseColor(shape.fill))
    }
    if (shape.stroke) strokeLine(painter, shape, parseColor(shape.stroke))
  }
}

export function paintSkeleton(painter: Painter, node: Node, skeleton: Skeleton, color: number): void {
  for (const { frame, a, b, c, d, x, y, opacity } of skeleton.pose()) {
    // While a picture loads, `regionOf` notes the node for repainting, so skipping the part here
    // is enough.
    const region = frame && opacity > 0 ? regionOf(frame, node) : null
    if (!frame || !region) continue
    const w = frame.width / 2
    const h = frame.height / 2
    const { texture, u0, v0, u1, v1 } = region
    const corner = (px: number, py: number, u: number, v: number) => [a * px + c * py + x, -(b * px + d * py + y), u, v]
    const corners = [
      ...corner(-w, h, u0, v0),
      ...corner(w, h, u1, v0),
      ...corner(w, -h, u1, v1),
      ...corner(-w, -h, u0, v1),
    ]
    painter.quad(texture, corners, opacity === 1 ? color : withOpacity(color, opacity))
  }
}
