import { Component, loadRemotePicture, Sprite, type SpriteFrame } from '#engine'

/** Shows a picture from an outside address. A hidden one frees it and loads it again when it is shown. */
export class RemoteImg extends Component {
  private address = ''
  private tex: SpriteFrame | null = null

  get url() {
    return this.address
  }
  set url(address: string) {
    if (address === this.address) return
    this.address = address
    this.loadAsset()
  }

  override designedKeys(): readonly string[] {
    return ['url']
  }

  onEnable(): void {
    this.loadAsset()
  }

  onDisable(): void {
    this.clearAsset()
  }

  private loadAsset(): void {
    const { address } = this
    if (!this.node?.activeInHierarchy) return
    this.clearAsset()
    if (!address) return
    loadRemotePicture(address, (error, frame) => {
      if (error) {
        console.error(error)
        return
      }
      frame.addRef()
      if (!this.isValid || address !== this.address || !this.node.activeInHierarchy) {
        frame.decRef()
        return
      }
      // Hidden and shown again meanwhile: the first of two downloads is there already.
      this.show(frame)
    })
  }

  private clearAsset(): void {
    this.show(null)
  }

  private show(frame: SpriteFrame | null): void {
    const sprite = this.getComponent(Sprite)
    if (sprite) sprite.spriteFrame = frame
    this.tex?.decRef()
    this.tex = frame
  }
}
