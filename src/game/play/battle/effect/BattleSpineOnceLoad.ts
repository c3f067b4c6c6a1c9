import { Component, SkeletonAsset } from '#engine'
import { Game } from '#game/Game'

type Receiver = (asset: SkeletonAsset) => void

/**
 * Hands a loaded skeleton over exactly once: to a node that can show it, or to one that has ended and lets it go. The
 * receiver decides which.
 */
export class BattleSpineOnceLoad extends Component {
  private arrived: SkeletonAsset | null = null
  private receiver: Receiver | null = null
  /** Called once, when the node ends, by itself or with a parent. */
  ended: (() => void) | null = null

  /** `whileDisabled`: also hands over to a node that isn't shown, instead of waiting for it. */
  loadSpine(path: string, receiver: Receiver, whileDisabled = false): void {
    this.receiver = receiver
    Game.res1.load(`spine/${path}`, SkeletonAsset, (error, asset) => {
      if (error) {
        console.error(error)
        return
      }
      // Held while it waits: another user of the same skeleton may let it go meanwhile.
      this.arrived = asset.addRef()
      if (!this.isValid || this.running || whileDisabled) this.handOver()
    })
  }

  onEnable(): void {
    this.handOver()
  }

  /** Also for a node that was never shown, whose `onDestroy` doesn't run. */
  override end(): void {
    if (!this.isValid) return
    super.end()
    this.handOver()
    this.ended?.()
  }

  private handOver(): void {
    const { arrived, receiver } = this
    if (!arrived || !receiver) return
    this.arrived = this.receiver = null
    receiver(arrived)
    arrived.decRef()
  }
}
