import type { TplType } from '#game/base/tpl/TplType'
import type { AttrsCell, ItemsCell } from '../rows/cells'

declare module '#game/base/tpl/rows' {
  interface TplRows {
    [TplType.EquipLevel]: { id: number; attr: AttrsCell; exp?: number | null; costRate?: number | null }
    [TplType.EquipLevelProp]: { id: number; exp: number }
    [TplType.EquipGrade]: { id: number; attr: AttrsCell; heroAttr?: AttrsCell; cost?: ItemsCell }
    [TplType.EquipGradeHeroAttr]: { id: number; attr: AttrsCell }
    /** By the grade to be reached. */
    [TplType.EquipGradeCondition]: {
      id: number
      needLevel: number
      /** Somebody must wear the piece. */
      needHero?: number | null
      /** The wearer's camp must be that of the mark. */
      needCamp?: number | null
    }
    [TplType.EquipSuit]: { id: number; suitType: number; num: number; attr: AttrsCell }
  }
}
