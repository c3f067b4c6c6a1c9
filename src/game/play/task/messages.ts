/*
 * Types the two box claims, which both carry a `boxId`.
 */
import type { MsgSrvTask } from '#game/base/msg/MsgDef'

declare module '#game/base/msg/message' {
  interface MsgBodies {
    [MsgSrvTask.BoxPrizeReq]: { boxId: number }
    [MsgSrvTask.WeekBoxPrizeReq]: { boxId: number }
  }
}
