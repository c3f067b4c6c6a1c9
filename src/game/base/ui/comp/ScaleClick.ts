import { Component, type Node, TouchType } from '#engine'
import { playScaleSound, resetScale, type ScaleSoundType, scaleSoundType, scaleTo } from './buttonLook'

/** Shrinks under the finger and bounces back: for icons and cards. */
export class ScaleClick extends Component {
  startRate = 0.95
  endRate = 1.05
  scaleSoundType: ScaleSoundType = scaleSoundType.btn_base
  /** What scales; null: the own node. */
  target: Node | null = null
  /** The scale that its layout gives it. */
  private rest = 1

  onLoad(): void {
    this.startRate ||= 0.95
    this.rest = this.scaled.scale
    this.node.on(TouchType.Start, this.press, this)
    this.node.on(TouchType.End, this.release, this)
    this.node.on(TouchType.Cancel, this.bounce, this)
  }

  onDisable(): void {
    resetScale(this.scaled, this.rest)
  }

  private get scaled(): Node {
    return this.target ?? this.node
  }

  private press(): void {
    scaleTo(this.scaled, this.rest * this.startRate)
  }

  private release(): void {
    playScaleSound(this.scaleSoundType)
    this.bounce()
  }

  private bounce(): void {
    scaleTo(this.scaled, this.rest * this.endRate, this.rest)
  }
}
