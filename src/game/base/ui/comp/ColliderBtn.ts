import { Component, PolygonCollider } from '#engine'

/** Lets its node be touched only within the outline of its collider. */
export class ColliderBtn extends Component {
  collider: PolygonCollider | null = null

  onLoad(): void {
    this.collider ??= this.getComponent(PolygonCollider)
    this.node.hitTest = point => !!this.collider?.contains(point)
  }
}
