import type { TplType } from '#game/base/tpl/TplType'
import type { AttrsCell, ItemsCell, TextCell } from '../rows/cells'

/** One leader level. */
export interface MasterUpGradeRow {
  id: number
  upAttr?: AttrsCell
  /** To the next level; negative at the last. */
  exp: number
  upRwd?: ItemsCell
}

export interface MasterGradeRow {
  id: number
  name?: TextCell | null
  upAttr?: AttrsCell
  /** The highest level while at this grade. */
  nextLV: number
  needLv?: number | null
  cost?: ItemsCell
  reward?: ItemsCell
}

/** A look of the leader. */
export interface SkinRow {
  id: number
  name: TextCell
  gender: number
  default?: number | null
  model: string
  modelPos?: string | null
  shadePos?: string | null
  attr?: string | null
  bbd?: string | null
  bbx?: string | null
}

declare module '#game/base/tpl/rows' {
  interface TplRows {
    [TplType.MasterUpGrade]: MasterUpGradeRow
    [TplType.MasterGrade]: MasterGradeRow
    [TplType.skin]: SkinRow
  }
}
