import { Component, type Node, NodeEvent } from '#engine'

/** Gives its node a height that follows the parent's along a straight line through two points. */
export class AutoHeight extends Component {
  /** The parent's height, and the node's for it. */
  heightX1 = 1920
  heightY1 = 1445
  heightX2 = 2400
  heightY2 = 1715
  private watched: Node | null = null

  start(): void {
    this.watched = this.node.parent
    this.watched?.on(NodeEvent.SizeChanged, this.updateHeight, this)
    this.updateHeight()
  }

  onDestroy(): void {
    this.watched?.off(NodeEvent.SizeChanged, this.updateHeight, this)
  }

  private updateHeight(): void {
    if (!this.watched) return
    const slope = (this.heightY2 - this.heightY1) / (this.heightX2 - this.heightX1)
    this.node.height = this.heightY1 + slope * (this.watched.height - this.heightX1)
  }
}
