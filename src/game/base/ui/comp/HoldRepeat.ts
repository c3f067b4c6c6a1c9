import { Component, TouchType } from '#engine'

/** One step for a tap; for a long press one after the other, until it ends. A press that slides away does nothing more. */
export class HoldRepeat extends Component {
  /** Milliseconds of a long press. */
  time = 500
  /** Seconds between the steps of a long press; 0: one in every frame. */
  interval = 0
  /** Letting go after a long press is a step as well. */
  endStep = false
  step: (() => void) | null = null
  private repeating = false
  private waited = 0
  private pressed = false

  onLoad(): void {
    this.node.on(TouchType.Start, this.press, this)
    this.node.on(TouchType.End, this.release, this)
    this.node.on(TouchType.Cancel, this.stop, this)
  }

  onDisable(): void {
    this.stop()
  }

  update(dt: number): void {
    if (!this.repeating) return
    this.waited += dt
    if (this.waited < this.interval) return
    this.waited = 0
    this.step?.()
  }

  private press(): void {
    this.pressed = true
    this.scheduleOnce(this.repeat, this.time / 1000)
  }

  private repeat(): void {
    this.repeating = true
    this.waited = 0
  }

  private release(): void {
    const tapped = this.pressed && (this.endStep || !this.repeating)
    this.stop()
    if (tapped) this.step?.()
  }

  private stop(): void {
    this.pressed = this.repeating = false
    this.unschedule(this.repeat)
  }
}
