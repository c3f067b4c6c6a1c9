import type { LoginRole } from '#game/base/data/login/LoginData'
import type { MsgCliLogin, MsgSrvLogin } from '#game/base/msg/MsgDef'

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

export interface CreateRoleReply {
  /** 0: the role is made. */
  code: number
  roleId?: string
  /** Why not. */
  message?: string
}

/** One game server, as the operator's services describe it. */
export interface ServerRecord {
  id: number
  name: string
  /** 0: not listed, 2: open. */
  status: number
  recommend: boolean | number
  folder?: string
  /** The client's own: the player's roles there. */
  roles?: RoleEntry[]
}

export interface RoleEntry {
  role: LoginRole
  srv?: ServerRecord
}

/** What the developer login sends and remembers. */
export interface DevLoginRecord {
  username: string
  password: string
  channelCode: string
  gameId: string
}

declare module '#game/base/msg/message' {
  interface MsgBodies {
    [MsgSrvLogin.StartReq]: StartRequest
    [MsgSrvLogin.StartRec]: StartReply
    [MsgSrvLogin.CreateRoleReq]: { name: string; sex: number }
    [MsgSrvLogin.CreateRoleRec]: CreateRoleReply
    [MsgCliLogin.DevLogin]: DevLoginRecord
    [MsgCliLogin.SrvListRec]: { srvList: ServerRecord[] }
    [MsgCliLogin.SelectSrv]: { srv: ServerRecord; role?: LoginRole }
  }
}
