/*
 * Shows one month card and serves its single button, which buys the card first and collects its
 * daily reward later. init() picks the row and draws everything; the getters then look up the
 * player's card by that row, so init() must run before a tap or any other use. It can be called
 * again at will, and the page does so after each change.
 */
import { Component, type Label, type Node, type RichText, TouchType } from '#engine'
import type { MonthCardRow } from '#game/base/data/store/rows'
import { MsgSrvStore } from '#game/base/msg/MsgDef'
import { TplType } from '#game/base/tpl/TplType'
import type { List } from '#game/base/ui/comp/List'
import type { ListAutoCenter } from '#game/base/ui/comp/ListAutoCenter'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import type { ScaleBtn } from '#game/base/ui/comp/ScaleBtn'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { TimeTool } from '#game/base/util/tool/TimeTool'
import { Game } from '#game/Game'
import { daily, type OfferItem } from '../OfferItemCell'

const LEFT = '<outline color=#303030 width=2><color=#ffffff>剩余领取天数：</color><color=#34fd47>{s0}</color></outline>'

/** One month card: to be bought, then to be visited daily. */
export class STOMonthCard extends Component {
  btn!: ScaleBtn
  labBtn!: Label
  dot!: Node
  lastTime!: Node
  rtLastTime!: RichText
  rewardType!: Label
  totalIcon!: NativeImg
  totalCount!: Label
  list!: List<OfferItem>
  center!: ListAutoCenter
  private row!: MonthCardRow

  onLoad(): void {
    this.btn.node.on(TouchType.End, this.tap, this)
  }

  private get card() {
    return Game.data.store.monthData.monthCardMap[this.row.id]
  }
  private get canGet(): boolean {
    return Game.data.store.monthData.isCanGetAward(this.row.id)
  }

  init({ id }: { id: number }): void {
    // The id must exist in the table, as nothing below copes with a missing row.
    this.row = Game.tpl.getInfo(TplType.StoreMonth, id)!
    const { card, row } = this
    const total = ItemTool.toData(String(row.total))
    this.totalIcon.url = `img/icon/item${total.tpl.icon}`
    this.totalCount.string = String(total.num)
    const active = !!card?.active
    this.lastTime.active = active
    // Without a card the end counts as 0 and the difference is negative; lastTime is switched off
    // in that case.
    const left = (card?.endTime ?? 0) - Game.data.server.nowTime
    this.rtLastTime.string = LangTool.getStr(LEFT, [TimeTool.getDistanceStr(left)])
    this.rewardType.string = active ? '每日领取' : '充值立即获得'
    this.showButton(active)

    // What the purchase brings at once is listed only until the card is active; after that just
    // the daily items remain.
    const atOnce = active ? [] : ItemTool.splitStr2Arr(row.reward)
    // Changes atOnce in place, so it has to come before the items are built. A count of 0 means no
    // multiplying and must not get through; with 2, a reward of 300 becomes 600.
    if (card?.activeRewardCount) ItemTool.numItems(atOnce, card.activeRewardCount)
    const items = [...daily(ItemTool.toDatas(row.reward2)), ...ItemTool.getDatas(atOnce).map(item => ({ item }))]
    this.center.updateLength(items.length)
    this.list.datas = items
  }

  private showButton(active: boolean): void {
    // Three cases: not active shows the price and stays enabled, active with a reward waiting
    // shows the dot, active without one is disabled.
    const waiting = active && this.canGet
    this.btn.disabled = active && !waiting
    this.dot.active = waiting
    this.labBtn.string = waiting ? '领取' : active ? '已领取' : LangTool.getStr('￥{s0}', [this.row.price])
  }

  private tap(): void {
    // The state is read at the tap, not taken from the last drawing, so a card that became active
    // meanwhile isn't paid for again.
    if (!this.card?.active) Game.play.pay.payReq(this.row.pay)
    else if (this.canGet) Game.msg.sendSrv(MsgSrvStore.MonthAwardReq, { tid: this.row.id })
    else Game.play.notice.showToast({ text: '今天已经领取过了' })
  }
}
