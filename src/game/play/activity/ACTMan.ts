import { MsgSrvActivity, MsgSrvStore } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { FuncId } from '#game/base/util/def/FuncId'
import { Game } from '#game/Game'
import { ETEnterManager } from '#game/play/enter/ETEnterManager'
import { StandIn } from '#game/play/StandIn'

/** The window isn't built yet. Its manager stores what others read: it is made before them, and so hears first. */
export class ACTMan extends StandIn {
  override getHandlers(): MsgHandlers {
    const { norTask, mission } = Game.data.activity
    const update =
      <Body>(...stores: ((body: Body) => void)[]) =>
      (body: Body) => {
        for (const store of stores) store(body)
        ETEnterManager.emitActiveState(FuncId.Activity)
      }
    return {
      [MsgSrvActivity.ActivityInfoRec]: update(body => norTask.init(body)),
      [MsgSrvActivity.ActivityTrainRec]: update(body => mission.init(body)),
      [MsgSrvStore.ActivityClose]: update(
        body => norTask.onClose(body),
        body => mission.onClose(body),
      ),
    }
  }
}
