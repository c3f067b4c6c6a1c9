import { clampLines, measureText, type TextStyle } from '../text/measure'
import { TextComponent } from './text-component'

/** `none`: the node takes the text's size; `height`: fixed width, the height follows the lines; `clamp`: what does not fit is cut; `shrink`: the text becomes smaller until it fits. */
export type Overflow = 'none' | 'height' | 'clamp' | 'shrink'
export type Align = 'left' | 'center' | 'right'
export type VerticalAlign = 'top' | 'center' | 'bottom'

export interface Outline {
  color: string
  width: number
}

export interface Shadow {
  color: string
  x: number
  y: number
  blur: number
}

/** What the shader of label effects draws, by the names of its parameters. Lengths are shares of the label's size. */
export interface LabelEffectValues {
  i_resolution: readonly [number, number]
  i_shadow: number
  i_shadowOffset: readonly [number, number]
  i_shadowColor: EffectColor
  i_outline: number
  i_outlineWidth: readonly [number, number]
  i_outlineColor: EffectColor
  i_olShadow: number
  i_olShadowOffset: readonly [number, number]
  i_olShadowColor: EffectColor
  /** -1 and 0: color1 alone; 1 and 2: two or three colours from the top down. */
  i_gradient: number
  i_color1: EffectColor
  i_color2?: EffectColor
  i_color3?: EffectColor
  i_flowLight: number
  i_flTime: number
  /** In degrees, on a square of the label's area. */
  i_flRot: number
  i_flWidth: number
  i_flColor: EffectColor
  /** 0 to 3, the higher the finer. */
  i_glow: number
  i_glowWidth: readonly [number, number]
  i_glowDepth: number
  i_glowColor: EffectColor
}

/** Red, green, blue and alpha, each 0 to 1. */
export type EffectColor = readonly [number, number, number, number]

/** One text in one style. Its node's colour is the text's colour, and its size is right as soon as the text is set. */
export class Label extends TextComponent {
  private _font = 'sans'
  private _overflow: Overflow = 'none'
  private _align: Align = 'center'
  private _verticalAlign: VerticalAlign = 'center'
  private _outline: Outline | null = null
  private _shadow: Shadow | null = null
  private _gradient: readonly [string, string, string, string] | null = null
  private _effect: LabelEffectValues | null = null
  /** What is drawn: the broken lines and the font size that fits. */
  lines: string[] = []
  drawnFontSize = 32
  private measuring = false

  /** "sans", "serif", or the family of a loaded font. */
  get font() {
    return this._font
  }
  set font(family: string) {
    this._font = family
    this.measure()
  }
  get overflow() {
    return this._overflow
  }
  set overflow(value: Overflow) {
    this._overflow = value
    this.measure()
  }
  get align() {
    return this._align
  }
  set align(value: Align) {
    this._align = value
    this.redraw()
  }
  get verticalAlign() {
    return this._verticalAlign
  }
  set verticalAlign(value: VerticalAlign) {
    this._verticalAlign = value
    this.redraw()
  }
  get outline() {
    return this._outline
  }
  set outline(value: Outline | null) {
    this._outline = value
    this.measure()
  }
  get shadow() {
    return this._shadow
  }
  set shadow(value: Shadow | null) {
    this._shadow = value
    this.redraw()
  }
  /** Corner colours in place of the node's own: bottom left, bottom right, top left, top right. */
  get gradient() {
    return this._gradient
  }
  set gradient(colors: readonly [string, string, string, string] | null) {
    this._gradient = colors
    this.redraw()
  }

  /** Draws the letters through the shader of label effects. */
  get effect() {
    return this._effect
  }
  set effect(values: LabelEffectValues | null) {
    this._effect = values
    this.redraw()
  }

  get style(): TextStyle {
    return { font: this._font, size: this._fontSize, lineHeight: this.lineHeight }
  }

  attached(): void {
    this.measure()
    this.node.on('size-changed', this.resized, this)
  }

  private resized(): void {
    if (!this.measuring && this._overflow !== 'none') this.measure()
  }

  measure(): void {
    if (!this.node || this.measuring) return
    this.measuring = true
    const { node } = this
    this.drawnFontSize = this._fontSize
    const wrap = this._overflow === 'none' ? 0 : node.width
    let text = measureText(this._string, this.style, wrap)
    if (this._overflow === 'none') node.setSize(text.width, text.height)
    else if (this._overflow === 'height') node.height = text.height
    else if (this._overflow === 'clamp') text = clampLines(text, this.lineHeight, node.height)
    else {
      const ratio = this.lineHeight / this._fontSize
      while ((text.height > node.height || text.width > node.width) && this.drawnFontSize > 8) {
        this.drawnFontSize--
        const size = this.drawnFontSize
        text = measureText(this._string, { font: this._font, size, lineHeight: size * ratio }, wrap)
      }
    }
    this.lines = text.lines
    this.measuring = false
    this.redraw()
  }
}
