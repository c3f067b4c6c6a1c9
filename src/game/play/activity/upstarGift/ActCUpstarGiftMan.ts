import { FuncId } from '#game/play/func/FuncId'
import { EntranceStandIn } from '#game/play/StandIn'

export class ActCUpstarGiftMan extends EntranceStandIn {
  constructor() {
    super(FuncId.UpstarGift)
  }
}
