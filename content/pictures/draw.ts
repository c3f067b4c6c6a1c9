/** Small tools to write SVG pictures in one common look: light from above, warm shadows, thin highlights. */

export interface Picture {
  svg: string
  width: number
  height: number
  /** Nine-part borders: left, top, right, bottom. */
  insets?: [number, number, number, number]
  /** 0 to 100; absent: good for small pictures. */
  quality?: number
}

type Attributes = Record<string, string | number | undefined>

/** Paints, filters and clips of the drawing at hand: by their text, and their ids. */
let known = new Map<string, string>()

const define = (body: (id: string) => string): string => {
  const text = body('#')
  const id = known.get(text) ?? `d${known.size}`
  known.set(text, id)
  return id
}

interface PictureMore {
  insets?: [number, number, number, number]
  quality?: number
  viewBox?: string
}

/** Runs `make`, and answers what it made and a way to put pieces of it into pictures of their own. */
export function sketch<T>(make: () => T) {
  known = new Map()
  const made = make()
  const definitions = new Map([...known].map(([text, id]) => [id, text.replace('id="#"', `id="${id}"`)]))
  const frame = (width: number, height: number, inner: string, more: PictureMore = {}): Picture => {
    const used = new Set<string>()
    const collect = (text: string) => {
      for (const [, id] of text.matchAll(/url\(#(d\d+)\)/g)) {
        if (used.has(id!)) continue
        used.add(id!)
        collect(definitions.get(id!) ?? '')
      }
    }
    collect(inner)
    const defs = [...definitions].map(([id, text]) => (used.has(id) ? text : '')).join('')
    const { viewBox = `0 0 ${width} ${height}`, ...rest } = more
    const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="${viewBox}"><defs>${defs}</defs>${inner}</svg>`
    return { svg, width, height, ...rest }
  }
  return { made, frame }
}

/** A picture of this size; `body` returns its SVG elements. */
export function picture(width: number, height: number, body: () => string, more: PictureMore = {}): Picture {
  const { made, frame } = sketch(body)
  return frame(width, height, made, more)
}

const attributes = (more: Attributes) =>
  Object.entries(more)
    .map(([name, value]) => (value === undefined ? '' : ` ${name}="${value}"`))
    .join('')

const tag = (name: string, more: Attributes, inner = '') => `<${name}${attributes(more)}>${inner}</${name}>`
export const group = (more: Attributes, ...inner: string[]) => tag('g', more, inner.join(''))
export const at = (x: number, y: number, ...inner: string[]) =>
  group({ transform: `translate(${n(x)} ${n(y)})` }, ...inner)
export const turned = (x: number, y: number, angle: number, scale: number, ...inner: string[]) =>
  group({ transform: `translate(${n(x)} ${n(y)}) rotate(${n(angle)}) scale(${n(scale)})` }, ...inner)

export const box = (x: number, y: number, w: number, h: number, r: number, fill: string, more: Attributes = {}) =>
  tag('rect', { x, y, width: Math.max(0, w), height: Math.max(0, h), rx: Math.min(r, h / 2, w / 2), fill, ...more })
export const disc = (x: number, y: number, r: number, fill: string, more: Attributes = {}) =>
  tag('circle', { cx: n(x), cy: n(y), r: n(r), fill, ...more })
export const oval = (x: number, y: number, rx: number, ry: number, fill: string, more: Attributes = {}) =>
  tag('ellipse', { cx: n(x), cy: n(y), rx: n(rx), ry: n(ry), fill, ...more })
export const shape = (d: string, fill: string, more: Attributes = {}) => tag('path', { d, fill, ...more })
export const stroke = (d: string, color: string, width: number, more: Attributes = {}) =>
  tag('path', {
    d,
    fill: 'none',
    stroke: color,
    'stroke-width': width,
    'stroke-linecap': 'round',
    'stroke-linejoin': 'round',
    ...more,
  })

const n = (value: number) => Math.round(value * 100) / 100

/** Colours with optional place (0 to 1) and opacity: "#fff", "#fff 0.4", "#fff 0.4 0.5". */
const stops = (colors: string[]) =>
  colors
    .map((entry, index) => {
      const [color, place, opacity] = entry.split(' ')
      const offset = place ?? n(index / Math.max(1, colors.length - 1))
      return `<stop offset="${offset}" stop-color="${color}"${opacity ? ` stop-opacity="${opacity}"` : ''}/>`
    })
    .join('')

/** Paint that runs down (or along x1 y1 x2 y2, as parts of the shape). */
export const down = (...colors: string[]) => along([0, 0, 0, 1], ...colors)
export const across = (...colors: string[]) => along([0, 0, 1, 0], ...colors)
const along = ([x1, y1, x2, y2]: number[], ...colors: string[]) =>
  `url(#${define(id => `<linearGradient id="${id}" x1="${x1}" y1="${y1}" x2="${x2}" y2="${y2}">${stops(colors)}</linearGradient>`)})`
/** Paint that runs outwards from a point, as parts of the shape. */
export const outwards = ([x, y, r]: number[], ...colors: string[]) =>
  `url(#${define(id => `<radialGradient id="${id}" cx="${x}" cy="${y}" r="${r}">${stops(colors)}</radialGradient>`)})`

export const blur = (amount: number) =>
  `url(#${define(id => `<filter id="${id}" x="-50%" y="-50%" width="200%" height="200%"><feGaussianBlur stdDeviation="${amount}"/></filter>`)})`
export const clip = (area: string) => `url(#${define(id => `<clipPath id="${id}">${area}</clipPath>`)})`

const channels = (color: string) => {
  const hex = color.length === 4 ? [...color.slice(1)].map(c => c + c).join('') : color.slice(1)
  return [0, 2, 4].map(place => Number.parseInt(hex.slice(place, place + 2), 16))
}

export function mix(from: string, to: string, part: number): string {
  const end = channels(to)
  return `#${channels(from)
    .map((value, index) =>
      Math.round(value + (end[index] - value) * part)
        .toString(16)
        .padStart(2, '0'),
    )
    .join('')}`
}
export const lighter = (color: string, part: number) => mix(color, '#fffdf2', part)
/** Darker and warmer: shadows lean to brown-red, never to grey. */
export const darker = (color: string, part: number) => mix(color, '#4a1c16', part)

/** The same numbers for the same seed, wherever it runs. */
export function dice(seed: string | number): () => number {
  let state = 2166136261
  for (const char of String(seed)) state = Math.imul(state ^ char.codePointAt(0)!, 16777619)
  return () => {
    state = (state + 0x6d2b79f5) | 0
    let value = Math.imul(state ^ (state >>> 15), 1 | state)
    value = (value + Math.imul(value ^ (value >>> 7), 61 | value)) ^ value
    return ((value ^ (value >>> 14)) >>> 0) / 4294967296
  }
}

export const star = (x: number, y: number, outer: number, inner: number, points = 5, angle = -90) => {
  const corners = Array.from({ length: points * 2 }, (_, index) => {
    const turn = ((angle + (index * 180) / points) * Math.PI) / 180
    const radius = index % 2 ? inner : outer
    return `${n(x + Math.cos(turn) * radius)} ${n(y + Math.sin(turn) * radius)}`
  })
  return `M${corners.join('L')}Z`
}
