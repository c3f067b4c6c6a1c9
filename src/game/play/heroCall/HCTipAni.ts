/*
 * Moves `bubble` to y 10 and back, over and over.
 */
import { Component, type Node, tween } from '#engine'

/** Lets a bubble bob. */
export class HCTipAni extends Component {
  bubble!: Node

  onLoad(): void {
    tween(this.bubble).to(1, { y: 10 }).to(1, { y: 0 }).repeat().start()
  }
}
