/*
 * Shows one achievement with all its rewards and either its progress or a claim button. The done
 * flag decides between the two, and it also gives the rewards their claimable look. The button
 * hands the function id and task id of the current entry to the task data.
 */
import { type Label, type Node, TouchType } from '#engine'
import type { FullList } from '#game/base/ui/comp/FullList'
import { ListCell } from '#game/base/ui/comp/ListCell'
import type { ProgressBar } from '#game/base/ui/comp/ProgressBar'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import type { PropRwdEffectCell } from '../bag/prop/PropRwdEffectCell'
import type { ShownTask } from './taskEntries'

/** An achievement that the player is at. */
export class TaskChengJiuCell extends ListCell<ShownTask> {
  labName!: Label
  labDesc!: Label
  rewards!: FullList<PropRwdEffectCell['data']>
  /** Holds the bar and its label. */
  progress!: Node
  bar!: ProgressBar
  labProgress!: Label
  btnGet!: Node

  onLoad(): void {
    // Reads this.data on touch and not on load, so the claim is for the achievement now shown.
    this.btnGet.on(TouchType.End, () => Game.data.task.compelet(this.data.funcId, this.data.data.tid))
  }

  override updateData(): void {
    const { taskTpl, data } = this.data
    const { value, done } = data
    this.labName.string = LangTool.getStr(taskTpl.name)
    this.labDesc.string = LangTool.getStr(taskTpl.desc)
    this.rewards.datas = ItemTool.splitStr2Arr(taskTpl.prize).map(item => ({ data: item, canRwd: done }))
    this.btnGet.active = done
    this.progress.active = !done
    // An achievement that only counts as a whole reads 0/1. It needs no other value, since the
    // progress node is hidden as soon as it is done. Others show their count: 30 of 50 fills the
    // bar to 0.6.
    const [have, target] = taskTpl.onlyComplete ? [0, 1] : [value, taskTpl.target]
    this.bar.progress = Math.min(1, have / target)
    this.labProgress.string = `${have}/${target}`
  }

  override doAppear(): void {
    this.doAppearHeng()
  }

  override appear(delay: number): void {
    this.appearHeng(delay)
  }
}
