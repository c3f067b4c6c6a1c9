import type { ItemsCell, TextCell } from '#game/base/data/rows/items'
import type { TplType } from '#game/base/tpl/TplType'

/** Something that a shop of the market sells. */
export interface ShopGoodsRow {
  id: number
  name: TextCell
  /** Which shop sells it, and where it stands there. */
  shopId?: number | null
  sort?: number | null
  /** What one purchase gives, and what it costs: one item each. */
  goods: ItemsCell
  cost: ItemsCell
  /** Purchases in each period; without one, any number. */
  limit?: number | null
}

declare module '#game/base/tpl/rows' {
  interface TplRows {
    [TplType.ShopGoods]: ShopGoodsRow
  }
}
