import type { ItemsCell, TextCell } from '#game/base/data/rows/items'
import type { TplType } from '#game/base/tpl/TplType'

/** One stage of the pack that opens again as the leader rises. */
export interface SerialStageRow {
  id: number
  giftId: number
  /** The leader's level at which it opens. */
  value: number
  desc: TextCell
  items: ItemsCell
}

declare module '#game/base/tpl/rows' {
  interface TplRows {
    [TplType.PropLianKaiLiBao]: SerialStageRow
  }
}
