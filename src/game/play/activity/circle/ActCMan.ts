import { FuncId } from '#game/play/func/FuncId'
import { EntranceStandIn } from '#game/play/StandIn'

export class ActCMan extends EntranceStandIn {
  constructor() {
    super(FuncId.ActivityCircle, 'zjm_xshuodong')
  }
}
