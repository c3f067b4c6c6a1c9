import { Component, NodeEvent, TouchType } from '#engine'
import { UIEventType } from '../UIDef'

/** Tells a tap from a long press: the node sends "uiHoldDownClick" or "uiHoldDown", one of them for each press. */
export class HoldDownClick extends Component {
  /** Milliseconds of a long press. */
  time = 500
  /** The current press has lasted that long. */
  longPress = false

  start(): void {
    this.node.on(TouchType.Start, this.press, this)
    this.node.on(TouchType.End, this.release, this)
    this.node.on(TouchType.Cancel, this.cancel, this)
    this.node.on(NodeEvent.ActiveChanged, this.activeChanged, this)
  }

  private press(): void {
    this.longPress = false
    this.scheduleOnce(this.held, this.time / 1000)
  }

  private held(): void {
    this.longPress = true
    this.node.emit(UIEventType.UIHoldDown)
  }

  private release(): void {
    this.cancel()
    if (!this.longPress) this.node.emit(UIEventType.UIHoldDownClick)
  }

  private cancel(): void {
    this.unschedule(this.held)
  }

  private activeChanged(active: boolean): void {
    if (!active) this.cancel()
  }
}
