/*
 * Lists the next unclaimed achievement of each group and sums up the progress over all of them.
 * openSteps picks the rows from the table, taskEntries joins them with the task data, and
 * refresh() sorts and shows the result. Opening, a task initialisation while visible, and changes
 * to achievements each trigger a refresh.
 */
import type { Label } from '#engine'
import { MsgCliTask } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { TplType } from '#game/base/tpl/TplType'
import type { List } from '#game/base/ui/comp/List'
import type { ProgressBar } from '#game/base/ui/comp/ProgressBar'
import { TabPanelView } from '#game/base/ui/comp/TabPanel'
import { FuncId } from '#game/base/util/def/FuncId'
import { Game } from '#game/Game'
import { type ShownTask, taskEntries } from './taskEntries'

/** The step of each ladder of achievements that isn't claimed yet. */
function openSteps() {
  const steps = new Map<number, { id: number; group: number; sort: number }>()
  for (const row of Game.tpl.getInfo(TplType.TaskChengjiu)) {
    // Groups below 1 take no part in the ladders, and completed steps are passed over so that the
    // next one moves up.
    if (row.group < 1 || Game.data.task.isCompleted(FuncId.TaskChengjiu, row.id)) continue
    const lowest = steps.get(row.group)
    // Keeps the lowest sort per group regardless of table order: with steps 1, 2 and 3 and step 1
    // completed, step 2 remains.
    if (!lowest || row.sort < lowest.sort) steps.set(row.group, row)
  }
  return [...steps.values()].sort((a, b) => a.group - b.group)
}

/** Achievements: how far the player is with all of them, and the next ones. */
export class TaskChengJiuView extends TabPanelView {
  labPercent!: Label
  bar!: ProgressBar
  list!: List<ShownTask>

  override getHandlers(): MsgHandlers {
    return {
      [MsgCliTask.TaskInit]: () => {
        if (this.node.activeInHierarchy) this.refresh()
      },
      [MsgCliTask.TaskChange]: ({ funcId }) => {
        // The message is sent for other kinds of tasks too, which don't affect this list.
        if (funcId === FuncId.TaskChengjiu) this.refresh()
      },
    }
  }

  override onOpen(): void {
    this.refresh()
    this.list.scrollTo(0)
    this.list.appearCell(0.03)
  }

  private refresh(): void {
    // The offset puts everything done, and so ready to claim, ahead of the rest. It works as long
    // as sort values stay below a million: done with sort 500 gives 500, not done with sort 3
    // gives 1000003.
    const byState = ({ data, tpl }: ShownTask) => (data.done ? 0 : 1e6) + (tpl.sort ?? 0)
    this.list.datas = taskEntries(FuncId.TaskChengjiu, openSteps()).sort((a, b) => byState(a) - byState(b))
    const { doneList, ingList } = Game.data.task.getTaskDataByFuncId(FuncId.TaskChengjiu)
    const all = doneList.length + ingList.length
    const claimed = doneList.filter(({ rewardGot }) => rewardGot).length
    // With no achievements at all the guard yields 0 and the text 0.00%, where the division would
    // give NaN.
    this.labPercent.string = `${((all && claimed / all) * 100).toFixed(2)}%`
    this.bar.progress = all && doneList.length / all
  }
}
