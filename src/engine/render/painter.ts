import type { Texture } from 'pixi.js'
import { Run } from './batcher'
import type { QuadView } from './view'

const parsed = new Map<string, number>()

/** #rrggbb or #rrggbbaa as 0xAABBGGRR. */
export function parseColor(text: string): number {
  let color = parsed.get(text)
  if (color === undefined) {
    const byte = (at: number, missing: number) => {
      const value = Number.parseInt(text.slice(at, at + 2), 16)
      return Number.isNaN(value) ? missing : value
    }
    color = ((byte(7, 255) << 24) | (byte(5, 255) << 16) | (byte(3, 255) << 8) | byte(1, 255)) >>> 0
    if (parsed.size > 2000) parsed.clear()
    parsed.set(text, color)
  }
  return color
}

export function withOpacity(color: number, opacity: number): number {
  return ((color & 0xffffff) | (((color >>> 24) * opacity) << 24)) >>> 0
}

/** Linear mix of two colours, for gradients. */
export function mixColors(a: number, b: number, share: number): number {
  let mixed = 0
  for (let shift = 0; shift < 32; shift += 8) {
    const from = (a >>> shift) & 255
    mixed |= Math.round(from + (((b >>> shift) & 255) - from) * share) << shift
  }
  return mixed >>> 0
}

interface Stretch {
  texture: Texture
  flags: number
  /** Its first corner. */
  start: number
}

/** Collects the quads of one view, then gives them to it as runs. One painter serves all views in turn. */
export class Painter {
  private corners = new Float32Array(4096)
  private colors = new Uint32Array(1024)
  private count = 0
  private stretches: Stretch[] = []
  /** `Draw` values of what is painted next. */
  flags = 0

  begin(flags: number): void {
    this.count = 0
    this.stretches.length = 0
    this.flags = flags
  }

  private reserve(texture: Texture): number {
    const last = this.stretches.at(-1)
    if (!last || last.texture !== texture || last.flags !== this.flags)
      this.stretches.push({ texture, flags: this.flags, start: this.count })
    if (this.count + 4 > this.colors.length) {
      const { corners, colors } = this
      this.corners = new Float32Array(corners.length * 2)
      this.corners.set(corners)
      this.colors = new Uint32Array(colors.length * 2)
      this.colors.set(colors)
    }
    const at = this.count
    this.count += 4
    return at
  }

  /** An upright quad between two corners, with the part of the texture between (u0, v0) and (u1, v1). */
  rect(
    texture: Texture,
    x0: number,
    y0: number,
    x1: number,
    y1: number,
    u0: number,
    v0: number,
    u1: number,
    v1: number,
    color: number,
  ): void {
    const at = this.reserve(texture)
    this.colors.fill(color, at, at + 4)
    const c = this.corners
    let k = at * 4
    c[k++] = x0
    c[k++] = y0
    c[k++] = u0
    c[k++] = v0
    c[k++] = x1
    c[k++] = y0
    c[k++] = u1
    c[k++] = v0
    c[k++] = x1
    c[k++] = y1
    c[k++] = u1
    c[k++] = v1
    c[k++] = x0
    c[k++] = y1
    c[k++] = u0
    c[k] = v1
  }

  /** Any quad: x, y, u, v of four corners. A triangle repeats its last corner. */
  quad(texture: Texture, corners: ArrayLike<number>, color: number): void {
    const at = this.reserve(texture)
    this.corners.set(corners, at * 4)
    this.colors.fill(color, at, at + 4)
  }

  /** Recolours the last quad's corners: upper left, upper right, lower right, lower left. */
  shade(upperLeft: number, upperRight: number, lowerRight: number, lowerLeft: number): void {
    const at = this.count - 4
    this.colors[at] = upperLeft
    this.colors[at + 1] = upperRight
    this.colors[at + 2] = lowerRight
    this.colors[at + 3] = lowerLeft
  }

  /** Ends the view's picture. Runs that only moved or changed colour keep their place in the drawing steps. */
  finish(view: QuadView): void {
    const { stretches, count } = this
    if (!stretches.length && !view.runs.length) return
    const old = view.runs
    let same = old.length === stretches.length
    const runs = same ? (old as Run[]) : new Array<Run>(stretches.length)
    for (let i = 0; i < stretches.length; i++) {
      const { texture, flags, start } = stretches[i]!
      const size = (stretches[i + 1]?.start ?? count) - start
      const run = old[i] ?? new Run(view, texture)
      runs[i] = run
      if (run.attributeSize !== size || run.texture !== texture) {
        same = false
        run.texture = texture
        run.attributeSize = size
        run.indexSize = (size / 4) * 6
        run.corners = new Float32Array(size * 4)
        run.colors = new Uint32Array(size)
      }
      run.flags = flags
      const { corners, colors } = run
      for (let k = 0, from = start * 4; k < corners.length; k++) corners[k] = this.corners[from + k]!
      for (let k = 0; k < size; k++) colors[k] = this.colors[start + k]!
    }
    view.runs = runs
    if (!same) view.reshaped = true
    view.changed()
  }
}
