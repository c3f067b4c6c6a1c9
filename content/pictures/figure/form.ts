import { clip, darker, down, group, lighter, mix, shape, stroke } from '../draw'

/** The line around a colour: the same colour, deep and warm. */
export const inkOf = (color: string) => mix(darker(color, 0.62), '#3a1710', 0.35)

interface FormLook {
  line?: number
  /** How far the light side is moved to the upper left; what it leaves is the shaded side. */
  light?: [number, number]
  /** Drawn on the form, cut at its edge. */
  on?: string
  ink?: string
}

/** A solid form with a clean line, a lit and a shaded side. */
export function form(
  d: string,
  color: string,
  { line = 4, light = [-7, -8], on = '', ink = inkOf(color) }: FormLook = {},
) {
  const shaded = mix(darker(color, 0.2), '#a0487a', 0.08)
  return [
    group(
      { 'clip-path': clip(shape(d, '#000')) },
      shape(d, shaded),
      shape(d, down(lighter(color, 0.28), `${color} 0.6`, color), { transform: `translate(${light[0]} ${light[1]})` }),
      on,
    ),
    stroke(d, ink, line),
  ].join('')
}

export const ball = (x: number, y: number, rx: number, ry = rx) =>
  `M${x - rx} ${y}A${rx} ${ry} 0 1 1 ${x + rx} ${y}A${rx} ${ry} 0 1 1 ${x - rx} ${y}Z`

export const slab = (x: number, y: number, w: number, h: number, r: number) =>
  `M${x + r} ${y}h${w - 2 * r}a${r} ${r} 0 0 1 ${r} ${r}v${h - 2 * r}a${r} ${r} 0 0 1 ${-r} ${r}h${2 * r - w}a${r} ${r} 0 0 1 ${-r} ${-r}v${2 * r - h}a${r} ${r} 0 0 1 ${r} ${-r}Z`

export const shine = (d: string, width = 5, strength = 0.6) => stroke(d, '#ffffff', width, { opacity: strength })
