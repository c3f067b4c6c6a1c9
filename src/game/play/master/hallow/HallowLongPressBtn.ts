import { Component, clock, TouchType } from '#engine'

/** One call for a tap; for a long press one call after the other, until it ends or the owner stops it. */
export class HallowLongPressBtn extends Component {
  /** Milliseconds until a press is a long one. */
  startLongPressTime = 800
  /** Milliseconds between two calls of a long press. */
  longPressGap = 300
  singleClickFunc: (() => void) | null = null
  longPressFunc: (() => void) | null = null
  /** Without it a long press does nothing more; the next touch sets it. */
  isActive = true
  private pressed = false
  private startTime = 0
  /** Of the last call of a long press; 0: none yet. */
  private lastCall = 0

  onLoad(): void {
    this.node.on(TouchType.Start, this.press, this)
    this.node.on(TouchType.End, this.release, this)
    this.node.on(TouchType.Cancel, this.release, this)
  }

  /** A node that is hidden hears no end of its touch. */
  onDisable(): void {
    this.pressed = false
  }

  update(): void {
    if (!this.pressed || !this.isActive) return
    const now = clock.now()
    const due = this.lastCall ? this.lastCall + this.longPressGap : this.startTime + this.startLongPressTime
    if (now < due) return
    this.lastCall = now
    this.longPressFunc?.()
  }

  private press(): void {
    this.isActive = this.pressed = true
    this.startTime = clock.now()
    this.lastCall = 0
  }

  private release(): void {
    if (!this.pressed) return
    this.isActive = true
    this.pressed = false
    if (clock.now() - this.startTime < this.startLongPressTime) this.singleClickFunc?.()
  }
}
