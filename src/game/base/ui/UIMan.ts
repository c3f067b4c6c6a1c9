import { type AssetRef, alignTree, clock, type Node, Prefab } from '#engine'
import { MsgProxy } from '#game/base/msg/MsgProxy'
import { AssetHold } from '#game/base/util/AssetHold'
import { MusicTool } from '#game/base/util/MusicTool'
import { Singleton } from '#game/base/util/Singleton'
import { TimerTool } from '#game/base/util/TimerTool'
import { Game } from '#game/Game'
import { NativeImg } from './comp/NativeImg'
import { touchGate } from './touchGate'
import { fillUIInfo, UIEventType, UIExclude, type UIInfo, type UISettings, UIShowType, UIZindex } from './UIDef'
import { UILayer } from './UILayer'
import { UIView } from './UIView'
import { WaitSign } from './WaitSign'

/** A window that lacks its backdrop for so long comes into sight without it. */
const BACKDROP_MS = 3000

/** What a view is opened with; null when nothing was given. */
export type ParamOf<V extends UIView> = V['openParam']

/**
 * Owns one window for the whole run: loads its layout when it is first opened, shows and closes it, and drops it some
 * time after it closed. A window is described in `initUIInfo`:
 *
 *     class TaskMan extends SingleUIMan<TaskView> {
 *       initUIInfo() {
 *         this.uiInfo = { prefab: 'task/Task', showType: UIShowType.BgBlack }
 *       }
 *     }
 *
 * `initUIInfo` and `getHandlers` run before the subclass's own fields are set.
 */
export class UIMan<V extends UIView = UIView> extends MsgProxy {
  /** The latest manager of each window, by prefab path. */
  static readonly uiManDic = new Map<string, UIMan>()
  /** Those that are open or being opened, in the order of the requests. */
  static doOpenList: UIMan[] = []
  /** Openings that wait until the gobble window closes. */
  static delayOpenList: { man: UIMan; param: unknown }[] = []
  static gobbleWindow: UIMan | null = null
  private static requests = 0

  ui: V | null = null
  prefab: Prefab | null = null
  /** The pictures that the window shows from the start. */
  private hold: AssetHold | null = null
  openParam: ParamOf<V> = null
  /** An opening was asked for, and no closing since. */
  doOpen = false
  /** Counts up with every request to open a window, so that the later of two is known. */
  private request = 0
  loading = false
  /** What lies behind the window while it is shown; the layer stack's own. */
  bgMask: Node | null = null
  /** The window is out of sight, and those below it are not, until its backdrops are there. */
  coming = false
  private info: UIInfo | null = null

  constructor() {
    super()
    this.initUIInfo()
    this.defaultUIInfo()
    if (this.info) UIMan.uiManDic.set(this.info.prefab, this as UIMan)
  }

  get uiInfo(): UIInfo {
    return this.info!
  }
  set uiInfo(settings: UISettings) {
    this.info = settings as UIInfo
  }

  /** Sets `uiInfo`. */
  initUIInfo(): void {}

  defaultUIInfo(): void {
    if (this.info) fillUIInfo(this.info)
  }

  get prefabName(): string {
    return this.info?.prefab ?? ''
  }

  /** The layout is loading. */
  get opening(): boolean {
    return this.doOpen && !this.ui
  }

  get opened(): boolean {
    return this.doOpen && !!this.ui?.node.parent
  }

  /** The view, once it knows what it shows: news can arrive in the frame before its first `onOpen`. */
  get openView(): V | null {
    return this.opened && this.ui!.opened ? this.ui : null
  }

  /** The player waits for it; toasts and the like come by the way. */
  private get waitedFor(): boolean {
    return this.uiInfo.showType !== UIShowType.None
  }

  static getManByPrefab(prefab: string): UIMan | null {
    return UIMan.uiManDic.get(prefab) ?? null
  }

  open(param: ParamOf<V> = null): void {
    if (!this.checkOpen(param) || !this.checkGubble(param)) return
    this.openParam = param
    this.openNoCheck()
  }

  /** Whether the player may open the window; tells why not when `toast` is set. */
  checkOpen(_param?: unknown, toast = true): boolean {
    const funcId = this.info?.funcId
    return !funcId || Game.play.func.checkOpen(funcId, toast)
  }

  /** Whether no other window makes this one wait; else the opening is noted for later. */
  checkGubble(param: unknown): boolean {
    const { gobbleWindow } = UIMan
    const self = this as UIMan
    if (this.opening || !gobbleWindow || gobbleWindow.uiInfo.gobbleWindowExtra?.includes(self)) return true
    const waiting = UIMan.delayOpenList.find(entry => entry.man === self)
    if (waiting) waiting.param = param
    else UIMan.delayOpenList.push({ man: self, param })
    return false
  }

  openNoCheck(): void {
    if (this.opening) return
    const self = this as UIMan
    console.log(this.constructor.name, 'opening')
    this.doOpen = true
    this.request = ++UIMan.requests
    if (this.uiInfo.gobbleWindow) UIMan.gobbleWindow ??= self
    if (!UIMan.doOpenList.includes(self)) UIMan.doOpenList.push(self)
    this.closeExclude(false)
    TimerTool.clear(this, this.destroyUI)
    if (this.waitedFor) touchGate.requested()
    if (this.ui) this.addUI()
    else {
      if (this.waitedFor) WaitSign.begin(this)
      this.loadPrefab()
    }
  }

  /**
   * Closes the windows that this one displaces: those still loading at the request, those on screen once this one is
   * shown. What was opened above it while it loaded came later and stays.
   */
  closeExclude(shown: boolean): void {
    const { E01, E10, E11 } = UIExclude
    const { exclude } = this.uiInfo
    if (exclude !== E10 && exclude !== E11) return
    const displaced = UIMan.doOpenList.filter(
      man => man !== this && (man.uiInfo.exclude === E01 || man.uiInfo.exclude === E11),
    )
    const stays = (man: UIMan) => man.request > this.request && man.uiInfo.zIndex > this.uiInfo.zIndex
    for (const man of displaced) if (man.opened === shown && !stays(man)) man.close()
  }

  /** Runs what opens a window elsewhere: tips and dialogs that the player comes from don't stay in front of it. */
  static leadOn(run: () => void): void {
    const before = new Map(UIMan.doOpenList.map(man => [man, man.request]))
    run()
    const asked = UIMan.doOpenList.filter(man => man.request !== before.get(man)).map(({ uiInfo }) => uiInfo.zIndex)
    const covering = ({ uiInfo: { zIndex } }: UIMan) => zIndex < UIZindex.BottomBar && asked.some(z => z < zIndex)
    for (const [man, request] of before) if (man.doOpen && man.request === request && covering(man)) man.close()
  }

  loadPrefab(): void {
    if (this.loading) return
    this.loading = true
    const path = `prefab/${this.prefabName}`
    const begin = clock.now()
    Game.res.load(path, Prefab, (error, prefab) => {
      console.log(`${path} 加载耗时:${clock.now() - begin}`)
      if (error) {
        this.loading = false
        console.error(`loadPrefab ${this.prefabName} error:`, error)
        this.openFailed()
        return
      }
      this.prefab = prefab.addRef()
      this.hold = new AssetHold([...prefab.needs(), ...this.getNeeds()], () => {
        this.loading = false
        this.createUI(prefab)
      })
    })
  }

  /** What else the window waits for before it opens, beside what its layout names. */
  getNeeds(): readonly AssetRef[] {
    return []
  }

  createUI(prefab: Prefab): void {
    const begin = clock.now()
    let node: Node
    try {
      node = prefab.create()
    } catch (error) {
      console.error(`createUI instantiate ${this.prefabName} failed`, error)
      this.openFailed()
      return
    }
    console.log('instantiate', clock.now() - begin)
    const view = node.getComponent(UIView)
    if (!view) {
      console.error(`createUI getComponent ${this.prefabName} failed`)
      node.destroy()
      this.openFailed()
      return
    }
    this.ui = view as V
    WaitSign.end(this)
    node.on(UIEventType.UIClose, this.close, this)
    if (this.doOpen) this.addUI()
    else this.checkDestroyUI()
  }

  openFailed(): void {
    WaitSign.end(this)
    this.doOpen = false
    UIMan.doOpenList = UIMan.doOpenList.filter(man => man !== this)
    this.destroyUI()
    this.releaseGobble()
  }

  onOpen(): void {
    console.log(this.constructor.name, 'onOpen')
  }

  onClose(): void {
    console.log(this.constructor.name, 'onClose')
  }

  addUI(): void {
    if (this.waitedFor) touchGate.answered()
    this.addView()
    // A view that closed itself within its opening has reported that already.
    if (!this.opened) return
    this.onOpen()
    this.sendCli(UIEventType.UIManOpen, { prefab: this.prefabName })
  }

  addView(): void {
    this.closeExclude(true)
    // The end of another window may have closed this one.
    if (!this.doOpen) return
    if (!UILayer.getIns().uiStack.includes(this as UIMan)) this.awaitBackdrops()
    UILayer.getIns().addUI(this as UIMan)
    const { musicName, soundName } = this.uiInfo
    if (musicName) MusicTool.playMusic(this.prefabName, musicName)
    if (soundName) MusicTool.playSound(soundName)
    const view = this.ui!
    this.updateWidget(view.node)
    const param = this.openParam
    this.openParam = null
    view.open(param)
    this.checkBackdrops()
  }

  /** Windows that displace others come at once: what the player saw is gone. */
  private awaitBackdrops(): void {
    const { exclude } = this.uiInfo
    if (exclude === UIExclude.E10 || exclude === UIExclude.E11 || !this.backdrops.length) return
    this.coming = true
    this.ui!.node.opacity = 0
    WaitSign.begin(this)
    TimerTool.frameLoop(1, this, this.checkBackdrops)
    TimerTool.once(BACKDROP_MS, this, this.comeIntoSight)
  }

  private get backdrops(): NativeImg[] {
    return this.ui!.node.getComponentsInChildren(NativeImg).filter(({ backdrop }) => backdrop)
  }

  private checkBackdrops(): void {
    // The view names them when it opens.
    if (this.coming && this.ui!.opened && this.backdrops.every(({ complete }) => complete)) this.comeIntoSight()
  }

  private comeIntoSight(): void {
    if (!this.coming) return
    this.coming = false
    this.ui!.node.opacity = 255
    WaitSign.end(this)
    TimerTool.clearFrame(this, this.checkBackdrops)
    TimerTool.clear(this, this.comeIntoSight)
    const layer = UILayer.getIns()
    layer.sortUI()
    layer.checkBarVisible()
  }

  /** Puts everything in its place now, so that the view can read positions. */
  updateWidget(node: Node): void {
    alignTree(node)
  }

  close(): void {
    if (!this.doOpen) return
    WaitSign.end(this)
    this.doOpen = false
    UIMan.doOpenList = UIMan.doOpenList.filter(man => man !== this)
    this.removeView()
    this.onClose()
    this.checkDestroyUI()
    this.releaseGobble()
    this.sendCli(UIEventType.UIManClose, { prefab: this.prefabName })
  }

  /** The player touched beside the window. */
  bgCloseClick(): void {
    if (!this.uiInfo.bgClose) return
    MusicTool.playSound('btn_close')
    this.close()
  }

  private releaseGobble(): void {
    if (UIMan.gobbleWindow !== this) return
    UIMan.gobbleWindow = null
    this.openDelayWindow()
  }

  openDelayWindow(): void {
    const waiting = UIMan.delayOpenList
    UIMan.delayOpenList = []
    for (const { man, param } of waiting) man.open(param)
  }

  removeView(): void {
    UILayer.getIns().removeUI(this as UIMan)
    this.comeIntoSight()
    this.ui?.closeFun()
    if (this.uiInfo.musicName) MusicTool.stopMusic(this.prefabName)
    this.openParam = null
  }

  /** The device's back button. Answers whether the window took it. */
  back(): boolean {
    this.close()
    return true
  }

  checkDestroyUI(): void {
    const { destroyDelay } = this.uiInfo
    if (destroyDelay >= 0) TimerTool.once(destroyDelay, this, this.destroyUI)
  }

  destroyUI(): void {
    this.ui?.node.destroy()
    this.ui = null
    this.prefab?.decRef()
    this.prefab = null
    if (this.hold) this.loading = false
    this.hold?.release()
    this.hold = null
    console.log('摧毁UI', this.prefabName)
  }
}

/** A window manager of which there is one, made when it is first asked for. */
export class SingleUIMan<V extends UIView = UIView> extends UIMan<V> {
  protected static ins: SingleUIMan | null = null
  static readonly getIns = Singleton.getIns
}

/** A window whose tabs show windows of their own. */
export class MainUIMan<V extends UIView = UIView> extends UIMan<V> {
  subDic = new Map<number, SubUIMan>()
  selectSubMan: SubUIMan | null = null
  /** Both are set by the main window's view. */
  mainTab: { selectIndex: number } | null = null
  subCtn: Node | null = null

  regSub({ subMan, index }: { subMan: SubUIMan; index: number }): void {
    subMan.mainMan = this as MainUIMan
    this.subDic.set(index, subMan)
  }

  openSub(request: { subMan: SubUIMan }): void {
    const { subMan } = request
    if (this.opened) {
      if (subMan !== this.selectSubMan && this.mainTab) this.mainTab.selectIndex = this.getSubIndex(subMan)
    } else if (this.checkOpen(request)) {
      this.selectSubMan = subMan
      this.openNoCheck()
    }
  }

  getSubIndex(subMan: SubUIMan): number {
    for (const [index, man] of this.subDic) if (man === subMan) return index
    return 0
  }

  onSelect(index: number): void {
    this.closeSub()
    const subMan = this.subDic.get(index)
    if (!subMan) return
    this.selectSubMan = subMan
    subMan.openNoCheck()
  }

  /** Whether the player may turn to a tab. */
  selectCheck(index: number): boolean {
    return this.subDic.get(index)?.checkOpen(null) ?? true
  }

  override close(): void {
    this.closeSub()
    super.close()
  }

  private closeSub(): void {
    this.selectSubMan?.close()
    this.selectSubMan = null
  }
}

/** A window that stands within a main window instead of on the layer stack. */
export class SubUIMan<V extends UIView = UIView> extends UIMan<V> {
  mainMan: MainUIMan | null = null

  visibleCheck(): boolean {
    return true
  }

  override addView(): void {
    this.mainMan?.subCtn?.addChild(this.ui!.node)
  }

  override removeView(): void {
    this.ui?.node.detach()
  }
}
