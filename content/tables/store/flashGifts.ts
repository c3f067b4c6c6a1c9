/*
 * Describes the limited gifts that turn up when a player reaches a level or a stage.
 * `flashReasons` says when each appears and for how long, and the table says what it holds and
 * costs. The two are tied only by id, so gift 3 is the one for stage 30 and lasts 12 hours; a new
 * gift needs an entry in both.
 */
import { TplType } from '#game/base/tpl/TplType'
import { FuncId } from '#game/base/util/def/FuncId'
import type { FlashGiftRow } from '#game/play/flashGift/messages'
import { gain, prop } from '../../goods'
import { payment } from '../../payments'
import { defineTable, text } from '../../table'

/** What brings a gift to a player, and for how many hours it stays. */
export const flashReasons: Readonly<Record<number, { at: { level?: number; stage?: number }; hours: number }>> = {
  1: { at: { level: 12 }, hours: 24 },
  2: { at: { level: 20 }, hours: 24 },
  3: { at: { stage: 30 }, hours: 12 },
  4: { at: { level: 30 }, hours: 24 },
  5: { at: { level: 24 }, hours: 12 },
}

/**
 * An `ITEMS` gift fills in `cost`, a `MONEY` gift fills in `pay`; no row sets both.
 */
const [ITEMS, MONEY] = [1, 2]
const [ON_OPEN, ON_CLOSE] = [1, 2]

/**
 * Registers the name as a text but leaves `adv` as a plain string, which is why `adv` is missing
 * from the column kinds below. The `Omit` stops `more`, spread last, from replacing the three
 * fields given as arguments.
 */
const gift = (
  id: number,
  name: string,
  adv: string,
  more: Omit<FlashGiftRow, 'id' | 'name' | 'adv'>,
): FlashGiftRow => ({
  id,
  name: text(name),
  adv,
  ...more,
})

// Payment numbers don't follow the gift ids, because gift 1 costs items: gifts 2, 3 and 4 use 701,
// 702 and 703. Take the next free number for a new one. Gift 5 alone uses `ON_OPEN`, and it names
// the function concerned in `funcId`.
defineTable(
  TplType.flashGift,
  [
    gift(1, '小有名气', '十二级啦！<br/>街坊凑了一份<color=#ffe07a>开门礼</color>', {
      discounts: 300,
      reward: [gain({ gold: 50000 }), prop.invitation(5), prop.flame(50)].join('#'),
      count: 1,
      type: ITEMS,
      cost: gain({ diamonds: 60 }),
      pop: ON_CLOSE,
    }),
    gift(2, '座无虚席', '客人多到门外，<br/>加<color=#ffe07a>几双筷子</color>吧', {
      discounts: 170,
      reward: [gain({ diamonds: 300 }), prop.grandInvitation(5), prop.expBento(20)].join('#'),
      count: 1,
      type: MONEY,
      pay: payment(701, 30),
      pop: ON_CLOSE,
    }),
    gift(3, '远征干粮', '三十关都过了，<br/>带点<color=#ffe07a>干粮</color>再走', {
      discounts: 180,
      reward: [gain({ diamonds: 120 }), prop.starSand(5), prop.whetstone(50)].join('#'),
      count: 2,
      type: MONEY,
      pay: payment(702, 12),
      pop: ON_CLOSE,
    }),
    gift(4, '金字招牌', '招牌亮了，<br/>请位<color=#ffe07a>贵客</color>来剪彩', {
      discounts: 180,
      reward: [gain({ diamonds: 680 }), prop.grandInvitation(10), prop.chooseGift(1)].join('#'),
      count: 1,
      type: MONEY,
      pay: payment(703, 68),
      pop: ON_CLOSE,
    }),
    gift(5, '多写几封', '请柬写得越多，<br/>来的<color=#ffe07a>稀客</color>越多', {
      discounts: 260,
      reward: [prop.invitation(10), prop.grandInvitation(2)].join('#'),
      count: 1,
      type: ITEMS,
      cost: gain({ diamonds: 80 }),
      pop: ON_OPEN,
      funcId: FuncId.CallWelfare,
    }),
  ],
  { name: 'text', reward: 'items', cost: 'items', pay: TplType.StorePay },
)
