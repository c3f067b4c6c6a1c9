/*
 * Builds the lists of provinces and cities a player can say they come from, and holds what each
 * gift code pays out. Both lists derive from `regions`, so its key order and the order inside each
 * list fix the ids. Append new places at the end, or the ids of those behind them shift.
 */
import type {} from '#game/base/data/decorate/records'
import { TplType } from '#game/base/tpl/TplType'
import { gain, prop } from '../goods'
import { level, opens } from '../opening'
import { defineTable, text } from '../table'
import { medalCard, skinCard } from './decorations'

opens(5700, '切磋', level(1), 'crossed-swords_red')

/** Where people say that they come from; the first of each is where everybody begins. */
const regions: Record<string, string[]> = {
  醋溜湖: ['码头', '芦苇荡', '醋坊'],
  红油山: ['山脚', '花椒坡', '干锅顶'],
  笋尖林: ['竹楼', '菌子沟'],
  发面谷: ['磨坊', '老面村', '蒸汽街'],
  糖画长街: ['东口', '西口'],
  宵夜巷: ['一点钟', '两点钟', '天快亮'],
  布丁丘: ['奶牛坡', '焦糖湾'],
  刨冰雪原: ['红豆镇', '炼乳河'],
}

defineTable(
  TplType.Province,
  Object.keys(regions).map((name, index) => ({ id: index + 1, name: text(name) })),
  { name: 'text' },
)
// A city's id is its province's id times 100 plus its place: 花椒坡, second in the second region,
// becomes 202 with father 2. That leaves room for 99 cities a province.
defineTable(
  TplType.City,
  Object.values(regions).flatMap((cities, index) =>
    cities.map((name, at) => ({ id: (index + 1) * 100 + at + 1, name: text(name), father: index + 1 })),
  ),
  { name: 'text', father: TplType.Province },
)

/** What players exchange for presents, once each. */
export const giftCodes: Record<string, string> = {
  流动厨房: gain(
    { shards: 100 },
    prop.frameCard(),
    prop.cleanPlateCard(),
    skinCard('冬夜限定'),
    `3:${medalCard('熟客')}:1`,
  ),
}
