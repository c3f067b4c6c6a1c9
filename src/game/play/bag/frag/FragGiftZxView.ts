/*
 * Offers the results in showItem for choice, then merges at once or asks for a count first.
 */
import type { FragData } from '#game/base/data/bag/items'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { ChooseView, type Option } from '../ChooseView'
import { FragBatchUseMan } from './FragBatchUseMan'
import { FragTipMan } from './FragTipMan'
import { mergesOf } from './merges'

export class FragGiftZxView extends ChooseView<{ fragData: FragData }> {
  private frag!: FragData

  override onOpen({ fragData }: { fragData: FragData }): void {
    this.frag = fragData
    this.offer(ItemTool.splitStr2Arr(fragData.tpl.showItem))
  }

  protected choose([option]: Option[]): void {
    // The chosen template id travels as the first index, which useReq reads back as tid. Only the
    // first option counts.
    const extra = { indexes: [option!.item.tid] }
    if (mergesOf(this.frag) < 2) FragTipMan.getIns().useReq(this.frag, 1, extra)
    else FragBatchUseMan.getIns().open({ fragData: this.frag, extra })
  }
}
