import { readFileSync } from 'node:fs'
import { createRequire } from 'node:module'
import type { Font } from 'opentype.js'
import { cachedText } from '../pipeline/store'
import { down, group, lighter, shape, stroke } from './draw'
import { inkOf } from './figure/form'

const require = createRequire(import.meta.url)
let font: Font | null = null

/** Outlines of a text at size 100 from 0 0, and its width. Drawn from the font itself: a build machine may have none. */
function outline(text: string): { d: string; width: number } {
  const known = cachedText(`outline ${text}`, () => {
    if (!font) {
      const file = readFileSync(
        require.resolve('@fontsource/noto-serif-sc/files/noto-serif-sc-chinese-simplified-700-normal.woff'),
      )
      font = (require('opentype.js') as typeof import('opentype.js')).parse(
        file.buffer.slice(file.byteOffset, file.byteOffset + file.length),
      )
    }
    // The library's own path text holds broken numbers for some letters.
    const d = font
      .getPath(text, 0, 0, 100)
      .commands.map(({ type, ...point }) => {
        const { x1, y1, x2, y2, x, y } = point as Partial<Record<'x1' | 'y1' | 'x2' | 'y2' | 'x' | 'y', number>>
        return type + [x1, y1, x2, y2, x, y].flatMap(value => (value === undefined ? [] : value.toFixed(1))).join(' ')
      })
      .join('')
    return JSON.stringify({ d, width: font.getAdvanceWidth(text, 100) })
  })
  return JSON.parse(known)
}

/** Lettering for marks and titles, its middle at x, its foot at y. */
export function letters(
  text: string,
  x: number,
  y: number,
  size: number,
  color: string,
  { edge = inkOf(color), line = 0.16, angle = 0, rim = '' } = {},
) {
  const { d, width } = outline(text)
  const scale = size / 100
  return group(
    { transform: `translate(${x} ${y}) rotate(${angle}) scale(${scale}) translate(${-width / 2} 0)` },
    rim ? stroke(d, rim, (line + 0.1) * 100) : '',
    line ? stroke(d, edge, line * 100) : '',
    shape(d, down(lighter(color, 0.7), `${lighter(color, 0.2)} 0.5`, color)),
  )
}
