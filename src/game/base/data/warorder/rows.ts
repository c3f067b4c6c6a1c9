import type { TplType } from '#game/base/tpl/TplType'
import type { ItemsCell, TextCell } from '../rows/cells'

export interface PassRow {
  id: number
  /** Groups of the rows below; without one its tab is hidden. */
  levelGroup?: number | null
  taskGroup?: number | null
  shopGroup?: number | null
  expPerLevel: number
  /** Experience of a box after the last level, and what lies in it. */
  extraExp: number
  extraRwd: ItemsCell
  /** Money whose amount makes the level of the exchange shop, and the prop that it takes. */
  shopExpItem: number
  tokenId: number
  mainTitle: TextCell
  tabTitle: TextCell
  tipId: TextCell
  /** Levels are sold when no more days than this are left, and what one costs. */
  limitBuyDay: number
  levelCost: ItemsCell
  model: string
  scale: string
  pos: string
  /** Payment items: the normal pass, the luxury one, and the luxury one for those who have the normal one. */
  basePayId: number
  adPayId?: number | null
  balanceId?: number | null
  /** With a "1" in it the normal pass tells what it unlocks. */
  showRwd: string | number
}

export interface PassLevelRow {
  id: number
  group: number
  level: number
  /** Experience from the begin to this level. */
  totalExp: number
  baseRwd?: ItemsCell
  adReward: ItemsCell
  /** It is pinned below the list until it is claimed. */
  UpRwd?: number | null
  /** Where a hero of this row stands when it is looked at. */
  scale: string
  pos: string
}

export interface PassTaskRow {
  id: number
  group: number
  /** 1 every day, 2 once in the run. */
  type: number
  taskId: number
}

export interface PassGoodsRow {
  id: number
  group: number
  goodsType: number
  goods: ItemsCell
  /** In tokens. */
  price: number
  limit: number
  /** The limit counts for a day, not for the run. */
  isDaily?: number | null
  shopLevel: number
}

declare module '#game/base/tpl/rows' {
  interface TplRows {
    [TplType.WarOrder]: PassRow
    [TplType.WarOrderLevel]: PassLevelRow
    /** By payment item; the price is in yuan. */
    [TplType.WarOrderCharge]: { id: number; price: number; exp?: number | null; title: TextCell; rwd?: ItemsCell }
    [TplType.WarOrderTask]: PassTaskRow
    [TplType.WarOrderShop]: PassGoodsRow
    [TplType.WarOrderTag]: { id: number; name: TextCell }
    [TplType.WarOrderShopLevel]: { id: number; totalExp: number }
  }
}
