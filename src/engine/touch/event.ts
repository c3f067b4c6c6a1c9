import type { Node, Point } from '../core/node'

export const TouchType = {
  Start: 'touchstart',
  Move: 'touchmove',
  /** The finger left the screen on the node it started on. */
  End: 'touchend',
  /** The finger left the screen elsewhere, or a scroll view took the touch over: no click. */
  Cancel: 'touchcancel',
  MouseDown: 'mousedown',
  MouseUp: 'mouseup',
  /** Sent only to the node that the pointer left. */
  MouseLeave: 'mouseleave',
} as const
export type TouchType = (typeof TouchType)[keyof typeof TouchType]

/** One step of one finger. Listeners may keep it. All points are world points. */
export class TouchEvent {
  /** The node whose listener runs. */
  currentTarget: Node
  stopped = false

  constructor(
    readonly type: TouchType,
    readonly id: number,
    /** The node that was hit when the finger came down. */
    readonly target: Node,
    readonly location: Point,
    readonly startLocation: Point,
    /** The way since the finger's last step. */
    readonly delta: Point,
    /** All fingers that are down. */
    readonly touches: readonly Point[],
  ) {
    this.currentTarget = target
  }

  /** No further node hears this step; the finger's later steps are sent as usual. */
  stopPropagation(): void {
    this.stopped = true
  }
}
