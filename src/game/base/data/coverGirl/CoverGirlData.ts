import { MsgCliCoverGirl, type MsgSrvCoverGirl } from '#game/base/msg/MsgDef'
import { TplType } from '#game/base/tpl/TplType'
import { Game } from '#game/Game'
import type { HeroCoverGirlRow } from '../rows/shell'

declare module '#game/base/msg/message' {
  interface MsgBodies {
    [MsgSrvCoverGirl.DataRes]: { boardId: number }
    [MsgSrvCoverGirl.SetReq]: { boardId: number }
  }
}

/** Who greets the player in the city. */
export class CoverGirlData {
  /** 0 until the server has told it. */
  tid = 0

  get row(): HeroCoverGirlRow | null {
    return this.tid ? Game.tpl.getInfo(TplType.HeroCoverGirl, this.tid) : null
  }

  update(tid: number): void {
    this.tid = tid
    Game.msg.sendCli(MsgCliCoverGirl.CoverGilrChange)
  }
}
