import type { Point } from '../core/node'
import { RenderComponent } from './render-component'

export interface Shape {
  points: Point[]
  closed: boolean
  /** #rrggbb or #rrggbbaa. */
  fill?: string
  stroke?: string
  lineWidth?: number
}

/** Draws lines and areas, measured from the node's anchor. */
export class Graphics extends RenderComponent {
  fillColor = '#ffffff'
  strokeColor = '#000000'
  lineWidth = 1
  /** What is drawn so far; the drawing side reads it. */
  shapes: Shape[] = []
  private path: Shape[] = []

  clear(): void {
    this.shapes = []
    this.path = []
    this.redraw()
  }

  moveTo(x: number, y: number): void {
    this.path.push({ points: [{ x, y }], closed: false })
  }

  lineTo(x: number, y: number): void {
    const last = this.path.at(-1)
    if (last && !last.closed) last.points.push({ x, y })
    else this.moveTo(x, y)
  }

  close(): void {
    const last = this.path.at(-1)
    if (last) last.closed = true
  }

  /** Fills the areas drawn since the last `clear`, `fill` or `stroke`; they can be stroked afterwards. */
  fill(): void {
    for (const p of this.path) this.shapes.push({ ...p, closed: true, fill: this.fillColor })
    this.redraw()
  }

  stroke(): void {
    for (const p of this.path) this.shapes.push({ ...p, stroke: this.strokeColor, lineWidth: this.lineWidth })
    this.path = []
    this.redraw()
  }
}
