/*
 * Shows the battle pass window: title, level, experience, time left and model, above tabs for
 * rewards, tasks and shop. Everything is read from the shared war order data, on opening and again
 * whenever a client message tells of a change. The tab's event decides which parts of the frame
 * are visible, and the button for levels checks the data afresh when touched.
 */
import type { Label, Node } from '#engine'
import { MsgCliWarOrder } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import type { LabelCountDown } from '#game/base/ui/comp/LabelCountDown'
import type { ProgressBar } from '#game/base/ui/comp/ProgressBar'
import type { ScaleBtn } from '#game/base/ui/comp/ScaleBtn'
import type { SpineEffect } from '#game/base/ui/comp/SpineEffect'
import type { Tab } from '#game/base/ui/comp/Tab'
import { UIEventType } from '#game/base/ui/UIDef'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import { FuncId } from '#game/base/util/def/FuncId'
import { Handler } from '#game/base/util/Handler'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import { ETEnterManager } from '#game/play/enter/ETEnterManager'
import { WarorderBuyLevelMan } from './buy/WarorderBuyLevelMan'
import type { PassModel } from './messages'

/**
 * The shop's place among the tabs; it has to match the order of the groups in
 * updateWarOrderBaseInfo.
 */
const SHOP = 2

/** The battle pass: a head that tells how far the player is, above the rewards, the tasks and the shop. */
export class WarorderView extends UIView {
  btnClose!: Node
  btnTip!: Node
  btnBuyLevel!: ScaleBtn
  /** The head; the shop does without it. */
  orderInfo!: Node
  /** Behind the tasks and the shop. */
  bgBottom!: Node
  labTitle!: Label
  labLevel!: Label
  labExp!: Label
  barExp!: ProgressBar
  labTime!: LabelCountDown
  model!: SpineEffect
  tab!: Tab
  /** The name of the first tab, on both its looks. */
  labTab!: Label[]

  override getHandlers(): MsgHandlers {
    return {
      [MsgCliWarOrder.LevelExpChange]: () => this.updateWarOrderBaseInfo(),
      [MsgCliWarOrder.DataUpdate]: () => this.updateWarOrderBaseInfo(),
      [MsgCliWarOrder.ChangeModel]: model => this.changeModel(model),
    }
  }

  override getActions(): ClickActions {
    return [
      [this.btnClose, () => this.emitClose()],
      [this.btnTip, () => Game.play.notice.showTip({ text: Game.data.warOrder.row?.tipId ?? '' })],
      [this.btnBuyLevel, () => this.buyLevels()],
    ]
  }

  override onInit(): void {
    this.tab.node.on(UIEventType.UISelectChange, this.onTabSelect, this)
  }

  /**
   * The window starts at the first tab each time. The model is drawn only if the pass has a row;
   * later changes come by message.
   */
  override onOpen(): void {
    this.changePanel(0)
    this.updateWarOrderBaseInfo()
    const { row } = Game.data.warOrder
    if (row) this.changeModel(row)
  }

  /** The page opens anew also when it is shown already. */
  changePanel(index: number): void {
    this.tab.selectAnew(index)
  }

  /**
   * Tab 0 shows the head alone, tab 1 the head and the lower background, tab 2 only the
   * background.
   */
  private onTabSelect(index: number): void {
    this.orderInfo.active = index !== SHOP
    this.bgBottom.active = index > 0
  }

  private updateWarOrderBaseInfo(): void {
    const { row, curOrder, level, maxLevel } = Game.data.warOrder
    // Without a running pass the window keeps what it showed last.
    if (!row || !curOrder) return
    this.labLevel.string = String(level)
    this.labTitle.string = LangTool.getStr(row.mainTitle)
    for (const label of this.labTab) label.string = LangTool.getStr(row.tabTitle)
    // A page whose group is empty in the row loses its tab. The order here is the order of the
    // tabs.
    for (const [index, group] of [row.levelGroup, row.taskGroup, row.shopGroup].entries())
      this.tab.activeCell(index, !!group)
    const { exp, overFlowExp } = curOrder.level
    // Below the top level the bar shows progress within the level: 250 experience at 100 per level
    // gives 50/100. At the top it shows the overflow towards the next extra reward, say 30/200.
    // The divisor of either case must be above zero, as the bar's progress is their quotient.
    const [have, all] = level < maxLevel ? [exp % row.expPerLevel, row.expPerLevel] : [overFlowExp, row.extraExp]
    this.labExp.string = `${have}/${all}`
    this.barExp.progress = have / all
    this.countDown(curOrder.base.endTime - Game.data.server.nowTime)
    // Gray under the same two conditions that buyLevels answers with a toast.
    this.btnBuyLevel.gray = level >= maxLevel || !this.sellsLevels
  }

  /**
   * The callback is set before the countdown starts. With no time left it is cleared, so that one
   * from an earlier call does not stay on the label.
   */
  private countDown(left: number): void {
    const over = () => ETEnterManager.emitActiveState(FuncId.WarOrder)
    this.labTime.endCallback = left > 0 ? new Handler(over) : null
    this.labTime.updateLeftTime('[DD]天[hh]时[mm]分', left)
  }

  /**
   * Levels are sold only near the end: with limitBuyDay 3 the sale is open at 3 days left and
   * closed at 4.
   */
  private get sellsLevels(): boolean {
    const { row, daysLeft } = Game.data.warOrder
    return !!row && daysLeft <= row.limitBuyDay
  }

  /**
   * The top level is checked first, so a player who has it is told so whatever the days left.
   */
  private buyLevels(): void {
    const { level, maxLevel } = Game.data.warOrder
    if (level >= maxLevel) Game.play.notice.showToast({ text: '已满级' })
    else if (!this.sellsLevels) Game.play.notice.showToast({ text: '活动剩余3天时可购买' })
    else WarorderBuyLevelMan.getIns().open()
  }

  /**
   * Scale and position are pairs joined by ':'. A scale of '0.8:1.2' sets x to 0.8 and y to 1.2;
   * with '0.8' alone y stays at 1, and a missing part of the position becomes 0.
   */
  private changeModel({ model, scale, pos }: PassModel): void {
    const [scaleX = 1, scaleY = 1] = scale.split(':').map(Number)
    const [x = 0, y = 0] = pos.split(':').map(Number)
    const { node } = this.model
    this.model.url = `${model}/ui`
    node.scaleX = scaleX
    node.scaleY = scaleY
    node.setPosition(x, y)
  }
}
