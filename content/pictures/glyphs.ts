import { readFileSync } from 'node:fs'
import { createRequire } from 'node:module'
import { clip, darker, down, group, lighter, mix, shape, stroke } from './draw'
import { inkOf } from './figure/form'

interface IconSet {
  icons: Record<string, { body: string }>
  aliases?: Record<string, { parent: string }>
}

let set: IconSet | null = null

/** The outline of a picture of the game-icons set, 512 wide and high; null when the set has no such name. */
export function glyphPath(name: string): string | null {
  set ??= JSON.parse(
    readFileSync(createRequire(import.meta.url).resolve('@iconify-json/game-icons/icons.json'), 'utf8'),
  ) as IconSet
  const icon = set.icons[name] ?? set.icons[set.aliases?.[name]?.parent ?? '']
  if (!icon) return null
  return [...icon.body.matchAll(/ d="([^"]+)"/g)].map(([, d]) => d).join(' ')
}

const number = /-?(?:\d+\.?\d*|\.\d+)(?:e-?\d+)?/g
/** Numbers of one turn of each command. The flags of an arc may stand without blanks between them. */
const lengths: Record<string, number> = { m: 2, l: 2, h: 1, v: 1, c: 6, s: 4, q: 4, t: 2, a: 7, z: 0 }

const numbersOf = (letter: string, text: string): number[] =>
  letter === 'a'
    ? [
        ...text.matchAll(
          /([-\d.e]+)[\s,]*([-\d.e]+)[\s,]*([-\d.e]+)[\s,]*([01])[\s,]*([01])[\s,]*(-?[\d.]+?(?=[-\s,]|\.\d*\.)|-?[\d.]+)[\s,]*(-?(?:\d+\.?\d*|\.\d+))/g,
        ),
      ].flatMap(found => found.slice(1).map(Number))
    : (text.match(number) ?? []).map(Number)

/** The same outline without its holes: each line becomes a form of its own, with an absolute start. */
function silhouette(d: string): string[] {
  const lines: string[] = []
  let [x, y, startX, startY] = [0, 0, 0, 0]
  for (const [, command, text] of d.matchAll(/([a-z])([^a-df-z]*)/gi)) {
    const letter = command!.toLowerCase()
    const relative = command === letter
    const values = numbersOf(letter, text!)
    if (letter === 'm') {
      ;[startX, startY] = [x, y] = relative ? [x + values[0]!, y + values[1]!] : [values[0]!, values[1]!]
      lines.push(`M${x} ${y}`)
      if (values.length > 2) lines[lines.length - 1] += `${relative ? 'l' : 'L'}${values.slice(2).join(' ')}`
      values.splice(0, 2)
    } else lines[lines.length - 1] += `${command}${text}`
    if (letter === 'z') [x, y] = [startX, startY]
    const length = lengths[letter] || 2
    for (let place = 0; place + length <= values.length; place += length) {
      const [endX, endY] =
        letter === 'h'
          ? [values[place]!, null]
          : letter === 'v'
            ? [null, values[place]!]
            : values.slice(place + length - 2, place + length)
      x = endX == null ? x : relative ? x + endX : endX
      y = endY == null ? y : relative ? y + endY : endY
    }
  }
  return lines
}

const placed = (x: number, y: number, size: number, ...inner: string[]) =>
  group({ transform: `translate(${x - size / 2} ${y - size / 2}) scale(${size / 512})` }, ...inner)

/** One colour, no depth: for marks on badges. */
export const flatGlyph = (name: string, x: number, y: number, size: number, color: string, more = {}) =>
  placed(x, y, size, shape(glyphPath(name) ?? '', color, more))

/** A thing one could pick up: outlined, lit from above, with a thin gleam. */
export function solidGlyph(name: string, x: number, y: number, size: number, color: string): string {
  const d = glyphPath(name)
  if (!d) return ''
  const unit = 512 / size
  const ink = inkOf(color)
  return placed(
    x,
    y,
    size,
    stroke(d, ink, 8.5 * unit),
    ...silhouette(d).map(line => shape(line, lighter(color, 0.82))),
    stroke(d, ink, 3 * unit),
    shape(d, mix(darker(color, 0.28), '#a0487a', 0.1)),
    group(
      { 'clip-path': clip(shape(d, '#000')) },
      shape(d, down(lighter(color, 0.62), `${lighter(color, 0.12)} 0.45`, color), {
        transform: `translate(${-2.2 * unit} ${-2.8 * unit})`,
      }),
      stroke(d, '#ffffff', 1.6 * unit, { opacity: 0.55, transform: `translate(${0.8 * unit} ${1 * unit})` }),
    ),
  )
}
