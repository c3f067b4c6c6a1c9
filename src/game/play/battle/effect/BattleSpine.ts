import { Node, SKELETON_COMPLETE, Skeleton, type SkeletonAsset } from '#engine'
import { BattleSpineOnceLoad } from './BattleSpineOnceLoad'
import type { SpineGroup } from './SpineGroup'

/** A node with one skeleton that it loads itself and holds until its end. */
export abstract class BattleSpine extends Node {
  url = ''
  protected readonly skeleton = this.addComponent(Skeleton)
  private readonly loader = this.addComponent(BattleSpineOnceLoad)
  private held: SkeletonAsset | null = null

  constructor(
    name: string,
    private readonly group: SpineGroup,
  ) {
    super(name)
    this.on(SKELETON_COMPLETE, this.passEnded, this)
    this.loader.ended = () => this.release()
    group.members.add(this)
    this.playRate = group.playRate
  }

  get playRate(): number {
    return this.skeleton.timeScale
  }

  set playRate(rate: number) {
    this.skeleton.timeScale = rate
  }

  pause(): void {
    this.skeleton.paused = true
  }

  resume(): void {
    this.skeleton.paused = false
  }

  /** Whether the skeleton is there. */
  get ready(): boolean {
    return this.held !== null
  }

  protected load(url: string, whileDisabled: boolean): void {
    this.url = url
    this.loader.loadSpine(url, asset => this.take(asset), whileDisabled)
  }

  /** The skeleton is there and the node is shown. Answers false to do without it. */
  protected abstract begin(asset: SkeletonAsset): boolean
  /** The skeleton came while the node was hidden. */
  protected missed(): void {}
  protected abstract passEnded(animation: string): void

  private take(asset: SkeletonAsset): void {
    asset.addRef()
    if (this.isValid && this.activeInHierarchy) {
      this.skeleton.asset = this.held = asset
      if (this.begin(asset)) return
      this.skeleton.asset = this.held = null
    } else if (this.isValid) this.missed()
    asset.decRef()
  }

  /** The node has ended. */
  private release(): void {
    this.group.members.delete(this)
    this.held?.decRef()
    this.held = null
  }
}
