/*
 * Draws what both tiers share: the hero, the payments so far, and either the pay or the claim
 * button. The template row chosen by id gives the fixed parts once in onInit(), while onOpen()
 * redraws what depends on payments and claims and then leaves the days to the subclass through
 * showDays(). A refresh message runs onOpen() again if the page is open. The id must be set before
 * onInit(), because hero and name are not read again later.
 */
import type { Label, Node, RichText } from '#engine'
import type { FirstPayRow } from '#game/base/data/store/rows'
import { MsgCliStore, MsgSrvStore } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { TplType } from '#game/base/tpl/TplType'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import type { ScaleBtn } from '#game/base/ui/comp/ScaleBtn'
import { TabPanelView } from '#game/base/ui/comp/TabPanel'
import type { ClickActions } from '#game/base/ui/UIView'
import { SHORT_ON_DARK } from '#game/base/util/cell/costs'
import { LangTool } from '#game/base/util/tool/LangTool'
import { UITool } from '#game/base/util/tool/UITool'
import { Game } from '#game/Game'
import { TujianDetailMan } from '#game/play/hero/tujian/TujianDetailMan'

/**
 * {s0} is the amount paid, {s1} the amount needed and {s2} the colour of the first.
 */
const PROGRESS = '已累计充值：<color={s2}>{s0}</color>/{s1}元'
/** Heroes of this grade and above shine. */
const SSR = 4

/** The hero of a tier. */
export function picturesOf({ hero }: FirstPayRow): { portrait: string; quality: string } {
  const { pinji = 0, lihui } = Game.tpl.getInfo(TplType.Hero, hero)!
  return { portrait: `img/hero/${lihui}`, quality: `img/base/atlas/hero/pinji/L${pinji}` }
}

/** What the pages of both tiers have in common. */
export abstract class FirstPayPage extends TabPanelView {
  /** The tier. */
  id = 1
  labNum!: Label
  labName!: Label
  quality!: NativeImg
  portrait!: NativeImg
  rtPayment!: RichText
  btnPay!: Node
  btnGet!: ScaleBtn
  btnPlay!: Node

  protected get data() {
    return Game.data.store.firstPayData
  }
  private get row(): FirstPayRow {
    return Game.tpl.getInfo(TplType.StoreFirstPayBase, this.id)!
  }

  override getHandlers(): MsgHandlers {
    return { [MsgCliStore.RefreshFirstPay]: () => this.opened && this.onOpen() }
  }

  override getActions(): ClickActions {
    return [
      [this.btnPay, () => this.toStore()],
      [this.btnGet, () => this.claim()],
      [this.btnPlay, () => this.showHero()],
    ]
  }

  override onInit(): void {
    const { num, name, hero } = this.row
    const { pinji = 0 } = Game.tpl.getInfo(TplType.Hero, hero)!
    // Amounts are held in hundredths of what is shown: a num of 600 reads as 6.
    this.labNum.string = String(num / 100)
    this.labName.string = LangTool.getStr(name)
    const { portrait, quality } = picturesOf(this.row)
    this.quality.url = quality
    this.portrait.url = portrait
    UITool.showSpineEffect(this.quality.node, (pinji ?? 0) >= SSR ? 'ui/hero/SSR' : null, true)
  }

  override onOpen(): void {
    const { num } = this.row
    const paid = this.data.isFullPay(this.id)
    // The payment is capped at the target. With a num of 600, a payNum of 250 reads 2.5/6 and one
    // of 900 reads 6/6.
    this.rtPayment.string = LangTool.getStr(PROGRESS, [
      Math.min(this.data.payNum, num) / 100,
      num / 100,
      paid ? '#EEEEEE' : SHORT_ON_DARK,
    ])
    // The two buttons exclude each other. A paid tier keeps its claim button even when nothing is
    // due, but disabled.
    this.btnPay.active = !paid
    this.btnGet.node.active = paid
    // A null tid means that no day can be claimed at the moment.
    this.btnGet.disabled = this.data.getRewardTid(this.id) === null
    this.showDays()
  }

  protected abstract showDays(): void

  private toStore(): void {
    Game.play.firstPay.close()
    Game.play.store.open()
  }

  /**
   * Looks up the day to claim at the time of the click. A null tid has two causes, which
   * isAllGet() tells apart: everything was claimed, or the next day isn't due yet.
   */
  private claim(): void {
    const tid = this.data.getRewardTid(this.id)
    if (tid !== null) Game.msg.sendSrv(MsgSrvStore.FirstPayGetRawardReq, { tid })
    else Game.play.notice.showToast({ text: this.data.isAllGet(this.id) ? '没有奖励可被领取' : '请明日再领取' })
  }

  private showHero(): void {
    // The detail window is opened by protoId, while the row holds a hero id, so the hero template
    // translates between them.
    const { protoId } = Game.tpl.getInfo(TplType.Hero, this.row.hero)!
    TujianDetailMan.getIns().open({ protoId, type: 0 })
  }
}
