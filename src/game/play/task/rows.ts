/*
 * Adds the task tables to `TplRows`, which gives each `TplType` key the shape of its rows.
 */
import type { ItemsCell } from '#game/base/data/rows/cells'
import type { TplType } from '#game/base/tpl/TplType'

declare module '#game/base/tpl/rows' {
  interface TplRows {
    [TplType.TaskDaily]: { id: number; sort?: number | null }
    [TplType.TaskWeek]: { id: number; sort?: number | null }
    /**
     * `sort` is the place within `group`, so it is required here.
     */
    [TplType.TaskChengjiu]: { id: number; group: number; sort: number }
    [TplType.TaskDailyBox]: { id: number; active: number; prize: ItemsCell }
    [TplType.TaskWeekBox]: { id: number; active: number; prize: ItemsCell }
  }
}
