import { FuncId } from '#game/play/func/FuncId'
import { EntranceStandIn } from '#game/play/StandIn'

export class DailyRechargeMan extends EntranceStandIn {
  constructor() {
    super(FuncId.DailyRecharge)
  }
}
