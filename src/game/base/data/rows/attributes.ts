import type { TplType } from '#game/base/tpl/TplType'
import type { TextCell } from './cells'

export interface AttrRow {
  id: number
  name: TextCell
  /** The value is in 1/10000. */
  percent?: number | null
  /** Combat power of one unit. */
  cp?: number | null
  /** The type that this one raises, in 1/10000. */
  additionTarget?: number | null
  special?: number | null
  sort?: number | null
}

declare module '#game/base/tpl/rows' {
  interface TplRows {
    [TplType.Attr]: AttrRow
    [TplType.AttrSpDesc]: { id: number; desc: TextCell }
  }
}
