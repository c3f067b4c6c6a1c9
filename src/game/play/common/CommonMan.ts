import { MsgCliCommon, MsgSrvCommon } from '#game/base/msg/MsgDef'
import { MsgProxy } from '#game/base/msg/MsgProxy'
import type { Message } from '#game/base/msg/message'
import { Game } from '#game/Game'

declare module '#game/base/msg/message' {
  interface MsgBodies {
    /** The server's clock passed midnight. `type` 1: a new day, 2: a new week, 3: a new month. */
    [MsgSrvCommon.CrossRec]: { time: number; type: number }
  }
}

const crossings = [null, MsgCliCommon.CrossDay, MsgCliCommon.CrossWeek, MsgCliCommon.CrossMonth]

/** Keeps the calendar: features renew their daily, weekly and monthly counts on its messages. */
export class CommonMan extends MsgProxy {
  override getMsgs() {
    return [MsgSrvCommon.CrossRec]
  }

  override exeMsg({ body }: Message<typeof MsgSrvCommon.CrossRec>): void {
    Game.data.server.nowTime = body.time
    const crossing = crossings[body.type]
    if (crossing) this.sendCli(crossing)
  }
}
