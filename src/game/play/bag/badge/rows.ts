import type { ItemsCell } from '#game/base/data/rows/items'
import type { TplType } from '#game/base/tpl/TplType'

declare module '#game/base/tpl/rows' {
  interface TplRows {
    [TplType.BadgeSkill]: { id: number; skillid: number; group: number }
    /** For skills of two tiers ("1#3", the lower first): the price of a recast, and the groups of lucky ones. */
    [TplType.BadgeSkillSpecial]: { id: number; com: string; cost: ItemsCell; group2: string | number }
    [TplType.BadgeLevelProp]: { id: number; exp: number }
  }
}
