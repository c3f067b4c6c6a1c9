/*
 * Draws a call button from a price row and sends the call when it is pressed. `show` stores the
 * row, type and function id; `showPrice` then takes a free call or goes through the offers, and
 * leaves its verdict in `costEnough`, `isCostWithDia` and `costItemData`. A press runs `show`
 * again, then passes `mayCall`, the price, the question about wishes and the one about diamonds
 * before `sendHeroCall`. Subclasses supply `offers` and may replace the checks and parts of the
 * drawing. The lock `isInCalling` is shared by all these buttons.
 */
import { Component, type Label, type Node, type TouchEvent, TouchType } from '#engine'
import type { ItemRecord } from '#game/base/data/bag/records'
import type { CallPrice } from '#game/base/data/heroCall/rows'
import { MsgSrvHeroCall } from '#game/base/msg/MsgDef'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import { costIcon, ownedOf, tapCost } from '#game/base/util/cell/costs'
import { FuncId } from '#game/base/util/def/FuncId'
import { HeroCallType } from '#game/base/util/def/HeroCallDef'
import { TimerTool } from '#game/base/util/TimerTool'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { StrTool } from '#game/base/util/tool/StrTool'
import { Game } from '#game/Game'
import { GetWayMan } from '../../bag/getWay/GetWayMan'
import { isUpCall, type Offers, ticketOf } from './prices'

/**
 * How long after a sent call every button refuses the next one.
 */
const LOCK_MS = 2000

const WISHES_OPEN =
  '<color=#8B8B8B>当前心愿食灵</c><color=#874B1C>未选满</c><color=#8B8B8B>，高级召唤后将不会获得</c><color=#874B1C>祝福值</c><color=#8B8B8B>，是否继续？</c>'
const PAY_DIAMONDS =
  '<color=#874B1C>是否使用</c><color=#448B7B>{s1}</c><color=#874B1C>(拥有:</color><color=#448B7B>{s2}</c><color=#874B1C>)</c>\n<color=#874B1C>购买</color><color=#448B7B>{s3}</c><color=#874B1C>食灵经验(附赠</color><color=#448B7B>{s4}</c><color=#874B1C>次招募)</color>'

/** A call is on its way: one at a time, of whatever pool. It ends by itself. */
let isInCalling = false
const callingIsOver = () => {
  isInCalling = false
}

/** Shows what a call costs, and makes it. Each pool has a subclass that knows how it is paid. */
export abstract class HCBaseCallBtnInfo extends Component {
  heroCallBtn!: Node
  callCount: Label | null = null
  costIcon: NativeImg | null = null
  costL: Label | null = null
  /** The line with what the player owns of the price. */
  haveNode: Node | null = null
  haveIcon: NativeImg | null = null
  haveL: Label | null = null
  /** A call is free. */
  redPoint: Node | null = null
  /** Tells where to get more. */
  btnFrom: Node | null = null
  /** Praises the price in diamonds, the only one that is less for many. */
  sale: Node | null = null

  heroCallBase: CallPrice | null = null
  heroCallType: number | null = null
  funcId: number | null = null
  /**
   * False only after a marked offer was shown that the player can't pay. A press then opens the
   * place to get it instead of calling.
   */
  costEnough = true
  isCostWithDia = false
  /** What the player has too little of. */
  protected costItemData: ItemRecord | null = null
  protected haveItemData: ItemRecord | null = null
  /**
   * The price drawn last, opened by a touch on its icon. A free call doesn't clear it, but
   * `hideCost` has hidden the icon by then.
   */
  private shownPrice: ItemRecord | null = null

  onLoad(): void {
    this.heroCallBtn.on(TouchType.End, () => this.heroCall())
    // The price may stand on the button, which must not feel this touch.
    this.costIcon?.node.on(TouchType.Start, (event: TouchEvent) => event.stopPropagation())
    this.costIcon?.node.on(TouchType.End, (event: TouchEvent) => {
      event.stopPropagation()
      tapItem(this.shownPrice)
    })
    this.haveIcon?.node.on(TouchType.End, () => tapItem(this.haveItemData))
    this.btnFrom?.on(TouchType.End, () => this.openSource(this.haveItemData))
  }

  /** How this pool is paid, besides free calls. */
  protected abstract readonly offers: Offers

  /** What the player's purse shows. */
  protected ownedItem(row: CallPrice): ItemRecord | null {
    return ticketOf(row)
  }

  /**
   * Without a row or a type it stores the arguments and resets the flags, but leaves the drawing
   * as it is.
   */
  show(row: CallPrice | null = null, type: number | null = null, funcId: number | null = null): void {
    this.heroCallBase = row
    this.heroCallType = type
    this.funcId = funcId
    this.costEnough = true
    this.isCostWithDia = false
    if (!row || !type) return
    if (this.callCount) this.callCount.string = LangTool.getStr('召唤{s0}次', [row.count])
    this.hideCost()
    this.showPrice(row)
    this.showHaveInfo(this.ownedItem(row))
  }

  /**
   * Must run before a price is drawn: the drawing methods only switch parts on, so marks of an
   * earlier price would otherwise remain.
   */
  hideCost(): void {
    for (const part of [this.costIcon?.node, this.costL?.node, this.haveNode, this.sale]) if (part) part.active = false
    if (this.redPoint) this.redPoint.active = false
  }

  /** The first price that the player can pay, or the one that is worth getting. */
  private showPrice(row: CallPrice): void {
    if (this.isFree()) {
      this.showFree()
      return
    }
    // Say a call costs 10 tickets or 2500 diamonds. With 3 tickets and 2700 diamonds, the tickets
    // are passed over unseen because they are unmarked, and the diamonds are shown and chosen.
    // With 100 diamonds they are still shown, but `costEnough` turns false. A later payable offer
    // wouldn't turn it back, so a marked offer has to come last in its list.
    for (const { price, marked, diamonds } of this.offers(row)) {
      if (!price) continue
      const have = ownedOf(price)
      const enough = have >= price.num!
      if (enough || marked) {
        this.showCostInfo(price, have)
        if (this.sale) this.sale.active = !!diamonds
      }
      if (enough) {
        this.isCostWithDia = !!diamonds
        return
      }
      if (!marked) continue
      this.costEnough = false
      // Isn't cleared by `show`, so it holds good only while `costEnough` is false.
      this.costItemData = { ...price, num: 1 }
    }
  }

  /**
   * A type without an entry has no free calls. If the whole status is absent, that is reported and
   * the call counts as paid.
   */
  protected isFree(): boolean {
    const { callTypeStatus } = Game.data.heroCallData
    if (callTypeStatus) return (callTypeStatus[this.heroCallType!]?.freeTimes ?? 0) > 0
    Game.reportError('召唤 isFree', 'callTypeStatus 未初始化')
    return false
  }

  protected showFree(): void {
    if (this.redPoint) this.redPoint.active = true
    this.writeCost('免费召唤')
  }

  /**
   * `_have` isn't needed here; it is passed for subclasses that also write the owned amount.
   */
  protected showCostInfo(price: ItemRecord, _have: number): void {
    this.shownPrice = price
    if (this.costIcon) {
      this.costIcon.node.active = true
      this.costIcon.url = costIcon(ItemTool.getData(price))
    }
    this.writeCost(String(price.num))
  }

  protected writeCost(text: string): void {
    if (!this.costL) return
    this.costL.node.active = true
    this.costL.string = text
  }

  private showHaveInfo(item: ItemRecord | null): void {
    this.haveItemData = item && { ...item, num: 1 }
    if (!item) return
    if (this.haveNode) this.haveNode.active = true
    if (this.haveIcon) this.haveIcon.url = costIcon(ItemTool.getData(item))
    if (this.haveL) this.haveL.string = StrTool.num2Str(ownedOf(item))
  }

  private openSource(item: ItemRecord | null): void {
    if (item) GetWayMan.getIns().open(ItemTool.getData(item))
  }

  // ---- the press -----------------------------------------------------------------------------------

  heroCall(): void {
    if (isInCalling) {
      Game.play.notice.showToast({ text: '您的手速太快啦' })
      return
    }
    // The purse or the free calls may have changed since the last drawing, and the checks below
    // rely on the flags that this sets.
    this.show(this.heroCallBase, this.heroCallType, this.funcId)
    if (!this.mayCall()) return
    // Each question runs its `next` at once when there is nothing to ask, and otherwise only on a
    // yes. Any other answer ends the press before the lock is set or anything is sent.
    if (!this.costEnough) this.openSource(this.costItemData)
    else this.showWishListTip(() => this.showCostDiaTip(() => this.sendHeroCall()))
  }

  /** Whether something else than the price is in the way; says what. */
  protected mayCall(): boolean {
    return true
  }

  /** Without all wishes, a call of the best pool blesses nobody. */
  private showWishListTip(next: () => void): void {
    const { isOpenWishList } = Game.data.heroCallData
    const isSuper = this.heroCallType === HeroCallType.Super1 || this.heroCallType === HeroCallType.Super10
    if (this.funcId !== FuncId.HeroCall || !isSuper || !isOpenWishList || Game.data.heroCallData.isWishListFull()) {
      next()
      return
    }
    Game.play.notice.showMsgBox({ text: WISHES_OPEN, notAgain: '食灵召唤.未选满心愿食灵提示', yesCallback: next })
  }

  /**
   * Free calls and tickets pass straight through, since `isCostWithDia` is set only when the
   * diamond offer was chosen.
   */
  private showCostDiaTip(next: () => void): void {
    const { heroCallBase: row } = this
    if (!this.isCostWithDia || !row) {
      next()
      return
    }
    const price = ItemTool.parseItemStr(String(row.costDia))
    const exp = row.getExp ? ItemTool.parseItemStr(String(row.getExp)).num : 0
    // The words go in by index and `PAY_DIAMONDS` starts at `{s1}`, so the first entry just holds
    // place 0. `{s2}` is the owned amount, `{s3}` the experience and `{s4}` the number of calls.
    const words = ['', 'param0', StrTool.num2Str(ownedOf(price)), exp, row.costCount]
    Game.play.notice.showMsgBox({
      text: LangTool.getStr(PAY_DIAMONDS, words),
      params: [{ type: 0, data: price }],
      notAgain: '食灵召唤.使用钻石进行召唤提示',
      yesCallback: next,
    })
  }

  sendHeroCall(): void {
    const { heroCallBase: callbase, heroCallType: callType, funcId } = this
    if (!callbase || !callType || !funcId) return
    isInCalling = true
    // Time alone lifts the lock, whether or not an answer has arrived. The timer gets null as its
    // owner because the lock belongs to no single button.
    TimerTool.once(LOCK_MS, null, callingIsOver)
    // `HCCallResultBtnInfo` reads this to offer the same call again.
    Game.data.heroCallData.callReqSave = { callbase, callType, funcId }
    if (isUpCall(funcId)) Game.msg.sendSrv(MsgSrvHeroCall.HeroUpHeroCallReq, { funcId, type: callType })
    else Game.msg.sendSrv(MsgSrvHeroCall.CallReq, { type: callType })
  }
}

const tapItem = (item: ItemRecord | null) => tapCost(item && ItemTool.getData(item))
