import type { TplType } from '#game/base/tpl/TplType'
import type { AttrsCell, ItemsCell, TextCell } from '../rows/cells'

export interface HallowRow {
  id: number
  name: TextCell
  icon: string
  /** What it is good for, and what it does besides. */
  typeDesc: TextCell
  typeDesc1: TextCell
  /** The folder of its skeletons. */
  model: string
  /** Another skeleton for the leader's road. */
  sModel?: string | null
  subTitle: TextCell
  desc: TextCell
}

/** One grade of a hallow. */
export interface HallowUpgradeRow {
  id: number
  type: number
  grade: number
  /** The progress that the grade takes, and what one refining adds to it. */
  total: number
  per: number
  /** Gained by each refining. */
  upAttr?: AttrsCell
  /** Of each refining. */
  cost?: ItemsCell
}

/** One layer of a hallow, and the skills that can be chosen in it. */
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
  /** Of each skill. */
  cost?: ItemsCell
  upAttr?: AttrsCell
}

declare module '#game/base/tpl/rows' {
  interface TplRows {
    [TplType.Hallow]: HallowRow
    [TplType.HallowUpgrade]: HallowUpgradeRow
    [TplType.HallowSkill]: HallowSkillRow
  }
}
