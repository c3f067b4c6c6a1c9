/*
 * Lays out labels and rich text and paints them as one quad for each visible character. `label`
 * and `rich` work out base lines from the node's box, `strokes` lists the layers from back to
 * front, and `line` places the characters of one layer. `scale` ties them together: it sets the
 * pixel size of the characters asked for and the grid they are rounded to, so it has to be right
 * before anything is painted.
 */
import type { Label, Outline, Shadow } from '../components/label'
import type { RichText } from '../components/rich-text'
import type { Node } from '../core/node'
import { advanceOf, lineWidth } from '../text/measure'
import { Draw } from './batcher'
import type { GlyphSet, GlyphSheets } from './glyphs'
import { solidRect } from './paint-shapes'
import { boxOf } from './paint-sprite'
import { mixColors, type Painter, parseColor } from './painter'
import { regionOf } from './textures'

/** Distance from the middle of a line down to the base line, in font sizes: centres both Chinese and digits. */
const BASE = 0.37

/** One layer of a text. */
interface Stroke {
  set: GlyphSet
  color: number
  x: number
  y: number
}

/** Draws texts from shared characters; `scale` is the number of device pixels to a design unit. */
export class TextPainter {
  scale = 1

  constructor(
    private readonly painter: Painter,
    private readonly glyphs: GlyphSheets,
  ) {}

  /** `shade` colours each character by its place in the whole text. */
  private line(text: string, x: number, baseLine: number, font: string, size: number, stroke: Stroke, shade?: Shade) {
    const { scale, painter } = this
    // Whole device pixels between characters: they then move as one.
    const base = Math.round((baseLine + stroke.y) * scale)
    // Counted in thousandths of the font size and rounded only for each character's place, so
    // rounding errors don't add up along the line.
    let advance = 0
    for (const char of text) {
      const code = char.codePointAt(0)!
      // Blanks, the no-break and the wide ideographic space included, get no quad but still move
      // the pen.
      if (code > 32 && code !== 160 && code !== 0x3000) {
        const glyph = stroke.set.get(char)
        const left = Math.round((x + stroke.x + (advance * size) / 1000) * scale) + glyph.x
        // Back from device pixels to design units, which the painter's corners are in.
        const x0 = left / scale
        const y0 = (base + glyph.y) / scale
        const x1 = (left + glyph.width) / scale
        const y1 = (base + glyph.y + glyph.height) / scale
        painter.rect(glyph.texture, x0, y0, x1, y1, glyph.u0, glyph.v0, glyph.u1, glyph.v1, stroke.color)
        // Has to follow its `rect` directly, as it recolours whichever quad came last.
        if (shade) painter.shade(shade(x0, y0), shade(x1, y0), shade(x1, y1), shade(x0, y1))
      }
      advance += advanceOf(code, font)
    }
  }

  /** From the back: shadow, outline, letters. */
  private strokes(font: string, size: number, color: number, outline?: Outline | null, shadow?: Shadow | null) {
    const { scale, glyphs } = this
    // Quarter pixels let nearly equal sizes share a set: 20 at scale 1.33 is 26.6 and becomes
    // 26.5. An outline under an eighth of a pixel rounds to 0 and gets no layer.
    const pixels = Math.round(size * scale * 4) / 4
    const wide = outline ? Math.round(outline.width * scale * 4) / 4 : 0
    const strokes: Stroke[] = []
    if (shadow)
      strokes.push({
        set: glyphs.set(font, pixels, wide, Math.round(shadow.blur * scale)),
        color: parseColor(shadow.color),
        x: shadow.x,
        y: -shadow.y,
      })
    if (wide) strokes.push({ set: glyphs.set(font, pixels, wide), color: parseColor(outline!.color), x: 0, y: 0 })
    strokes.push({ set: glyphs.set(font, pixels), color, x: 0, y: 0 })
    return strokes
  }

  label(node: Node, label: Label, color: number): void {
    const { lines, drawnFontSize: size, font } = label
    if (!label.string) return
    const { left, top, right, bottom } = boxOf(node)
    // Line height follows the font size really drawn: 40 at size 32 becomes 30 when drawn at 24.
    const lineHeight = (label.lineHeight * size) / label.fontSize
    const height = lines.length * lineHeight
    // Negative when the text is taller than the box: centred text then sticks out equally at both
    // ends, bottom-aligned text at the top.
    const free = bottom - top - height
    const first = top + (label.verticalAlign === 'top' ? 0 : label.verticalAlign === 'center' ? free / 2 : free)
    const starts = lines.map(line => {
      if (label.align === 'left') return left
      const rest = right - left - lineWidth(line, size, font)
      return left + (label.align === 'center' ? rest / 2 : rest)
    })
    const shade = label.gradient ? gradient(label.gradient, left, first, right, first + height) : undefined
    const strokes = this.strokes(font, size, color, label.outline, label.shadow)
    // Layers outside, lines inside: otherwise the shadow or outline of one line could cover the
    // letters of the line before.
    strokes.forEach((stroke, layer) => {
      // The letters come last from `strokes`, and they alone take the gradient.
      const topmost = layer === strokes.length - 1
      lines.forEach((line, i) => {
        const base = first + (i + 0.5) * lineHeight + size * BASE
        this.line(line, starts[i]!, base, font, size, stroke, topmost ? shade : undefined)
      })
    })
  }

  rich(node: Node, text: RichText, color: number): void {
    const { left, top } = boxOf(node)
    const { painter } = this
    const flags = painter.flags
    for (const line of text.lines) {
      for (const piece of line.pieces) {
        const x = left + piece.x
        const y = top + line.y + piece.y
        if (piece.frame) {
          const region = regionOf(piece.frame, node)
          // Pictures are painted without `Snap`. The flags go back before the next piece, also
          // when the picture is still loading, or the text after it would lose them.
          painter.flags = flags & ~Draw.Snap
          if (region) {
            const { texture, u0, v0, u1, v1 } = region
            painter.rect(texture, x, y, x + piece.width, y + piece.height, u0, v0, u1, v1, 0xffffffff)
          }
          painter.flags = flags
          continue
        }
        // A piece's own colour replaces the one passed in, for its letters and its underline.
        const own = piece.color ? parseColor(piece.color) : color
        const base = y + piece.height / 2 + piece.size * BASE
        for (const stroke of this.strokes('sans', piece.size, own, piece.outline))
          this.line(piece.text ?? '', x, base, 'sans', piece.size, stroke)
        if (piece.underline) this.underline(x, base + piece.size * 0.12, piece.width, piece.size / 16, own)
      }
    }
  }

  private underline(x: number, y: number, width: number, thickness: number, color: number): void {
    const pixel = 1 / this.scale
    // Whole device pixels and at least one, so a thin line can't vanish: 1.5 at scale 1.5 is 2.25
    // pixels and becomes 2.
    const high = Math.max(pixel, Math.round(thickness * this.scale) * pixel)
    solidRect(this.painter, x, y, x + width, y + high, color)
  }
}

type Shade = (x: number, y: number) => number

/** The colour at a point between four corner colours: bottom left, bottom right, top left, top right. */
function gradient(
  colors: readonly [string, string, string, string],
  left: number,
  top: number,
  right: number,
  bottom: number,
): Shade {
  const [bl, br, tl, tr] = colors.map(parseColor) as [number, number, number, number]
  // Character quads may reach past the text's block; beyond it the edge colour goes on.
  const clamp = (share: number) => Math.min(1, Math.max(0, share))
  return (x, y) => {
    const across = clamp((x - left) / (right - left || 1))
    const down = clamp((y - top) / (bottom - top || 1))
    // Mixes along the top and the bottom edge first, then between the two results: at the middle
    // of the top edge `down` is 0, leaving an even mix of `tl` and `tr`.
    return mixColors(mixColors(tl, tr, across), mixColors(bl, br, across), down)
  }
}
