/*
 * Builds fairs at which players collect a material and trade it for goods. Each entry of `fairs`
 * grows into a prop row, a base row, six gifts and nine exchanges. The fair's id is the group that
 * holds them together, and it makes the hundreds in the ids of gifts and exchanges. Gifts hand out
 * the material, exchanges take it back.
 */
import { TplType } from '#game/base/tpl/TplType'
import type { Deed } from '../../deeds'
import { gain, prop } from '../../goods'
import type { Icon } from '../../looks'
import { level, opens } from '../../opening'
import { payment } from '../../payments'
import { defineTable, text } from '../../table'
import { propRow } from '../props'
import { from } from '../sources'

opens(100500, '限时兑换', level(12), 'candy-canes_red', 4102)

/** How often the material drops, by what the player does. */
export const drops: Partial<Record<Deed, number>> = {
  fight: 2,
  idleReward: 3,
  fastProvision: 5,
  dungeon: 5,
  summon: 1,
}
/** So much of it drops on a day: the last fights of the story can be fought again and again. */
export const DROPS_A_DAY = 300
/** Days on which it drops, and on which it can be exchanged after that. */
export const [DROP_DAYS, REST_DAYS] = [7, 3]

interface Fair {
  /**
   * Also part of the payment ids, 6000 + id * 100 + place. An id of 10 would reach 7003, a number
   * that the training packs use.
   */
  id: number
  material: number
  name: string
  /**
   * For the fair's base row, while `picture` goes to the prop row of the material.
   */
  icon: string
  picture: Icon
  /**
   * Three hex colours joined by colons.
   */
  color: string
  what: string
  /**
   * Describes the material; the fair's own description is put together in its base row.
   */
  desc: string
}

const fairs: Fair[] = [
  {
    id: 1,
    material: 100085,
    name: '糖葫芦集市',
    icon: 'sugar',
    picture: 'candy-canes_red',
    color: 'fff3c4:ffb347:8a2f1c',
    what: '糖签子',
    desc: '吃完糖葫芦剩下的签子。攒着，集市上能换好东西。',
  },
  {
    id: 2,
    material: 100086,
    name: '西瓜凉摊',
    icon: 'melon',
    picture: 'watermelon_green',
    color: 'f4ffd6:8fd46a:1f5a35',
    what: '西瓜票',
    desc: '一张票，一牙瓜。摊主说，换别的也行。',
  },
]
export const fairConfigs = fairs.map(({ id }) => id)

/**
 * An item string: 10 pieces for the first fair are 3:100085:10. Where a callback below takes
 * `material` out of a fair, the name means the prop's id instead of this function.
 */
const material = (fair: Fair, count: number) => `3:${fair.material}:${count}`

defineTable(
  TplType.Prop,
  fairs.map(({ material, what, picture, desc }) =>
    propRow(material, 'material', what, 4, picture, desc, {
      getWay: from('story', 'idle', 'dungeons'),
      expiryTime: '集市收摊那天',
    }),
  ),
)

const prizes = [prop.chooseGift(1), prop.grandInvitation(1), prop.starCandy(1), prop.flame(50)]

// The days and the daily limit in the description come from the constants, so changing one makes a
// new text with a new hashed id. The sources of the material are written out and do not follow
// `drops`.
defineTable(
  TplType.timeLimitBase,
  fairs.map(({ id, material, name, icon, color, what }) => ({
    id,
    group: id,
    day: DROP_DAYS,
    item: material,
    name: text(name),
    icon,
    color,
    desc: text(
      `前${DROP_DAYS}天，打主线、领挂机收益、扫日常副本、请食灵，都会掉落<color=#e8640c>${what}</color>，每天最多${DROPS_A_DAY}份。<br/>` +
        `之后还有${REST_DAYS}天可以慢慢兑换；没用完的，散市后折成金币寄给你。`,
    ),
    reward: prizes.join('#'),
  })),
  { name: 'text', desc: 'text', item: TplType.Prop, reward: 'items' },
)

defineTable(
  TplType.timeLimitGift,
  fairs.flatMap(fair => {
    // Types count from 1 here: 1 has no price, 2 a `cost`, 3 a payment. Places 1 to 3 have refresh
    // 1, places 4 to 6 have 0.
    const gift = (place: number, type: number, refresh: number, count: number, reward: string) => ({
      id: fair.id * 100 + place,
      group: fair.id,
      type,
      refresh,
      count,
      reward,
    })
    const money = (place: number) => 6000 + fair.id * 100 + place
    // A paid gift names its place twice, for the row and for the payment, and the two must agree:
    // place 6 of the second fair is row 206 with payment 6206.
    return [
      gift(1, 1, 1, 1, `${material(fair, 10)}#${gain({ gold: 5000 })}`),
      { ...gift(2, 2, 1, 2, `${material(fair, 20)}#${prop.flame(10)}`), cost: gain({ shards: 100 }) },
      { ...gift(3, 3, 1, 1, `${material(fair, 50)}#${prop.invitation(3)}`), pay: payment(money(3), 6) },
      gift(4, 1, 0, 1, `${material(fair, 30)}#${gain({ shards: 100 })}`),
      { ...gift(5, 2, 0, 3, `${material(fair, 60)}#${prop.whetstone(20)}`), cost: gain({ diamonds: 100 }) },
      { ...gift(6, 3, 0, 2, `${material(fair, 200)}#${prop.grandInvitation(5)}`), pay: payment(money(6), 30) },
    ]
  }),
  { reward: 'items', cost: 'items', pay: TplType.StorePay },
)

/** What one exchange brings, what it costs, how often it can be made; the first two are a bargain. */
const exchanges: [reward: string, cost: number, count: number][] = [
  [prop.chooseGift(1), 200, 1],
  [prop.grandInvitation(1), 40, 10],
  [prop.starCandy(1), 40, 10],
  [prop.stewBadgeBox(1), 150, 2],
  [prop.flame(50), 30, 10],
  [prop.whetstone(20), 20, 10],
  [prop.invitation(1), 15, 20],
  [prop.expBento(2), 10, 50],
  [gain({ gold: 3000 }), 5, 100],
]
// Buying out the whole list takes 3100 pieces, while seven days at the limit of 300 drop 2100; the
// gifts add to that. Changing a cost or a count shifts this balance.
defineTable(
  TplType.timeLimitExchange,
  fairs.flatMap(fair =>
    exchanges.map(([reward, cost, count], index) => ({
      id: fair.id * 100 + index + 1,
      group: fair.id,
      cost: material(fair, cost),
      reward,
      count,
      special: index < 2 ? 1 : null,
    })),
  ),
  { cost: 'items', reward: 'items' },
)

/** What a piece of the material is worth when the fair is over. */
export const leftoverGold = 200
