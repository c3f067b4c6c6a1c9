import { Component } from '../core/component'
import { director } from '../core/director'
import type { Rect } from '../core/node'
import { placers } from './placers'

/** Keeps its node on the part of the screen that no notch or rounded corner covers. Its parent spans the screen. */
export class SafeArea extends Component {
  /** Answers that part, measured from the lower left corner of the screen; a device's host replaces it. */
  static query: () => Rect = () => ({ x: 0, y: 0, width: director.scene.width, height: director.scene.height })
  private readonly seen = new Float64Array(6)

  onEnable(): void {
    this.updateArea()
    placers.add(this)
  }

  onDisable(): void {
    placers.delete(this)
  }

  get stale(): boolean {
    const { parent } = this.node
    if (!parent) return false
    const { x, y, width, height } = SafeArea.query()
    const now = [parent.width, parent.height, x, y, width, height]
    return now.some((value, i) => value !== this.seen[i])
  }

  place(): void {
    this.updateArea()
  }

  /** Asks for the safe part again and follows it. */
  updateArea(): void {
    const { node } = this
    const { parent } = node
    if (!parent) return
    const area = SafeArea.query()
    this.seen.set([parent.width, parent.height, area.x, area.y, area.width, area.height])
    node.setSize(area.width, area.height)
    node.x = area.x + area.width * node.anchorX - parent.width * parent.anchorX
    node.y = area.y + area.height * node.anchorY - parent.height * parent.anchorY
  }
}
