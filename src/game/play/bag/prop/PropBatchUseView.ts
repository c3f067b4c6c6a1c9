/*
 * Asks for a count and passes it on to PropTipMan, together with any choice made earlier from a
 * pack.
 */
import type { PropData } from '#game/base/data/bag/items'
import { CountTipView } from '../CountTipView'
import { type Choice, PropTipMan } from './PropTipMan'

interface PropBatchUseParam {
  propData: PropData
  /** What was chosen from a pack; it holds for each piece. */
  extra?: Choice
}

export class PropBatchUseView extends CountTipView<PropBatchUseParam> {
  private param!: PropBatchUseParam

  override onOpen(param: PropBatchUseParam): void {
    this.param = param
    this.showItem(param.propData)
    // Starts at 1 and ends at the size of the stack; a prop without a num counts as one piece.
    this.picker.DataInit({ nowNum: 1, maxNum: param.propData.num ?? 1 })
  }

  protected doFor(count: number): void {
    const { propData, extra } = this.param
    PropTipMan.getIns().usePropReq(propData, count, extra)
  }
}
