import type { SkeletonAsset } from '../assets/asset'
import { type PartPose, Puppet } from '../skeleton/pose'
import { RenderComponent } from './render-component'

/** Sent by the node at the end of each pass of an animation, with the animation's name. */
export const SKELETON_COMPLETE = 'skeleton-complete'

interface Play {
  name: string
  loop: boolean
  /** Seconds until it begins, counted from the end of the animation before it. */
  delay: number
}

/** Plays the named animations of a cut-out puppet. */
export class Skeleton extends RenderComponent {
  private _asset: SkeletonAsset | null = null
  timeScale = 1
  paused = false
  private play: Play | null = null
  private queue: Play[] = []
  private time = 0
  /** The current animation has reported its end and stands at its last moment. */
  private ended = false
  private puppet: Puppet | null = null
  private posed = false
  private static reported = new Set<string>()

  get asset() {
    return this._asset
  }
  /** Another skeleton starts without an animation. */
  set asset(asset: SkeletonAsset | null) {
    if (asset === this._asset) return
    this._asset = asset
    this.puppet = null
    this.clear()
  }

  /** In the order of the data; the first one is the default of most callers. */
  get animationNames(): string[] {
    return Object.keys(this._asset?.data.animations ?? {})
  }

  /** The name of the animation that plays or has ended last, or "". */
  get animation(): string {
    return this.play?.name ?? ''
  }

  /** In seconds; 0 for an animation that is not there. */
  duration(name: string): number {
    return this.find(name)?.seconds ?? 0
  }

  /** Plays an animation at once and forgets what waits. `startAt` in seconds. */
  setAnimation(name: string, loop: boolean, startAt = 0): void {
    this.queue = []
    this.begin({ name, loop, delay: 0 }, startAt)
  }

  /** Plays an animation `delay` seconds after the last one of the queue has ended, or after the pass that a looped one is in. */
  addAnimation(name: string, loop: boolean, delay = 0): void {
    if (this.play && !this.ended) this.queue.push({ name, loop, delay })
    else this.begin({ name, loop, delay }, 0)
  }

  /** Ends all animations; the parts go back to their rest. */
  clear(): void {
    this.play = null
    this.queue = []
    this.time = 0
    this.posed = false
    this.redraw()
  }

  /** What to draw, in drawing order. Worked out when asked for, at most once a frame. */
  pose(): readonly PartPose[] {
    if (!this._asset) return []
    this.puppet ??= new Puppet(this._asset)
    if (!this.posed) this.puppet.move(this.play && this.find(this.play.name), Math.max(0, this.time))
    this.posed = true
    return this.puppet.poses
  }

  private find(name: string) {
    const all = this._asset?.data.animations
    return all && Object.hasOwn(all, name) ? all[name]! : null
  }

  private begin(play: Play, time: number): void {
    this.play = play
    this.time = time - play.delay
    this.ended = false
    this.posed = false
    this.redraw()
  }

  update(dt: number): void {
    const { play } = this
    if (!play || this.paused || this.ended) return
    const animation = this.find(play.name)
    const seconds = animation?.seconds ?? 0
    this.time += dt * this.timeScale
    if (animation) {
      this.posed = false
      this.redraw()
    } else this.report(play.name)
    if (this.time < seconds) return
    const over = this.time - seconds
    // What has no length or is missing ends once: it must not report an end each frame for ever.
    const again = play.loop && seconds > 0
    const next = this.queue.shift()
    if (next) this.begin(next, over)
    else if (again) this.time = over % seconds
    else {
      this.time = seconds
      this.ended = true
    }
    // Last, since a listener may start another animation or destroy the node.
    this.node.emit(SKELETON_COMPLETE, play.name)
  }

  private report(animation: string): void {
    const what = this._asset ? `skeleton '${this._asset.path}' has no animation '${animation}'` : ''
    if (!what || Skeleton.reported.has(what)) return
    Skeleton.reported.add(what)
    console.warn(what)
  }
}
