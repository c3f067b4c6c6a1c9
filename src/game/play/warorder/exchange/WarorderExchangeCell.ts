/*
 * Draws one piece of goods from the token shop and asks the server to sell it. The row data brings
 * the table entry, the number bought and the lock, while the token for the price comes from the
 * current pass. A touch on the button changes nothing here; the new count shows when the cell is
 * given new data.
 */
import { type Label, type Node, TouchType } from '#engine'
import { MsgSrvWarOrder } from '#game/base/msg/MsgDef'
import { popIn } from '#game/base/ui/comp/entrance'
import { ListCell } from '#game/base/ui/comp/ListCell'
import type { CostCell1 } from '#game/base/util/cell/CostCell1'
import { ItemType } from '#game/base/util/def/Type'
import { GridTool } from '#game/base/util/grid/GridTool'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import type { PassGoods } from './WarorderExchangePanel'

export class WarorderExchangeCell extends ListCell<PassGoods> {
  /** Receives the icon. */
  item!: Node
  labName!: Label
  btnBuy!: Node
  cost!: CostCell1
  labLimit!: Label
  /** Mark and words of goods that a higher level of the shop brings. */
  lock!: Node
  labLock!: Label
  soldOut!: Node
  cover!: Node

  onLoad(): void {
    // The cost only tells the price here, so its own click is switched off.
    this.cost.clickEnabled = false
    // Bound once on load, but the data is read at the touch, so a cell that was given another row
    // buys what it shows at that moment.
    this.btnBuy.on(TouchType.End, () =>
      Game.msg.sendSrv(MsgSrvWarOrder.WarOrderMallBuyReq, {
        funcId: Game.data.warOrder.funcId,
        tid: this.data.id,
        num: 1,
      }),
    )
  }

  override updateData(): void {
    const { tpl, buyNum, lock } = this.data
    const [goods] = ItemTool.toDatas(tpl.goods)
    if (goods) GridTool.addItemGrid(goods, this.item)
    this.labName.string = LangTool.getStr(goods?.name)
    const period = tpl.isDaily ? '每日限购' : '每期限购'
    this.labLimit.string = LangTool.getStr('{s0}:{s1}/{s2}', [period, buyNum, tpl.limit])
    this.cost.data = { type: ItemType.Prop, tid: Game.data.warOrder.row?.tokenId ?? 0, num: tpl.price }
    // With a limit of 3, goods bought 3 times are sold out and those bought twice are not.
    const soldOut = buyNum >= tpl.limit
    this.lock.active = this.labLock.node.active = lock
    this.labLock.string = LangTool.getStr('商城Lv.{s0}解锁', [tpl.shopLevel])
    this.btnBuy.active = !lock
    this.soldOut.active = soldOut
    // Either reason covers the cell, while the lock and the sold out mark each follow their own.
    this.cover.active = lock || soldOut
  }

  override appear(delay: number): void {
    popIn(this, delay)
  }
}
