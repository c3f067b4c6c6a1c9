import { FuncId } from '#game/play/func/FuncId'
import { EntranceStandIn } from '#game/play/StandIn'

export class ACTMan extends EntranceStandIn {
  constructor() {
    super(FuncId.Activity, 'zjm_kfhuodong')
  }
}
