/*
 * Draws one day of the monthly sign-in and answers touches on it. The day's `state` drives both:
 * it picks the marks that `updateData` shows, and in `touched` it chooses between signing, the
 * extra sign, a hint, and the reward's own click. Nothing is changed here after a request; the
 * view draws anew when the server sends the record.
 */
import { type Label, type Node, TouchType } from '#engine'
import { type SignDay, SignState } from '#game/base/data/activity/ActCMonthSignData'
import { MsgSrvActivity } from '#game/base/msg/MsgDef'
import { riseIn } from '#game/base/ui/comp/entrance'
import { ListCell } from '#game/base/ui/comp/ListCell'
import { FuncId } from '#game/base/util/def/FuncId'
import { GridTool } from '#game/base/util/grid/GridTool'
import type { ItemGrid } from '#game/base/util/grid/ItemGrid'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { TimeTool } from '#game/base/util/tool/TimeTool'
import { Game } from '#game/Game'

/** In the column `special`. */
const SPECIAL = 2
const PAY_FIRST = 1200007

/** One day's reward. */
export class ActCMonthSignItemCell extends ListCell<SignDay> {
  /** Receives the reward's icon. */
  ctx!: Node
  ndBg1!: Node
  ndBg2!: Node
  ndAgain!: Node
  ndGotted!: Node
  ndNext!: Node
  labNext!: Label
  labDay!: Label
  dot!: Node
  private grid!: ItemGrid

  onLoad(): void {
    this.node.on(TouchType.End, this.touched, this)
  }

  override updateData(): void {
    const { tpl, state } = this.data
    const { Ready, Extra, Again, Claimed, Tomorrow } = SignState
    // Only the first item of the reward is shown, and the row must have at least one.
    this.grid = GridTool.addItemGrid(ItemTool.toDatas(tpl.reward)[0]!, this.ctx)
    this.grid.hideBg()
    // Touches have to reach the cell, which decides by state; `touched` hands them back to the
    // grid through `clickHandle` where there is nothing to send.
    this.grid.touchEnabled = false
    this.grid.showRwdEffect = this.dot.active = state === Ready || state === Extra
    this.ndBg1.active = tpl.special !== SPECIAL
    this.ndBg2.active = tpl.special === SPECIAL
    this.ndAgain.active = state === Again
    this.ndGotted.active = state === Claimed
    this.ndNext.active = state === Tomorrow
    // The time left today as of this update; the text doesn't run on by itself.
    this.labNext.string = TimeTool.getDistanceStr(TimeTool.getTodayTimeLeft())
    this.labDay.string = LangTool.getStr('第{s0}天', [tpl.day])
  }

  /**
   * An ordinary sign names its day, the extra one only the activity. Claimed days, tomorrow and
   * other states fall through to the grid.
   */
  private touched(): void {
    const { tpl, state } = this.data
    const funcId = FuncId.MonthSign
    if (state === SignState.Ready) Game.msg.sendSrv(MsgSrvActivity.ActivityMonthSignReq, { funcId, day: tpl.day })
    else if (state === SignState.Extra) Game.msg.sendSrv(MsgSrvActivity.ActivityMonthSignExtraReq, { funcId })
    else if (state === SignState.Again) Game.play.notice.showToast({ text: LangTool.getStr(PAY_FIRST) })
    else this.grid.clickHandle()
  }

  override appear(delay: number): void {
    riseIn(this, delay, -30)
  }
}
