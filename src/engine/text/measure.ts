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

/** Advance widths of the printable ASCII characters from the blank on, in thousandths of the font size. */
const ASCII =
  '224 323 470 555 555 909 679 276 338 338 467 555 276 344 276 391 555 555 555 555 555 555 555 555 555 555 276 276 555 555 555 475 946 608 658 637 687 589 552 688 728 294 534 645 542 812 724 742 635 742 638 596 599 721 577 878 573 533 603 338 391 338 555 558 606 563 618 510 620 555 327 565 608 276 276 554 286 926 610 606 620 620 388 468 378 608 522 803 502 522 475 338 270 338 555'
    .split(' ')
    .map(Number)

/** Answers the width of one line. The same table serves the browser and tests, so both lay out alike. */
export function lineWidth(text: string, size: number): number {
  let sum = 0
  for (const char of text) {
    const code = char.codePointAt(0)!
    sum += code < 32 ? 0 : code < 127 ? ASCII[code - 32]! : 1000
  }
  return (sum * size) / 1000
}

/** Latin words stay whole where they fit in a line; everything else may break anywhere. */
const PIECES = /[\w.,:;!?%+\-/]+|[\s\S]/gu

function wrapLine(text: string, size: number, width: number): string[] {
  if (lineWidth(text, size) <= width) return [text]
  const lines: string[] = []
  let line = ''
  let used = 0
  const put = (piece: string) => {
    const w = lineWidth(piece, size)
    if (used + w > width + 0.01 && line) {
      lines.push(line)
      line = ''
      used = 0
    }
    line += piece
    used += w
  }
  for (const piece of text.match(PIECES) ?? []) {
    if (lineWidth(piece, size) > width) for (const char of piece) put(char)
    else put(piece)
  }
  lines.push(line)
  return lines
}

/** `wrap` 0: lines break only where the text says so. */
export function measureText(text: string, style: TextStyle, wrap = 0): MeasuredText {
  let lines = text.split('\n')
  if (wrap > 0) lines = lines.flatMap(l => wrapLine(l, style.size, wrap))
  const width = Math.max(...lines.map(l => lineWidth(l, style.size)))
  return { lines, width: Math.ceil(width), height: lines.length * style.lineHeight }
}

export function clampLines(text: MeasuredText, lineHeight: number, height: number): MeasuredText {
  const count = Math.max(1, Math.floor(height / lineHeight))
  return text.lines.length <= count ? text : { ...text, lines: text.lines.slice(0, count), height: count * lineHeight }
}
