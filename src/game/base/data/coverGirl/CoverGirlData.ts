import { MsgCliCoverGirl, type MsgSrvCoverGirl } from '#game/base/msg/MsgDef'
import { TplType } from '#game/base/tpl/TplType'
import { Game } from '#game/Game'
import type { HeroCoverGirlRow } from './rows'

declare module '#game/base/msg/message' {
  interface MsgBodies {
    [MsgSrvCoverGirl.DataRes]: { boardId: number }
    [MsgSrvCoverGirl.SetReq]: { boardId: number }
  }
}

/** Greets new players. */
const FIRST = 1

/** Who greets the player in the city. */
export class CoverGirlData {
  /** 0 until the server has told it. */
  tid = 0

  get row(): HeroCoverGirlRow | null {
    return this.tid ? Game.tpl.getInfo(TplType.HeroCoverGirl, this.tid) : null
  }

  /** The street behind; a new player's, until it is known who stands in it. */
  get street(): string {
    const { bgRes } = this.row ?? Game.tpl.getInfo(TplType.HeroCoverGirl, FIRST)!
    return `kanbanbg/${bgRes}/kanban_beijing`
  }

  update(tid: number): void {
    this.tid = tid
    Game.msg.sendCli(MsgCliCoverGirl.CoverGilrChange)
  }
}
