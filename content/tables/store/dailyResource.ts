/*
 * Sells the daily packs and runs the shop where the blessing they return is spent. Each pack hands
 * back blessing through `backScore`, and the shop below takes the same item as its price. A third
 * table links scarce items to the pack that supplies them, by pack id.
 */
import type { DailyResourceRow } from '#game/base/data/dailyResource/rows'
import { TplType } from '#game/base/tpl/TplType'
import { essence, gain, prop, propIds } from '../../goods'
import { payment } from '../../payments'
import { defineTable, text } from '../../table'
import { from } from '../sources'

/**
 * How a pack is paid for; `pack` works it out from the type of the price.
 */
const [FREE, ITEMS, MONEY] = [0, 1, 2]
/** Names these packs among the sellers. */
const SELLER = 6008

/**
 * The type of `price` picks the way to pay: null is free, a string is an item cost, a number is
 * money. So pack 2 stores its diamonds in `cost` with `pay` null, while pack 4 leaves `cost` null
 * and gets payment number 604 for a price of 6.
 */
const pack = (
  id: number,
  name: string,
  price: number | string | null,
  count: number,
  reward: string[],
  score: number,
  icon?: string,
): DailyResourceRow => ({
  id,
  buyType: price === null ? FREE : typeof price === 'string' ? ITEMS : MONEY,
  count,
  cost: typeof price === 'string' ? price : null,
  pay: typeof price === 'number' ? payment(600 + id, price) : null,
  reward: reward.join('#'),
  itemName: text(name),
  backDesc: text(`返还福气${score}份`),
  icon: icon ?? null,
  backScore: prop.blessing(score),
})

// Ids 2, 3 and 6 are named again in `PropGetwayFast`, so renumbering packs means updating that
// table. Blessing follows the price: one for each diamond, ten for each unit of money, and 5 for
// the free pack.
defineTable(
  TplType.DailyResource,
  [
    pack(1, '今天的馒头', null, 1, [gain({ gold: 5000 }), prop.expBento(1)], 5),
    pack(2, '火种小灶', gain({ diamonds: 30 }), 3, [prop.flame(30), gain({ gold: 100000 })], 30),
    pack(3, '磨刀套餐', gain({ diamonds: 30 }), 3, [prop.whetstone(30), gain({ gold: 100000 })], 30),
    pack(4, '请客套餐', 6, 1, [prop.invitation(5), gain({ diamonds: 60 })], 60, '热卖'),
    pack(5, '经验大锅', 12, 2, [gain({ heroExp: 300000 }), gain({ diamonds: 120 })], 120),
    pack(6, '贵客套餐', 30, 2, [prop.grandInvitation(3), gain({ diamonds: 300 })], 300, '划算'),
  ],
  { cost: 'items', pay: TplType.StorePay, reward: 'items', itemName: 'text', backDesc: 'text', backScore: 'items' },
)

/**
 * Ready-made item strings, such as '7:5001:1' for the first, in the same form that the reward
 * columns take.
 */
const spirits = [5000, 5100, 5200, 5300].map(base => `7:${base + 1}:1`)

// Ids come from the position after the spreads: the four camps take 4 to 7, the four spirits 8 to
// 11, the last gift 12. Only the first entry has a null cost and is free. Inserting a row higher
// up renumbers all that follow.
defineTable(
  TplType.DailyResourceShop,
  [
    [null, prop.expBento(1), 1],
    [prop.blessing(50), prop.invitation(1), 5],
    [prop.blessing(120), prop.grandInvitation(1), 3],
    ...[1, 2, 3, 4].map(camp => [prop.blessing(80), essence(camp, 5), 2] as const),
    ...spirits.map(spirit => [prop.blessing(400), spirit, 1] as const),
    [prop.blessing(600), prop.chooseGift(1), 1],
  ].map(([cost, reward, count], index) => ({
    id: index + 1,
    cost: cost as string | null,
    reward: reward as string,
    count: count as number,
  })),
  { cost: 'items', reward: 'items' },
)

/** What settles a shortage on the spot. */
defineTable(
  TplType.PropGetwayFast,
  [
    [propIds.flame, 2],
    [propIds.whetstone, 3],
    [propIds.grandInvitation, 6],
  ].map(([item, id]) => ({ showItem: `3:${item}`, bagItem: null, shopId: `${SELLER}:${id}` })),
)

defineTable(
  TplType.Prop,
  [
    {
      id: propIds.blessing,
      name: text('福气'),
      type: 1,
      typeDesc: text('材料'),
      quality: 4,
      icon: 'clover_green',
      desc: text('逛得勤的人身上都有一点。在祝福商城里能当钱花。'),
      getWay: from('store'),
    },
  ],
  { name: 'text', typeDesc: 'text', desc: 'text' },
)

text('买每日资源会返还福气，攒够了去祝福商城换东西。<br/>次数每天0点重新数，福气不过期。', 904730)
