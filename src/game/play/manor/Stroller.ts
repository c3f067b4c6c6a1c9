import { Component, type Skeleton, SkeletonAsset, stopTweens, tween } from '#engine'
import { AssetPool } from '#game/base/util/AssetPool'
import { Game } from '#game/Game'

/** Units in a second. */
const SPEED = 100
const REST = { least: 0.5, more: 3 }

/** A hero's figure that walks a bit, rests a while, and goes on wherever the subclass sends it. */
export abstract class Stroller extends Component {
  /** Its figure; the node itself stands where the feet are. */
  icon!: Skeleton
  url = ''
  asset: SkeletonAsset | null = null

  /** Takes the next way, by `walk`. */
  protected abstract move(): void

  /** Loads a figure and shows it; `loaded` hears whether that worked. */
  protected bring(url: string, loaded: (worked: boolean) => void): void {
    this.url = url
    Game.res1.load(`spine/${url}`, SkeletonAsset, (error, asset) => {
      if (error) {
        if (this.isValid) loaded(false)
        return
      }
      if (asset !== this.asset) {
        const pool = AssetPool.getIns()
        pool.addRef(asset, this)
        if (!this.isValid || this.url !== url || !this.node.activeInHierarchy) {
          pool.delRef(asset, this)
          return
        }
        if (this.asset) pool.delRef(this.asset, this)
        this.asset = asset
      }
      this.icon.asset = asset
      this.icon.setAnimation('move', true)
      loaded(true)
    })
  }

  protected walk(dx: number, dy: number, length = Math.hypot(dx, dy)): void {
    if (dx) this.icon.node.scaleX = Math.abs(this.icon.node.scaleX) * Math.sign(dx)
    this.icon.timeScale = dx ? 1 : 0.5
    this.icon.setAnimation('move', true)
    tween(this.node)
      .by(length / SPEED, { x: dx, y: dy })
      .call(() => this.icon.setAnimation('idle', true))
      .delay(REST.least + Math.random() * REST.more)
      .call(() => this.move())
      .start()
  }

  leave(): void {
    stopTweens(this.node)
    this.url = ''
    this.icon.asset = null
    if (this.asset) AssetPool.getIns().delRef(this.asset, this)
    this.asset = null
  }

  onDisable(): void {
    this.leave()
  }
}
