import type { Atlas } from '../assets/asset'
import type { Point } from '../core/node'
import { layOutRichText, type RichLine, type RichPiece } from '../text/rich-layout'
import { parseRichText } from '../text/rich-parse'
import type { Align } from './label'
import { TextComponent } from './text-component'

/** Sent by a rich text's node for a touch on one of its links, with (handler, param, touch event). */
export const RICH_TEXT_LINK = 'rich-text-link'

/** A text whose colours, sizes, outlines, pictures and links stand in it as markup. A line with a taller picture or text grows. */
export class RichText extends TextComponent {
  private _maxWidth = 0
  private _align: Align = 'left'
  private _atlas: Atlas | null = null
  /** What is drawn. */
  lines: RichLine[] = []
  /** Of the widest line; the node itself is as wide as `maxWidth` when there is one. */
  textWidth = 0

  /** Lines wrap at this width; 0: they break only where the text says so. */
  get maxWidth() {
    return this._maxWidth
  }
  set maxWidth(value: number) {
    this._maxWidth = value
    this.measure()
  }
  get align() {
    return this._align
  }
  set align(value: Align) {
    this._align = value
    this.measure()
  }
  /** Holds the pictures that the text names. */
  get atlas() {
    return this._atlas
  }
  set atlas(atlas: Atlas | null) {
    this._atlas = atlas
    this.measure()
  }

  get lineCount(): number {
    return this.lines.length
  }

  get firstLineWidth(): number {
    return this.lines[0]?.width ?? 0
  }

  /** Whether the text holds a link. Only then the node listens to touches. */
  get clickable(): boolean {
    return this.lines.some(l => l.pieces.some(p => p.click))
  }

  attached(): void {
    this.measure()
  }

  measure(): void {
    if (!this.node) return
    const { lines, width, height } = layOutRichText(parseRichText(this._string), this)
    this.lines = lines
    this.textWidth = width
    this.node.setSize(this._maxWidth || width, height)
    if (this.clickable) this.node.on('touchend', this.touched, this)
    else this.node.off('touchend', this.touched, this)
    this.redraw()
  }

  /** The piece under a point that is measured from the node's anchor. */
  pieceAt(point: Point): RichPiece | null {
    const x = point.x + this.node.width * this.node.anchorX
    const y = this.node.height * (1 - this.node.anchorY) - point.y
    const line = this.lines.find(l => y >= l.y && y < l.y + l.height)
    return line?.pieces.find(p => x >= p.x && x < p.x + p.width) ?? null
  }

  private touched(event: { location: Point }): void {
    const click = this.pieceAt(this.node.toLocal(event.location))?.click
    if (click) this.node.emit(RICH_TEXT_LINK, click.handler, click.param, event)
  }
}
