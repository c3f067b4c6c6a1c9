import { Component, clock, Label, RichText } from '#engine'
import type { Handler } from '#game/base/util/Handler'
import { TimeTool } from '#game/base/util/tool/TimeTool'

/** Counts down on the label or rich text of its node. */
export class LabelCountDown extends Component {
  /** When the count reaches zero, on the device's clock in milliseconds; 0: it stands still. */
  endTime = 0
  /** "[hh]:[mm]:[ss]" if there is none. */
  timeStr: string | null = null
  /** Called each frame with the seconds left. */
  updateCallback: ((seconds: number) => void) | null = null
  /** Stays for the next count. */
  endCallback: Handler | null = null

  updateLeftTime(format: string | null, ms: number): void {
    this.updateEndTime(format, clock.now() + ms)
  }

  updateEndTime(format: string | null, endMs: number): void {
    this.timeStr = format
    this.endTime = endMs
  }

  stop(): void {
    this.endTime = 0
    this.endCallback = null
  }

  /** Words in place of a time. */
  set text(text: string) {
    const shown = this.getComponent(Label) ?? this.getComponent(RichText)
    if (shown) shown.string = text
  }

  update(): void {
    if (!this.endTime) return
    const left = Math.max(0, this.endTime - clock.now()) / 1000
    this.text = TimeTool.getCdTimeStrBySec(Math.ceil(left), this.timeStr ?? undefined)
    // First, since the callbacks may start the next count.
    if (left === 0) this.endTime = 0
    this.updateCallback?.(left)
    if (left === 0) this.endCallback?.run()
  }
}
