import { bundles, Component, director, host, type Label, type ProgressBar, tween } from '#engine'
import type { HotUpdate } from './HotUpdate'

/** The first screen: updates a native client, then loads the game and its assets, and starts it. */
export class Boot extends Component {
  prog!: ProgressBar
  lab!: Label
  hotUpdate!: HotUpdate

  start(): void {
    const welcome = director.scene.find('Canvas/welcome')
    if (welcome) welcome.active = false
    if (host.isNative && host.os !== 'windows') this.appHotUpdate()
    else this.loadBundle()
  }

  appHotUpdate(): void {
    this.hotUpdate.onSuccessCb = () => this.loadBundle()
    this.hotUpdate.checkUpdate()
  }

  loadBundle(): void {
    // A bar that always moves: how much there is to load is not known yet.
    tween(this.prog).to(4, { progress: 1 }).start()
    this.loadGame()
  }

  loadGame(): void {
    this.open('game', '载入game...', () => this.loadRes())
  }

  loadRes(): void {
    this.open('res', '载入res...', () => this.loadRes1())
  }

  loadRes1(): void {
    this.open('res1', '载入res...', () => globalThis.kvgm_Game!.init())
  }

  private open(bundle: string, text: string, next: () => void): void {
    this.lab.string = text
    bundles.load(bundle, (error, _loaded) => {
      if (!error) return next()
      console.error(`bundle ${bundle}`, error)
      this.lab.string = `${bundle}载入失败`
    })
  }
}
