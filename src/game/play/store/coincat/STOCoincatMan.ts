/*
 * Stores the cat's base info from the server in the shared store data and then sets the entrance's
 * dot from it.
 */
import { MsgSrvStore } from '#game/base/msg/MsgDef'
import { MsgProxy } from '#game/base/msg/MsgProxy'
import type { MsgHandlers } from '#game/base/msg/message'
import { DotType } from '#game/base/util/def/DotType'
import { DotTool } from '#game/base/util/tool/DotTool'
import { Game } from '#game/Game'
import type { STOStoreMan } from '../STOStoreMan'

/** Hears of the fortune cat, also while the store is closed. */
export class STOCoincatMan extends MsgProxy {
  constructor(readonly mainMan: STOStoreMan) {
    super()
  }

  override getHandlers(): MsgHandlers {
    return {
      [MsgSrvStore.CoincatBaseInfoRec]: body => {
        Game.data.store.coincatData.init(body)
        this.checkCoincatDot()
      },
    }
  }

  /**
   * Reads the stored data and not the message, so init() has to come first, as it does in the
   * handler.
   */
  checkCoincatDot(): void {
    DotTool.setDot(DotType.StoreCoincatEnter, 'got', Game.data.store.coincatData.isAnyThingCanGet())
  }
}
