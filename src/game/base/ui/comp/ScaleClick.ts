/*
 * A touch begins the scaling, and its end or cancel finishes it through the same bounce; only a
 * real release sounds. Disabling resets the scale, since a node hidden under the finger may get no
 * such event.
 */
import { Component, type Node, TouchType } from '#engine'
import { PressScale, playScaleSound, type ScaleSoundType, scaleSoundType } from './buttonLook'

/** Shrinks under the finger and bounces back: for icons and cards. */
export class ScaleClick extends Component {
  startRate = 0.95
  endRate = 1.05
  scaleSoundType: ScaleSoundType = scaleSoundType.btn_base
  /** What scales; null: the own node. */
  target: Node | null = null
  private readonly pressed = new PressScale()

  onLoad(): void {
    // A rate of 0 counts as not set.
    this.startRate ||= 0.95
    this.node.on(TouchType.Start, this.press, this)
    this.node.on(TouchType.End, this.release, this)
    this.node.on(TouchType.Cancel, this.bounce, this)
  }

  onDisable(): void {
    this.pressed.reset(this.scaled)
  }

  private get scaled(): Node {
    return this.target ?? this.node
  }

  private press(): void {
    this.pressed.begin(this.scaled, this.startRate)
  }

  private release(): void {
    playScaleSound(this.scaleSoundType)
    this.bounce()
  }

  private bounce(): void {
    this.pressed.end(this.scaled, this.endRate)
  }
}
