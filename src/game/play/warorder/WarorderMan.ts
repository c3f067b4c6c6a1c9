import { FuncId } from '#game/play/func/FuncId'
import { EntranceStandIn } from '#game/play/StandIn'

export class WarorderMan extends EntranceStandIn {
  constructor() {
    super(FuncId.WarOrder)
  }
}
