import type { Node, Point, Rect } from '#engine'

/**
 * Where a target may be tapped: "x#y#width#height", measured from its anchor point at `position`, or else all of it.
 */
export function tapRect(
  targetRect: string | null | undefined,
  { x, y }: Point,
  { width, height, anchorX, anchorY }: Pick<Node, 'width' | 'height' | 'anchorX' | 'anchorY'>,
): Rect {
  if (!targetRect) return { x: x - anchorX * width, y: y - anchorY * height, width, height }
  const [left = 0, bottom = 0, w = 0, h = 0] = targetRect.split('#').map(part => Number.parseInt(part, 10))
  return { x: x + left, y: y + bottom, width: w, height: h }
}

export const centerOf = ({ x, y, width, height }: Rect): Point => ({ x: x + width / 2, y: y + height / 2 })

export const within = ({ x, y }: Point, area: Rect): boolean =>
  x >= area.x && x <= area.x + area.width && y >= area.y && y <= area.y + area.height

export const overlap = (a: Rect, b: Rect): boolean =>
  a.x < b.x + b.width && b.x < a.x + a.width && a.y < b.y + b.height && b.y < a.y + a.height

/** The height that the distances below are made for. */
const BUBBLE_HEIGHT = 88

/**
 * Where a bubble's upper left corner stands from the spotlight's middle, and its arrow within it. 1 and 2 are below the
 * target, 3 and 4 above; 1 and 3 reach to the right, 2 and 4 to the left. A higher bubble grows away from the target.
 */
export function bubblePlaces(direction: number, height = BUBBLE_HEIGHT) {
  const above = direction > 2
  const left = direction % 2 === 0
  const more = height - BUBBLE_HEIGHT
  return {
    x: left ? -360 : -40,
    y: above ? 180 + more : -90,
    arrow: {
      x: left ? 320 : 80,
      y: above ? -100.4 - more : 12.2,
      angle: above ? 0 : 180,
      flip: above === left ? 1 : -1,
    },
  }
}
