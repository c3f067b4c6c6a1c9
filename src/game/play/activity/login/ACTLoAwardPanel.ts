/*
 * Shows one type of the daily login rewards: a card for each day and, below them, the details of
 * the selected one. Opening and each login message run `refresh`, which draws the cards and then
 * selects a day; `select` fills the details and keeps `day`, which `take` reads when the button is
 * touched. The paid tab is the same panel with another `type`, so each question to the login store
 * has to carry it.
 */
import type { Label } from '#engine'
import { TouchType } from '#engine'
import { LoginDayState } from '#game/base/data/activity/ACTLOData'
import type { ItemRecord } from '#game/base/data/bag/records'
import { MsgSrvActivity } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import type { List } from '#game/base/ui/comp/List'
import type { ListAutoCenter } from '#game/base/ui/comp/ListAutoCenter'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import type { ScaleBtn } from '#game/base/ui/comp/ScaleBtn'
import { TabPanelView } from '#game/base/ui/comp/TabPanel'
import type { ClickActions } from '#game/base/ui/UIView'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import { STOTool } from '#game/play/store/STOTool'
import type { ACTLoDay } from './ACTLoDay'

/** In the column `group`: it is claimed, not bought. */
const CLAIMED = 1
const FREE = 1

/** Seven days with something for free, of which one is looked at. */
export class ACTLoAwardPanel extends TabPanelView {
  /**
   * Picks the rows and states that are read and, in `words`, whether the button offers a claim or
   * shows a price.
   */
  protected readonly type: number = FREE
  days!: ACTLoDay[]
  labDay!: Label
  list!: List<ItemRecord>
  center!: ListAutoCenter
  bg!: NativeImg
  labAd1!: Label
  labAd2!: Label
  btnGet!: ScaleBtn
  labGet!: Label
  private day = 1

  private get login() {
    return Game.data.activity.login
  }

  override getHandlers(): MsgHandlers {
    return { [MsgSrvActivity.ActivityLoginInfoRec]: () => this.refresh() }
  }

  override getActions(): ClickActions {
    return [[this.btnGet, () => this.take()]]
  }

  override onInit(): void {
    for (const [index, { node }] of this.days.entries()) node.on(TouchType.End, () => this.select(index + 1))
  }

  override onOpen(): void {
    this.refresh()
  }

  private refresh(): void {
    const { login, type } = this
    // Without a running activity the panel keeps what it last drew.
    if (!login.getActivity()) return
    for (const [index, cell] of this.days.entries()) {
      const row = login.getRow(type, index + 1)
      if (row) cell.show(row, login.getState(type, index + 1))
    }
    // A new message turns back to the day that the store gives, even if the player was looking at
    // another one.
    this.select(login.getDay(type))
  }

  private select(day: number): void {
    const row = this.login.getRow(this.type, day)
    // A day without a row changes nothing, so `day` and the details shown stay in step.
    if (!row) return
    this.day = day
    for (const [index, { xuanzhong }] of this.days.entries()) xuanzhong.active = index + 1 === day
    this.labDay.string = LangTool.getStr('第{s0}天', [day])
    const rewards = ItemTool.splitStr2Arr(row.reward)
    this.center.updateLength(rewards.length)
    this.list.datas = rewards
    this.bg.url = `img/activity/sevenlogin/${row.bg}`
    this.labAd1.string = LangTool.getStr(row.ad1)
    this.labAd2.string = LangTool.getStr(row.ad2)
    const state = this.login.getState(this.type, day)
    this.labGet.string = this.words(state, row.pay ?? 0)
    // Only a claimed day greys the button. One that is still locked keeps its normal look, and
    // `take` tells the player why nothing happens.
    this.btnGet.gray = state === LoginDayState.Claimed
  }

  private words(state: number, pay: number): string {
    const free = this.type === FREE
    if (state === LoginDayState.Claimed) return free ? '已领取' : '已购买'
    if (state !== LoginDayState.Ready) return '即将解锁'
    return free ? '领取奖励' : LangTool.getStr('￥{s0}', [STOTool.getPriceBuyPayID(pay)])
  }

  private take(): void {
    const row = this.login.getRow(this.type, this.day)
    if (!row) return
    // The row's `group` decides between a claim and a payment, while the button's words go by the
    // panel's `type`. The table has to keep both in agreement: a row of type 2 with group 1 would
    // show a price and yet be claimed.
    const claimed = row.group === CLAIMED
    const state = this.login.getState(this.type, this.day)
    if (state === LoginDayState.Ready) {
      if (claimed) Game.msg.sendSrv(MsgSrvActivity.ActivityLoginGetReq, { itemTid: row.id })
      else Game.play.pay.payReq(row.pay ?? 0)
      return
    }
    // Reached only when the day isn't ready, so one of the two toasts fits: already taken, or too
    // early.
    const over = claimed ? '已经领取过了' : '已经购买过了'
    const early = claimed ? '还不可以领取' : '还不可以购买'
    Game.play.notice.showToast({ text: state === LoginDayState.Claimed ? over : early })
  }
}

/** The same for what is bought. */
export class ACTLoPaidPanel extends ACTLoAwardPanel {
  /**
   * Differs from `FREE`, so `words` shows the price of a day that is ready.
   */
  protected override readonly type = 2
}
