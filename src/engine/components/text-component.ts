import { RenderComponent } from './render-component'

/** What all texts have: their words, and the size of letters and lines. */
export abstract class TextComponent extends RenderComponent {
  protected _string = ''
  protected _fontSize = 32
  protected _lineHeight = 0

  get string() {
    return this._string
  }
  set string(text: string) {
    text = text === undefined || text === null ? '' : String(text)
    if (text === this._string) return
    this._string = text
    this.measure()
  }
  get fontSize() {
    return this._fontSize
  }
  set fontSize(value: number) {
    this._fontSize = value
    this.measure()
  }
  /** 0: follows the font size. */
  get lineHeight() {
    return this._lineHeight || Math.round(this._fontSize * 1.25)
  }
  set lineHeight(value: number) {
    this._lineHeight = value
    this.measure()
  }

  /** Breaks the text into lines and gives the node its size, within the call. */
  abstract measure(): void
}
