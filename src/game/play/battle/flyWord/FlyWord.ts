import { Node, screen } from '#engine'
import { Handler } from '#game/base/util/Handler'
import { BattleTween } from '../BattleTween'

/** One movement: the way from where the last one ended, and the scale and opacity at its end. */
export interface FlyStep {
  ms: number
  x?: number
  y: number
  scale?: number
  opacity?: number
}

const MARGIN = 8

/** A number or a word that rises from a fighter. Whoever makes it puts it into the scene and lets it fly; it ends itself. */
export class FlyWord extends Node {
  private static readonly insArr: FlyWord[] = []
  /** Where it would be on a screen without edges. */
  private way: number

  constructor(x: number, y: number) {
    super('flyWord')
    this.setPosition(x, y)
    this.way = x
    FlyWord.insArr.push(this)
  }

  static destroyAll(): void {
    for (let word = FlyWord.insArr.pop(); word; word = FlyWord.insArr.pop()) word.destroy()
  }

  fly(): void {}

  protected get textWidth(): number {
    return this.width
  }

  /** To be called when it is in the scene and its text is measured. */
  keepInSight(): void {
    this.x = this.inSight(this.scale)
  }

  /** Who stands at the edge still has words that can be read; the layer's origin is the middle of the screen. */
  private inSight(scale: number): number {
    const reach = Math.max(0, (screen.width - this.textWidth * scale) / 2 - MARGIN)
    return Math.min(reach, Math.max(-reach, this.way))
  }

  protected move([step, ...rest]: readonly FlyStep[]): void {
    if (!step) {
      this.destroy()
      return
    }
    const { ms, x = 0, y, scale = this.scale, opacity = this.opacity } = step
    this.way += x
    BattleTween.to<FlyWord>(this, ms, {
      x: this.inSight(scale),
      y: this.y + y,
      scale,
      opacity,
      complete: new Handler(() => this.move(rest)),
    })
  }

  override destroy(): void {
    const index = FlyWord.insArr.indexOf(this)
    if (index >= 0) FlyWord.insArr.splice(index, 1)
    super.destroy()
  }
}
