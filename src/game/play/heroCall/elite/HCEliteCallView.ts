/*
 * Lets the player pick one of four camps, then offers a single call and a fivefold call for it
 * beside the stock of the two currencies. The chosen camp drives both buttons, the tag in the
 * animation and the animation of the call itself. A server answer for a call or a bought wish
 * plays its animation first and shows the reward when that ends. Opening forgets the camp, so the
 * buttons carry no call until a camp is tapped.
 */
import type { Label, Node } from '#engine'
import type { ItemRecord } from '#game/base/data/bag/records'
import { MsgCliHeroCall, MsgSrvHeroCall } from '#game/base/msg/MsgDef'
import type { MsgBody, MsgHandlers } from '#game/base/msg/message'
import { TplType } from '#game/base/tpl/TplType'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import { TabPanelView } from '#game/base/ui/comp/TabPanel'
import type { ClickActions } from '#game/base/ui/UIView'
import { ownedOf, tapCost } from '#game/base/util/cell/costs'
import { FuncId } from '#game/base/util/def/FuncId'
import { HeroCallMode, HeroCallType } from '#game/base/util/def/HeroCallDef'
import { ItemType } from '#game/base/util/def/Type'
import { MusicTool } from '#game/base/util/MusicTool'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { StrTool } from '#game/base/util/tool/StrTool'
import { Game } from '#game/Game'
import type { HCEliteCallBtnInfo } from '../callBtn/pools'
import { HCRewardMan } from '../reward/HCRewardMan'
import type { HCEliteCallAniCtrl } from './HCEliteCallAniCtrl'
import type { HCEliteCallWishLay } from './HCEliteCallWishLay'

const RULES = 750027

/** One call and five, by camp from the first on. */
const calls = [
  [HeroCallType.EliteWater1, HeroCallType.EliteWater5],
  [HeroCallType.EliteFire1, HeroCallType.EliteFire5],
  [HeroCallType.EliteWood1, HeroCallType.EliteWood5],
  [HeroCallType.EliteSoil1, HeroCallType.EliteSoil5],
] as const

/** What the page is paid with: invitations for one camp, and souls for one hero. */
const purses: readonly ItemRecord[] = [
  { type: ItemType.Prop, tid: 100025 },
  { type: ItemType.Wealth, tid: 19 },
]

/** Calls heroes of one camp. */
export class HCEliteCallView extends TabPanelView {
  /** By camp, from the first on. */
  campBtns!: Node[]
  btnInfo1!: HCEliteCallBtnInfo
  btnInfo5!: HCEliteCallBtnInfo
  niCosts!: NativeImg[]
  lbCosts!: Label[]
  tipBtn!: Node
  wishBtn!: Node
  wishLay!: HCEliteCallWishLay
  ani!: HCEliteCallAniCtrl
  /**
   * Counts from 1, so a plain truth test tells a chosen camp from none.
   */
  private curSelect: number | null = null

  override getHandlers(): MsgHandlers {
    return {
      [MsgSrvHeroCall.CallRec]: body => this.callRec(body),
      [MsgSrvHeroCall.EtliteBuyRec]: body => this.ani.playWishCallAni(() => Game.play.notice.showReward(body)),
      [MsgCliHeroCall.RefreshEliteWish]: () => this.refresh(),
    }
  }

  override getActions(): ClickActions {
    return [
      ...this.campBtns.map((node, index) => [node, () => this.selectCamp(index + 1)] as const),
      ...this.niCosts.map((image, index) => [image, () => tapCost(ItemTool.getData(purses[index]!))] as const),
      [this.tipBtn, event => Game.play.notice.showTip({ text: RULES, event })],
      [this.wishBtn, () => this.turnWishLay()],
    ]
  }

  override onInit(): void {
    this.ani.stopTouch = Game.play.heroCall.ui?.stopTouch ?? null
    this.niCosts.forEach((image, index) => {
      image.url = `img/icon/item${ItemTool.getData(purses[index]!).tpl.icon}`
    })
  }

  override onOpen(): void {
    this.curSelect = null
    // With no camp there is no call type either; the buttons are shown without one and their cost
    // is hidden afterwards.
    for (const button of [this.btnInfo1, this.btnInfo5]) {
      button.show(null, null, FuncId.EliteCall)
      button.hideCost()
    }
    this.ani.setTagChoosen()
    this.wishLay.hide()
    this.refresh()
    MusicTool.playSound('herocall/eliteEnter')
  }

  private refresh(): void {
    this.lbCosts.forEach((label, index) => {
      label.string = StrTool.num2Str(ownedOf(purses[index]!))
    })
    // Selecting the same camp again redraws both buttons, which a changed wish or stock may call
    // for.
    if (this.curSelect) this.selectCamp(this.curSelect)
  }

  private selectCamp(camp: number): void {
    this.curSelect = camp
    // Camp 2 reads calls[1]: index 0 puts EliteFire1 on btnInfo1, index 1 puts EliteFire5 on
    // btnInfo5.
    calls[camp - 1]!.forEach((type, index) => {
      const button = index ? this.btnInfo5 : this.btnInfo1
      button.show(Game.tpl.getInfo(TplType.HeroCall, type), type, FuncId.EliteCall)
    })
    this.ani.setTagChoosen(camp)
  }

  private turnWishLay(): void {
    const { node } = this.wishLay
    node.active = !node.active
  }

  private callRec({ type, reward, fragments = [] }: MsgBody<typeof MsgSrvHeroCall.CallRec>): void {
    // Answers for other call modes arrive under the same message and are left alone here.
    if (type !== HeroCallMode.EliteWater) return
    // Reward and fragments become one list, highest item type first. An answer without fragments
    // counts as an empty list.
    const items = [reward, ...fragments].flatMap(({ items }) => items).sort((a, b) => b.type - a.type)
    // Shared by both ways out below: it asks for fresh call data and opens the reward page, at
    // once or after the animation.
    const finish = () => {
      Game.msg.sendSrv(MsgSrvHeroCall.BaseDataReq)
      HCRewardMan.getIns().open({ reward: { items } })
    }
    // Without a camp the page was opened anew meanwhile: nothing is left to play, but the heroes are there.
    if (HCRewardMan.getIns().opened || !this.curSelect) finish()
    else this.ani.playCallAni(this.curSelect, finish)
  }
}
