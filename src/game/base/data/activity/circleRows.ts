import type { TplType } from '#game/base/tpl/TplType'
import type { ItemsCell, TextCell } from '../rows/cells'

export interface MonthSignDayRow {
  id: number
  group: number
  /** From 1. */
  day: number
  reward: ItemsCell
  /** 2: stands out. */
  special?: number | null
}

export interface TimeLimitRow {
  id: number
  group: number
  /** How many days the material drops. */
  day: number
  /** The material, a prop. */
  item: number
  name: TextCell
  icon: string
  /** Two colours of a gradient, and one for the outline, without "#", joined by ":". */
  color: string
  desc: TextCell
  reward: ItemsCell
}

export interface TimeLimitGiftRow {
  id: number
  group: number
  /** 1 free, 2 for items, 3 for real money. */
  type: number
  /** 1: every day. */
  refresh: number
  count: number
  reward: ItemsCell
  cost?: ItemsCell
  pay?: number | null
}

export interface TimeLimitExchangeRow {
  id: number
  group: number
  cost: ItemsCell
  reward: ItemsCell
  /** How often it can be made. */
  count: number
  special?: number | null
}

/** A stage of the value storage. */
export interface ValueStorageRow {
  id: number
  group: number
  day: number
  /** What is to be paid on one day, in yuan. */
  money: number
  /** What is saved up. */
  value: ItemsCell
  /** Shown first. */
  zhanshi: ItemsCell
  reward: ItemsCell
}

declare module '#game/base/tpl/rows' {
  interface TplRows {
    [TplType.monthSignBase]: { id: number; group: number }
    [TplType.monthSignDaily]: MonthSignDayRow
    [TplType.monthSignTotal]: { id: number; day: number; reward: ItemsCell }
    [TplType.timeLimitBase]: TimeLimitRow
    [TplType.timeLimitGift]: TimeLimitGiftRow
    [TplType.timeLimitExchange]: TimeLimitExchangeRow
    [TplType.valueStorage]: ValueStorageRow
  }
}
