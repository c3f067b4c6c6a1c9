import type { ItemsCell } from '#game/base/data/rows/cells'
import type { TplType } from '#game/base/tpl/TplType'

export interface AttemptPriceRow {
  id: number
  funId: number
  /** The purchases that it prices, numbered from 1. */
  begin: number
  end: number
  /** The price of the purchase `begin`; `add` comes on top for each one after it. */
  cost: ItemsCell
  add?: ItemsCell
}

declare module '#game/base/tpl/rows' {
  interface TplRows {
    [TplType.BuyCostToFinction]: AttemptPriceRow
  }
}

const countOf = (item: ItemsCell | undefined) => Number.parseInt(String(item ?? '').split(':')[2] ?? '0', 10) || 0

/** The count of the next purchase's price, from the price rows of one mode. Beyond the last row its first price holds. */
export function attemptCost(rows: readonly AttemptPriceRow[], bought: number): number {
  const row = rows.find(({ end }) => bought < end)
  if (!row) return countOf(rows.at(-1)?.cost)
  return countOf(row.cost) + countOf(row.add) * (bought + 1 - row.begin)
}
