import { Component } from '../core/component'
import type { Point } from '../core/node'

/** Whether a point lies within the outline. */
function insidePolygon(point: Point, outline: readonly Point[]): boolean {
  let inside = false
  for (let i = 0, j = outline.length - 1; i < outline.length; j = i++) {
    const a = outline[i]!
    const b = outline[j]!
    if (a.y > point.y !== b.y > point.y && point.x < ((b.x - a.x) * (point.y - a.y)) / (b.y - a.y) + a.x)
      inside = !inside
  }
  return inside
}

/** An area outlined by points that are measured from the node's anchor. */
export class PolygonCollider extends Component {
  points: Point[] = []

  contains(point: Point): boolean {
    return insidePolygon(point, this.points)
  }

  containsWorld(point: Point): boolean {
    return this.contains(this.node.toLocal(point))
  }
}
