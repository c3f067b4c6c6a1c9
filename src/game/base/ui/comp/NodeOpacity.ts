import { Component } from '#engine'

/** The value runs beyond what can be seen, so that the node rests a while at both ends. */
const TOP = 300
const BOTTOM = -30

/** Makes its node blink. */
export class NodeOpacity extends Component {
  private value = 255
  private step = 1
  private moving = true

  startMove(): void {
    this.moving = true
  }

  stopMove(): void {
    this.moving = false
  }

  update(): void {
    if (!this.moving) return
    if (this.value >= TOP) {
      this.value = TOP
      this.step = -5
    } else if (this.value <= BOTTOM) {
      this.value = 0
      this.step = 5
    }
    this.value += this.step
    this.node.opacity = Math.min(255, Math.max(0, this.value))
  }
}
