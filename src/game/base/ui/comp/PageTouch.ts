import { Component, clock, type TouchEvent, TouchType } from '#engine'

/** Tells swipes to the left and to the right. */
export class PageTouch extends Component {
  /** Shorter ways are no swipe. */
  minDistance = 100
  /** Longer ones are, however slow. */
  enoughDistance = 300
  /** Units in a millisecond that make a swipe of what lies between. */
  enoughSpeed = 0.5
  /** The finger moved to the left. */
  leftCallback: (() => void) | null = null
  rightCallBack: (() => void) | null = null
  private startX = 0
  private startTime = 0

  onLoad(): void {
    this.node.on(TouchType.Start, this.onStart, this)
    this.node.on(TouchType.End, this.onEnd, this)
  }

  private onStart({ location }: TouchEvent): void {
    this.startX = location.x
    this.startTime = clock.now()
  }

  private onEnd({ location }: TouchEvent): void {
    const way = location.x - this.startX
    const distance = Math.abs(way)
    if (distance < this.minDistance) return
    const speed = distance / (clock.now() - this.startTime)
    if (distance <= this.enoughDistance && speed <= this.enoughSpeed) return
    if (way < 0) this.leftCallback?.()
    else this.rightCallBack?.()
  }
}
