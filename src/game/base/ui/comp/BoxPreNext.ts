/*
 * Listens for a mouse press on its node and, when the button comes up there, compares the two x
 * positions to call one of two callbacks. The release and leave listeners live only from press to
 * release, and leaving the node gives the drag up.
 */
import { Component, type Point, type TouchEvent, TouchType } from '#engine'

/** Turns pages when a mouse drags its node sideways. */
export class BoxPreNext extends Component {
  /** How far a drag must go. */
  checkPos = 80
  private previous: (() => void) | null = null
  private next: (() => void) | null = null
  private from: Point | null = null

  startCheck(previous: (() => void) | null, next: (() => void) | null, threshold = 80): void {
    this.previous = previous
    this.next = next
    this.checkPos = threshold
    this.node.on(TouchType.MouseDown, this.mouseDown, this)
  }

  stopCheck(): void {
    this.node.off(TouchType.MouseDown, this.mouseDown, this)
    this.drop()
  }

  private mouseDown(event: TouchEvent): void {
    this.from = event.location
    this.node.on(TouchType.MouseUp, this.mouseUp, this)
    this.node.on(TouchType.MouseLeave, this.drop, this)
  }

  private drop(): void {
    this.from = null
    this.node.off(TouchType.MouseUp, this.mouseUp, this)
    this.node.off(TouchType.MouseLeave, this.drop, this)
  }

  private mouseUp(event: TouchEvent): void {
    const way = this.from ? event.location.x - this.from.x : 0
    // Clears `from`, so `way` has to be worked out before.
    this.drop()
    if (Math.abs(way) <= this.checkPos) return
    event.stopPropagation()
    // With a threshold of 80, going from x 100 to 200 calls `previous`, and exactly 80 calls
    // nothing.
    if (way > 0) this.previous?.()
    else this.next?.()
  }
}
