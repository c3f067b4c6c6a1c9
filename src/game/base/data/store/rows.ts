import type { TplType } from '#game/base/tpl/TplType'
import type { ItemsCell, TextCell } from '../rows/cells'

/** Diamonds for real money. */
export interface RechargeRow {
  id: number
  item: ItemsCell
  icon: string
  /** In yuan, as shown. */
  price: number
  /** Row of the payment items. */
  pay: number
}

export interface ConversionRow {
  id: number
  item: ItemsCell
  cost: ItemsCell
  icon: string
}

export interface MonthCardRow {
  id: number
  /** All that it brings over its days. */
  total: ItemsCell
  /** At once, and on each day. */
  reward: ItemsCell
  reward2: ItemsCell
  /** In yuan, as shown. */
  price: number
  pay: number
}

export interface PrivilegeRow {
  id: number
  hide?: number | null
  order: number
  title: TextCell
  desc: TextCell
  detail: TextCell
  icon: string
  award?: ItemsCell
  awardDay?: ItemsCell
  /** 1 for an item, 2 for real money. */
  type: number
  cost?: ItemsCell
  pay?: number | null
  guide?: string | null
  recommend?: number | null
}

/** What both kinds of funds say of themselves. */
interface FundWords {
  title1: TextCell
  title2: TextCell
  desc: TextCell
  pay: number
}

export interface DisposableFundRow extends FundWords {
  id: number
  name: TextCell
  /** Its rewards have the same. */
  type: number
  /** What a target asks for, with its number as {s0}. */
  child: TextCell
  funcId: number
}

export interface DisposableFundRewardRow {
  id: number
  type: number
  /** 1 the leader's level, 2 a stage of the main story. */
  checkType: number
  target: number
  reward: ItemsCell
  /** One or two items. */
  specialReward: ItemsCell
}

export interface CirculationFundRow extends FundWords {
  id: number
  periods: number
}

export interface CirculationFundRewardRow {
  id: number
  periods: number
  day: number
  reward: ItemsCell
}

/** A group of supply gifts. */
export interface SupplyRow {
  id: number
  name: string
  sort: number
  bg: string
}

export interface SupplyItemRow {
  id: number
  /** Its group. */
  tid: number
  sort: number
  /** 0 free, 1 for items, 2 for real money. */
  buyType: number
  pay?: number | null
  cost?: ItemsCell
  /** In yuan, as shown. */
  price?: number | null
  reward: ItemsCell
  /** Titles of its rewards: "position:text" joined by "#". */
  icon?: TextCell | null
  /** The old price. */
  discount?: ItemsCell
  derate?: number | null
  vip?: number | null
  count: number
  desc: TextCell
  /** 0: bought once and for all. */
  reset: number
}

export interface FirstPayRow {
  id: number
  /** In fen. */
  num: number
  name: TextCell
  hero: number
}

export interface FirstPayRewardRow {
  id: number
  type: number
  day: number
  reward: ItemsCell
  /** Camps that rewards are shown with: "position:camp" joined by "#". */
  rewardCamp?: string | null
}

export interface CoincatRow {
  id: number
  cost: ItemsCell
  /** The least gold that a draw brings. */
  coin: number
}

export interface HeroCheapGiftRow {
  id: number
  activity: number
  /** -1: free. */
  pay: number
  award: ItemsCell
}

declare module '#game/base/tpl/rows' {
  interface TplRows {
    [TplType.StoreRechargeable]: RechargeRow
    [TplType.StoreConversion]: ConversionRow
    [TplType.StoreMonth]: MonthCardRow
    [TplType.StorePrivilege]: PrivilegeRow
    [TplType.StoreDisposableFund]: DisposableFundRow
    [TplType.StoreDisposableFundReward]: DisposableFundRewardRow
    [TplType.StoreCirculationFund]: CirculationFundRow
    [TplType.StoreCirculationFundReward]: CirculationFundRewardRow
    [TplType.StoreActivitiesGiftBag]: SupplyRow
    [TplType.StoreActivitiesGiftBagItem]: SupplyItemRow
    [TplType.StoreFirstPayBase]: FirstPayRow
    [TplType.StoreFirstPayReward]: FirstPayRewardRow
    [TplType.coincatBase]: CoincatRow
    [TplType.coincatAward]: { id: number; count: number; award: ItemsCell }
    [TplType.heroCheapGiftBase]: HeroCheapGiftRow
    [TplType.heroCheapPayAll]: { id: number; price: number; pay: number }
    [TplType.heroCheapChoose]: { id: number; hero: number }
    [TplType.StorePay]: { id: number; price: number }
  }
}
