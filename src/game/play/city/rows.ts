import type { TextCell } from '#game/base/data/rows/cells'
import type { TplType } from '#game/base/tpl/TplType'

export interface BillboardRow {
  id: number
  openLv?: number | null
  /** 1 always, 2 between two dates, 3 between two days of the server's life. */
  openType: number
  startTime?: TextCell | null
  endTime?: TextCell | null
  title?: TextCell | null
  desc?: string | null
  color?: string | null
  pic: string
  actionId: number
}

declare module '#game/base/tpl/rows' {
  interface TplRows {
    [TplType.Billboard]: BillboardRow
  }
}
