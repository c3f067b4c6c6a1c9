/*
 * Sets up an activity that pays a reward and offers a gift pack for the stars of the listed
 * heroes. The two prize pools come first; `steps` then describes five stars and names a pool by
 * its row number. The last table takes the heroes of both editions, asks starTids for their star
 * ids and pairs each id with the step at the same position.
 */
import { TplType } from '#game/base/tpl/TplType'
import type {} from '#game/play/activity/upstarGift/messages'
import { fragment, gain, prop } from '../../goods'
import { level, opens } from '../../opening'
import { payment } from '../../payments'
import { defineTable, text } from '../../table'
import { grounds, heroOf, starTids } from './heroUp'

opens(101000, '升星豪礼', level(15), 'star-medal_purple', 6001)

/** Whose stars are rewarded, in editions that take turns; each hero belongs to one of them. */
export const upstarHeroes: Record<number, number[]> = {
  1: [10200, 20100, 30100, 40300, 50200, 60100],
  2: [10400, 10100, 20300, 20400, 30200, 40200],
}
const STARS = 5
/**
 * Ways to fill the three places of a gift pack. The first place is FIXED (`gift0`), the second is
 * CHOSEN from `pool1`, and the third is CHOSEN or NONE depending on whether the step names a
 * `pool2`.
 */
const [FIXED, CHOSEN, NONE] = [0, 1, 2]
const [ITEMS, MONEY] = [1, 2]

/**
 * Order matters: `steps` refers to these as 1 and 2, which are their positions plus 1.
 */
const pools = [
  [prop.grandInvitation(3), prop.flame(100), prop.whetstone(100), prop.starSand(10)],
  [prop.starCandy(3), prop.equipCrate(1), prop.badgePolish(100), prop.surpriseGift(1)],
]
defineTable(
  TplType.upstarPool,
  pools.map((items, index) => ({ id: index + 1, pool: items.join('#') })),
  { pool: 'items' },
)

/**
 * A function, because the second star gives fragments of the hero itself: for 10200 it is
 * fragment(10200, 10). ITEMS steps carry a `cost`, MONEY steps a price in `yuan`.
 */
const steps = (protoId: number) => [
  {
    free: gain({ shards: 100 }),
    gift0: gain({ heroExp: 10000 }),
    pool1: 1,
    type: ITEMS,
    count: 3,
    cost: gain({ shards: 200 }),
  },
  { free: prop.flame(50), gift0: fragment(protoId, 10), pool1: 1, type: ITEMS, count: 2, cost: gain({ shards: 400 }) },
  { free: prop.grandInvitation(3), gift0: gain({ diamonds: 60 }), pool1: 1, pool2: 2, type: MONEY, count: 2, yuan: 6 },
  { free: prop.starCandy(2), gift0: gain({ diamonds: 120 }), pool1: 2, pool2: 2, type: MONEY, count: 2, yuan: 12 },
  { free: prop.chooseGift(1), gift0: gain({ diamonds: 300 }), pool1: 2, pool2: 2, type: MONEY, count: 1, yuan: 30 },
]

defineTable(
  TplType.upstarBase,
  Object.values(upstarHeroes)
    .flat()
    .flatMap(protoId =>
      starTids(protoId, STARS).map((id, star) => {
        // `star` counts from 0 and must stay below the number of steps, or this destructuring
        // throws. `yuan` is taken out so that the spread below doesn't put it in the row; it
        // becomes `pay` instead.
        const { yuan, pool2, ...step } = steps(protoId)[star]!
        return {
          id,
          heroId: protoId,
          page: grounds[heroOf(protoId).camp]!,
          position: '0.72:0:0',
          choosen0: FIXED,
          choosen1: CHOSEN,
          choosen2: pool2 ? CHOSEN : NONE,
          ...step,
          pool2: pool2 ?? null,
          pay: yuan ? payment(7400000 + id, yuan) : null,
        }
      }),
    ),
  {
    id: TplType.Hero,
    free: 'items',
    gift0: 'items',
    cost: 'items',
    pool1: TplType.upstarPool,
    pool2: TplType.upstarPool,
    pay: TplType.StorePay,
  },
)

text(
  '给上面的食灵升星，每到一颗星就能领一份奖励，还能买一份礼包，里面有几样由你来挑。<br/>没领的奖励，结束时由信差送到邮箱。',
  750205,
)
