/*
 * Shows one task with its reward, progress and a single way to act on it. updateData draws
 * everything from the entry it is given, and the two buttons read the current entry when touched:
 * one starts the task's action, the other asks the task data to claim the reward.
 */
import { type Label, type Node, TouchType } from '#engine'
import { ListCell } from '#game/base/ui/comp/ListCell'
import type { ProgressBar } from '#game/base/ui/comp/ProgressBar'
import { GridTool } from '#game/base/util/grid/GridTool'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import { GameAction } from '../common/GameAction'
import type { ShownTask } from './taskEntries'

/** A task of the day or of the week: what it asks for, what it gives, and the way there. */
export class TaskCell extends ListCell<ShownTask> {
  /** Receives the reward's icon. */
  ctn!: Node
  labDesc!: Label
  bar!: ProgressBar
  labProgress!: Label
  btnGo!: Node
  btnGet!: Node
  got!: Node

  onLoad(): void {
    this.btnGo.on(TouchType.End, () => GameAction.do(this.data.taskTpl.actionId))
    this.btnGet.on(TouchType.End, () => Game.data.task.compelet(this.data.funcId, this.data.data.tid))
  }

  override updateData(): void {
    const { taskTpl, data } = this.data
    const { value, done, rewardGot } = data
    // Only the first prize is shown, as there is room for one icon.
    const [prize] = ItemTool.splitStr2Arr(taskTpl.prize)
    // The effect marks a reward that waits to be claimed. A task without a prize has its grid
    // removed, or the icon of an earlier task could remain.
    if (prize) GridTool.addItemGrid(prize, this.ctn).showRwdEffect = done && !rewardGot
    else GridTool.removeGrid(this.ctn)
    this.labDesc.string = LangTool.getStr(taskTpl.desc)
    // Only the bar is capped: 7 of 5 fills it completely, while the label reads 7/5.
    this.bar.progress = Math.min(1, value / taskTpl.target)
    this.labProgress.string = `${value}/${taskTpl.target}`
    this.got.active = rewardGot
    // Exactly one of the three shows: the claimed mark, the claim button, or the go button while
    // the task isn't done.
    this.btnGet.active = done && !rewardGot
    this.btnGo.active = !done && !rewardGot
  }

  override doAppear(): void {
    this.doAppearHeng()
  }

  override appear(delay: number): void {
    this.appearHeng(delay)
  }
}
