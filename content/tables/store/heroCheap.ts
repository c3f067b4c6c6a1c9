/*
 * Sets up the wish gifts: a free one and three paid ones for each activity, a price for all the
 * paid ones together, and the heroes to wish for. Ids and payment numbers are computed from the
 * activity number.
 */
import { TplType } from '#game/base/tpl/TplType'
import { heroes } from '../../cast'
import { fragmentId, gain, prop } from '../../goods'
import { payment } from '../../payments'
import { defineTable, text } from '../../table'

/** Fragments of the wished hero in each of the three gifts. */
export const wishFragments = [5, 15, 30]
export const cheapConfigs = [1, 2]

defineTable(
  TplType.heroCheapGiftBase,
  cheapConfigs.flatMap(activity => {
    const id = activity * 10
    // A `pay` of -1 marks the free gift, which has no payment. The others add 500 to their id, so
    // activity 1 uses 512 to 514.
    const gift = (place: number, pay: number, award: string) => ({ id: id + place, activity, pay, award })
    return [
      gift(1, -1, prop.invitation(2)),
      gift(2, payment(500 + id + 2, 6), gain({ diamonds: 60 }, prop.flame(20))),
      gift(3, payment(500 + id + 3, 18), gain({ diamonds: 180 }, prop.invitation(5))),
      gift(4, payment(500 + id + 4, 30), gain({ diamonds: 300 }, prop.grandInvitation(3))),
    ]
  }),
  { award: 'items' },
)

// 54 is the sum of the three paid gifts, 6 + 18 + 30; the bundle is charged at 45. Keep it in step
// when their prices change.
defineTable(
  TplType.heroCheapPayAll,
  cheapConfigs.map(id => ({ id, price: 54, pay: payment(500 + id, 45) })),
  { pay: TplType.StorePay },
)

// Ids are given after the filter, so they depend on the order of `heroes` and on which of them
// qualify.
defineTable(
  TplType.heroCheapChoose,
  heroes
    .filter(({ camp, bornStar }) => camp <= 4 && bornStar >= 4)
    .map(({ protoId }, index) => ({ id: index + 1, hero: fragmentId(protoId) })),
  { hero: TplType.Fragment },
)

const words: Record<number, string> = {
  750153: `先点一位想请的食灵，三份礼包里就都有TA的碎片：${wishFragments.join('片、')}片。<br/>礼包每天0点补货，活动期间随时可以改主意。`,
  902111: '{s0}',
  902112: '你点的食灵',
  902113: '礼包里装着<color=#e8640c>{s0}</color>，攒够了就能请TA来厨房。',
}
for (const [id, chinese] of Object.entries(words)) text(chinese, Number(id))
