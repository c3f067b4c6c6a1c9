import type { SpriteFrame } from '../assets/asset'
import { RenderComponent } from './render-component'

/** `natural`: the node takes the picture's size; `custom`: the picture fills the node. */
export type SizeMode = 'natural' | 'custom'
export type SpriteType = 'simple' | 'sliced' | 'horizontal' | 'vertical' | 'radial'

export class Sprite extends RenderComponent {
  private _frame: SpriteFrame | null = null
  private _sizeMode: SizeMode = 'natural'
  private _type: SpriteType = 'simple'
  private _fillStart = 0
  private _fillRange = 1

  get spriteFrame() {
    return this._frame
  }
  set spriteFrame(frame: SpriteFrame | null) {
    if (frame === this._frame) return
    this._frame = frame
    this.fit()
    this.redraw()
  }
  get sizeMode() {
    return this._sizeMode
  }
  set sizeMode(mode: SizeMode) {
    this._sizeMode = mode
    this.fit()
  }
  /** The last three show the part of the picture that `fillStart` and `fillRange` name. */
  get type() {
    return this._type
  }
  set type(type: SpriteType) {
    this._type = type
    this.redraw()
  }
  /** 0 to 1 from the left, the bottom, or for radial ones from the right, counter-clockwise. */
  get fillStart() {
    return this._fillStart
  }
  set fillStart(value: number) {
    this._fillStart = value
    this.redraw()
  }
  /** 0 to 1; a negative range fills the other way. */
  get fillRange() {
    return this._fillRange
  }
  set fillRange(value: number) {
    if (value === this._fillRange) return
    this._fillRange = value
    this.redraw()
  }

  attached(): void {
    this.fit()
    this.redraw()
  }

  private fit(): void {
    if (this._frame && this._sizeMode === 'natural') this.node?.setSize(this._frame.width, this._frame.height)
  }
}
