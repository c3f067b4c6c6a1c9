/*
 * Shows one offer of the score exchange and sends the request to take it. The list sets the data,
 * updateData draws reward, limit and price from it, and a tap on the button sends the row's id.
 * Nothing is counted here: a new number bought arrives with the next data.
 */
import { type Label, type Node, TouchType } from '#engine'
import type { DailyResourceShopRow } from '#game/base/data/dailyResource/rows'
import { MsgSrvDailyResource } from '#game/base/msg/MsgDef'
import { isSet } from '#game/base/tpl/cells'
import { popIn } from '#game/base/ui/comp/entrance'
import { ListCell } from '#game/base/ui/comp/ListCell'
import type { CostCell1 } from '#game/base/util/cell/CostCell1'
import { ItemType } from '#game/base/util/def/Type'
import { GridTool } from '#game/base/util/grid/GridTool'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'

export interface ExchangeEntry {
  tpl: DailyResourceShopRow
  buyNum: number
}

/** Something that the score buys. */
export class DailyResourceShopCell extends ListCell<ExchangeEntry> {
  ctn!: Node
  goodsName!: Label
  goodsDesc!: Label
  limitBuy!: Label
  costCell!: CostCell1
  freeLab!: Label
  btnBuy!: Node

  onLoad(): void {
    this.costCell.clickEnabled = false
    // Bound once; buy reads the data at the moment of the tap, so the cell may be given another
    // row in between.
    this.btnBuy.on(TouchType.End, this.buy, this)
  }

  private buy(): void {
    Game.msg.sendSrv(MsgSrvDailyResource.DailyResourceExchangeReq, { itemTid: this.data.tpl.id, num: 1 })
  }

  override updateData(): void {
    const { cost, reward, count } = this.data.tpl
    const item = ItemTool.toData(String(reward))
    GridTool.addItemGrid(item, this.ctn)
    this.goodsName.string = LangTool.getStr(item.name)
    const spirit = item.type === ItemType.Spirit
    this.goodsDesc.node.active = spirit
    const { describe, nameYid } = item.tpl as { describe?: string | number; nameYid?: string | number }
    // Spirits get a description with their name filled in; for other items the label is hidden and
    // keeps its old text.
    if (spirit) this.goodsDesc.string = LangTool.getStr(describe, [LangTool.getStr(nameYid)])
    this.limitBuy.string = LangTool.getStr('本期限购{s0}/{s1}', [this.data.buyNum, count])
    this.costCell.node.active = isSet(cost)
    if (isSet(cost)) this.costCell.data = String(cost)
    // Exactly one of the two shows: the cost cell when the row has a cost, this label when it has
    // none.
    this.freeLab.node.active = !isSet(cost)
  }

  override appear(delay: number): void {
    popIn(this, delay)
  }
}
