/*
 * Shows one privilege with its rewards and price, and sells it. The row passed to open() is kept
 * for as long as the view shows it, and a new record from the server redraws the view from that
 * same row, so a purchase shows up without reopening. buy() chooses between a payment and a cost
 * in items by the row's type.
 */
import type { Label, RichText } from '#engine'
import type { PrivilegeRow } from '#game/base/data/store/rows'
import { PrivilegeState } from '#game/base/data/store/StorePrivilegeData'
import { MsgSrvStore } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import type { List } from '#game/base/ui/comp/List'
import type { ListAutoCenter } from '#game/base/ui/comp/ListAutoCenter'
import type { ScaleBtn } from '#game/base/ui/comp/ScaleBtn'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import type { CostCell1 } from '#game/base/util/cell/CostCell1'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import { askCost, costWords } from '../askCost'
import type { OfferItem } from '../OfferItemCell'
import { STOPayBtn } from '../STOPayBtn'
import { PrivilegeType, privilegeItems, showPrice, stateOf } from './privilegeOffer'

export class STOPrivilegeDetailView extends UIView<PrivilegeRow> {
  title!: Label
  detail!: RichText
  rewards!: List<OfferItem>
  center!: ListAutoCenter
  btn!: ScaleBtn
  cost!: CostCell1
  labBtn!: Label
  private row!: PrivilegeRow

  override getHandlers(): MsgHandlers {
    // Before the first opening there is no row to draw, hence the check.
    return { [MsgSrvStore.privilegeRec]: () => this.opened && this.rfAll() }
  }

  override getActions(): ClickActions {
    return [[this.btn, () => this.buy()]]
  }

  override onInit(): void {
    // The price cell takes no clicks itself; buying goes through btn alone.
    this.cost.clickEnabled = false
  }

  override onOpen(row: PrivilegeRow): void {
    this.row = row
    this.rfAll()
  }

  private rfAll(): void {
    const { title, detail } = this.row
    this.title.string = LangTool.getStr(title)
    this.detail.string = LangTool.getStr(detail)
    const items = privilegeItems(this.row)
    // The centring learns the number of items before the list gets them.
    this.center.updateLength(items.length)
    this.rewards.datas = items
    showPrice(this.row, this.btn, this.cost, this.labBtn)
  }

  private buy(): void {
    const { id, type, cost, pay } = this.row
    // Only an active privilege is refused; any other state goes on to buy. A row of type Money
    // must have a pay id. Otherwise the player needs enough of the cost item, and the request is
    // handed to askCost() as the action to confirm. If the player jumps away to get more, this
    // view closes.
    if (stateOf(this.row) === PrivilegeState.Active) Game.play.notice.showToast({ text: '特权已激活' })
    else if (type === PrivilegeType.Money) Game.play.pay.payReq(pay!)
    else if (STOPayBtn.checkPayEnouth(String(cost), { onClickJump: () => this.emitClose() }))
      askCost(costWords(ItemTool.toData(String(cost))), () => Game.msg.sendSrv(MsgSrvStore.privilegeReq, { tid: id }), {
        notAgain: '交易坊.特权购买',
      })
  }
}
