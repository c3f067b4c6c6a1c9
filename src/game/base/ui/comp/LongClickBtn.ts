import { clock, TouchType } from '#engine'
import { ButtonLook } from './buttonLook'

/** A button that notes since when it is pressed. */
export class LongClickBtn extends ButtonLook {
  /** Seconds of a long press. */
  clickTime = 2
  /** Device time; 0: not pressed. */
  startTime = 0
  touching = false

  onLoad(): void {
    this.node.on(TouchType.Start, this.press, this)
    this.node.on(TouchType.Cancel, this.cancel, this)
  }

  private press(): void {
    if (this.disabled) return
    this.touching = true
    this.startTime = clock.now()
  }

  private cancel(): void {
    this.touching = false
    this.startTime = 0
  }
}
