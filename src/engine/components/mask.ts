import type { SpriteFrame } from '../assets/asset'
import { RenderComponent } from './render-component'

export type MaskType = 'rect' | 'ellipse' | 'picture'

/** Shows the node's children only within its area, or with `inverted` only outside of it. */
export class Mask extends RenderComponent {
  private _type: MaskType = 'rect'
  private _inverted = false
  private _frame: SpriteFrame | null = null

  get type() {
    return this._type
  }
  set type(type: MaskType) {
    this._type = type
    this.redraw()
  }
  get inverted() {
    return this._inverted
  }
  set inverted(value: boolean) {
    this._inverted = value
    this.redraw()
  }
  /** The picture whose opaque parts show the children, stretched to the node. */
  get spriteFrame() {
    return this._frame
  }
  set spriteFrame(frame: SpriteFrame | null) {
    this._frame = frame
    this.redraw()
  }
}
