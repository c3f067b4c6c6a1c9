import { type AssetRef, Component, SKELETON_COMPLETE, Skeleton, SkeletonAsset } from '#engine'
import { AssetPool } from '#game/base/util/AssetPool'
import { Game } from '#game/Game'
import { UIEventType } from '../UIDef'

export interface SpineStep {
  animation: string
  loop: boolean
  /** Seconds after the step before it. */
  delay?: number
}

export interface SpineOptions {
  loop?: boolean
  defaultAnimation?: string
  animationSeq?: readonly SpineStep[] | null
}

/** Plays the effect at a path on its node's skeleton. The node sends "uiSpineAnimation" at the end of each animation. */
export class SpineEffect extends Component {
  /** 0: a hidden effect frees its data and starts anew when it is shown; 1: it keeps its data until it is destroyed. */
  clearType: 0 | 1 = 0
  /** Without it the node is destroyed after one pass. */
  loop = true
  /** Empty: the first one. */
  defaultAnimation = ''
  /** Played instead of a single animation. */
  animationSeq: readonly SpineStep[] | null = null
  private path = ''
  private skeleton: Skeleton | null = null
  private held: SkeletonAsset | null = null
  private loadingUrl: string | null = null

  static needs({ url }: { url?: string }): AssetRef[] {
    return url ? [{ bundle: 'res1', path: `spine/${url}`, type: SkeletonAsset }] : []
  }

  get url() {
    return this.path
  }
  set url(path: string) {
    path ??= ''
    if (path === this.path) return
    this.path = path
    if (path) this.loadAsset()
    else this.clearAsset()
  }

  override designedKeys(): readonly string[] {
    return ['url', 'clearType', 'loop', 'defaultAnimation', 'animationSeq']
  }

  /** What is not given is empty: without `loop` the effect plays once. Counts from the next load on. */
  init({ loop = false, defaultAnimation = '', animationSeq = null }: SpineOptions): void {
    this.loop = loop
    this.defaultAnimation = defaultAnimation
    this.animationSeq = animationSeq
  }

  onLoad(): void {
    this.skeleton = this.getComponent(Skeleton)
    this.node.on(SKELETON_COMPLETE, this.ended, this)
  }

  onEnable(): void {
    this.loadAsset()
  }

  onDisable(): void {
    if (this.clearType === 0) this.clearAsset()
  }

  onDestroy(): void {
    this.clearAsset()
  }

  private ended(animation: string): void {
    this.node.emit(UIEventType.UISpineAnimation, animation)
    if (!this.loop) this.node.destroy()
  }

  private loadAsset(): void {
    const { path } = this
    if (!path || this.loadingUrl === path || !this.node?.activeInHierarchy) return
    this.loadingUrl = path
    Game.res1.load(`spine/${path}`, SkeletonAsset, (error, asset) => {
      if (this.loadingUrl === path) this.loadingUrl = null
      const current = this.isValid && path === this.path
      if (error) {
        console.error(error)
        // Whoever waits for the end of a one-shot effect goes on, and its node does not stay for ever.
        if (current && !this.held && !this.loop) this.ended('')
        return
      }
      if (asset === this.held) return
      const pool = AssetPool.getIns()
      pool.addRef(asset, this)
      const hidden = this.clearType === 0 && !this.node.activeInHierarchy
      if (!current || !this.skeleton || hidden) {
        pool.delRef(asset, this)
        return
      }
      if (this.held) pool.delRef(this.held, this)
      this.held = asset
      this.skeleton.asset = asset
      this.play(this.skeleton)
    })
  }

  private play(skeleton: Skeleton): void {
    const [first, ...rest] = this.animationSeq ?? []
    if (first) {
      skeleton.setAnimation(first.animation, first.loop)
      for (const { animation, loop, delay } of rest) skeleton.addAnimation(animation, loop, delay)
    } else skeleton.setAnimation(this.defaultAnimation || (skeleton.animationNames[0] ?? ''), this.loop)
  }

  /** Goes on with another animation, at once or when it is loaded. */
  playAnimation(name: string): void {
    this.defaultAnimation = name
    if (this.skeleton?.asset) this.skeleton.setAnimation(name, this.loop)
  }

  private clearAsset(): void {
    if (this.skeleton) this.skeleton.asset = null
    if (this.held) AssetPool.getIns().delRef(this.held, this)
    this.held = null
  }
}
