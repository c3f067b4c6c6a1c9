import type { MsgSrvActivity } from '#game/base/msg/MsgDef'

declare module '#game/base/msg/message' {
  interface MsgBodies {
    [MsgSrvActivity.TimeLimitExchangeReq]: { funcId: number; tid: number; num: number }
  }
}
