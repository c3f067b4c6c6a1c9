/*
 * Shows the hero-call steps as pages, with a strip of signs that leads to them. Task messages and
 * opening both run `refresh`, which reads the steps from the store, cuts the pages off behind the
 * next one and draws the signs; a frame later `toFocus` turns to the current step. Steps count
 * from 1 and pages from 0, so `first`, `focus` and the page index are converted wherever they
 * meet.
 */
import { type Node, TouchType } from '#engine'
import type { MissionEntry } from '#game/base/data/activity/ACTTaskData'
import type { MsgHandlers } from '#game/base/msg/message'
import type { LabelCountDown } from '#game/base/ui/comp/LabelCountDown'
import type { PageViewCtrl } from '#game/base/ui/comp/PageViewCtrl'
import { TabPanelView } from '#game/base/ui/comp/TabPanel'
import type { ClickActions } from '#game/base/ui/UIView'
import { FuncId } from '#game/base/util/def/FuncId'
import { TimerTool } from '#game/base/util/TimerTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import { onTasks } from '#game/play/task/onTasks'
import { countDown } from '../timeLeft'
import type { ACTHcSign } from './ACTHcSign'

const RULES = 750145
const FIRST_CLAIM = 700346

/** Rewards for the heroes that somebody calls in the first days, one step after the other. */
export class ACTHcPanel extends TabPanelView {
  pages!: PageViewCtrl<MissionEntry>
  signs!: ACTHcSign[]
  labTime!: LabelCountDown
  btnTip!: Node
  /** The step that the player is at. */
  private focus = 0
  /**
   * Level of the last step, after which the strip draws no way onward.
   */
  private count = 0
  /** The step of the first sign. */
  private first = 1

  override getHandlers(): MsgHandlers {
    return onTasks(
      funcId => funcId === FuncId.CallWelfare,
      () => this.refresh(),
    )
  }

  override getActions(): ClickActions {
    return [[this.btnTip, event => Game.play.notice.showTip({ text: RULES, event })]]
  }

  override onInit(): void {
    this.pages.cbOnChangeSelect = () => this.light()
    this.pages.cbOnChangeSelectFail = index => this.tellWhy(index)
    for (const [index, { node }] of this.signs.entries())
      node.on(TouchType.End, () => {
        // With `first` 6, the third sign (index 2) selects page 7, which is step 8.
        this.pages.selectIndex = this.first + index - 1
      })
  }

  override onOpen(): void {
    this.refresh()
    const end = Game.data.activity.norTask.getTaskActivity(FuncId.CallWelfare)?.base.endTime ?? 0
    countDown(
      this.labTime,
      end - Game.data.server.nowTime,
      () => Game.play.activity.close(),
      '活动已结束，点击确认返回大厅',
    )
  }

  override onDestroy(): void {
    super.onDestroy()
    // `refresh` may have left a call waiting for the next frame; without this it would run on a
    // destroyed panel.
    TimerTool.clear(this, this.toFocus)
  }

  private refresh(): void {
    const { herocall } = Game.data.activity
    const [count, missions] = herocall.getMission()
    const [focus] = herocall.getFocusMission()
    this.count = count
    this.focus = focus
    // The next step can be looked at, those behind it can't.
    this.pages.datas = Object.values(missions).slice(0, focus + 1)
    // The strip shows blocks of five steps: focus 5 gives 1, focus 6 gives 6. The `Math.max` keeps
    // a focus of 0 in the first block.
    this.first = 5 * Math.floor((Math.max(1, focus) - 1) / 5) + 1
    for (const [index, sign] of this.signs.entries()) {
      const mission = missions[this.first + index]
      sign.node.active = !!mission
      if (mission) sign.show(mission, mission.data.level === count)
    }
    // New pages have their places then.
    TimerTool.frameOnce(1, this, this.toFocus)
  }

  private toFocus(): void {
    if (this.focus > 0) this.pages.selectIndex = this.focus - 1
    // Called here as well, because `first` may have moved while the selected page stayed the same.
    this.light()
  }

  private light(): void {
    for (const [index, { light }] of this.signs.entries())
      light.active = this.first + index - 1 === this.pages.selectIndex
  }

  /**
   * Runs when a page can't be selected and names the step the player is at. An index of 0 or
   * below, or past the last step, gets no toast.
   */
  private tellWhy(index: number): void {
    if (index > 0 && index < this.count)
      Game.play.notice.showToast({ text: LangTool.getStr(FIRST_CLAIM, [this.focus]) })
  }
}
