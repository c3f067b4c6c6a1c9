import type { TplType } from '#game/base/tpl/TplType'
import type { AttrsCell, ItemsCell, TextCell } from '../rows/cells'

export interface FamilyCrestRow {
  id: number
  /** The camp. */
  type: number
  lv: number
  upAtt?: AttrsCell
  noteTo?: number | null
  ntMax?: number | null
  cost: ItemsCell
  /** Set on steps that are passed at once and take heroes too. */
  logo?: TextCell | null
}

declare module '#game/base/tpl/rows' {
  interface TplRows {
    [TplType.FamilyCrestUpLv]: FamilyCrestRow
    /** From leader level `num` on crests may rise up to `lv`. */
    [TplType.FamilyCrestLimit]: { id: number; num: number; lv: number }
    /** By camp. */
    [TplType.FamilyCrestBasis]: { id: number; name: TextCell }
  }
}
