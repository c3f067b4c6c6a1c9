import type { ItemsCell } from '#game/base/data/rows/items'
import type { TplType } from '#game/base/tpl/TplType'

declare module '#game/base/tpl/rows' {
  interface TplRows {
    /** An exchange of an event's materials; `count` is how often it can be made. */
    [TplType.timeLimitExchange]: { id: number; cost: ItemsCell; reward: ItemsCell; count: number }
  }
}
