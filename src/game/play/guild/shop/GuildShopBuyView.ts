/*
 * Lets the player choose how many pieces of one offer to buy, then sends the request and closes
 * without waiting for the answer. Opening stores the offer and its price per piece and sets the
 * picker's upper bound; the picker reports each count to showTotal, and buy reads the final one
 * from it.
 */
import type { Label, Node, RichText } from '#engine'
import type { ItemRecord } from '#game/base/data/bag/records'
import { MsgSrvGuild } from '#game/base/msg/MsgDef'
import type { SubAndAdd } from '#game/base/ui/comp/SubAndAdd'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import type { CostCell } from '#game/base/util/cell/CostCell'
import type { CostCell1 } from '#game/base/util/cell/CostCell1'
import { ownedOf } from '#game/base/util/cell/costs'
import { GridTool } from '#game/base/util/grid/GridTool'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import type { GuildShopEntry } from './goods'

/** `chaNum`: what the player is short of, when it came here to fill up. */
export type GuildShopOffer = Pick<GuildShopEntry, 'tpl' | 'data' | 'type'> & { chaNum?: number }

/**
 * Upper bound of a single purchase, even where limit and purse allow more.
 */
const MOST = 99

export class GuildShopBuyView extends UIView<GuildShopOffer> {
  ctn!: Node
  labName!: Label
  price!: CostCell1
  labLimit!: Label
  labShort!: RichText
  picker!: SubAndAdd
  total!: CostCell
  btnBuy!: Node
  btnClose!: Node
  private offer!: GuildShopOffer
  private each!: ItemRecord

  override getActions(): ClickActions {
    return [
      [this.btnBuy, () => this.buy()],
      [this.btnClose, () => this.emitClose()],
    ]
  }

  override onOpen(offer: GuildShopOffer): void {
    this.offer = offer
    const { tpl, data, chaNum } = offer
    const item = ItemTool.toData(String(tpl.rwd))
    this.each = ItemTool.splitStr2Arr(tpl.cost)[0]!
    // Null means no limit and differs from 0, which means nothing is left; the ?? below relies on
    // that.
    const left = tpl.limitType ? (tpl.limitTimes ?? 0) - data.purchaseNum : null
    GridTool.addItemGrid(item, this.ctn)
    this.labName.string = LangTool.getStr(item.name)
    this.price.data = String(tpl.cost)
    this.labLimit.string = LangTool.getStr('限购:{s0}', [left ?? '不限购'])
    // Tested against undefined, so a chaNum of 0 still shows both nodes.
    this.labShort.node.active = this.btnClose.active = chaNum !== undefined
    this.labShort.string = LangTool.getStr('道具可消耗的数量差<color=#a23948>{s0}</color>,可快捷购买', [chaNum])
    // A missing or zero amount divides by 1, which avoids an infinite or invalid count.
    const affordable = Math.floor(ownedOf(this.each) / (this.each.num || 1))
    // Owning 250 at 30 each allows 8; a limit of 5 with 2 bought leaves 3, so maxNum is 3.
    const maxNum = Math.min(MOST, left ?? MOST, affordable)
    // Comes after each is set, because showTotal reads it. The method is passed unbound, hence the
    // caller.
    this.picker.DataInit({ nowNum: 1, maxNum, callBack: this.showTotal, caller: this })
  }

  private showTotal(count: number): void {
    this.total.data = { ...this.each, num: (this.each.num ?? 0) * count }
  }

  private buy(): void {
    const { data, type } = this.offer
    const count = this.picker.nowNum
    if (count < 1) return void Game.play.notice.showToast({ text: '购买数量为0' })
    Game.msg.sendSrv(MsgSrvGuild.ShopBuyReq, { mallId: type, uid: data.uid, count })
    this.emitClose()
  }
}
