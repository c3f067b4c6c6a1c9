/*
 * Defines two kinds of fund: ladders that pay for levels or stages reached, and one that pays day
 * by day. Each ladder carries its targets with two functions that work out the free and the paid
 * reward of a step, and the tables are unrolled from them. The position of a ladder becomes its
 * type, which ties its reward rows to its fund row.
 */
import { TplType } from '#game/base/tpl/TplType'
import { gain, prop } from '../../goods'
import { payment } from '../../payments'
import { defineTable, text } from '../../table'

const [LEVEL, STAGE] = [1, 2]
const STORE = 882

/** Funds that pay for what the player reaches. */
const ladders = [
  {
    name: '成长基金',
    title1: '升一级，添一碗',
    title2: '越长越香',
    desc: '人人都有免费奖励，入伙的再加一份钻石',
    child: '主角{s0}级',
    checkType: LEVEL,
    yuan: 68,
    targets: [10, 15, 20, 25, 30, 35, 40, 50, 60, 70, 80],
    free: (step: number) => gain({ shards: 20 + step * 10 }),
    // Steps count from 0, so the bonus invitations fall on the third, sixth and ninth targets,
    // levels 20, 35 and 60. The step for level 20 pays 100 + 2 × 60 = 220 diamonds, and the last
    // one, level 80, pays 700.
    paid: (step: number) =>
      step % 3 === 2
        ? gain({ diamonds: 100 + step * 60 }, prop.grandInvitation(2))
        : gain({ diamonds: 100 + step * 60 }),
  },
  {
    name: '冒险基金',
    title1: '走得越远，吃得越好',
    title2: '每一程都有饭',
    desc: '主线每40关是一程，走完领一份，入伙的再加一份钻石',
    child: '走完第{s0}程',
    checkType: STAGE,
    yuan: 98,
    targets: [40, 80, 120, 160, 200, 240, 280, 320],
    free: (step: number) => prop.invitation(1 + step),
    // From 200 diamonds and 2 star sand at stage 40 up to 1110 and 9 at stage 320.
    paid: (step: number) => gain({ diamonds: 200 + step * 130 }, prop.starSand(2 + step)),
  },
]

// Takes payment numbers 301 and 302, by position. The daily fund sits at 351, which leaves room
// for more ladders between.
defineTable(
  TplType.StoreDisposableFund,
  ladders.map(({ name, title1, title2, desc, child, yuan }, index) => ({
    id: index + 1,
    name: text(name),
    type: index + 1,
    title1: text(title1),
    title2: text(title2),
    desc: text(desc),
    pay: payment(301 + index, yuan),
    child: text(child),
    funcId: STORE,
  })),
  { name: 'text', title1: 'text', title2: 'text', desc: 'text', child: 'text', pay: TplType.StorePay },
)

// The third target of the second ladder becomes row 203. Adding a target at the end of a ladder is
// harmless to the ids; adding one in the middle moves the later ones.
defineTable(
  TplType.StoreDisposableFundReward,
  ladders.flatMap(({ checkType, targets, free, paid }, index) =>
    targets.map((target, step) => ({
      id: (index + 1) * 100 + step + 1,
      type: index + 1,
      checkType,
      target,
      reward: free(step),
      specialReward: paid(step),
    })),
  ),
  { reward: 'items', specialReward: 'items' },
)

/** The fund that pays day by day. */
export const FUND_DAYS = 30
export const fundMail = { title: '天天有饭', text: '这一期结束了，没来得及吃的都打包在这里。' }

defineTable(
  TplType.StoreCirculationFund,
  [
    {
      id: 1,
      periods: 1,
      title1: text('一次入伙，三十天开饭'),
      title2: text('每天一份，一天不落'),
      desc: text('没领的都留着，随时补领'),
      pay: payment(351, 128),
    },
  ],
  { title1: 'text', title2: 'text', desc: 'text', pay: TplType.StorePay },
)

defineTable(
  TplType.StoreCirculationFundReward,
  Array.from({ length: FUND_DAYS }, (_, index) => {
    const day = index + 1
    // Every tenth day is settled first; the others pick by remainder. Day 1 gives flames, day 2
    // shards, day 3 star sand, and days 4 and 5 diamonds, as remainder 0 is the first entry. A
    // remainder of 5 can't exceed the list, hence the `!`; changing its length means changing the
    // divisor.
    const reward =
      day % 10 === 0
        ? prop.grandInvitation(3)
        : [gain({ diamonds: 240 }), prop.flame(20), gain({ shards: 200 }), prop.starSand(2), gain({ diamonds: 240 })][
            day % 5
          ]!
    return { id: 1000 + day, periods: 1, day, reward }
  }),
  { reward: 'items' },
)
