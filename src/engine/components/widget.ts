import { Component } from '../core/component'
import { placers } from './placers'

const MARGINS = ['left', 'right', 'top', 'bottom', 'horizontalCenter', 'verticalCenter'] as const

/** Keeps its node at given distances from the edges of the parent. Two opposite edges stretch the node. */
export class Widget extends Component {
  /** Distances inwards from the parent's edges; null: not held there. */
  left: number | null = null
  right: number | null = null
  top: number | null = null
  bottom: number | null = null
  /** Distances of the centres, to the right and upwards. */
  horizontalCenter: number | null = null
  verticalCenter: number | null = null
  /** What the place was last worked out from. */
  private basis = new Float64Array(14)

  designedKeys(): readonly string[] {
    return MARGINS
  }

  onEnable(): void {
    this.basis[0] = Number.NaN
    placers.add(this)
  }

  onDisable(): void {
    placers.delete(this)
  }

  get stale(): boolean {
    if (!this.node.parent) return false
    const now = this.read(scratch)
    for (let i = 0; i < now.length; i++) if (now[i] !== this.basis[i]) return true
    return false
  }

  private read(into: Float64Array): Float64Array {
    const { node } = this
    const parent = node.parent!
    into[0] = parent.width
    into[1] = parent.height
    into[2] = parent.anchorX
    into[3] = parent.anchorY
    into[4] = node.width
    into[5] = node.height
    into[6] = node.anchorX
    into[7] = node.anchorY
    for (let i = 0; i < MARGINS.length; i++) into[8 + i] = this[MARGINS[i]!] ?? Number.POSITIVE_INFINITY
    return into
  }

  /** Puts the node in place now, also while the component is switched off. */
  updateAlignment(): void {
    const { node, left, right, top, bottom, horizontalCenter, verticalCenter } = this
    const { parent } = node
    if (!parent) return
    const width = left !== null && right !== null ? parent.width - left - right : node.width
    const height = top !== null && bottom !== null ? parent.height - top - bottom : node.height
    node.setSize(width, height)
    const x = along(parent.width, node.width, left, right, horizontalCenter)
    const y = along(parent.height, node.height, bottom, top, verticalCenter)
    if (x !== null) node.x = x - parent.width * parent.anchorX + node.width * node.anchorX
    if (y !== null) node.y = y - parent.height * parent.anchorY + node.height * node.anchorY
    this.read(this.basis)
  }

  place(): void {
    this.updateAlignment()
  }
}

const scratch = new Float64Array(14)

/** Where a stretch of `size` begins within `room`. */
function along(room: number, size: number, near: number | null, far: number | null, center: number | null) {
  if (near !== null) return near
  if (far !== null) return room - far - size
  if (center !== null) return (room - size) / 2 + center
  return null
}
