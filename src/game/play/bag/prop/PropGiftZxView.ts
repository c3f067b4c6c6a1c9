/*
 * Offers the contents of a pack for choice and uses the pack with the indexes of the chosen
 * options.
 */
import type { Label } from '#engine'
import type { PropData } from '#game/base/data/bag/items'
import { TplType } from '#game/base/tpl/TplType'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { Game } from '#game/Game'
import { ChooseView, type Option } from '../ChooseView'
import { PropBatchUseMan } from './PropBatchUseMan'
import { PropTipMan } from './PropTipMan'

export class PropGiftZxView extends ChooseView<{ propData: PropData }> {
  labNum!: Label
  private prop!: PropData

  override onOpen({ propData }: { propData: PropData }): void {
    this.prop = propData
    const pack = Game.tpl.getInfo(TplType.GiftPack, propData.tid)
    this.offer(ItemTool.splitStr2Arr(pack?.rwd), pack?.num)
  }

  override refreshNum(): void {
    this.labNum.string = `请从以上奖励选择一种（${this.chosen.length}/${this.maxNum}）`
  }

  protected choose(options: Option[]): void {
    const { prop } = this
    const extra = { indexes: options.map(({ index }) => index) }
    // A stack of several asks for a count first, if the prop allows batches, and the same choice
    // then holds for each piece. Otherwise one piece is used at once.
    if (prop.tpl.batchUse && (prop.num ?? 0) > 1) PropBatchUseMan.getIns().open({ propData: prop, extra })
    else PropTipMan.getIns().usePropReq(prop, 1, extra)
  }
}
