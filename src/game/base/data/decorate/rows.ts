/*
 * Gives decoration tables a shared row shape and merges it into `TplRows` under their TplType
 * keys, so that a lookup by table is typed by its row; titles add a line colour, avatars a model.
 */
import type { TplType } from '#game/base/tpl/TplType'
import type { ItemsCell, TextCell } from '../rows/cells'

/** What unlocks a decoration: `needType` is a member of ActiveType. */
export interface DecorationRow {
  id: number
  icon: TextCell
  name: TextCell
  needType?: number | null
  needValue?: number | null
  sort?: number | null
  desc?: TextCell | null
  actionId?: number | null
  attr?: string | null
}

declare module '#game/base/tpl/rows' {
  interface TplRows {
    [TplType.Head]: DecorationRow
    [TplType.Frame]: DecorationRow
    [TplType.Title]: DecorationRow & { lineColor: string }
    [TplType.Avatar]: DecorationRow & { model: string }
    [TplType.DecorateActiveItem]: { id: number; type: number; itemId: number; returnRwd?: ItemsCell }
  }
}
