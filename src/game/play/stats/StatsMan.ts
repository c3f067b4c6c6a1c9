/*
 * Opens a developer overlay by itself when the client's `ManInit` message arrives, provided
 * `kvcfg.debug` is set. The flag is read inside the handler, so what counts is its value at that
 * moment, not at registration.
 */
import { MsgCliMan } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { UIExclude, UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { UIMan } from '#game/base/ui/UIMan'
import type { StatsView } from './StatsView'

/** Shows developers how the client does, over all windows. */
export class StatsMan extends UIMan<StatsView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'Stats',
      zIndex: UIZindex.Stats,
      showType: UIShowType.None,
      exclude: UIExclude.E00,
      blockEvent: false,
    }
  }

  override getHandlers(): MsgHandlers {
    return {
      [MsgCliMan.ManInit]: () => {
        if (kvcfg.debug) this.open()
      },
    }
  }
}
