import type { TplType } from '#game/base/tpl/TplType'

declare module '#game/base/tpl/rows' {
  interface TplRows {
    /** By the grade to be reached. */
    [TplType.EquipGradeCondition]: {
      id: number
      needLevel: number
      /** Somebody must wear the piece. */
      needHero?: number | null
      /** The wearer's camp must be that of the mark. */
      needCamp?: number | null
    }
    [TplType.EquipLevelProp]: { id: number; exp: number }
  }
}
