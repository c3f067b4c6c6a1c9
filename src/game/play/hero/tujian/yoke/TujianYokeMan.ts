import { UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import { Game } from '#game/Game'
import { FuncId } from '#game/play/func/FuncId'
import type { TujianYokeView } from './TujianYokeView'

/** The bonds between characters. */
export class TujianYokeMan extends SingleUIMan<TujianYokeView> {
  override initUIInfo(): void {
    this.uiInfo = { prefab: 'hero/TujianYoke', zIndex: UIZindex.Z2, bottomBar: false }
  }

  override checkOpen(_param: unknown = null, toast = true): boolean {
    return Game.play.func.checkOpen(FuncId.TujianYoke, toast)
  }
}
