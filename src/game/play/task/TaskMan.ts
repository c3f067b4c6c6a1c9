import { MsgSrvTask } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { Game } from '#game/Game'
import { StandIn } from '#game/play/StandIn'

export class TaskMan extends StandIn {
  override getHandlers(): MsgHandlers {
    const { task } = Game.data
    return {
      [MsgSrvTask.DataRec]: ({ data }) => void (task.taskData = data),
      [MsgSrvTask.ChangeRec]: ({ funcId, changes }) => task.updateItem(funcId, changes),
    }
  }
}
