import type { Node } from '../core/node'

/** A component that keeps nodes in place; asked once a frame whether it must do so again. */
export interface Placer {
  node: Node
  readonly stale: boolean
  place(): void
}

/** The running ones. */
export const placers = new Set<Placer>()
