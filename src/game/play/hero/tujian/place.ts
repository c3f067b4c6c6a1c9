import type { Point } from '#engine'

/** Reads a cell such as "40:-120"; nothing is the middle. */
export function placeOf(cell: string | number | null | undefined): Point {
  const [x = 0, y = 0] = String(cell ?? '')
    .split(':')
    .map(part => Number.parseInt(part, 10) || 0)
  return { x, y }
}
