import { Box, type BoxProps, type Children, Layout, type LayoutNode, use, Widget } from '#engine'

/** What every element takes: the properties of its node, its name in the view (`node`), and where it stands. */
export interface Place extends BoxProps {
  /** Distances to the parent's edges. Two opposite ones stretch the element. */
  left?: number
  right?: number
  top?: number
  bottom?: number
  /** Distances between the element's middle and the parent's: to the right, and upwards. */
  centerX?: number
  centerY?: number
}

/**
 * A place without a look: for what code puts there, or to group free elements. Inside a row or column an element that
 * is held along the line's direction stands outside of the line: a background, a badge on a corner.
 */
export function Area({ left, right, top, bottom, centerX, centerY, add = [], ...props }: Place): LayoutNode {
  const held = [left, right, top, bottom, centerX, centerY].some(v => v !== undefined)
  const widget = held && use(Widget, { left, right, top, bottom, horizontalCenter: centerX, verticalCenter: centerY })
  return Box({ ...props, add: [...add, widget] })
}

export interface Flow extends Place {
  /** Between the children. */
  gap?: number
  /** Around them: all sides, or [top and bottom, sides], or [top, right, bottom, left]. */
  pad?: number | readonly [number, number] | readonly [number, number, number, number]
  /** Where the children stand along the line when there is more room; "between" spreads them. */
  align?: 'start' | 'center' | 'end' | 'between'
  /** Where they stand across the line. */
  cross?: 'start' | 'center' | 'end'
}

export type FlowType = 'row' | 'column' | 'grid'

/** Lays children out in a line. What has no width or height of its own takes that of its children. */
export function flowing(
  type: FlowType,
  { gap = 0, pad = 0, align, cross = 'center', add = [], ...place }: Flow,
): Place {
  const [top, side, bottom = top, left = side] = typeof pad === 'number' ? [pad, pad] : pad
  const wide = place.width !== undefined || (place.left !== undefined && place.right !== undefined)
  const high = place.height !== undefined || (place.top !== undefined && place.bottom !== undefined)
  const row = type === 'row'
  const layout = use(Layout, {
    type,
    spacingX: gap,
    spacingY: gap,
    paddingTop: top,
    paddingRight: side,
    paddingBottom: bottom,
    paddingLeft: left,
    resize: (row ? wide : high) ? 'none' : 'container',
    hugAcross: type !== 'grid' && !(row ? high : wide),
    align: align ?? 'start',
    cross,
  })
  return { ...place, add: [...add, layout] }
}

/** Children side by side. */
export const Row = (props: Flow): LayoutNode => Area(flowing('row', props))
/** Children below each other. */
export const Column = (props: Flow): LayoutNode => Area(flowing('column', props))
/** Children line by line; needs a width. */
export const Grid = (props: Flow & { width: number }): LayoutNode => Area(flowing('grid', props))

export type { Children }
