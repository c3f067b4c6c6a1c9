/*
 * Fills one cell of the pack list and builds the terms its pay button works with. The list hands
 * over a table row with the number already bought, and packOffer turns both into the offer. Buying
 * sends a request and counts nothing here, so the number on show moves when the cell is given new
 * data.
 */
import type { Label, Node } from '#engine'
import type { DailyResourceRow } from '#game/base/data/dailyResource/rows'
import { MsgSrvDailyResource } from '#game/base/msg/MsgDef'
import { isSet } from '#game/base/tpl/cells'
import { popIn } from '#game/base/ui/comp/entrance'
import { ListCell } from '#game/base/ui/comp/ListCell'
import { GridTool } from '#game/base/util/grid/GridTool'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import type { PayOffer, STOPayBtn } from '#game/play/store/STOPayBtn'

export interface PackEntry {
  tpl: DailyResourceRow
  /**
   * Purchases so far: with a count of 3 the pack can still be bought at 2, and no longer at 3.
   */
  buyNum: number
}

/** How a pack is bought, wherever it is offered. */
export const packOffer = ({ id, buyType, count, pay, cost, icon }: DailyResourceRow, bought: number): PayOffer => ({
  buyType: Number(buyType),
  canBuy: bought < count,
  payID: pay,
  cost: isSet(cost) ? ItemTool.toData(String(cost)) : null,
  tags: icon,
  beGray: true,
  onItemBuy: () => Game.msg.sendSrv(MsgSrvDailyResource.DailyResourceBuyReq, { itemTid: id, num: 1 }),
})

/** A supply pack. */
export class DailyResourceCell extends ListCell<PackEntry> {
  ctn1!: Node
  ctn2!: Node
  payBtn!: STOPayBtn
  spTag!: Node
  spLab!: Label
  desc!: Label
  itemName!: Label

  override updateData(): void {
    const { tpl, buyNum } = this.data
    const items = ItemTool.toDatas(tpl.reward)
    // There are two places, so the reward has to hold at least two items; a third would not be
    // drawn.
    for (const [index, place] of [this.ctn1, this.ctn2].entries()) GridTool.addItemGrid(items[index]!, place)
    this.payBtn.init(packOffer(tpl, buyNum))
    this.spTag.active = !!tpl.icon
    this.spLab.string = String(tpl.icon ?? '')
    this.desc.string = LangTool.getStr(tpl.backDesc)
    this.itemName.string = LangTool.getStr('{s0}({s1}/{s2})', [LangTool.getStr(tpl.itemName), buyNum, tpl.count])
  }

  override appear(delay: number): void {
    popIn(this, delay)
  }
}
