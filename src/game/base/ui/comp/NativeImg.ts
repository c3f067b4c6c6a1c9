import { type AssetRef, Component, Mask, Sprite, SpriteFrame } from '#engine'
import { AssetPool } from '#game/base/util/AssetPool'
import { Game } from '#game/Game'

/** Shows the picture at a path on its node's sprite, or on its mask. Hidden nodes load nothing and keep what they show. */
export class NativeImg extends Component {
  /** The picture held and shown. */
  sf: SpriteFrame | null = null
  /** The window opens without waiting for this picture. */
  late = false
  /** Fills much of the screen: keeps its picture until the next one is there, and its window comes into sight with it. */
  backdrop = false
  private loadingUrl: string | null = null
  private path = ''
  private display: Sprite | Mask | null = null

  static needs({ url, late }: { url?: string; late?: boolean }): AssetRef[] {
    return url && !late ? [{ bundle: 'res', path: url, type: SpriteFrame }] : []
  }

  /** Called each time another picture is shown. */
  onLoadedSpriteFrame?(): void

  get url() {
    return this.path
  }
  set url(path: string) {
    if (path === this.path) return
    this.path = path
    if (!this.backdrop || !path) this.clearAsset()
    this.loadAsset()
  }

  override designedKeys(): readonly string[] {
    return ['url', 'late', 'backdrop']
  }

  onLoad(): void {
    this.display = this.getComponent(Sprite) ?? this.getComponent(Mask)
  }

  onEnable(): void {
    this.loadAsset()
  }

  onDestroy(): void {
    this.clearAsset()
  }

  getSpriteFrame(): SpriteFrame | null {
    return this.sf
  }

  /** Nothing is on its way that could be seen. */
  get complete(): boolean {
    return !this.path || !this.shown || this.sf?.path === this.path
  }

  private get shown(): boolean {
    return this.isValid && !!this.node?.activeInHierarchy
  }

  loadAsset(): void {
    const { path } = this
    if (this.complete || this.loadingUrl === path) return
    this.loadingUrl = path
    Game.res.load(path, SpriteFrame, (error, frame) => {
      if (this.loadingUrl === path) this.loadingUrl = null
      if (error) {
        console.error(error)
        return
      }
      if (frame === this.sf) return
      // A picture that comes too late goes through the pool as well: the pool is what frees it.
      const pool = AssetPool.getIns()
      pool.addRef(frame, this)
      if (!this.shown || path !== this.path) {
        pool.delRef(frame, this)
        return
      }
      if (this.sf) pool.delRef(this.sf, this)
      this.sf = frame
      if (this.display) this.display.spriteFrame = frame
      this.onLoadedSpriteFrame?.()
    })
  }

  clearAsset(): void {
    if (this.display) this.display.spriteFrame = null
    if (this.sf) AssetPool.getIns().delRef(this.sf, this)
    this.sf = null
  }
}
