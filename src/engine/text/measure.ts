import { ADVANCES } from './advances'

export interface TextStyle {
  font: string
  size: number
  lineHeight: number
}

export interface MeasuredText {
  lines: string[]
  width: number
  height: number
}

function readTable(packed: string): Uint16Array {
  const runs = packed.split(';').map(run => run.split(':'))
  const table = new Uint16Array(Number(runs.at(-1)![0]) + 99).fill(1000).fill(0, 0, 32)
  for (const [first, widths] of runs) table.set(widths!.split(' ').map(Number), Number(first))
  return table
}

const sans = readTable(ADVANCES.sans)
const serif = readTable(ADVANCES.serif)

const isSerif = (font: string) => font === 'serif' || font.startsWith('NotoSerif')

/** Answers the width of one character in thousandths of the font size. The same table serves the browser and tests, so both lay out alike. */
export function advanceOf(code: number, font: string): number {
  return (isSerif(font) ? serif : sans)[code] ?? 1000
}

/** Answers the width of one line. */
export function lineWidth(text: string, size: number, font = 'sans'): number {
  let sum = 0
  for (const char of text) sum += advanceOf(char.codePointAt(0)!, font)
  return (sum * size) / 1000
}

/**
 * Latin words stay whole where they fit in a line; everything else may break anywhere, but no line begins with a mark
 * that closes something, or ends with one that opens it.
 */
export const WORDS = /[（《【「『“‘]*(?:[\w.,:;!?%+\-/]+|[\s\S])[，。、；：！？…）》】」』”’]*/gu
/** Such a mark after a stretch in another colour has nothing to hold on to: it may stand beyond the edge. */
export const HANGING = /^[，。、；：！？…）》】」』”’]/u

function wrapLine(text: string, { size, font }: TextStyle, width: number): string[] {
  if (lineWidth(text, size, font) <= width) return [text]
  const lines: string[] = []
  let line = ''
  let used = 0
  const put = (piece: string) => {
    const w = lineWidth(piece, size, font)
    if (used + w > width + 0.01 && line) {
      lines.push(line)
      line = ''
      used = 0
    }
    line += piece
    used += w
  }
  for (const piece of text.match(WORDS) ?? []) {
    if (lineWidth(piece, size, font) > width) for (const char of piece) put(char)
    else put(piece)
  }
  lines.push(line)
  return lines
}

/** `wrap` 0: lines break only where the text says so. */
export function measureText(text: string, style: TextStyle, wrap = 0): MeasuredText {
  let lines = text.split('\n')
  if (wrap > 0) lines = lines.flatMap(l => wrapLine(l, style, wrap))
  const width = Math.max(...lines.map(l => lineWidth(l, style.size, style.font)))
  return { lines, width: Math.ceil(width), height: lines.length * style.lineHeight }
}

export function clampLines(text: MeasuredText, lineHeight: number, height: number): MeasuredText {
  const count = Math.max(1, Math.floor(height / lineHeight))
  return text.lines.length <= count ? text : { ...text, lines: text.lines.slice(0, count), height: count * lineHeight }
}
