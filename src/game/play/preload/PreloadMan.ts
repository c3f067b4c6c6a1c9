import { MsgCliMan } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { UIZindex } from '#game/base/ui/UIDef'
import { UIMan } from '#game/base/ui/UIMan'
import type { PreloadView } from './PreloadView'

/** The first window: opens by itself as soon as every manager is there. */
export class PreloadMan extends UIMan<PreloadView> {
  override initUIInfo(): void {
    this.uiInfo = { prefab: 'preload/Preload', zIndex: UIZindex.Preload, destroyDelay: 0 }
  }

  override getHandlers(): MsgHandlers {
    return {
      [MsgCliMan.ManInit]: () => this.open(),
    }
  }
}
