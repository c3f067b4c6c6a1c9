import { type AssetRef, Component, Prefab } from '#engine'
import { AssetHold } from '#game/base/util/AssetHold'
import { Game } from '#game/Game'
import { UIEventType } from '../UIDef'
import { WaitSign } from '../WaitSign'
import type { Tab } from './Tab'
import { TabPanelView } from './TabPanel'

export const LoadType = {
  /** All pages are made with the window. */
  ONSTART: 0,
  /** A page is made when its tab is first selected. */
  ONSELECTED: 1,
  /** A page is made when the view asks for it. */
  ONCONTROL: 2,
} as const
export type LoadType = (typeof LoadType)[keyof typeof LoadType]

/** A loaded page, with the pictures that it shows from the start. */
interface Page {
  layout: Prefab
  pictures: AssetHold
}

/** Shows the page of the selected tab, once its pictures are there; the pages are layouts named by path. */
export class TabPanelAsync extends Component {
  loadType: LoadType = LoadType.ONSTART
  tab!: Tab
  /** Below "prefab/", in the order of the tabs; an empty one means no page. */
  panelUrls: string[] = []
  /** Those that are there already, by index. */
  panels: (TabPanelView | undefined)[] = []
  /** The load of each page, under way or finished. */
  panelPromise: (Promise<Page> | undefined)[] = []
  /** -1: none. */
  selectIndex = -1
  private readonly loading = new Set<Promise<Page>>()

  onLoad(): void {
    if (this.loadType === LoadType.ONSTART) this.loadAll()
    else this.preloadAll()
    this.tab.node.on(UIEventType.UISelectChange, this.onTabSelect, this)
    // A tap on the tab that is selected already changes nothing, but asks for its page.
    this.tab.node.on(UIEventType.UICellClick, this.checkLoad, this)
  }

  onEnable(): void {
    this.signWait()
  }

  onDisable(): void {
    WaitSign.end(this)
  }

  onDestroy(): void {
    this.panelUrls.forEach((_, i) => void this.forget(i))
  }

  loadAll(): void {
    this.panelUrls.forEach((_, i) => void this.loadpanel(i))
  }

  preloadAll(): void {
    preload(...this.panelUrls)
  }

  onTabSelect(index: number): void {
    this.selectIndex = index
    this.panels.forEach((panel, i) => void (panel && (panel.node.active = i === index)))
    this.panels[index]?.open()
    this.checkLoad(index)
    this.signWait()
  }

  /** Begins to load the selected page, also once more after it failed. */
  private checkLoad(index: number): void {
    if (index !== this.selectIndex || this.loadType === LoadType.ONCONTROL) return
    if (!this.panelPromise[index]) this.loadpanel(index)
  }

  /** Says that the selected page is on its way. */
  private signWait(): void {
    const load = this.panelPromise[this.selectIndex]
    if (load && this.loading.has(load) && this.node.activeInHierarchy) WaitSign.begin(this)
    else WaitSign.end(this)
  }

  /** Makes the page if need be. Null for a tab without one; fails when its layout cannot be loaded. */
  async getPanel(index: number): Promise<TabPanelView | null> {
    const load = this.panelPromise[index] ?? this.loadpanel(index)
    await load
    // The tab may have got another page meanwhile.
    if (this.isValid && load !== this.panelPromise[index]) return this.getPanel(index)
    return this.panels[index] ?? null
  }

  /** Gives a tab another page. */
  async setPanel(index: number, path: string): Promise<void> {
    if (path === this.panelUrls[index]) return
    this.forget(index)
    this.panels[index]?.node.destroy()
    this.panels[index] = undefined
    this.panelUrls[index] = path
    if (this.loadType === LoadType.ONSTART) this.loadpanel(index)
    else preload(path)
  }

  private loadpanel(index: number): Promise<Page> | undefined {
    const path = this.panelUrls[index]
    if (!path) return undefined
    const load: Promise<Page> = Game.resAsync.load(`prefab/${path}`, Prefab).then(async layout => {
      layout.addRef()
      const pictures = await holdAll(layout.needs())
      if (load === this.panelPromise[index]) this.addPanel(index, layout)
      return { layout, pictures }
    })
    this.panelPromise[index] = load
    this.loading.add(load)
    const ended = () => {
      this.loading.delete(load)
      this.signWait()
    }
    load.then(ended, error => {
      console.error(error)
      if (load === this.panelPromise[index]) this.panelPromise[index] = undefined
      ended()
    })
    this.signWait()
    return load
  }

  private addPanel(index: number, layout: Prefab): void {
    const node = layout.create()
    // A page that is not wanted yet must not load what it shows.
    node.active = false
    this.panels[index] = this.node.addChild(node).getComponent(TabPanelView) ?? undefined
    if (index === this.selectIndex) this.onTabSelect(index)
  }

  /** Gives the layout back, as soon as it is there. */
  private forget(index: number): void {
    this.panelPromise[index]?.then(
      ({ layout, pictures }) => {
        pictures.release()
        layout.decRef()
      },
      () => {},
    )
    this.panelPromise[index] = undefined
  }
}

const holdAll = (refs: readonly AssetRef[]): Promise<AssetHold> =>
  new Promise(resolve => {
    const hold: AssetHold = new AssetHold(refs, () => queueMicrotask(() => resolve(hold)))
  })

function preload(...paths: string[]): void {
  Game.res.preload(paths.filter(path => path).map(path => `prefab/${path}`))
}
