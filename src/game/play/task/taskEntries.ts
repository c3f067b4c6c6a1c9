import type { TaskRow } from '#game/base/data/rows/tasks'
import type { TaskEntry, TaskItem } from '#game/base/data/task/TaskData'
import { TplType } from '#game/base/tpl/TplType'
import { Game } from '#game/Game'

/** A line of the task window. */
export interface ShownTask extends TaskEntry {
  funcId: number
  taskTpl: TaskRow
  data: TaskItem
}

/** Joins what the tables and the server know of tasks. One that no table describes isn't shown. */
export function taskEntries(funcId: number, rows: readonly TaskEntry['tpl'][]): ShownTask[] {
  return rows.flatMap(tpl => {
    const taskTpl = Game.tpl.getInfo(TplType.Task, tpl.id)
    if (!taskTpl) return []
    const data = Game.data.task.getTaskItem(funcId, tpl.id)
    // The server may not count it yet.
    return [{ funcId, tpl, taskTpl, data: data ?? { tid: tpl.id, value: 0, done: false, rewardGot: false } }]
  })
}
