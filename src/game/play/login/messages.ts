import type { MsgSrvLogin } from '#game/base/msg/MsgDef'

/** Identifies the account; the first message of every connection. */
export interface StartRequest {
  token?: string
  roleId?: string
}

export interface StartReply {
  /** 0: no role yet, 1: the role exists; others refuse. */
  code: number
  /** The server's offset from UTC in hours, as decimal text. */
  timeZoneStr: string
  openTime: number
  /** 0: never merged. */
  mergeTime: number
  timestamp: number
  /** Shown with code 6. */
  msg: string
}

declare module '#game/base/msg/message' {
  interface MsgBodies {
    [MsgSrvLogin.StartReq]: StartRequest
    [MsgSrvLogin.StartRec]: StartReply
  }
}
