import { clock } from '#engine'
import type { Handler } from '#game/base/util/Handler'
import { TimerTool } from '#game/base/util/TimerTool'

/** The part done, from the milliseconds passed; always called with start 0 and change 1. */
export type BattleEase = (elapsed: number, start: number, change: number, duration: number) => number

export const easeNone: BattleEase = (elapsed, start, change, duration) => (change * elapsed) / duration + start

type NumberKeys<T> = { [K in keyof T]-?: T[K] extends number ? K : never }[keyof T]

/** End values by property, and what runs at the end. */
export type TweenOptions<T> = { [K in NumberKeys<T>]?: number } & { complete?: Handler | null; ease?: BattleEase }

/**
 * The clock of a battle: every wait and every movement of a playback runs on it, at the battle's speed, and can be
 * paused, resumed or dropped together. Durations are milliseconds at speed 1.
 */
export class BattleTween {
  private static insArr: BattleTween[] = []
  private static rate = 1

  private target: Record<string, number> | null = null
  private duration = 500
  private ease: BattleEase = easeNone
  private completeHandler: Handler | null = null
  private props: [key: string, start: number, end: number][] = []
  private progress = 0
  /** When it would have started, had the speed always been what it is now. */
  private startTime = 0

  /**
   * Moves numbers of the target, or only waits when there are none. Without a positive duration the completion runs at
   * once, within the call, and nothing is set.
   */
  static to<T extends object>(target: T, duration: number, options: TweenOptions<T> = {}): BattleTween | null {
    // A speed of 0 gives an endless duration, which nobody wants to wait for.
    if (!(duration > 0 && duration < Number.POSITIVE_INFINITY)) {
      options.complete?.run()
      return null
    }
    const tween = new BattleTween()
    tween.begin(target, duration, options)
    return tween
  }

  static clearTarget(target: object): void {
    for (const tween of BattleTween.insArr.filter(tween => tween.target === target)) tween.clear()
  }

  static clearAll(): void {
    for (const tween of [...BattleTween.insArr]) tween.clear()
  }

  static pauseAll(): void {
    for (const tween of BattleTween.insArr) TimerTool.clearFrame(tween, tween.update)
  }

  static resumeAll(): void {
    for (const tween of BattleTween.insArr) tween.run()
  }

  static get playRate(): number {
    return BattleTween.rate
  }

  /** What is done stays done; the rest runs at the new speed. */
  static set playRate(rate: number) {
    if (rate === BattleTween.rate || !(rate > 0)) return
    BattleTween.rate = rate
    for (const tween of BattleTween.insArr) tween.alignStart()
  }

  private begin<T extends object>(target: T, duration: number, options: TweenOptions<T>): void {
    if (!target) throw new Error('BattleTween:target is null')
    BattleTween.insArr.push(this)
    this.target = target as Record<string, number>
    this.duration = duration
    this.ease = options.ease ?? easeNone
    this.completeHandler = options.complete ?? null
    for (const [key, end] of Object.entries(options)) {
      const start = this.target[key]
      if (typeof start === 'number') this.props.push([key, start, Number(end)])
    }
    this.run()
  }

  private run(): void {
    this.alignStart()
    TimerTool.frameLoop(1, this, this.update)
  }

  private alignStart(): void {
    this.startTime = clock.now() - (this.progress * this.duration) / BattleTween.rate
  }

  private update(): void {
    const { target, duration } = this
    if (!target) return
    this.progress = (clock.now() - this.startTime) / (duration / BattleTween.rate)
    if (this.progress >= 1) {
      for (const [key, , end] of this.props) target[key] = end
      const complete = this.completeHandler
      // First gone, then the completion: it may start a new tween on the same target.
      this.clear()
      complete?.run()
      return
    }
    const elapsed = this.progress * duration
    const done = elapsed > 0 ? this.ease(elapsed, 0, 1, duration) : 0
    for (const [key, start, end] of this.props) target[key] = start + done * (end - start)
  }

  private clear(): void {
    const index = BattleTween.insArr.indexOf(this)
    if (index >= 0) BattleTween.insArr.splice(index, 1)
    TimerTool.clearFrame(this, this.update)
    this.target = null
    this.completeHandler = null
    this.props = []
  }
}
