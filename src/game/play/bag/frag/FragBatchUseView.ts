/*
 * Asks how many merges to make and passes the count, with any choice made before, to FragTipMan,
 * which sends the request.
 */
import type { FragData } from '#game/base/data/bag/items'
import { CountTipView } from '../CountTipView'
import type { Choice } from '../prop/PropTipMan'
import { FragTipMan } from './FragTipMan'
import { mergesOf } from './merges'

interface FragBatchUseParam {
  fragData: FragData
  /** What a universal fragment becomes. */
  extra?: Choice
}

export class FragBatchUseView extends CountTipView<FragBatchUseParam> {
  private param!: FragBatchUseParam

  override onOpen(param: FragBatchUseParam): void {
    this.param = param
    this.showItem(param.fragData)
    // The limit counts merges, not fragments: 35 held at 10 each allow 3.
    this.picker.DataInit({ nowNum: 1, maxNum: mergesOf(param.fragData) })
  }

  protected doFor(count: number): void {
    const { fragData, extra } = this.param
    FragTipMan.getIns().useReq(fragData, count, extra)
  }
}
