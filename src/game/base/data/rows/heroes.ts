import type { TplType } from '#game/base/tpl/TplType'
import type { AttrsCell, ItemsCell, TextCell } from './cells'
import type { ItemRow } from './items'

/** One star of one character. */
export interface HeroRow extends ItemRow {
  name1?: TextCell | null
  /** The character. */
  protoId: number
  star: number
  camp: number
  job: number
  damage?: number | null
  pinji?: number | null
  type?: TextCell | null
  baseAttr: AttrsCell
  /** Added for each level above the first. */
  growAttr: AttrsCell
  /** Skill ids joined by "#"; the first is the normal attack. */
  skill: string | number | null
  /** The skill family that worn spices wake. */
  xlSkill?: number | null
  maxGrade: number
  maxLevel: number
  prevId?: number | null
  nextId?: number | null
  awaken?: number | null
  costItem?: ItemsCell
  costItem1?: ItemsCell
  costHero?: ItemsCell
  costHero1?: ItemsCell
  tx?: TextCell | null
  portrait?: TextCell | null
  lihui?: TextCell | null
  model?: TextCell | null
  modelConfig?: TextCell | null
  voice?: TextCell | null
  bbd?: TextCell | null
  bbx?: TextCell | null
  room?: number | null
}

/** The rows of one character, in table order, are its grades 0, 1, 2 … */
export interface HeroGradeRow {
  id: number
  protoId: number
  grade?: number | null
  attr: AttrsCell
  /** How many skills of the hero's list are open. */
  skillNum: number
  maxLevel: number
  costM0: number
  /** Count of the grade-up material. */
  costItem: number
}

type TalentCost<Slot extends number> = {
  [K in `costItem${Slot}` | `costSelf${Slot}` | `costHero${Slot}` | `backDot${Slot}`]?: ItemsCell
}

export type TalentGridUnlockRow = { id: number } & TalentCost<1 | 2 | 3 | 4>

declare module '#game/base/tpl/rows' {
  interface TplRows {
    [TplType.Hero]: HeroRow
    [TplType.HeroGrade]: HeroGradeRow
    [TplType.HeroLevel]: { id: number; m0: number; heroExp: number }
    [TplType.TalentGridOpen]: { id: number; needStar: number }
    [TplType.TalentGridUnlock]: TalentGridUnlockRow
  }
}
