/*
 * Shows the player's affairs level, the errands and the price of a new selection, and sends the
 * requests to refresh or collect. Starting an errand belongs to the cells of the list. Requests
 * change nothing here by themselves: the view draws again when RefreshAffairs or TalentInit comes
 * in. Levelling up goes through a window of its own.
 */
import type { Label, Node } from '#engine'
import { MsgCliGuild, MsgSrvGuild } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { TplType } from '#game/base/tpl/TplType'
import type { List } from '#game/base/ui/comp/List'
import type { ProgressBar } from '#game/base/ui/comp/ProgressBar'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import type { CostCell } from '#game/base/util/cell/CostCell'
import { Game } from '#game/Game'
import type { Affair } from './GuildAffairCell'
import { GuildAffairsLevelUpMan } from './GuildAffairsLevelUpMan'

/** A global parameter: another refresh. */
const PRICE = 10005

/** Small errands of the guild: those under way, and those on offer. */
export class GuildAffairsView extends UIView {
  labLevel!: Label
  progress!: ProgressBar
  labProgress!: Label
  btnLevelUp!: Node
  list!: List<Affair>
  labFree!: Label
  cost!: CostCell
  btnRefresh!: Node
  btnCollect!: Node
  btnClose!: Node

  override getHandlers(): MsgHandlers {
    const refresh = () => this.refresh()
    return { [MsgCliGuild.RefreshAffairs]: refresh, [MsgCliGuild.TalentInit]: refresh }
  }

  override getActions(): ClickActions {
    return [
      [this.btnLevelUp, () => GuildAffairsLevelUpMan.getIns().open()],
      [this.btnRefresh, () => Game.msg.sendSrv(MsgSrvGuild.AffairsTaskRefreshReq)],
      [this.btnCollect, () => Game.msg.sendSrv(MsgSrvGuild.AffairsTaskGetAllReq)],
      [this.btnClose, () => this.emitClose()],
    ]
  }

  override onOpen(): void {
    this.refresh()
    this.list.scrollTo(0)
    this.list.appearCell(0.03)
  }

  private refresh(): void {
    const { affairs } = Game.data.guild.myGuildData
    // Affairs may not have arrived when the window opens, and the fields then keep what they show.
    if (!affairs) return
    const { level, accumulate, taskIds, processTask, freeTime } = affairs
    // The fallback of 1 keeps the division below defined when the level has no row.
    const needed = Game.tpl.getInfo(TplType.GuildAffairsLevel, level)?.accumulate ?? 1
    // A level with no row after it is the last; its bar is full whatever has been gathered, and
    // the level-up button goes. Before that, 30 gathered of 120 gives 0.25.
    const last = !Game.tpl.getInfo(TplType.GuildAffairsLevel, level + 1)
    this.labLevel.string = `内政${level}级`
    this.progress.progress = last ? 1 : accumulate / needed
    this.labProgress.string = last ? '已满级' : `${accumulate}/${needed}`
    this.btnLevelUp.active = !last
    // Errands under way come first. The ids on offer are wrapped without a startTime, which is
    // what makes the cell show its start button.
    this.list.datas = [...processTask.list, ...taskIds.map(taskId => ({ taskId }))]
    this.labFree.string = `今日免费刷新：${freeTime}`
    this.labFree.node.active = freeTime > 0
    // The exact opposite of the line for free refreshes, so one of the two is seen: at 1 the free
    // count, at 0 the cost.
    this.cost.node.active = freeTime <= 0
    this.cost.data = String(Game.tpl.getGlobal(PRICE))
  }
}
