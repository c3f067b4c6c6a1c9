import { MsgSrvBag } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { Game } from '#game/Game'
import { StandIn } from '#game/play/StandIn'

export class BagMan extends StandIn {
  override getHandlers(): MsgHandlers {
    const { bag } = Game.data
    return {
      [MsgSrvBag.WealthInitRec]: ({ data }) => bag.wealth.init(data),
      [MsgSrvBag.WealthNewRec]: body => bag.wealth.addNew(body),
      [MsgSrvBag.PropInitRec]: ({ data }) => bag.prop.init(data),
      [MsgSrvBag.PropNewRec]: body => bag.prop.addNew(body),
      [MsgSrvBag.ChangeNumRec]: body => bag.changeNum(body),
    }
  }
}
