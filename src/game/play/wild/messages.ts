import type { MsgSrvWild } from '#game/base/msg/MsgDef'

declare module '#game/base/msg/message' {
  interface MsgBodies {
    [MsgSrvWild.LarderChallengeReq]: { type: number; floor: number; mop: boolean; auto: boolean }
  }
}
