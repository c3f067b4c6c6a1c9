/*
 * Shows one errand with its name, length and rewards, and either a start button or a countdown. An
 * Affair without startTime is on offer; with one it is under way, and the table's minutes tell
 * when it ends.
 */
import { type Label, type Node, TouchType } from '#engine'
import { MsgSrvGuild } from '#game/base/msg/MsgDef'
import { TplType } from '#game/base/tpl/TplType'
import { riseIn } from '#game/base/ui/comp/entrance'
import type { FullList } from '#game/base/ui/comp/FullList'
import type { LabelCountDown } from '#game/base/ui/comp/LabelCountDown'
import { ListCell } from '#game/base/ui/comp/ListCell'
import type { CellItem } from '#game/base/util/grid/ItemGridCell'
import { Handler } from '#game/base/util/Handler'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'

/** On offer, or under way since a time. */
export interface Affair {
  taskId: number
  /**
   * In milliseconds, as it is added to minutes times 60000; its absence marks an offer.
   */
  startTime?: number
}

export class GuildAffairCell extends ListCell<Affair> {
  labName!: Label
  labHours!: Label
  rewards!: FullList<CellItem | null>
  btnStart!: Node
  time!: LabelCountDown

  onLoad(): void {
    this.btnStart.on(TouchType.End, () =>
      Game.msg.sendSrv(MsgSrvGuild.AffairsTaskStartReq, { taskId: this.data.taskId }),
    )
  }

  override updateData(): void {
    const { taskId, startTime } = this.data
    const row = Game.tpl.getInfo(TplType.GuildAffairsTask, taskId)
    if (!row) return
    this.labName.string = LangTool.getStr(row.name)
    this.labHours.string = `需要${row.minutes / 60}小时`
    this.rewards.datas = ItemTool.splitStr2Arr(row.rwd as string)
    this.btnStart.active = startTime === undefined
    this.time.node.active = startTime !== undefined
    // Stopped before the early return, so that a cell which counted down for one errand does not
    // go on when it is given an offer.
    this.time.stop()
    if (startTime === undefined) return
    this.time.endCallback = new Handler(() => void (this.time.text = '已办妥'))
    // What is left is the end minus the server's time: 120 minutes begun 30 minutes ago leave
    // 7200000 - 1800000 = 5400000.
    this.time.updateLeftTime(null, startTime + row.minutes * 60000 - Game.data.server.nowTime)
  }

  override appear(delay: number): void {
    riseIn(this, delay)
  }
}
