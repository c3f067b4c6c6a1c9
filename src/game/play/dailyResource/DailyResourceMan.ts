import { MsgSrvDailyResource } from '#game/base/msg/MsgDef'
import { MsgProxy } from '#game/base/msg/MsgProxy'
import type { MsgHandlers } from '#game/base/msg/message'
import { Game } from '#game/Game'
import type { STOStoreMan } from '#game/play/store/STOStoreMan'

/** Hears what is left of the daily supplies, also while the store is closed. */
export class DailyResourceMan extends MsgProxy {
  constructor(readonly mainMan: STOStoreMan) {
    super()
  }

  override getHandlers(): MsgHandlers {
    return { [MsgSrvDailyResource.DailyResourceDataResp]: body => Game.data.dailyResource.init(body) }
  }
}
