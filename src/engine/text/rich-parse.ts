import type { Outline } from '../components/label'

export interface RichClick {
  /** The operation that the text names. Texts come from players too: whoever runs it allows only names it knows. */
  handler: string
  param: string
}

export interface RichStyle {
  color?: string
  size?: number
  outline?: Outline
  underline?: boolean
  click?: RichClick
}

/** A stretch of text in one style, line breaks inside it as "\n", or a picture. */
export type RichRun =
  | { text: string; style: RichStyle }
  | { picture: string; width: number; height: number; align: 'top' | 'center' | 'bottom'; style: RichStyle }

type Attributes = Map<string, string>

/** Lengths are bounded so that a hostile text costs no more than its length. */
const TAG = /<(\/?)([a-z]+)((?:"[^"<>]{0,200}"|'[^'<>]{0,200}'|[^<>"']){0,200})>/gi
const ATTRIBUTE = /([a-z]*)\s*=\s*(?:"([^"]*)"|'([^']*)'|([^\s"']+))/gi
const MAX_SIZE = 1000

/** Characters that markup is made of can also be written by name. */
const named: Readonly<Record<string, string>> = { '&lt;': '<', '&gt;': '>', '&amp;': '&' }

/** Makes a text show as it stands inside a rich text, whatever markup it holds: for all that people typed. */
export const escapeRichText = (text: string): string =>
  text.replaceAll('&', '&amp;').replaceAll('<', '&lt;').replaceAll('>', '&gt;')

/** The tag's own value, as in "size=20", stands under the empty name. */
function attributesOf(text: string): Attributes {
  const found: Attributes = new Map()
  for (const [, name, a, b, c] of text.replace(/\/\s*$/, '').matchAll(ATTRIBUTE))
    found.set(name!.toLowerCase(), a ?? b ?? c ?? '')
  return found
}

/** Texts hold colours with stray letters behind the digits; the first six digits count. */
function colorOf(text: string | undefined): string | undefined {
  const digits = /^#?([0-9a-f]{6}|[0-9a-f]{3})/i.exec(text ?? '')?.[1]
  if (!digits) return undefined
  return `#${digits.length === 3 ? digits.replace(/./g, '$&$&') : digits}`.toLowerCase()
}

const numberOf = (text: string | undefined): number => {
  const value = Number.parseFloat(text ?? '')
  return value > 0 ? Math.min(value, MAX_SIZE) : 0
}

/** Answers what a tag adds to the style around it, or null when it is none that we know. */
function styleOf(tag: string, attributes: Attributes): RichStyle | null {
  const own = attributes.get('')
  const style: RichStyle = {}
  if (tag === 'color') {
    if (!own) return null
    const color = colorOf(own)
    if (color) style.color = color
  } else if (tag === 'size') {
    const size = numberOf(own)
    if (!size) return null
    style.size = size
  } else if (tag === 'outline') {
    const width = numberOf(attributes.get('width')) || 1
    style.outline = { color: colorOf(attributes.get('color')) ?? '#000000', width }
  } else if (tag === 'u') style.underline = true
  else if (tag !== 'on') return null
  const handler = attributes.get('click')
  if (handler) style.click = { handler, param: attributes.get('param') ?? '' }
  return style
}

function parse(source: string): RichRun[] {
  const runs: RichRun[] = []
  const styles: RichStyle[] = [{}]
  const put = (source: string) => {
    if (!source) return
    const text = source.replace(/&(?:lt|gt|amp);/g, name => named[name]!)
    const style = styles.at(-1)!
    const last = runs.at(-1)
    if (last && 'text' in last && last.style === style) last.text += text
    else runs.push({ text, style })
  }
  let at = 0
  for (const match of source.matchAll(TAG)) {
    put(source.slice(at, match.index))
    at = match.index + match[0].length
    const tag = match[2]!.toLowerCase()
    // Texts close a tag by its name or by any short form: every closing tag ends the innermost open one.
    if (match[1]) {
      if (styles.length > 1) styles.pop()
      else put(match[0])
      continue
    }
    const attributes = attributesOf(match[3]!)
    if (tag === 'br') put('\n')
    else if (tag === 'img' && attributes.get('src')) {
      const align = attributes.get('align')
      runs.push({
        picture: attributes.get('src')!,
        width: numberOf(attributes.get('width')),
        height: numberOf(attributes.get('height')),
        align: align === 'top' || align === 'bottom' ? align : 'center',
        style: styles.at(-1)!,
      })
    } else {
      const style = styleOf(tag, attributes)
      if (style) styles.push({ ...styles.at(-1)!, ...style })
      else put(match[0])
    }
  }
  put(source.slice(at))
  return runs
}

const parsed = new Map<string, readonly RichRun[]>()

/** Reads a text with markup. What is no markup shows as it stands; no text makes it fail. */
export function parseRichText(source: string): readonly RichRun[] {
  let runs = parsed.get(source)
  if (!runs) {
    // Countdowns make a new text each second: the store starts anew instead of growing.
    if (parsed.size >= 500) parsed.clear()
    runs = parse(source)
    parsed.set(source, runs)
  }
  return runs
}
