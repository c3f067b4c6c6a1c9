import { FuncId } from '#game/base/util/def/FuncId'
import { Game } from '#game/Game'

/** An activity that is nothing but a ladder of missions. */
abstract class MissionLadder {
  abstract readonly funcId: number

  getMission() {
    return Game.data.activity.norTask.getMission(this.funcId)
  }

  getFocusMission() {
    return Game.data.activity.norTask.getFocusMission(this.funcId)
  }
}

/** For heroes called in the first days of a server. */
export class ACTHeroCallData extends MissionLadder {
  readonly funcId = FuncId.CallWelfare
}

/** For all that was paid within some days. */
export class ActCAccRechargeData extends MissionLadder {
  readonly funcId = FuncId.AccRecharge
}

export class ActCPointGoldData extends MissionLadder {
  readonly funcId = FuncId.PointGoldMission
}
