/*
 * Lists the heroes given for topping up, the rewards that follow day by day, and a separate set of
 * daily top-up rewards. The keys of `days` are the ids in `StoreFirstPayBase`, so a new tier needs
 * an entry in both.
 */
import { TplType } from '#game/base/tpl/TplType'
import { gain, heroItem, prop } from '../../goods'
import { defineTable, text } from '../../table'

defineTable(
  TplType.StoreFirstPayBase,
  [
    { id: 1, num: 600, name: text('红姐请客'), hero: 20201 },
    { id: 2, num: 9800, name: text('满街翻墙'), hero: 50501 },
  ],
  { name: 'text', hero: TplType.Hero },
)

/**
 * Each string is one day's reward, several items joined with '#'. The position is the day, and the
 * length of the list sets how long a tier pays: three days for the first, seven for the second.
 */
const days: Record<number, string[]> = {
  1: [
    [heroItem(20201), gain({ gold: 50000 }), prop.flame(50)].join('#'),
    [prop.invitation(10), gain({ shards: 200 }), prop.expBento(10)].join('#'),
    [prop.grandInvitation(3), gain({ gold: 100000 }), prop.whetstone(50)].join('#'),
  ],
  2: [
    [heroItem(50501), gain({ diamonds: 300 })].join('#'),
    [prop.grandInvitation(5), prop.flame(100)].join('#'),
    [prop.starSand(10), gain({ shards: 300 })].join('#'),
    [prop.chooseGift(1), gain({ gold: 200000 })].join('#'),
    [prop.equipCrate(1), prop.whetstone(100)].join('#'),
    [prop.starCandy(2), gain({ shards: 500 })].join('#'),
    [prop.stewBadgeBox(1), prop.grandInvitation(10)].join('#'),
  ],
}
// Object keys arrive as strings, so `Number` is needed for both the id and the type. The third day
// of tier 2 becomes row 203.
defineTable(
  TplType.StoreFirstPayReward,
  Object.entries(days).flatMap(([type, rewards]) =>
    rewards.map((reward, index) => ({
      id: Number(type) * 100 + index + 1,
      type: Number(type),
      day: index + 1,
      reward,
    })),
  ),
  { reward: 'items' },
)

export const rechargeMail = { title: '每日充值', text: '昨天的谢礼忘了拿，给你打包送来了。' }

// Here the tiers stand on their own: no days, just one joined reward for each, in order of rising
// `num`.
defineTable(
  TplType.DailyRecharge,
  [
    { id: 1, num: 600, rwd: [gain({ diamonds: 60 }), prop.invitation(2), prop.flame(20)].join('#'), showValue: 10 },
    {
      id: 2,
      num: 3000,
      rwd: [gain({ diamonds: 150 }), prop.grandInvitation(2), prop.starSand(3)].join('#'),
      showValue: 30,
    },
    {
      id: 3,
      num: 9800,
      rwd: [gain({ diamonds: 400 }), prop.chooseGift(1), prop.grandInvitation(5), prop.starCandy(1)].join('#'),
      showValue: 104,
    },
  ],
  { rwd: 'items' },
)
