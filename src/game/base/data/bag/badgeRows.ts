import type { TplType } from '#game/base/tpl/TplType'
import type { AttrsCell, ItemsCell } from '../rows/cells'

/** So many badges of a template become one of another. */
export interface BadgeForgingRow {
  id: number
  otherid: number
  number: number
  /** Percent. */
  success: number
  cost: ItemsCell
  targetid: number
}

declare module '#game/base/tpl/rows' {
  interface TplRows {
    [TplType.BadgeAtt]: {
      id: number
      /** One pair. */
      attr: AttrsCell
      score?: number | null
      protoId?: number | null
      group?: number | null
    }
    [TplType.BadgeSkill]: { id: number; skillid: number; group: number }
    [TplType.BadgeSkillScore]: { id: number; score: number; level?: number | null; rare?: number | null }
    /** For skills of two tiers ("1#3", the lower first): the price of a recast, and the groups of lucky ones. */
    [TplType.BadgeSkillSpecial]: { id: number; com: string; cost: ItemsCell; group2: string | number }
    [TplType.BadgeLevelProp]: { id: number; exp: number }
    [TplType.BadgeForging]: BadgeForgingRow
    [TplType.BadgeOpen]: { id: number; level: number; star: number }
  }
}
