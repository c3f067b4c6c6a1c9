import { gain, prop, round } from './goods'
import type { PlaceName } from './looks'

/** A corner of the kitchen that needs to be cleared every day. */
export interface Dungeon {
  /** Below img/dailyCopy/. */
  picture: string
  /** On its tab. */
  name: string
  openLv: number
  place: PlaceName
  /** Who holds it, and whose pests it is full of. */
  keeper: number
  pests: number[]
  /** Two stages lie in each room. */
  rooms: [string, string, string, string, string]
  /** What a sweep of the given stage brings. */
  prize(stage: number): string
}

export const dungeons: Dungeon[] = [
  {
    picture: 'coins',
    name: '零钱',
    openLv: 8,
    place: 'larder',
    keeper: 90300,
    pests: [90300, 90400],
    rooms: ['柜台底下', '沙发缝里', '存钱罐深处', '去年的外套', '不肯找零的金库'],
    prize: stage => gain({ gold: round(8000 * stage ** 1.4) }),
  },
  {
    picture: 'meals',
    name: '加餐',
    openLv: 8,
    place: 'dough',
    keeper: 40070,
    pests: [90400, 90100],
    rooms: ['员工餐口', '第二碗免费', '自助餐开门', '回头客之夜', '流水席尽头'],
    prize: stage => gain({ heroExp: round(5000 * stage ** 1.4) }),
  },
  {
    picture: 'flames',
    name: '火候',
    openLv: 10,
    place: 'chili',
    keeper: 90100,
    pests: [90100, 90500],
    rooms: ['小火慢炖', '中火收汁', '大火爆炒', '猛火炙烤', '锅着了'],
    prize: stage => prop.flame(round(4 + stage * 4)),
  },
  {
    picture: 'whetstones',
    name: '磨刀',
    openLv: 14,
    place: 'arena',
    keeper: 40300,
    pests: [90300, 90500],
    rooms: ['水果刀班', '切片刀班', '砍骨刀班', '不锈钢门派', '比刀还快的人'],
    prize: stage => prop.whetstone(round(4 + stage * 4)),
  },
  {
    picture: 'badges',
    name: '擦铜',
    openLv: 20,
    place: 'kitchen',
    keeper: 90200,
    pests: [90200, 90300],
    rooms: ['门把手', '铜火锅', '祖传铜勺', '广场铜像', '自己会响的铜锣'],
    prize: stage => prop.badgePolish(round(2 + stage * 3)),
  },
  {
    picture: 'spices',
    name: '调香',
    openLv: 30,
    place: 'bamboo',
    keeper: 90500,
    pests: [90500, 90200],
    rooms: ['葱姜蒜摊', '八角弄堂', '胡椒喷嚏谷', '藏红花保险柜', '不能说的秘方'],
    prize: stage => prop.spicePaste(round(2 + stage * 3)),
  },
]
