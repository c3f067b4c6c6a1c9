import { Component } from '../core/component'
import type { Node } from '../core/node'
import { Sprite } from './sprite'

/** Shows a share between 0 and 1 by the length of its bar, or by its fill when the bar is a filled sprite. */
export class ProgressBar extends Component {
  /** Of the full bar; 0: as long as this component's node. */
  length = 0
  vertical = false
  private _progress = 0
  private _bar: Node | null = null

  get bar() {
    return this._bar
  }
  set bar(node: Node | null) {
    this._bar = node
    this.show()
  }
  /** Kept as written; below 0 it shows empty, above 1 full. */
  get progress() {
    return this._progress
  }
  set progress(value: number) {
    this._progress = value
    this.show()
  }

  designedKeys(): readonly string[] {
    return ['length', 'vertical', 'bar', 'progress']
  }

  attached(): void {
    this.show()
  }

  private show(): void {
    const bar = this._bar
    if (!bar || !this.node) return
    const share = Math.min(1, Math.max(0, this._progress || 0))
    const sprite = bar.getComponent(Sprite)
    if (sprite && sprite.type !== 'simple' && sprite.type !== 'sliced') sprite.fillRange = share
    else if (this.vertical) bar.height = share * (this.length || this.node.height)
    else bar.width = share * (this.length || this.node.width)
  }
}
