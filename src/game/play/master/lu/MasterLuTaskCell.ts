/*
 * Draws one task of the road and lets the player go to it or claim its prize. An entry joins the
 * templates with the live record, which is there just for the leader's present stage; `got` and
 * `lock` stand in for it on other stages. Each update derives one of four states from these:
 * locked, under way, ready to claim or claimed.
 */
import { type Label, type Node, TouchType } from '#engine'
import type { TaskRow } from '#game/base/data/rows/tasks'
import type { TplRow } from '#game/base/tpl/rows'
import type { TplType } from '#game/base/tpl/TplType'
import { riseIn } from '#game/base/ui/comp/entrance'
import { ListCell } from '#game/base/ui/comp/ListCell'
import type { ProgressBar } from '#game/base/ui/comp/ProgressBar'
import { GridTool } from '#game/base/util/grid/GridTool'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import { GameAction } from '../../common/GameAction'
import type { RoadTask } from './MasterLuMan'

export interface RoadTaskEntry {
  tpl: TplRow<typeof TplType.MasterLu>
  taskTpl: TaskRow
  /** Of the stage at which the leader is. */
  data?: RoadTask
  /** Of a stage that was passed. */
  got: boolean
  /** Of a stage to come. */
  lock: boolean
}

export class MasterLuTaskCell extends ListCell<RoadTaskEntry> {
  labName!: Label
  labDesc!: Label
  progress!: ProgressBar
  labProgress!: Label
  /** Receives the prize's icon. */
  ctn!: Node
  btnGo!: Node
  btnGet!: Node
  gotNode!: Node
  lockNode!: Node

  onLoad(): void {
    this.btnGo.on(TouchType.End, () => GameAction.do(this.data.taskTpl.actionId))
    this.btnGet.on(TouchType.End, () => {
      // The record names the task's group as well as its id, and both are needed to claim. Without
      // a record the touch does nothing.
      const { data } = this.data
      if (data) Game.data.task.compelet(data.funcId, data.tid)
    })
  }

  override appear(delay: number): void {
    riseIn(this, delay)
  }

  override updateData(): void {
    const { taskTpl, data, got, lock } = this.data
    const { target, name, desc, prize } = taskTpl
    // Tasks of a passed stage count as claimed, though they have no record.
    const claimed = got || !!data?.rewardGot
    const done = !claimed && !lock && !!data?.done
    // With a target of 10, a locked task shows 0/10 and a passed one 10/10. At the present stage
    // the record's value counts, so 4 gives 4/10 and fills the bar to 0.4.
    const value = lock ? 0 : got ? target : (data?.value ?? 0)
    this.labName.string = LangTool.getStr(name)
    this.labDesc.string = LangTool.getStr(desc)
    this.labProgress.string = `${value}/${target}`
    this.progress.progress = value / target
    this.lockNode.active = lock
    this.gotNode.active = claimed
    this.btnGet.active = done
    this.btnGo.active = !claimed && !lock && !done
    this.ctn.active = !claimed && !lock
    // Just the first item of the prize gets an icon, and none is built while its container is
    // hidden.
    const [first] = ItemTool.splitStr2Arr(prize)
    if (first && this.ctn.active) GridTool.addItemGrid(first, this.ctn)
  }
}
