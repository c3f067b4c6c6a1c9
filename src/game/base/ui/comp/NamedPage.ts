import { Prefab } from '#engine'
import { UIView } from '#game/base/ui/UIView'
import { Game } from '#game/Game'
import { TabPanelView } from './TabPanel'

/** A tab page whose look is a layout that data names. It is chosen once, and filled each time the tab is selected. */
export abstract class NamedPage<Page extends UIView> extends TabPanelView {
  private layout: Prefab | null = null
  private page: Promise<Page | null> = Promise.resolve(null)

  /** The layout's path; null when there is nothing to show. */
  protected abstract layoutPath(): string | null
  protected abstract fill(page: Page): void

  override onInit(): void {
    this.page = this.makePage().catch(() => null)
  }

  override onOpen(): void {
    this.page.then(page => page?.isValid && this.fill(page))
  }

  private async makePage(): Promise<Page | null> {
    const path = this.layoutPath()
    if (!path) return null
    const layout = await Game.resAsync.load(path, Prefab)
    if (!this.isValid) return null
    this.layout = layout.addRef()
    return this.node.addChild(layout.create()).getComponent(UIView) as Page
  }

  override onDestroy(): void {
    super.onDestroy()
    this.layout?.decRef()
  }
}
