import { type TouchEvent, TouchType } from '#engine'
import { TipPanelMan } from '#game/play/notice/TipPanelMan'
import { ButtonLook, playScaleSound, type ScaleSoundType, scaleSoundType } from './buttonLook'

/** The usual button: grows under the finger and sounds when it is released. Its clicks go to the view. */
export class ScaleBtn extends ButtonLook {
  scaleSoundType: ScaleSoundType = scaleSoundType.btn_base
  scaleRate = 1.15

  onLoad(): void {
    this.node.on(TouchType.Start, this.press, this)
    this.node.on(TouchType.End, this.release, this)
    this.node.on(TouchType.Cancel, this.cancel, this)
  }

  private press(event: TouchEvent): void {
    if (this.disabled) return
    // A tip that this click opens stands at the finger.
    TipPanelMan.getIns().pos = event
    this.pressed.begin(this.scaled, this.scaleRate)
  }

  private release(): void {
    if (this.disabled) return
    playScaleSound(this.scaleSoundType)
    this.pressed.end(this.scaled)
  }

  private cancel(): void {
    if (!this.disabled) this.pressed.end(this.scaled)
  }
}
