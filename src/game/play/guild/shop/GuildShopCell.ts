/*
 * Draws one entry of a guild shop and starts its purchase. Lock and sold-out state arrive already
 * worked out in the entry, and the shop's number decides the layout. A tap either opens the dialog
 * for choosing a number or goes to the server directly.
 */
import { type Label, type Node, TouchType } from '#engine'
import { MsgSrvGuild } from '#game/base/msg/MsgDef'
import { ListCell } from '#game/base/ui/comp/ListCell'
import type { ScaleBtn } from '#game/base/ui/comp/ScaleBtn'
import type { CostCell1 } from '#game/base/util/cell/CostCell1'
import { GridTool } from '#game/base/util/grid/GridTool'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import { GuildShopBuyMan } from './GuildShopBuyMan'
import { type GuildShopEntry, limitText } from './goods'

/**
 * Number of the shop whose cells show the limit or the unlock level on top; the others show the
 * name there and the limit in a bar.
 */
const TREASURY = 1

export class GuildShopCell extends ListCell<GuildShopEntry> {
  labTop!: Label
  ctn!: Node
  limitBar!: Node
  labLimit!: Label
  discount!: Node
  labDiscount!: Label
  cover!: Node
  soldOut!: Node
  lock!: Node
  cost!: CostCell1
  btnBuy!: ScaleBtn

  onLoad(): void {
    this.cost.clickEnabled = false
    this.btnBuy.node.on(TouchType.End, this.buy, this)
  }

  override updateData(): void {
    const { tpl, type, lock, soldOut } = this.data
    const limit = limitText(this.data)
    const treasury = type === TREASURY
    if (!treasury) this.labTop.string = LangTool.getStr(tpl.name)
    else this.labTop.string = lock ? LangTool.getStr('协会{s0}级解锁', [tpl.guildLv]) : limit
    this.limitBar.active = !treasury
    this.labLimit.string = limit
    GridTool.addItemGrid(ItemTool.toData(String(tpl.rwd)), this.ctn)
    this.cost.data = String(tpl.cost)
    this.discount.active = !!tpl.discount
    this.labDiscount.string = LangTool.getStr('{s0}折', [tpl.discount])
    this.cover.active = soldOut || lock
    this.soldOut.active = soldOut
    // Sold out takes precedence: goods that are both locked and sold out show the cover and the
    // sold-out mark, but no lock.
    this.lock.active = lock && !soldOut
  }

  /** Why something can't be bought, the server says. */
  private buy(): void {
    const { tpl, data, type, lock, soldOut } = this.data
    // One of the three conditions is enough to skip the dialog and ask for a single piece; only
    // unlocked, available and affordable goods let the player choose a number.
    if (lock || soldOut || !ItemTool.checkEnough(tpl.cost))
      Game.msg.sendSrv(MsgSrvGuild.ShopBuyReq, { mallId: type, uid: data.uid, count: 1 })
    else GuildShopBuyMan.getIns().open(this.data)
  }

  override appear(delay: number): void {
    this.appearOpacity(delay)
  }

  override doAppear(): void {
    this.doAppearOpacity()
  }
}
