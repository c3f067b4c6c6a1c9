import { MsgCliCommon, MsgSrvCommon } from '#game/base/msg/MsgDef'
import { MsgProxy } from '#game/base/msg/MsgProxy'
import type { MsgHandlers } from '#game/base/msg/message'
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
  override getHandlers(): MsgHandlers {
    return {
      [MsgSrvCommon.CrossRec]: ({ time, type }) => {
        Game.data.server.nowTime = time
        const crossing = crossings[type]
        if (crossing) this.sendCli(crossing)
      },
    }
  }
}
