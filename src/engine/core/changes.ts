import type { Node } from './node'

/** What of a node changed since it was last drawn. */
export const Change = {
  /** Position, scale, angle, skew. */
  Place: 1,
  /** Opacity, colour. */
  Look: 2,
  /** Size, anchor, or what a drawing component shows. */
  Content: 4,
  /** Which children there are, and their order. */
  Children: 8,
  Active: 16,
} as const

/** Nodes that changed since the last drawn frame; null while nothing draws, so that tests collect nothing. */
export const changes: { nodes: Node[] | null } = { nodes: null }
