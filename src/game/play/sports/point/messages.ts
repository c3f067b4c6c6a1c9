/*
 * Types the body of the ticket purchase: how many are wanted.
 */
import type { MsgSrvPoint } from '#game/base/msg/MsgDef'

declare module '#game/base/msg/message' {
  interface MsgBodies {
    [MsgSrvPoint.BuyVolumeReq]: { num: number }
  }
}
