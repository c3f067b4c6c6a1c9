/*
 * Sets up an activity around astrology in three parts: a ladder of prizes for how often a player
 * does it, a small shop, and a ranking with prizes by place. Shop and ranking each have one base
 * row, and their detail rows belong to it through the same group number.
 */
import { TplType } from '#game/base/tpl/TplType'
import type { Goal } from '../../deeds'
import { gain, prop } from '../../goods'
import { ladder } from '../../ladders'
import { level, opens } from '../../opening'
import { payment } from '../../payments'
import { defineTable, text } from '../../table'
import { tasks } from '../story/tasks'

opens(120002, '点石成金', level(20), 'gold-bar_gold')

/** What is counted for the goals and for the ranking. */
export const goldGoal = { on: 'astrology' } as const satisfies Goal

/**
 * The times go into both the text and the target of a task, so one number changes both.
 */
const steps: [times: number, prize: string][] = [
  [5, gain({ shards: 100 }, prop.starSand(2))],
  [15, prop.starSand(5)],
  [30, gain({ gold: 50000 }, prop.flame(50))],
  [50, prop.grandInvitation(3)],
  [80, prop.starCandy(5)],
  [120, gain({ diamonds: 200 }, prop.chooseGift(1))],
  [200, prop.grandInvitation(15)],
]
export const goldLadder = ladder(
  120020,
  tasks(
    12000201,
    1,
    steps.map(([times, prize]) => [
      '点石成金',
      `在占星屋占星<color=#e8640c>${times}</color>次`,
      goldGoal,
      times,
      prize,
      1300,
    ]),
  ),
)

export const goldShop = 1
defineTable(TplType.NorShopActicityBase, [{ id: goldShop, group: goldShop }])
// Type 0 has no price, type 1 a `cost` in items, type 2 a payment. The group is added to all rows
// at the end and is not part of the ids, so goods of a further group need ids from 6 on.
defineTable(
  TplType.NorShopActicityItem,
  [
    { id: 1, type: 0, count: 1, reward: prop.starSand(2) },
    { id: 2, type: 1, count: 5, reward: prop.starSand(5), cost: gain({ shards: 250 }) },
    { id: 3, type: 1, count: 2, reward: prop.starCandy(5), cost: gain({ diamonds: 300 }) },
    { id: 4, type: 2, count: 2, reward: `${prop.starSand(10)}#${gain({ gold: 20000 })}`, pay: payment(6901, 6) },
    { id: 5, type: 2, count: 2, reward: `${prop.starCandy(12)}#${prop.starSand(20)}`, pay: payment(6902, 30) },
  ].map(goods => ({ ...goods, group: goldShop })),
  { reward: 'items', cost: 'items', pay: TplType.StorePay },
)

/** The list of the ranking. */
export const GOLD_RANK = 1061
export const goldRanking = 1
defineTable(TplType.NorRankActicityBase, [{ id: goldRanking, group: goldRanking }])
/**
 * Both ends belong to the range: place 10 still gets eight grand invitations, place 11 gets four.
 * The ranges cover 1 to 50 without gap or overlap; the last row has 0 at both ends and so names no
 * place.
 */
const places: [start: number, end: number, reward: string][] = [
  [1, 1, gain({ diamonds: 1000 }, prop.grandInvitation(20))],
  [2, 2, gain({ diamonds: 700 }, prop.grandInvitation(15))],
  [3, 3, gain({ diamonds: 500 }, prop.grandInvitation(12))],
  [4, 10, gain({ shards: 2000 }, prop.grandInvitation(8))],
  [11, 50, gain({ shards: 1000 }, prop.grandInvitation(4))],
  [0, 0, gain({ shards: 300 }, prop.invitation(3))],
]
// The ids follow the order of `places`: a row put in the middle renumbers those after it.
defineTable(
  TplType.NorRankActicityReward,
  places.map(([start, end, reward], index) => ({ id: index + 1, group: goldRanking, start, end, reward })),
  { reward: 'items' },
)

text('在占星屋占星，次数够了就能领奖。<br/>占星次数也算进排行，散场时按名次把奖励寄给你。没领的奖励也会寄来。', 750155)
