/*
 * Prices everything that turns money into diamonds, diamonds into shards, or money into a monthly
 * card. Purchases for money each get their own payment number: 1 to 6 for the diamond packs, 101
 * and 102 for the cards. A new pack must not take a number already in use elsewhere in the store.
 */
import { TplType } from '#game/base/tpl/TplType'
import { gain, prop } from '../../goods'
import { payment } from '../../payments'
import { defineTable } from '../../table'

const diamonds = [
  [6, 60],
  [30, 310],
  [68, 720],
  [128, 1380],
  [328, 3600],
  [648, 7300],
] as const

/** The more at once, the more on top. */
defineTable(
  TplType.StoreRechargeable,
  diamonds.map(([price, count], index) => ({
    id: index + 1,
    item: gain({ diamonds: count }),
    icon: `diamond${index + 1}`,
    price,
    pay: payment(index + 1, price),
  })),
  { item: 'items', pay: TplType.StorePay },
)

/** The first exchange of each row brings this many times as much. */
export const FIRST_EXCHANGE = 2

// The rate improves with size, from 5 shards a diamond in the first row to 6 in the last.
defineTable(
  TplType.StoreConversion,
  (
    [
      [20, 100],
      [100, 520],
      [200, 1080],
      [500, 2800],
      [1000, 5800],
      [2000, 12000],
    ] as const
  ).map(([cost, shards], index) => ({
    id: index + 1,
    item: gain({ shards }),
    cost: gain({ diamonds: cost }),
    icon: `shard${index + 1}`,
  })),
  { item: 'items', cost: 'items' },
)

export const CARD_DAYS = 30

// `total` sums up the main currency of `reward2` over the card's days, so 100 shards a day show as
// 3000. The invitations, gold and flames of the daily share are not counted in it; adjust both
// fields together.
defineTable(
  TplType.StoreMonth,
  [
    {
      id: 1,
      total: gain({ shards: 100 * CARD_DAYS }),
      reward: gain({ diamonds: 300 }),
      reward2: gain({ shards: 100 }, prop.invitation(1)),
      price: 30,
      pay: payment(101, 30),
    },
    {
      id: 2,
      total: gain({ diamonds: 50 * CARD_DAYS }),
      reward: gain({ diamonds: 680 }, prop.grandInvitation(3)),
      reward2: gain({ diamonds: 50, gold: 100000 }, prop.flame(10)),
      price: 68,
      pay: payment(102, 68),
    },
  ],
  { total: 'items', reward: 'items', reward2: 'items', pay: TplType.StorePay },
)
