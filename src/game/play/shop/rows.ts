import type { ItemsCell, TextCell } from '#game/base/data/rows/cells'
import type { GoodsNeeds } from '#game/base/rules/market'
import type { TplType } from '#game/base/tpl/TplType'

/** A shop of the market. */
export interface ShopRow {
  id: number
  /** The tab that lists it: 1 ordinary, 2 points, 3 spices, 6 the treasure pavilion. */
  type1: number
  /** 1: listed. */
  isOpen: number
  name: string
  /** Language ids joined by "#": what the clerk says. */
  shopText?: TextCell | null
  /** What one pays with here, as an item. */
  cash: ItemsCell
  /** Refresh rules; without them the goods never change. */
  freeRefreshPeriod?: string | null
  payRefreshPeriod?: string | null
  /** The most free refreshes that are kept. */
  freeRefreshLimit?: number | null
  refreshCost?: ItemsCell
  /** A prop that pays for a refresh instead. */
  refreshItem?: ItemsCell
}

/** Something that a shop of the market sells. */
export interface ShopGoodsRow extends GoodsNeeds {
  id: number
  name: TextCell
  /** Which shop sells it, and where it stands there. */
  shopId?: number | null
  sort?: number | null
  /** What one purchase gives, and what it costs: one item each. */
  goods: ItemsCell
  cost: ItemsCell
  discount?: TextCell | null
  super?: number | null
}

declare module '#game/base/tpl/rows' {
  interface TplRows {
    [TplType.Shop]: ShopRow
    [TplType.ShopGoods]: ShopGoodsRow
  }
}
