/*
 * Holds the numbers behind the beckoning cat: draws per day, price and gold of each kind of draw,
 * the luck multiplier, and prizes for the running count. A draw's id, 1001 or 1002, is the key in
 * `catDraws` as well as in `coincatBase`, so the two must change together.
 */
import { TplType } from '#game/base/tpl/TplType'
import { gain, prop } from '../../goods'
import { defineTable, text } from '../../table'

/** How often the cat beckons each day: for nothing, and for its price. Regular guests may pay for more of `VIP_DRAW`. */
export const catDraws: Readonly<Record<number, { free: number; paid: number }>> = {
  1001: { free: 1, paid: 5 },
  1002: { free: 1, paid: 3 },
}
export const VIP_DRAW = 1001
/** What a draw's gold is multiplied by, with weights. */
export const catLuck = [
  [1, 70],
  [2, 20],
  [3, 8],
  [5, 2],
] as const

defineTable(
  TplType.coincatBase,
  [
    { id: 1001, cost: gain({ shards: 20 }), coin: 30000 },
    { id: 1002, cost: gain({ diamonds: 20 }), coin: 150000 },
  ],
  { cost: 'items' },
)

// Counts rise, and the last one, 24, is also the number after which the rules text says the
// progress starts over.
defineTable(
  TplType.coincatAward,
  [
    [3, gain({ gold: 50000 })],
    [7, prop.flame(20)],
    [12, prop.invitation(3)],
    [18, gain({ shards: 200 })],
    [24, prop.grandInvitation(2)],
  ].map(([count, award], index) => ({ id: index + 1, count: count as number, award: award as string })),
  { award: 'items' },
)

/**
 * The odds in the first text are typed by hand from `catLuck`, whose weights add up to 100; change
 * both at once. The best luck turns a 30000 draw into 150000.
 */
const words: Record<number, string> = {
  750148:
    '猫招一次手，天上掉一次金币。<br/>每天0点重新数次数，运气好时金币翻倍：<br/>2倍 20%　3倍 8%　5倍 2%。<br/>招满24次，进度从头再来。',
  902114: '{s0}，得到<color=#e8640c>{s2}</color>金币',
  902115: '{s0}，得到<color=#e8640c>{s2}</color>金币',
  902116: '{s0}，得到<color=#e8640c>{s2}</color>金币',
  902117: '{s0}，<color=#dc4434>{s1}倍</color>好运！得到<color=#e8640c>{s2}</color>金币',
  902118: '{s0}，<color=#dc4434>{s1}倍</color>好运！得到<color=#e8640c>{s2}</color>金币',
  902119: '{s0}，<color=#dc4434>{s1}倍</color>好运！得到<color=#e8640c>{s2}</color>金币',
  902120: '免费碎钻招财',
  902121: '碎钻招财',
  902122: '免费钻石招财',
  902123: '钻石招财',
  902126: '猫的爪子酸了，明天再来',
}
for (const [id, chinese] of Object.entries(words)) text(chinese, Number(id))
