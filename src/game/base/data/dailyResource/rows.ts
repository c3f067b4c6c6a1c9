import type { TplType } from '#game/base/tpl/TplType'
import type { ItemsCell, TextCell } from '../rows/cells'

/** A supply pack that is sold a few times a day. */
export interface DailyResourceRow {
  id: number
  /** 0 free, 1 for items, 2 for real money. */
  buyType: number
  count: number
  cost?: ItemsCell
  /** The payment item, for real money. */
  pay?: number | null
  /** Two items. */
  reward: ItemsCell
  itemName: TextCell
  backDesc?: TextCell | null
  icon?: TextCell | null
  backScore?: ItemsCell
}

/** Something that the score of the packs buys; without a cost it is free. */
export interface DailyResourceShopRow {
  id: number
  cost?: ItemsCell
  reward: ItemsCell
  count: number
}

declare module '#game/base/tpl/rows' {
  interface TplRows {
    [TplType.DailyResource]: DailyResourceRow
    [TplType.DailyResourceShop]: DailyResourceShopRow
  }
}
