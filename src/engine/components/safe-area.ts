import { Component } from '../core/component'
import { director } from '../core/director'
import type { Rect } from '../core/node'
import { placers } from './placers'

/** Keeps its node on the part of the screen that no notch or rounded corner covers. Its parent spans the screen. */
export class SafeArea extends Component {
  /** Answers that part, measured from the lower left corner of the screen; a device's host replaces it. */
  static query: () => Rect = () => ({ x: 0, y: 0, width: director.scene.width, height: director.scene.height })
  private width = -1
  private height = -1

  onEnable(): void {
    this.updateArea()
    placers.add(this)
  }

  onDisable(): void {
    placers.delete(this)
  }

  get stale(): boolean {
    const { parent } = this.node
    return !!parent && (parent.width !== this.width || parent.height !== this.height)
  }

  place(): void {
    this.updateArea()
  }

  /** Asks for the safe part again and follows it. */
  updateArea(): void {
    const { node } = this
    const { parent } = node
    if (!parent) return
    this.width = parent.width
    this.height = parent.height
    const area = SafeArea.query()
    node.setSize(area.width, area.height)
    node.x = area.x + area.width * node.anchorX - parent.width * parent.anchorX
    node.y = area.y + area.height * node.anchorY - parent.height * parent.anchorY
  }
}
