/*
 * Shows the monthly sign-in: the list of days, the time left, and the boxes for the number of days
 * signed. `draw` does all of it from the store, on opening and whenever the server sends the
 * record. `BoxPage` handles the boxes, and the three methods at the end tell it their state, their
 * row and how to claim one.
 */
import type { Node, RichText } from '#engine'
import type { SignDay } from '#game/base/data/activity/ActCMonthSignData'
import { MsgSrvActivity } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { TplType } from '#game/base/tpl/TplType'
import type { LabelCountDown } from '#game/base/ui/comp/LabelCountDown'
import type { List } from '#game/base/ui/comp/List'
import type { ProgressBar } from '#game/base/ui/comp/ProgressBar'
import type { ClickActions } from '#game/base/ui/UIView'
import { FuncId } from '#game/base/util/def/FuncId'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import { BoxPage } from '../BoxPage'
import { countDown } from '../timeLeft'

const RULES = 1200006
/**
 * The total of 30 is part of the text and isn't read from the table; 7 signed days read 7/30.
 */
const COUNT = '<outline color=#2d2d2d width=3>已签到：<color=#3DDB00>{s0}/30次</color></outline>'

/** A reward for each day that the player comes, and boxes for many days. */
export class ActCMonthSignView extends BoxPage {
  list!: List<SignDay>
  labTime!: LabelCountDown
  btnTip!: Node
  rtCount!: RichText
  progress!: ProgressBar

  private get sign() {
    return Game.data.activity.monthSign
  }

  override getHandlers(): MsgHandlers {
    return { [MsgSrvActivity.ActivityMonthSignBaseRec]: () => this.draw() }
  }

  override getActions(): ClickActions {
    return [[this.btnTip, event => Game.play.notice.showTip({ text: RULES, event })]]
  }

  /**
   * The list needs its data before it can scroll and let its cells appear, so `draw` comes first.
   * A later message only draws and leaves the scroll position to the list.
   */
  override onOpen(): void {
    this.draw()
    this.list.scrollTo(0)
    this.list.appearCell(0.05, 5)
    this.hideTip()
  }

  private draw(): void {
    const record = this.sign.getActivity()
    // Without a record the page stays as it was, and no countdown is started.
    if (!record) return
    this.list.datas = this.sign.getItems()
    const left = record.base.endTime - Game.data.server.nowTime
    // Set again at each drawing, so a changed end time takes effect while the page is open.
    countDown(this.labTime, left, () => Game.play.activityCircle.close(), '活动已结束，点击确认返回大厅')
    this.drawBoxes()
    this.progress.progress = this.sign.getProgress()
    this.rtCount.string = LangTool.getStr(COUNT, [record.signTimes])
  }

  protected boxState(index: number): number {
    // The store is asked for a box's state only while there is an activity; otherwise 0 is given.
    return this.sign.getActivity() ? this.sign.getScoreState(index) : 0
  }

  protected boxRow(index: number) {
    // Boxes count from 0 and rows from 1, so box 0 reads row 1.
    return Game.tpl.getInfo(TplType.monthSignTotal, index + 1)
  }

  protected claimBox(tid: number): void {
    Game.msg.sendSrv(MsgSrvActivity.ActivityMonthSignAggregateReq, { funcId: FuncId.MonthSign, tid })
  }
}
