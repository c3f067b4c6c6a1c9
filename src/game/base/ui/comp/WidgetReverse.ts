/*
 * Lets the size of a target decide the size of the node around it, then places the target by the
 * margins. It acts on the target's size event, which onLoad subscribes to and onDestroy gives up.
 * On each axis, two aligned edges resize the node, while a single one only moves the target.
 */
import { Component, type Node, NodeEvent, Widget } from '#engine'

/** Wraps its node around a descendant with margins, each time that one changes its size. */
export class WidgetReverse extends Component {
  target!: Node
  top = 0
  bottom = 0
  left = 0
  right = 0
  isAlignTop = false
  isAlignBottom = false
  isAlignLeft = false
  isAlignRight = false

  onLoad(): void {
    // A Widget there could set the target's place or size against what wrap works out.
    this.target.getComponent(Widget)?.destroy()
    this.target.on(NodeEvent.SizeChanged, this.wrap, this)
  }

  onDestroy(): void {
    this.target.off(NodeEvent.SizeChanged, this.wrap, this)
  }

  private wrap(): void {
    const { node, target, top, bottom, left, right } = this
    if (!node.contains(target)) return
    const { width, height, anchorX, anchorY } = target
    if (this.isAlignTop && this.isAlignBottom) node.height = height + top + bottom
    if (this.isAlignLeft && this.isAlignRight) node.width = width + left + right
    // The edges of the node, measured from its anchor.
    const nodeLeft = -node.width * node.anchorX
    // Read after the resizing above, since the places below are measured from the new edges.
    const nodeBottom = -node.height * node.anchorY
    if (this.isAlignLeft) target.x = nodeLeft + left + width * anchorX
    else if (this.isAlignRight) target.x = nodeLeft + node.width - right - width * (1 - anchorX)
    // With a target 100 high, top 10, bottom 20 and both anchors 0.5, the node is 130 high, its
    // bottom lies at -65 and y becomes 5; the bottom branch would give the same.
    if (this.isAlignTop) target.y = nodeBottom + node.height - top - height * (1 - anchorY)
    else if (this.isAlignBottom) target.y = nodeBottom + bottom + height * anchorY
  }
}
