import {
  type Asset,
  type AssetType,
  Atlas,
  BytesAsset,
  Font,
  type Label,
  type Loaded,
  Material,
  type ProgressBar,
  stopTweens,
  storage,
  tween,
} from '#engine'
import { UIView } from '#game/base/ui/UIView'
import { fetchWindow } from '#game/base/util/AssetHold'
import { Game } from '#game/Game'

const DEFAULT_LANG = 'cn'
const LOADS = 6

/** Loads what every later window relies on, and then opens the login. */
export class PreloadView extends UIView {
  prog!: ProgressBar
  lab!: Label
  private done = 0

  override onInit(): void {
    // The launcher's screen looks the same: the player sees one bar that moves on.
    const { kvgm_Boot } = globalThis
    kvgm_Boot?.prefab.decRef()
    kvgm_Boot?.node.destroy()
    this.loadBase()
  }

  loadBase(): void {
    this.checkComplete(0, LOADS)
    this.lab.string = 'load resource...'
    // The next windows come along, so that they open at once.
    Game.res.preload(['prefab/login/Login', 'prefab/login/DevLogin'])
    // These speak of a lost connection: then it would be too late to load them.
    for (const window of ['notice/MsgBox', 'notice/Toast', 'city/InitDataMask']) fetchWindow(window)
    Game.res.loadDir('materials', Material, () => this.step('load material complete...'))
    this.loadKept('font/NotoSansCJKsc-Medium', Font, 'load font0 complete...')
    this.loadKept('font/NotoSerifCJKsc-Bold', Font, 'load font1 complete...')
    this.loadKept('img/base/atlas', Atlas, 'load baseAtlas complete...')
    this.loadTables(`template/lang_${this.getLang()}`, 'load language complete...')
    this.loadTables('template/templates', 'load templates complete...')
  }

  /** The game goes on without a font or a picture. What is there stays for the whole run. */
  private loadKept<T extends Asset>(path: string, type: AssetType<T>, text: string): void {
    const done: Loaded<T> = (_error, asset) => {
      asset?.addRef()
      this.step(text)
    }
    Game.res.load(path, type, done)
  }

  /** Without its tables the game can only be started again. */
  private loadTables(path: string, text: string): void {
    Game.res.load(path, BytesAsset, (error, file) => {
      try {
        if (error) throw error
        Game.tpl.parse(file.bytes)
        file.release()
      } catch (reason) {
        console.error(path, reason)
        Game.play.notice.showMsgBox({
          text: '游戏数据加载失败，请检查网络后重试',
          type: 2,
          yesCallback: () => Game.restart(),
        })
        return
      }
      this.step(text)
    })
  }

  private step(text: string): void {
    if (!this.isValid) return
    this.done++
    this.lab.string = text
    this.checkComplete(this.done, LOADS)
  }

  /** The bar runs one step ahead of what is loaded. */
  checkComplete(done: number, total: number): void {
    const { prog } = this
    stopTweens(prog)
    if (done < total) {
      tween(prog)
        .to(1, { progress: (done + 1) / total })
        .start()
      return
    }
    tween(prog).to(0.1, { progress: 1 }).start()
    Game.play.login.open()
  }

  /** A stored or set language counts only when the client has its texts. */
  getLang(): string {
    const wanted = [storage.get('language'), kvcfg.lang]
    return wanted.find(lang => lang && Game.res.has(`template/lang_${lang}`, BytesAsset)) || DEFAULT_LANG
  }
}
