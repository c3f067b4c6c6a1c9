/*
 * Puts its node at a wanted point, or at the nearest one within `fixedTarget`, by clamping in the
 * frame's space and converting back.
 */
import { Component, type Node } from '#engine'

const clamp = (value: number, most: number) => Math.min(Math.max(value, -most), most)

/** Keeps a tip within a frame. */
export class STOFixBoxPosition extends Component {
  fixedTarget!: Node

  /** `point` is in the parent's space. */
  setPosition(point: { x: number; y: number }): void {
    const { node, fixedTarget: frame } = this
    const parent = node.parent!
    const inFrame = frame.toLocal(parent.toWorld(point))
    // A frame 600 wide and a node 200 wide allow x from -200 to 200; a node wider than the frame
    // gets 0.
    const place = parent.toLocal(
      frame.toWorld({
        x: clamp(inFrame.x, Math.max(0, (frame.width - node.width) / 2)),
        y: clamp(inFrame.y, Math.max(0, (frame.height - node.height) / 2)),
      }),
    )
    node.setPosition(place.x, place.y)
  }
}
