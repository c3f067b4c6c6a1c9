import type { Spot } from './coast'

/** A piece of a large drawing, and the room that it takes. */
export interface Part {
  left: number
  top: number
  right: number
  bottom: number
  svg: string
}

/** Something that stands at a spot and reaches no further than `reach`. */
export const around = ({ x, y }: Spot, reach: number, svg: string): Part => ({
  left: x - reach,
  right: x + reach,
  top: y - reach,
  bottom: y + reach,
  svg,
})
