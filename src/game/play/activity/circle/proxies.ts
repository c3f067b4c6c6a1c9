/*
 * Routes server messages about shops and ranked activities into their stores in
 * `Game.data.activity`. Each handler is wrapped in `stored`, so the data is written first and
 * `refreshEnter` goes out after it; whoever listens to that message already reads the new state.
 */
import { MsgSrvActivity, MsgSrvStore } from '#game/base/msg/MsgDef'
import { MsgProxy } from '#game/base/msg/MsgProxy'
import type { MsgHandlers } from '#game/base/msg/message'
import { Game } from '#game/Game'
import { stored } from './stored'

/** Keeps the shops that are open for a while. */
export class ActCNorShopMan extends MsgProxy {
  override getHandlers(): MsgHandlers {
    const { norShop } = Game.data.activity
    return {
      [MsgSrvActivity.NorShopActivityBaseRec]: stored(body => norShop.init(body)),
      [MsgSrvStore.ActivityClose]: stored(body => norShop.onClose(body)),
    }
  }
}

/** Keeps the activities that rank players. */
export class ActCNorRankMan extends MsgProxy {
  override getHandlers(): MsgHandlers {
    const { norRank } = Game.data.activity
    return {
      [MsgSrvActivity.NorRankActivityBaseRec]: stored(body => norRank.init(body)),
      [MsgSrvStore.ActivityClose]: stored(body => norRank.onClose(body)),
    }
  }
}
