import { TplType } from '#game/base/tpl/TplType'
import { gain } from '../goods'
import { defineTable } from '../table'

/**
 * Tries a day for each mode, tries that can be bought, and what they cost in shards: the first, and more for each.
 * Privileges may let a player buy more than that: `most` is the last one that has a price of its own.
 */
const modes: [funId: number, free: number, buy: number, price: number, more: number, most?: number][] = [
  [1003, 1, 5, 50, 25, 7],
  [1080, 2, 3, 50, 50],
  [1081, 2, 3, 50, 50],
  [1090, 5, 0, 50, 0],
  [1092, 3, 0, 50, 0],
  [1600, 1, 0, 50, 0],
  [2601, 2, 4, 50, 50],
  [3000, 2, 0, 50, 0],
  [5600, 2, 3, 50, 50],
]

defineTable(
  TplType.BuyNumToFinction,
  modes.map(([funId, freeNum, buyNum], index) => ({ id: index + 1, funId, freeNum, buyNum })),
)
defineTable(
  TplType.BuyCostToFinction,
  modes.map(([funId, , buy, price, more, most = buy], index) => ({
    id: index + 1,
    funId,
    begin: 1,
    end: Math.max(most, 1),
    cost: gain({ shards: price }),
    add: more ? gain({ shards: more }) : null,
  })),
  { cost: 'items', add: 'items' },
)
