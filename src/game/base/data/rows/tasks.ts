/*
 * Types a task row and registers it under its table key, so that lookups of that table are typed.
 */
import type { TplType } from '#game/base/tpl/TplType'
import type { ItemsCell, TextCell } from './cells'

export interface TaskRow {
  id: number
  name: TextCell
  desc: TextCell
  target: number
  prize: ItemsCell
  actionId?: number | null
  onlyComplete?: number | null
}

declare module '#game/base/tpl/rows' {
  interface TplRows {
    [TplType.Task]: TaskRow
  }
}
