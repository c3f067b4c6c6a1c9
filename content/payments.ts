import { TplType } from '#game/base/tpl/TplType'
import { defineTable } from './table'

/** Gives something a price in real money. Every good has a row of its own: it tells the cashier what was paid for. */
export function payment(id: number, yuan: number): number {
  defineTable(TplType.StorePay, [{ id, price: yuan * 100 }])
  return id
}
