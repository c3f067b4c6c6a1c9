import { Component, type Node, NodeEvent, ScrollView, TouchType } from '#engine'

const SECONDS = 0.3

/** Shows an arrow while the node's scroll view has more below, or to the right. The one at the right also leads there. */
export class ScrollArrow extends Component {
  arrow: Node | null = null

  start(): void {
    const scroll = this.getComponent(ScrollView)
    if (!scroll) return
    this.node.on('scrolling', this.check, this)
    this.node.on(NodeEvent.SizeChanged, this.check, this)
    scroll.content.on(NodeEvent.SizeChanged, this.check, this)
    this.check()
    if (!scroll.vertical) this.arrow?.on(TouchType.End, () => this.leadOn(scroll))
  }

  private leadOn(scroll: ScrollView): void {
    scroll.scrollToOffset({ x: Math.min(scroll.offset.x + this.node.width, scroll.maxOffset.x) }, SECONDS)
  }

  private check(): void {
    const { offset, maxOffset, vertical } = this.getComponent(ScrollView)!
    const [way, end] = vertical ? [offset.y, maxOffset.y] : [offset.x, maxOffset.x]
    // Offsets are sums of fractions.
    if (this.arrow) this.arrow.active = end > 0 && way < end - 1e-6
  }
}
