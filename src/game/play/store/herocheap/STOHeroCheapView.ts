/*
 * Draws the discount page from the heroCheap data: three gifts, a free gift, the wished hero and a
 * price for all gifts together. Opening the page and each new record from the server lead to
 * draw(), which redoes everything, so no part keeps a state of its own. Taps only send requests or
 * open other windows; what they change comes back with the next record.
 */
import { Component, type Label, type Node } from '#engine'
import type { ItemData } from '#game/base/data/bag/ItemData'
import { MsgSrvStore } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import type { LabelCountDown } from '#game/base/ui/comp/LabelCountDown'
import type { List } from '#game/base/ui/comp/List'
import type { ScaleBtn } from '#game/base/ui/comp/ScaleBtn'
import { TabPanelView } from '#game/base/ui/comp/TabPanel'
import type { ClickActions } from '#game/base/ui/UIView'
import { GridTool } from '#game/base/util/grid/GridTool'
import { Handler } from '#game/base/util/Handler'
import { LangTool } from '#game/base/util/tool/LangTool'
import { TimeTool } from '#game/base/util/tool/TimeTool'
import { Game } from '#game/Game'
import { tellOver } from '../eventOver'
import { BuyType, type STOPayBtn } from '../STOPayBtn'
import { STOTool } from '../STOTool'
import { CheapItemType } from './STOHeroCheapCell'
import { STOHeroCheapChooseMan } from './STOHeroCheapChooseMan'

/** One of the three gifts. */
export class CheapGiftCard extends Component {
  title!: Label
  list!: List<{ type: number; item: ItemData }>
  btnBuy!: STOPayBtn
}

const RULE = 750153
/**
 * Used only to report a wrong table; showGifts() copes with other counts by itself.
 */
const GIFTS = 3
const TIME = '<outline color=#2d2d2d width=3>剩余时间：<color=#3DDB00>[hh]时[mm]分[ss]秒</color></outline>'

/** Fragments of a hero of choice, in three gifts. */
export class STOHeroCheapView extends TabPanelView {
  cards!: CheapGiftCard[]
  free!: Node
  freeCtx!: Node
  iconGotted!: Node
  labTime!: LabelCountDown
  labDay!: LabelCountDown
  btnAll!: ScaleBtn
  labAll!: Label
  labFull!: Label
  wish!: Node
  wishCtx!: Node
  btnRule!: Node
  btnSign!: Node
  btnRecharge!: Node

  private get cheap() {
    return Game.data.store.heroCheap
  }

  override getHandlers(): MsgHandlers {
    // The body isn't read here: draw() relies on STOHeroCheapMan having passed the same message to
    // heroCheap.init() before.
    return { [MsgSrvStore.HeroCheapRec]: () => this.opened && this.draw() }
  }

  override getActions(): ClickActions {
    const { notice, activityCircle, dailyRecharge } = Game.play
    return [
      [this.btnRule, () => notice.showTip({ text: RULE })],
      [this.wish, () => STOHeroCheapChooseMan.getIns().open()],
      [this.free, () => this.cheap.getFree()?.receivable && Game.msg.sendSrv(MsgSrvStore.HeroCheapGetFree)],
      [this.btnSign, () => activityCircle.open({ toTab: 0 })],
      [this.btnRecharge, () => dailyRecharge.open()],
      [this.btnAll, () => this.buyAll()],
    ]
  }

  override onOpen(): void {
    this.draw()
  }

  private buyAll(): void {
    const pay = this.cheap.getTotalPayID()
    // Asked again at the tap, as the button only shows what held at the last draw. A missing pay
    // id stops the purchase too.
    if (this.cheap.isCanBuyAll() && pay) Game.play.pay.payReq(pay)
  }

  private draw(): void {
    const activity = this.cheap.getActivity()
    // It ended while the page was shown.
    if (!activity) return
    this.showGifts()
    this.showFree()
    // Set before the countdown starts. A page that is hidden when time runs out tells the player
    // nothing.
    this.labTime.endCallback = new Handler(() => this.node.activeInHierarchy && tellOver())
    this.labTime.updateLeftTime(TIME, activity.base.endTime - Game.data.server.nowTime)
    // This one counts to the end of the day, the one above to the end of the whole event.
    this.labDay.updateLeftTime(TIME, TimeTool.getTodayTimeLeft())
    const [full, price] = this.cheap.getTotalPrice()
    this.labAll.string = LangTool.getStr('{s0}￥全部购买', [price])
    this.labFull.string = LangTool.getStr('原价：￥{s0}', [full])
    this.btnAll.disabled = !this.cheap.isCanBuyAll()
    const hero = this.cheap.getChoosenHero()
    this.wishCtx.active = !!hero
    // The wish shows the whole hero, while the gifts below list its fragment. The grid takes no
    // touches, which leaves the tap to the wish node and its chooser.
    if (hero) GridTool.addItemGrid(hero, this.wishCtx).touchEnabled = false
  }

  private showGifts(): void {
    const gifts = this.cheap.getStoreItem()
    if (gifts.length !== GIFTS) Game.error('食灵特惠', '未配置商品或列表不是3个')
    const fragment = this.cheap.getChoosenHeroFrag()
    // Gifts and cards are matched by position. With two gifts the third card is hidden; a fourth
    // gift would have no card and not appear.
    for (const [index, card] of this.cards.entries()) {
      const gift = gifts[index]
      card.node.active = !!gift
      if (!gift) continue
      card.title.string = LangTool.getStr('{s0}元礼包', [STOTool.getPriceBuyPayID(gift.pay)])
      // The wish comes first, and the same fragment stands in every gift. A gift of two items
      // shows three cells once a hero is chosen, and two before that.
      card.list.datas = [
        ...(fragment ? [{ type: CheapItemType.Wish, item: fragment }] : []),
        ...gift.item.map(item => ({ type: CheapItemType.Item, item })),
      ]
      card.btnBuy.init({
        buyType: BuyType.Money,
        canBuy: gift.receivable,
        payID: gift.pay,
        beGray: true,
        onCantBuy: () => Game.play.notice.showToast({ text: '已售罄' }),
      })
    }
  }

  private showFree(): void {
    const gift = this.cheap.getFree()
    const item = gift?.item[0]
    // Only the first item of the free gift is shown; without a gift, or with an empty one, the
    // whole corner is hidden.
    this.free.active = !!item
    if (!gift || !item) return
    const grid = GridTool.addItemGrid(item, this.freeCtx)
    grid.touchEnabled = false
    // The glow and the collected mark exclude each other: one shows while the gift can be taken,
    // the other afterwards.
    grid.showRwdEffect = gift.receivable
    this.iconGotted.active = !gift.receivable
  }
}
