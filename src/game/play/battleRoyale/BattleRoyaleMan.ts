import { FuncId } from '#game/play/func/FuncId'
import { EntranceStandIn } from '#game/play/StandIn'

export class BattleRoyaleMan extends EntranceStandIn {
  constructor() {
    super(FuncId.BattleRoyale)
  }
}
