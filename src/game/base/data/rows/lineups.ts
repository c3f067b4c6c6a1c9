/*
 * Merges the row types of the line-up tables into TplRows, so that each TplType key has its row
 * shape.
 */
import type { TplType } from '#game/base/tpl/TplType'

/** The leader of a line-up, shown as it stands. */
export interface MasterSnapRow {
  /**
   * Can be missing, so check it before using it.
   */
  id?: number
}

declare module '#game/base/tpl/rows' {
  interface TplRows {
    [TplType.StaticInstance]: { id: number; positions: string; masterId?: number | null; positionId: number }
    [TplType.HeroInstance]: { id: number; heroId: number; level: number }
    [TplType.MasterSnap]: MasterSnapRow
    [TplType.DynamicHeroLevelStar]: { id: number; startLevel: number; endLevel: number; offset: number }
  }
}
