import type { MsgSrvGM, MsgSrvWarOrder } from '#game/base/msg/MsgDef'

/** A test command that the server offers. */
export interface GMCommand {
  /** The group it stands in. */
  type: string | number
  name: string
  description: string
  /** How many texts it takes. */
  paramNum: number
  cmd: string | number
}

declare module '#game/base/msg/message' {
  interface MsgBodies {
    [MsgSrvGM.MenuReq]: null
    [MsgSrvGM.MenuRec]: { menuList: GMCommand[] }
    [MsgSrvGM.ExecuteReq]: { cmd: GMCommand['cmd']; params: string[] }
    [MsgSrvWarOrder.WarOrderReq]: { funcId: number }
  }
}
