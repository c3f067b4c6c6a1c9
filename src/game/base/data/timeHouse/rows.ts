import type { TplType } from '#game/base/tpl/TplType'
import type { ItemsCell } from '../rows/cells'

declare module '#game/base/tpl/rows' {
  interface TplRows {
    // What exile yields, by level, grade and star.
    [TplType.ExileLv]: { id: number; ret: ItemsCell }
    [TplType.ExileGrade]: { id: number; ret: ItemsCell }
    /** `bottle`: how many essences of the hero's camp. */
    [TplType.ExileStar]: { id: number; ret: ItemsCell; bottle: number }
    /** The price of a roll-back, by star. */
    [TplType.BackConsume]: { id: number; consume: ItemsCell }
    /** What comes back of others than the hero's own copies. */
    [TplType.BackOff]: { id: number; star: number; camp: number; costHero: ItemsCell }
    [TplType.BackReStar]: { id: number; restone: ItemsCell; rebottle: number }
    [TplType.BackReGold]: { id: number; ret: ItemsCell }
    [TplType.BackReGrade]: { id: number; ret: ItemsCell }
    /** What the tabs' hosts say: language ids joined by "#". */
    [TplType.TimeHouseText]: { id: number; timeText: string }
  }
}
