import { Component } from '#engine'

/** Floats its node up and down. */
export class NodeMovement extends Component {
  /** Units above and below the resting place. */
  distance = 10
  /** Higher is slower: a round takes speed / 8 frames. */
  speed = 2500
  /** The resting place; null: where the node stands when it is first shown. */
  posY: number | null = null
  private frames = 0

  onLoad(): void {
    this.posY ??= this.node.y
  }

  update(): void {
    this.frames++
    this.node.y = this.posY! + this.distance * Math.sin(((16 * this.frames) / this.speed) * Math.PI)
  }
}
