import type { Graphics, Point } from '#engine'
import type { HeroRadarChartRow } from './rows'

const AXES = [0, 1, 2, 3, 4, 5]

/** The length of one step on an axis, from the distance between two sides of the hexagon. */
export const unitOf = (across: number): number => (2 * across) / Math.sqrt(3)

/** A place on an axis; the first points up, the others follow clockwise. */
function pointOn(axis: number, radius: number, unit: number): Point {
  const angle = (axis * Math.PI) / 3
  return { x: Math.sin(angle) * unit * radius, y: Math.cos(angle) * unit * radius }
}

export const hexagon = (radius: number, unit: number): Point[] => AXES.map(axis => pointOn(axis, radius, unit))

/** The corners of a character's abilities. */
export function abilityCorners(row: HeroRadarChartRow, unit: number): Point[] {
  const values = [row.a1, row.a2, row.a3, row.a4, row.a5, row.a6]
  return values.map((value, axis) => pointOn(axis, (value / 2) * row.rate, unit))
}

export function trace(pen: Graphics, corners: readonly Point[]): void {
  corners.forEach(({ x, y }, index) => void (index ? pen.lineTo(x, y) : pen.moveTo(x, y)))
  pen.close()
}
