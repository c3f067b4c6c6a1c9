import { FuncId } from '#game/play/func/FuncId'
import { EntranceStandIn } from '#game/play/StandIn'

export class ACTLoMan extends EntranceStandIn {
  constructor() {
    super(FuncId.LoginWelfare)
  }
}
