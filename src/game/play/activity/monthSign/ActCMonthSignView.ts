import { type Node, type RichText, type TouchEvent, TouchType } from '#engine'
import type { SignDay } from '#game/base/data/activity/ActCMonthSignData'
import { MsgSrvActivity } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { TplType } from '#game/base/tpl/TplType'
import type { BoxPrize } from '#game/base/ui/comp/BoxPrize'
import type { FullList } from '#game/base/ui/comp/FullList'
import type { LabelCountDown } from '#game/base/ui/comp/LabelCountDown'
import type { List } from '#game/base/ui/comp/List'
import type { ProgressBar } from '#game/base/ui/comp/ProgressBar'
import { TabPanelView } from '#game/base/ui/comp/TabPanel'
import type { ClickActions } from '#game/base/ui/UIView'
import { FuncId } from '#game/base/util/def/FuncId'
import type { CellItem } from '#game/base/util/grid/ItemGridCell'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import { countDown } from '../timeLeft'

const RULES = 1200006
const COUNT = '<outline color=#2d2d2d width=3>已签到：<color=#3DDB00>{s0}/30次</color></outline>'

/** A reward for each day that the player comes, and boxes for many days. */
export class ActCMonthSignView extends TabPanelView {
  list!: List<SignDay>
  labTime!: LabelCountDown
  btnTip!: Node
  rtCount!: RichText
  progress!: ProgressBar
  boxes!: BoxPrize[]
  prizeTip!: Node
  prizes!: FullList<CellItem | null>

  private get sign() {
    return Game.data.activity.monthSign
  }

  override getHandlers(): MsgHandlers {
    return { [MsgSrvActivity.ActivityMonthSignBaseRec]: () => this.draw() }
  }

  override getActions(): ClickActions {
    return [[this.btnTip, event => Game.play.notice.showTip({ text: RULES, event })]]
  }

  override onInit(): void {
    this.node.on(TouchType.End, this.hideTip, this)
    for (const [index, { node }] of this.boxes.entries())
      node.on(TouchType.End, (event: TouchEvent) => {
        // Any other touch puts the list of rewards away.
        event.stopPropagation()
        this.touchBox(index)
      })
  }

  override onOpen(): void {
    this.draw()
    this.list.scrollTo(0)
    this.list.appearCell(0.05, 5)
    this.hideTip()
  }

  private draw(): void {
    const record = this.sign.getActivity()
    if (!record) return
    this.list.datas = this.sign.getItems()
    const left = record.base.endTime - Game.data.server.nowTime
    countDown(this.labTime, left, () => Game.play.activityCircle.close(), '活动已结束，点击确认返回大厅')
    for (const [index, box] of this.boxes.entries()) box.state = this.sign.getScoreState(index)
    this.progress.progress = this.sign.getProgress()
    this.rtCount.string = LangTool.getStr(COUNT, [record.signTimes])
  }

  private touchBox(index: number): void {
    const row = Game.tpl.getInfo(TplType.monthSignTotal, index + 1)
    if (!row) return
    for (const [i, box] of this.boxes.entries()) box.selected = i === index
    this.prizes.datas = ItemTool.splitStr2Arr(row.reward)
    this.prizeTip.active = true
    if (this.sign.getActivity() && this.sign.getScoreState(index) === 1)
      Game.msg.sendSrv(MsgSrvActivity.ActivityMonthSignAggregateReq, { funcId: FuncId.MonthSign, tid: row.id })
  }

  private hideTip(): void {
    this.prizeTip.active = false
    for (const box of this.boxes) box.selected = false
  }
}
