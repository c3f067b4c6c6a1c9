/*
 * Plays one skeleton animation on a node of its own, with speed and pausing shared by all effects
 * through one static group. `init` starts the load, the base class calls `begin` once the skeleton
 * can be shown, and the end of a pass destroys an effect that doesn't loop.
 */
import type { SkeletonAsset } from '#engine'
import { BattleSpine } from './BattleSpine'
import { SpineGroup } from './SpineGroup'

/** One visual effect of a battle. Without `loop` it plays once and is gone. */
export class BattleEffect extends BattleSpine {
  private static readonly group = new SpineGroup()

  loop = false
  /** Empty: the first one. */
  animation = ''

  constructor() {
    super('effect', BattleEffect.group)
  }

  static get playRate(): number {
    return BattleEffect.group.playRate
  }

  static set playRate(rate: number) {
    BattleEffect.group.playRate = rate
  }

  static pauseAll(): void {
    BattleEffect.group.pauseAll()
  }

  static resumeAll(): void {
    BattleEffect.group.resumeAll()
  }

  static destroyAll(): void {
    // Goes through a copy, because an effect that ends takes itself out of the set.
    for (const effect of [...BattleEffect.group.members]) effect.destroy()
  }

  init(url: string, loop: boolean, animation = ''): void {
    this.loop = loop
    this.animation = animation
    // A one-shot effect doesn't wait for a hidden node to be shown: it is handed over at once and
    // `missed` destroys it.
    this.load(url, !loop)
  }

  /** The animation has begun. */
  protected onLoadAssetOk(): void {}

  protected begin(asset: SkeletonAsset): boolean {
    const { skeleton } = this
    const name = this.animation || skeleton.animationNames[0]
    if (!name) {
      console.error(`${this.url}：是否有效的数据：`, asset.isValid)
      return false
    }
    // Stored before the hook runs, since `BulletEffect` looks up the duration by this name.
    this.animation = name
    skeleton.setAnimation(name, true)
    this.onLoadAssetOk()
    return true
  }

  protected override missed(): void {
    if (!this.loop) this.destroy()
  }

  protected passEnded(): void {
    if (!this.loop) this.destroy()
  }
}
