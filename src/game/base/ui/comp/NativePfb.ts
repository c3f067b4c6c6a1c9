/*
 * Setting the path or enabling the node starts a load, whose callback takes a reference to the
 * prefab and has the base class show a copy. Another path or the end of the component removes the
 * copy and gives the reference back. Hiding the node does neither, so it keeps its copy when it is
 * shown again.
 */
import { clock, Prefab } from '#engine'
import { Game } from '#game/Game'
import { PfbHolder } from './PfbHolder'

/** Shows the layout at a path below "prefab/", loaded when its node is shown. */
export class NativePfb extends PfbHolder {
  private path = ''
  private pfb: Prefab | null = null
  private loadingUrl: string | null = null

  get url() {
    return this.path
  }
  set url(path: string) {
    if (path === this.path) return
    this.path = path
    this.clearAsset()
    this.loadAsset()
  }

  override designedKeys(): readonly string[] {
    return ['url']
  }

  onEnable(): void {
    this.loadAsset()
  }

  onDestroy(): void {
    this.clearAsset()
  }

  private loadAsset(): void {
    const { path } = this
    if (!path || this.pfb || this.loadingUrl === path || !this.node?.activeInHierarchy) return
    this.loadingUrl = path
    const begin = clock.now()
    Game.res.load(`prefab/${path}`, Prefab, (error, prefab) => {
      console.log(`${path} 加载耗时:${clock.now() - begin}`)
      if (this.loadingUrl === path) this.loadingUrl = null
      if (error) {
        console.error(error)
        return
      }
      prefab.addRef()
      // Setting A, B and A again starts two loads of A; the second answer finds its prefab already
      // held and returns the extra reference.
      if (!this.isValid || path !== this.path || prefab === this.pfb) {
        prefab.decRef()
        return
      }
      this.pfb = prefab
      this.put(prefab)
    })
  }

  private clearAsset(): void {
    this.clear()
    this.pfb?.decRef()
    this.pfb = null
  }
}
