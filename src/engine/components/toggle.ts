import type { Node } from '../core/node'
import { TouchArea } from '../touch/area'
import { TouchType } from '../touch/event'

/** A tick box. A tap changes it and sends 'toggle' with this component; code that sets it sends nothing. */
export class Toggle extends TouchArea {
  private _isChecked = false
  private _mark: Node | null = null

  get isChecked() {
    return this._isChecked
  }
  set isChecked(value: boolean) {
    this._isChecked = value
    if (this._mark) this._mark.active = value
  }
  /** Shown while checked. */
  get mark() {
    return this._mark
  }
  set mark(node: Node | null) {
    this._mark = node
    if (node) node.active = this._isChecked
  }

  designedKeys(): readonly string[] {
    return ['isChecked', 'mark']
  }

  onLoad(): void {
    this.node.on(TouchType.End, this.tapped, this)
  }

  private tapped(): void {
    if (!this.enabled) return
    this.isChecked = !this._isChecked
    this.node.emit('toggle', this)
  }
}
