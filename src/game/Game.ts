import { Bundle, bundles, host } from '#engine'
import type { DataModule } from './base/data/DataModule'
import type { MsgModule } from './base/msg/MsgModule'
import { installErrorHooks, sendErrorReport } from './base/net/errorReport'
import type { NetModule } from './base/net/NetModule'
import type { TplModule } from './base/tpl/TplModule'
import { touchGate } from './base/ui/touchGate'
import type { ResAsyncModule } from './base/util/ResAsyncModule'
import { TimerTool } from './base/util/TimerTool'
import type { PlayModule } from './play/PlayModule'

/** Makes each service. Kept apart from the facade (`modules.ts`), so that everybody can import the facade first. */
export interface GameModules {
  resAsync(): ResAsyncModule
  msg(): MsgModule
  data(): DataModule
  net(): NetModule
  tpl(): TplModule
  play(): PlayModule
}

/** The way from everywhere to the shared services. Nothing of it exists before `init`. */
export class Game {
  /** Layouts, pictures, fonts, materials and table files. */
  static res: Bundle
  /** Music, sounds, voices and skeletons. */
  static res1: Bundle
  static resAsync: ResAsyncModule
  static msg: MsgModule
  static data: DataModule
  static net: NetModule
  static tpl: TplModule
  static play: PlayModule
  /** Error reports started in this run. */
  static reportCount = 0
  static modules: GameModules

  /** Builds the services, each relying only on those before it. The bundles are loaded by then. */
  static init(): void {
    Game.res = bundles.get('res')!
    Game.res1 = bundles.get('res1')!
    Game.resAsync = Game.modules.resAsync()
    Game.resAsync.init(Game.res)
    Game.msg = Game.modules.msg()
    Game.data = Game.modules.data()
    Game.net = Game.modules.net()
    Game.tpl = Game.modules.tpl()
    Game.play = Game.modules.play()
    Bundle.layoutLost = path => Game.play.notice.offerRestart(path)
    touchGate.install()
    Game.initErrorHandler()
  }

  /** Runs on every frame. */
  static update(): void {
    TimerTool.update()
  }

  static restart(): void {
    host.restart()
  }

  static get clientType(): 'h5' | 'android' | 'ios' | 'wx_app' {
    if (host.isBrowser) return 'h5'
    if (host.isNative && (host.os === 'android' || host.os === 'ios')) return host.os
    return host.isMiniGame ? 'wx_app' : 'h5'
  }

  /** Tells the operator about an error; at most six times a run. */
  static reportError(tag: string, text: string): void {
    if (Game.reportCount > 5) return
    Game.reportCount++
    sendErrorReport(tag, text)
  }

  /** For tables or data that a feature finds wrong: raised while developing, reported in a release. */
  static error(tag: string, text: string): void {
    if (kvcfg.debug) throw new Error(`${tag}: ${text}`)
    Game.reportError(tag, text)
  }

  static initErrorHandler(): void {
    installErrorHooks()
  }
}

globalThis.kvgm_Game = Game
