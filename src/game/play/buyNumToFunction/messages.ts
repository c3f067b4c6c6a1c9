import type { MsgSrvBuy } from '#game/base/msg/MsgDef'

/** How often the player tried a mode in the current period. */
export interface Attempts {
  /** The count stands under the key 1. */
  freeTimes: Record<string, number>
  buyTimes: Record<string, number>
  /** Bought and not used yet. */
  balance: number
}

declare module '#game/base/msg/message' {
  interface MsgBodies {
    [MsgSrvBuy.butNumToFinctionReq]: { funcId: number; num: number }
    [MsgSrvBuy.butNumToFinctionRec]: { funcId: number; playTimes: Attempts }
  }
}
