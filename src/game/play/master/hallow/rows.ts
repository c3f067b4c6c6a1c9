import type { AttrsCell, ItemsCell, TextCell } from '#game/base/data/rows/items'
import type { TplType } from '#game/base/tpl/TplType'

/** One layer of a hallow's grade, and the skills that can be chosen in it. */
export interface HallowSkillRow {
  id: number
  /** The hallow. */
  type: number
  /** The layer. */
  hGrade: number
  hGradeName?: TextCell | null
  /** The leader's grade that opens it. */
  mGrade: number
  isActive?: number | null
  skill1?: number | null
  skill2?: number | null
  skill3?: number | null
  cost?: ItemsCell
  upAttr?: AttrsCell
}

declare module '#game/base/tpl/rows' {
  interface TplRows {
    [TplType.HallowSkill]: HallowSkillRow
  }
}
