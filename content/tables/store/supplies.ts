/*
 * Fills two tables: one row for each group of gifts, and one for each gift in a group. The short
 * tuples in gifts become full rows at load time: the kind of price decides how a gift is bought,
 * and the period of its group decides the limit text and the reset. Group ids tie both tables
 * together, so each group needs an entry in gifts under its own id, or loading throws.
 */
import type { SupplyItemRow } from '#game/base/data/store/rows'
import { TplType } from '#game/base/tpl/TplType'
import { gain, prop } from '../../goods'
import { payment } from '../../payments'
import { defineTable, text } from '../../table'

/**
 * The type of price picks the way to pay: null is free, a string is a cost in items, a number is
 * money. What stands in `more` is laid over the finished row last, so it can also replace a
 * computed column.
 */
type Gift = readonly [reward: string, price: number | string | null, count: number, more?: Partial<SupplyItemRow>]

/** Which groups of gifts there are; `days`: how long one stands, without it for ever. */
export const supplyGroups = [
  { id: 1001, name: '每日补给', bg: 'daily', period: 'day' },
  { id: 1002, name: '每周补给', bg: 'weekly', period: 'week' },
  { id: 1003, name: '每月补给', bg: 'monthly', period: 'month' },
  { id: 1004, name: '新店开张', bg: 'opening', period: 'ever', days: 7 },
] as const

const limits = {
  day: text('今日限购 {s0}/{s1}'),
  week: text('本周限购 {s0}/{s1}'),
  month: text('本月限购 {s0}/{s1}'),
  ever: text('限购 {s0}/{s1}'),
}
const rare = text('稀有')

/**
 * `derate` is written by hand but follows from price and discount: 21 against 30 gives 7, 45
 * against 60 gives 7.5. Change one of the three and the others must follow.
 */
const gifts: Record<number, readonly Gift[]> = {
  1001: [
    [gain({ gold: 5000 }, prop.expBento(2)), null, 1],
    [prop.invitation(2), gain({ diamonds: 21 }), 2, { discount: gain({ diamonds: 30 }), derate: 7 }],
    [gain({ diamonds: 60 }, prop.invitation(3), prop.flame(20)), 6, 1],
    [gain({ diamonds: 300 }, prop.grandInvitation(2), prop.starSand(3)), 30, 1, { icon: `2:${rare}` }],
  ],
  1002: [
    [prop.invitation(1), null, 1],
    [prop.grandInvitation(2), gain({ diamonds: 45 }), 3, { discount: gain({ diamonds: 60 }), derate: 7.5 }],
    [gain({ diamonds: 300 }, prop.invitation(10), prop.starSand(5)), 30, 2],
    [gain({ diamonds: 680 }, prop.grandInvitation(8), prop.chooseGift(1)), 68, 1, { icon: `3:${rare}`, vip: 2 }],
  ],
  1003: [
    [gain({ shards: 100 }), null, 1],
    [prop.starCandy(2), gain({ diamonds: 140 }), 3, { discount: gain({ diamonds: 200 }), derate: 7 }],
    [gain({ diamonds: 1280 }, prop.grandInvitation(15), prop.stewBadgeBox(1)), 128, 1, { icon: `3:${rare}` }],
    [gain({ diamonds: 3280 }, prop.grandInvitation(40), prop.chooseGift(3)), 328, 1, { vip: 4 }],
  ],
  1004: [
    [prop.invitation(3), null, 1],
    [prop.campInvitation(2), gain({ diamonds: 30 }), 1, { discount: gain({ diamonds: 100 }), derate: 3 }],
    [gain({ diamonds: 60 }, prop.grandInvitation(2), prop.expBento(10)), 6, 1],
  ],
}

defineTable(
  TplType.StoreActivitiesGiftBag,
  supplyGroups.map(({ id, name, bg }, index) => ({ id, name, sort: index + 1, bg })),
)

const [FREE, ITEMS, MONEY] = [0, 1, 2]

defineTable(
  TplType.StoreActivitiesGiftBagItem,
  supplyGroups.flatMap(({ id: tid, period }) =>
    gifts[tid]!.map(([reward, price, count, more], index) => {
      // Ids come from the position: the third gift of 1002 gets 10022. A gift inserted in the
      // middle moves the ids after it, also those handed to payment. A group has room for ten,
      // since an eleventh in 1001 would get 10020, the first id of 1002.
      const id = tid * 10 + index
      return {
        id,
        tid,
        sort: index + 1,
        buyType: price === null ? FREE : typeof price === 'string' ? ITEMS : MONEY,
        cost: typeof price === 'string' ? price : null,
        ...(typeof price === 'number' && { price, pay: payment(id, price) }),
        reward,
        count,
        desc: limits[period],
        reset: period === 'ever' ? 0 : 1,
        ...more,
      }
    }),
  ),
  { reward: 'items', cost: 'items', discount: 'items', desc: 'text', pay: TplType.StorePay },
)
