import { Node, SKELETON_COMPLETE, Skeleton, type SkeletonAsset } from '#engine'
import { AssetPool } from '#game/base/util/AssetPool'
import { BattleSpineOnceLoad } from './BattleSpineOnceLoad'
import type { SpineGroup } from './SpineGroup'

/** A node with one skeleton that it loads itself; the next one to show the same finds it still there. */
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
    if (this.isValid && this.activeInHierarchy) {
      AssetPool.getIns().addRef(asset, this)
      this.skeleton.asset = this.held = asset
      if (this.begin(asset)) return
      this.skeleton.asset = null
      this.letGo()
    } else if (this.isValid) this.missed()
  }

  /** The node has ended. */
  private release(): void {
    this.group.members.delete(this)
    this.letGo()
  }

  private letGo(): void {
    if (this.held) AssetPool.getIns().delRef(this.held, this)
    this.held = null
  }
}
