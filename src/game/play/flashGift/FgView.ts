/*
 * Shows one short-lived gift at a time, with a tab for each open one, and starts its purchase. A
 * tab's selection drives the content: selectTab picks a tab, its onSelect calls select, and that
 * remembers the gift in shown and draws it. Server messages and the end of the countdown lead to
 * checkVanished, which redraws the gift or moves on when it is gone. The gifts themselves live in
 * Game.data.flashGift.
 */
import type { Label, Node, RichText } from '#engine'
import type { ItemData } from '#game/base/data/bag/ItemData'
import { MsgSrvFlashGift } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import type { HCUIAniScaleBig } from '#game/base/ui/comp/HCUIAniScaleBig'
import type { LabelCountDown } from '#game/base/ui/comp/LabelCountDown'
import type { List } from '#game/base/ui/comp/List'
import type { ListAutoCenter } from '#game/base/ui/comp/ListAutoCenter'
import type { ScaleBtn } from '#game/base/ui/comp/ScaleBtn'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import type { CostCell1 } from '#game/base/util/cell/CostCell1'
import { Handler } from '#game/base/util/Handler'
import { TimerTool } from '#game/base/util/TimerTool'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { StrTool } from '#game/base/util/tool/StrTool'
import { Game } from '#game/Game'
import { askCost, costWords } from '../store/askCost'
import type { OfferItem } from '../store/OfferItemCell'
import { STOPayBtn } from '../store/STOPayBtn'
import { STOTool } from '../store/STOTool'
import type { FgTab } from './FgTabCell'

/** The gift to show, or the feature whose first gift it is. */
export type FgParam = { tid?: number; funcId?: number } | null

/**
 * Items is paid from the bag after a question, Money through the payment flow.
 */
const GiftType = { Items: 1, Money: 2 } as const

export class FgView extends UIView<FgParam> {
  tabs!: List<FgTab>
  tabCenter!: ListAutoCenter
  rtWord!: RichText
  labDisscouts!: Label
  labTime!: LabelCountDown
  list!: List<OfferItem>
  center!: ListAutoCenter
  labCount!: Label
  btnBuy!: ScaleBtn
  labPrice!: Label
  cost!: CostCell1
  btnClose!: Node
  /** Comes in anew with each gift. */
  appearance!: HCUIAniScaleBig
  /**
   * The gift on display; null from opening until a tab is selected, which makes checkVanished and
   * buy do nothing.
   */
  private shown: number | null = null

  private get data() {
    return Game.data.flashGift
  }

  override getHandlers(): MsgHandlers {
    return {
      [MsgSrvFlashGift.FlashGiftInfoRec]: () => this.checkVanished(),
      [MsgSrvFlashGift.FlashGiftAddRec]: () => this.checkVanished(),
    }
  }

  override getActions(): ClickActions {
    return [
      [this.btnClose, () => this.emitClose()],
      [this.btnBuy, () => this.buy()],
    ]
  }

  override onInit(): void {
    this.cost.clickEnabled = false
    this.labTime.endCallback = new Handler(() => this.checkVanished())
  }

  override onOpen(param: FgParam): void {
    // Without this reset, select would take the gift of the last opening for the current one and
    // skip drawing it.
    this.shown = null
    this.buildTabs()
    const tid = param?.tid ?? (param?.funcId ? this.data.getFuncIdGift(param.funcId)[0] : undefined)
    // Selection waits a frame after the tabs got their entries. A gift that is not among them
    // gives index -1, which selectTab turns into the first tab.
    TimerTool.frameOnce(1, this, () => this.selectTab(this.tabs.datas.findIndex(tab => tab.tid === tid)))
  }

  private buildTabs(): void {
    // Ordered by active time, lowest first, so that is also the tab taken when no particular gift
    // is asked for.
    const ids = this.data.getOpenedGiftIds().sort((a, b) => this.data.getActiveTime(a) - this.data.getActiveTime(b))
    this.tabCenter.updateLength(ids.length)
    this.tabs.datas = ids.map(tid => ({ tid, onSelect: () => this.select(tid) }))
    // A single tab is made invisible and not inactive, because its selection is still what shows
    // the gift.
    this.tabs.node.opacity = ids.length > 1 ? 255 : 0
  }

  private selectTab(index: number): void {
    const place = Math.max(0, index)
    this.tabs.selectAnew(place)
    this.tabs.scrollTo(place)
  }

  private select(tid: number): void {
    // Selecting the gift on show again must not replay the entrance animation.
    if (tid === this.shown) return
    this.shown = tid
    this.showGift()
    this.appearance.playAction()
  }

  // ---- the gift ------------------------------------------------------------------------------------

  private showGift(): void {
    const tid = this.shown!
    const row = this.data.getGiftTpl(tid)
    if (!row) return
    this.rtWord.string = row.adv
    this.labDisscouts.string = `${row.discounts}%`
    const items = ItemTool.toDatas(row.reward).map((item: ItemData) => ({ item }))
    this.center.updateLength(items.length)
    this.list.datas = items
    this.labCount.string = LangTool.getStr('限购：{s0}/{s1}', [this.data.getPurchaseNum(tid), row.count])
    // Decides which price shows: a cost cell for items, otherwise a label with the money price
    // looked up by the pay id.
    const paysItems = row.type === GiftType.Items
    this.cost.node.active = paysItems
    this.labPrice.node.active = !paysItems
    if (paysItems) this.cost.data = String(row.cost)
    else this.labPrice.string = LangTool.getStr('￥{s0}', [StrTool.num2Str(STOTool.getPriceBuyPayID(row.pay!))])
    // Both times are in the server's clock, so the device's own clock has no part in the
    // difference.
    this.labTime.updateLeftTime('[hh]:[mm]:[ss]后礼包消失', this.data.getEndTime(tid) - Game.data.server.nowTime)
  }

  private buy(): void {
    const tid = this.shown
    const row = tid === null ? null : this.data.getGiftTpl(tid)
    if (!row) return
    if (row.type === GiftType.Money) return void Game.play.pay.payReq(row.pay!)
    const cost = ItemTool.toData(String(row.cost))
    // The request goes out after two steps: the check that there is enough to pay, then the
    // player's yes. A jump offered by the check closes this window.
    if (STOPayBtn.checkPayEnouth(cost, { onClickJump: () => this.emitClose() }))
      askCost(costWords(cost), () => Game.msg.sendSrv(MsgSrvFlashGift.FlashGiftBuyReq, { tid: row.id }), {
        notAgain: '限时礼包.礼包购买',
      })
  }

  /** Gifts that were sold out or ran out of time leave. */
  private checkVanished(): void {
    // Messages and the countdown may come while the window is closed, hidden or still waiting for
    // its first selection.
    if (!this.opened || !this.node.activeInHierarchy || this.shown === null) return
    // Kept before the tabs are rebuilt, since a selection could change shown, and the toast needs
    // the gift that left.
    const gone = this.shown
    this.buildTabs()
    if (this.data.getOpenedGiftIds().includes(gone)) {
      // Still open, so the purchase count and the time are refreshed without the entrance
      // animation.
      this.showGift()
      return
    }
    const name = LangTool.getStr(this.data.getGiftTpl(gone)?.name)
    Game.play.notice.showToast({ text: LangTool.getStr('{s0}已消失', [name]) })
    // With gifts left, the first tab is selected a frame later, as on opening; with none the
    // window closes.
    if (this.tabs.datas.length) TimerTool.frameOnce(1, this, () => this.selectTab(0))
    else this.emitClose()
  }
}
