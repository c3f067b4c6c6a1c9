import { Component, TouchType } from '#engine'

/** One step for a tap; for a long press a step in every frame, until it ends. A press that slides away does nothing more. */
export class HoldRepeat extends Component {
  /** Milliseconds of a long press. */
  time = 500
  step: (() => void) | null = null
  private repeating = false
  private pressed = false

  onLoad(): void {
    this.node.on(TouchType.Start, this.press, this)
    this.node.on(TouchType.End, this.release, this)
    this.node.on(TouchType.Cancel, this.stop, this)
  }

  onDisable(): void {
    this.stop()
  }

  update(): void {
    if (this.repeating) this.step?.()
  }

  private press(): void {
    this.pressed = true
    this.scheduleOnce(this.repeat, this.time / 1000)
  }

  private repeat(): void {
    this.repeating = true
  }

  private release(): void {
    const tapped = this.pressed && !this.repeating
    this.stop()
    if (tapped) this.step?.()
  }

  private stop(): void {
    this.pressed = this.repeating = false
    this.unschedule(this.repeat)
  }
}
