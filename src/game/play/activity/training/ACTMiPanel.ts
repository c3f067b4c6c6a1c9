/*
 * Shows a week of training: a tab for each day, three groups within a day, and boxes for the
 * points gathered. The day and group tabs hold the selection, and the list is always read from the
 * training data for that pair. Choosing a day redraws the groups and picks the first; choosing a
 * group fills the list. Messages refresh everything in place, without scrolling or an entrance.
 */
import { type Node, TouchType } from '#engine'
import { type TrainingLine, TrainingState } from '#game/base/data/activity/ACTMiData'
import { MsgSrvActivity } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { TplType } from '#game/base/tpl/TplType'
import type { LabelCountDown } from '#game/base/ui/comp/LabelCountDown'
import type { List } from '#game/base/ui/comp/List'
import type { NamedTabs } from '#game/base/ui/comp/NamedTabs'
import type { ProgressBar } from '#game/base/ui/comp/ProgressBar'
import type { Tab } from '#game/base/ui/comp/Tab'
import { UIEventType } from '#game/base/ui/UIDef'
import type { ClickActions } from '#game/base/ui/UIView'
import { FuncId } from '#game/base/util/def/FuncId'
import { Game } from '#game/Game'
import { onTasks } from '#game/play/task/onTasks'
import { BoxPage } from '../BoxPage'
import { countDown } from '../timeLeft'

const RULES = 750131
const FULL = 100
const GROUPS = [1, 2, 3]

/** Tasks and gifts for seven days, which open one after the other. */
export class ACTMiPanel extends BoxPage {
  dayTab!: Tab
  dayDots!: Node[]
  /** Over the days to come. */
  covers!: Node[]
  groupTab!: NamedTabs
  list!: List<TrainingLine>
  bar!: ProgressBar
  labTime!: LabelCountDown
  btnTip!: Node

  private get training() {
    return Game.data.activity.mission
  }

  /**
   * Tabs count from 0 and the training data counts days from 1, so the first tab is day 1.
   */
  private get day(): number {
    return this.dayTab.selectIndex + 1
  }

  override getHandlers(): MsgHandlers {
    // Serves both kinds of message. A hidden page or a missing activity is skipped, as onOpen
    // refreshes anyway.
    const refresh = () => {
      if (this.node.activeInHierarchy && this.training.getActivity()) this.refresh()
    }
    return {
      ...onTasks(funcId => funcId === FuncId.TrainWelfare, refresh),
      [MsgSrvActivity.ActivityTrainRec]: refresh,
    }
  }

  override getActions(): ClickActions {
    return [[this.btnTip, event => Game.play.notice.showTip({ text: RULES, event })]]
  }

  override onInit(): void {
    // BoxPage does its own setup here, so the call has to stay when listeners are added.
    super.onInit()
    this.dayTab.node.on(UIEventType.UISelectChange, this.onDay, this)
    this.groupTab.node.on(UIEventType.UISelectChange, this.fill, this)
    for (const cover of this.covers)
      cover.on(TouchType.End, () => Game.play.notice.showToast({ text: '尚未到达解锁天数' }))
  }

  override onOpen(): void {
    const record = this.training.getActivity()
    if (!record) return
    // Selected before refresh, which reads the day for the groups and the list.
    this.dayTab.selectIndex = 0
    this.refresh()
    this.hideTip()
    // The end time and the server's clock are subtracted directly, so both have to be in the same
    // unit.
    const left = record.base.endTime - Game.data.server.nowTime
    countDown(this.labTime, left, () => Game.play.activity.close(), '活动已结束，点击确认返回大厅')
    this.playIn()
  }

  private refresh(): void {
    const { training } = this
    // covers, dayDots and the day tabs are matched by position: index 2 is day 3 in all of them. A
    // locked day is covered and its tab made inactive, and only a Ready one gets a dot.
    for (const [index, cover] of this.covers.entries()) {
      const state = training.getDayState(index + 1)
      cover.active = state === TrainingState.Locked
      this.dayTab.activeCell(index, !cover.active)
      this.dayDots[index]!.active = state === TrainingState.Ready
    }
    this.drawGroups()
    this.list.datas = training.getTagDetail(this.day, this.groupTab.selectIndex + 1)
    this.drawBoxes()
    // The bar is full at 100 points: 45 points give 0.45, and no record gives 0.
    this.bar.progress = (training.getActivity()?.pointPO.point ?? 0) / FULL
  }

  /**
   * Names and dots depend on the day, so this runs on a change of day and on each refresh. Group 1
   * sits in cell 0, and every group needs a cell with a dot, as the assertions don't check it.
   */
  private drawGroups(): void {
    this.groupTab.names = GROUPS.map(group => this.training.getTagName(this.day, group))
    for (const group of GROUPS)
      this.groupTab.getCell(group - 1)!.dot!.active = this.training.getTagState(this.day, group) === TrainingState.Ready
  }

  /**
   * Doesn't fill the list itself; that is left to fill, which listens for a change of selection on
   * the group tabs. The groups are renamed before the first one is selected.
   */
  private onDay(): void {
    this.drawGroups()
    this.groupTab.selectAnew(0)
  }

  private fill(index: number): void {
    // A negative index means no group is chosen; -1 would otherwise ask for group 0, which doesn't
    // exist in GROUPS.
    if (index < 0) return
    this.list.datas = this.training.getTagDetail(this.day, index + 1)
    this.playIn()
  }

  private playIn(): void {
    this.list.scrollTo(0)
    this.list.appearCell(0.03)
  }

  protected boxState(index: number): number {
    return this.training.getScoreState(index)
  }

  /**
   * The box is found by its position among the template rows, and award is passed on under the
   * name reward. Past the last row the result is undefined.
   */
  protected boxRow(index: number) {
    const row = Game.tpl.getInfo(TplType.sevenDayMissionAward)[index]
    return row && { id: row.id, reward: row.award }
  }

  protected claimBox(tid: number): void {
    Game.msg.sendSrv(MsgSrvActivity.ActivityTrainScoreGetReq, { funcId: FuncId.TrainWelfare, tid })
  }
}
