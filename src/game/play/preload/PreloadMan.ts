import { MsgCliMan } from '#game/base/msg/MsgDef'
import type { Message } from '#game/base/msg/message'
import { UIZindex } from '#game/base/ui/UIDef'
import { UIMan } from '#game/base/ui/UIMan'
import type { PreloadView } from './PreloadView'

/** The first window: opens by itself as soon as every manager is there. */
export class PreloadMan extends UIMan<PreloadView> {
  override initUIInfo(): void {
    this.uiInfo = { prefab: 'preload/Preload', zIndex: UIZindex.Preload, destroyDelay: 0 }
  }

  override getMsgs() {
    return [MsgCliMan.ManInit]
  }

  override exeMsg(_message: Message): void {
    this.open()
  }
}
