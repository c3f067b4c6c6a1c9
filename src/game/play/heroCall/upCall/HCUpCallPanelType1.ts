/*
 * Shows one activity for a hero: the two guarantees, the time left, two call buttons and gift
 * boxes along a progress bar. Selecting the tab sets funcId, and everything drawn is then looked
 * up by it in the shared heroUp data. Server updates run the same refresh, so the page keeps no
 * copy of the counts. Tapping a box shows its prizes and, if it can be claimed, also sends the
 * claim.
 */
import { type Label, type Node, type TouchEvent, TouchType } from '#engine'
import { MsgSrvHeroCall } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import type { BoxPrize } from '#game/base/ui/comp/BoxPrize'
import type { FullList } from '#game/base/ui/comp/FullList'
import type { LabelCountDown } from '#game/base/ui/comp/LabelCountDown'
import type { ProgressBar } from '#game/base/ui/comp/ProgressBar'
import type { SpineEffect } from '#game/base/ui/comp/SpineEffect'
import type { ClickActions } from '#game/base/ui/UIView'
import type { CellItem } from '#game/base/util/grid/ItemGridCell'
import { Handler } from '#game/base/util/Handler'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import type { HCUpCallBtnInfo } from '../callBtn/pools'
import { HCUpCallPanelType } from './HCUpCallPanelType'

const RULES = 750146
/** Calls that fill the bar. */
const FULL = 100

/** The usual page of a hero of the week: the hero, two guarantees, and boxes along a round of calls. */
export class HCUpCallPanelType1 extends HCUpCallPanelType {
  btnCallInfo_1!: HCUpCallBtnInfo
  btnCallInfo_10!: HCUpCallBtnInfo
  btnRule!: Node
  heroName1!: Label
  heroName2!: Label
  heroType!: Label
  model!: SpineEffect
  labFloorMain!: Label
  labFloorSub!: Label
  labLastDia!: Label
  labTime!: LabelCountDown
  progress!: ProgressBar
  /** The bar stands upright; the boxes stand along it. */
  bar!: Node
  boxes!: Node[]
  boxprizes!: BoxPrize[]
  labActives!: Label[]
  prizeTip!: Node
  prizeList!: FullList<CellItem | null>
  labPrize!: Label

  override getHandlers(): MsgHandlers {
    return {
      [MsgSrvHeroCall.HeroUpBaseInfoRec]: () => this.refresh(),
      [MsgSrvHeroCall.HeroUpBaseInfoAllRec]: () => this.refresh(),
    }
  }

  override getActions(): ClickActions {
    return [
      [this.btnRule, event => this.tellRules(event)],
      ...this.boxes.map((box, index) => [box, (event: TouchEvent) => this.touchBox(index, event)] as const),
    ]
  }

  override onInit(): void {
    // A touch that ends elsewhere on the page closes the prize tip; touchBox() keeps its own
    // touches from getting here.
    this.node.on(TouchType.End, () => this.showPrizeTip(-1))
    this.refresh()
  }

  override onTabSelect(funcId: number): void {
    // funcId has to be set before the refresh, which looks everything up by it.
    super.onTabSelect(funcId)
    this.refresh()
  }

  private get heroUp() {
    return Game.data.heroCallData.heroUp
  }

  private refresh(): void {
    const { heroUp, funcId } = this
    const activity = heroUp.getActivity(funcId)
    // Without an activity for funcId the page stays as it was drawn last.
    if (!activity) return
    const hero = heroUp.getHeroTpl(funcId)
    this.heroName1.string = LangTool.getStr(hero.name1)
    this.heroName2.string = LangTool.getStr(hero.name)
    this.heroType.string = LangTool.getStr(hero.type)
    this.model.url = `${hero.model}/ui`
    this.labFloorMain.string = String(heroUp.getLeftUpCount(funcId))
    this.labFloorSub.string = String(heroUp.getLeftStarCount(funcId))
    this.labLastDia.string = String(heroUp.getLastDia(funcId))
    this.countDown(activity.base.endTime)
    this.btnCallInfo_1.show(heroUp.getHeroCallTpl(funcId, 1), 1, funcId)
    // The 2 is a call type, not a number of calls; it belongs to the button for ten.
    this.btnCallInfo_10.show(heroUp.getHeroCallTpl(funcId, 2), 2, funcId)
    this.showProgress()
    // Each completed refresh closes an open tip, so it can't go on showing a gift from before the
    // update.
    this.showPrizeTip(-1)
  }

  /**
   * The time left is at least 1: an end at 500 seen at 520 would give -20, and 1 is used instead.
   */
  private countDown(endTime: number): void {
    this.labTime.updateLeftTime(
      '<outline color=#2d2d2d width=3>剩余时间：<color=#3DDB00>[DD]天[hh]时[mm]分</color></outline>',
      Math.max(1, endTime - Game.data.server.nowTime),
    )
    this.labTime.endCallback = new Handler(() => this.tellEnd())
  }

  private tellEnd(): void {
    // The countdown may run out while the page is hidden, and then no box should pop up over
    // something else.
    if (!this.node.activeInHierarchy) return
    Game.play.notice.showMsgBox({
      text: '活动已结束，点击确认关闭',
      type: 2,
      yesCallback: () => Game.play.heroCall.close(),
    })
  }

  private tellRules(event: TouchEvent): void {
    const { heroUp, funcId } = this
    if (!heroUp.getActivity(funcId)) return
    // The order matters, since the rule text takes these as its numbered arguments.
    const words = [
      LangTool.getStr(heroUp.getHeroTpl(funcId).name1),
      heroUp.getLeftUpCount(funcId),
      heroUp.getLeftStarCount(funcId),
      heroUp.getDiaCallTimeMax(funcId),
    ]
    Game.play.notice.showTip({ text: LangTool.getStr(RULES, words), event })
  }

  // ---- the round and its boxes ---------------------------------------------------------------------

  private showProgress(): void {
    const { heroUp, funcId, bar } = this
    const gifts = heroUp.getProgressGifts(funcId)
    this.boxes.forEach((box, index) => {
      const gift = gifts[index]
      // A box without a gift is hidden and the rest of its setup skipped, so there may be fewer
      // gifts than boxes.
      box.active = !!gift
      if (!gift) return
      this.boxprizes[index]!.state = heroUp.getProgressBoxState(funcId, index)
      this.labActives[index]!.string = LangTool.getStr('累计{s0}抽', [gift.count])
      // Counts down from half a bar above bar.y. With bar.y 0 and height 400, a gift at 30 calls
      // stands at 200 - 120 + 15 = 95, one at 100 calls at -185.
      box.y = bar.y + bar.height / 2 - (gift.count / FULL) * bar.height + 15
    })
    this.progress.progress = heroUp.getProgress(funcId)
  }

  private touchBox(index: number, event: TouchEvent): void {
    // Otherwise the touch would bubble to the page's listener from onInit() and close the tip
    // opened below.
    event.stopPropagation()
    const { heroUp, funcId } = this
    const activity = heroUp.getActivity(funcId)
    if (!activity) return
    this.showPrizeTip(index)
    // State 1 is the one that sends a claim; in other states the tap just shows the contents.
    if (heroUp.getProgressBoxState(funcId, index) !== 1) return
    // The claim names the box by its number of calls, not by its index.
    const { count: times } = heroUp.getProgressGifts(funcId)[index]!
    Game.msg.sendSrv(MsgSrvHeroCall.HeroUpProgressGiftReq, { funcId, round: activity.round, times })
  }

  /** What a box holds; -1 for none. */
  private showPrizeTip(index: number): void {
    // With -1 no index matches, so this also clears the former selection.
    this.boxprizes.forEach((box, i) => {
      box.selected = i === index
    })
    this.prizeTip.active = index >= 0
    if (index < 0) return
    const { count, reward } = this.heroUp.getProgressGifts(this.funcId)[index]!
    this.prizeList.datas = ItemTool.splitStr2Arr(String(reward))
    this.labPrize.string = LangTool.getStr('{s0}抽奖励', [count])
    // Level with the box, whose height showProgress() has set before.
    this.prizeTip.y = this.boxes[index]!.y
  }
}
