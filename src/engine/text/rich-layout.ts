import type { Atlas, SpriteFrame } from '../assets/asset'
import type { Align, Outline } from '../components/label'
import { HANGING, lineWidth, WORDS } from './measure'
import type { RichClick, RichRun } from './rich-parse'

/** A stretch of one line that is drawn at once: a text or a picture. */
export interface RichPiece {
  /** Left edge, from the left edge of the whole text. */
  x: number
  /** Upper edge, from the upper edge of its line, downwards. */
  y: number
  width: number
  height: number
  text?: string
  frame?: SpriteFrame
  /** Font size; for a picture its height. */
  size: number
  /** Absent: the node's colour. */
  color?: string
  outline?: Outline
  underline: boolean
  click?: RichClick
}

export interface RichLine {
  /** Upper edge, from the top of the whole text, downwards. */
  y: number
  width: number
  height: number
  pieces: RichPiece[]
}

export interface RichStyleBase {
  fontSize: number
  lineHeight: number
  /** 0: lines break only where the text says so. */
  maxWidth: number
  align: Align
  atlas: Atlas | null
}

/** Height of a line of text by its font size. */
const BOX = 1.25
/** Where letters stand within that height. */
const BASELINE = 0.8

class Builder {
  readonly lines: RichLine[] = []
  private line: RichLine = { y: 0, width: 0, height: 0, pieces: [] }
  private aligns = new Map<RichPiece, 'top' | 'center' | 'bottom'>()

  constructor(private readonly base: RichStyleBase) {}

  private full(width: number): boolean {
    const { maxWidth } = this.base
    return maxWidth > 0 && this.line.width > 0 && this.line.width + width > maxWidth + 0.01
  }

  private put(piece: RichPiece): RichPiece {
    piece.x = this.line.width
    this.line.pieces.push(piece)
    this.line.width += piece.width
    return piece
  }

  text(text: string, style: RichRun['style']): void {
    const size = style.size ?? this.base.fontSize
    text.split('\n').forEach((part, i) => {
      if (i) this.endLine()
      let piece: RichPiece | null = null
      const add = (word: string, width: number) => {
        if (this.full(width) && (piece || !HANGING.test(word))) {
          this.endLine()
          piece = null
        }
        if (piece) {
          piece.text += word
          piece.width += width
          this.line.width += width
        } else {
          const { color, outline, underline = false, click } = style
          piece = this.put({
            x: 0,
            y: 0,
            width,
            height: size * BOX,
            text: word,
            size,
            color,
            outline,
            underline,
            click,
          })
        }
      }
      const { maxWidth } = this.base
      const whole = lineWidth(part, size)
      if (!part) return
      if (!maxWidth || this.line.width + whole <= maxWidth) {
        add(part, whole)
        return
      }
      for (const word of part.match(WORDS) ?? []) {
        const width = lineWidth(word, size)
        if (width > maxWidth) for (const char of word) add(char, lineWidth(char, size))
        else add(word, width)
      }
    })
  }

  picture(run: Extract<RichRun, { picture: string }>): void {
    const frame = this.base.atlas?.frames.get(run.picture)
    if (!frame) return
    const ratio = frame.height ? frame.width / frame.height : 1
    const height = run.height || (run.width ? run.width / ratio : frame.height)
    const width = run.width || height * ratio
    if (this.full(width)) this.endLine()
    const { underline = false, click } = run.style
    const piece = this.put({ x: 0, y: 0, width, height, frame, size: height, underline, click })
    this.aligns.set(piece, run.align)
  }

  endLine(): void {
    const { line, base } = this
    const texts = line.pieces.filter(p => !p.frame)
    const tallest = Math.max(0, ...texts.map(p => p.height))
    const grown = tallest > base.fontSize * BOX ? tallest : 0
    line.height = Math.max(base.lineHeight, grown, ...line.pieces.filter(p => p.frame).map(p => p.height))
    for (const p of line.pieces) {
      const free = line.height - p.height
      const align = this.aligns.get(p)
      if (align) p.y = align === 'top' ? 0 : align === 'bottom' ? free : free / 2
      else p.y = (line.height - tallest) / 2 + (tallest - p.height) * BASELINE
    }
    this.lines.push(line)
    this.line = { y: line.y + line.height, width: 0, height: 0, pieces: [] }
  }
}

export interface RichLayout {
  lines: RichLine[]
  /** Of the widest line. */
  width: number
  height: number
}

/** Breaks parsed text into lines and gives every piece its place. */
export function layOutRichText(runs: readonly RichRun[], base: RichStyleBase): RichLayout {
  const builder = new Builder(base)
  for (const run of runs) {
    if ('text' in run) builder.text(run.text, run.style)
    else builder.picture(run)
  }
  builder.endLine()
  const { lines } = builder
  const width = Math.ceil(Math.max(...lines.map(l => l.width)))
  const room = base.maxWidth || width
  const share = base.align === 'left' ? 0 : base.align === 'right' ? 1 : 0.5
  if (share) for (const line of lines) for (const p of line.pieces) p.x += (room - line.width) * share
  return { lines, width, height: lines.reduce((sum, l) => sum + l.height, 0) }
}
