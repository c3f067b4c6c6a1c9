/*
 * Builds a seven-day saving plan in which each day has its own sum to pay, shards to save and
 * extra reward. The position in `stages` gives both the row id and the day, so the order of the
 * list is the order of the days.
 */
import { TplType } from '#game/base/tpl/TplType'
import { gain, prop } from '../../goods'
import { level, opens } from '../../opening'
import { defineTable, text } from '../../table'

opens(100800, '超值储存', level(17), 'cash_green', 4303)

/**
 * Equals the number of `stages`, but nothing ties the two together: change both at once.
 */
export const STORAGE_DAYS = 7

/** What is to be paid on a day, what it saves up, and what comes with it. */
const stages: [yuan: number, shards: number, reward: string][] = [
  [6, 200, prop.flame(30)],
  [12, 300, prop.invitation(5)],
  [18, 400, prop.whetstone(40)],
  [30, 600, prop.grandInvitation(3)],
  [30, 700, prop.starCandy(3)],
  [68, 1200, prop.grandInvitation(6)],
  [68, 1600, `${prop.chooseGift(1)}#${prop.grandInvitation(6)}`],
]

export const storageGroup = 1

// `value` and `zhanshi` get the same shards. Over all seven days that is 5000 shards for 232 yuan.
defineTable(
  TplType.valueStorage,
  stages.map(([money, shards, reward], index) => ({
    id: index + 1,
    group: storageGroup,
    day: index + 1,
    money,
    value: gain({ shards }),
    zhanshi: gain({ shards }),
    reward,
  })),
  { value: 'items', zhanshi: 'items', reward: 'items' },
)

const words: Record<number, string> = {
  750147:
    '每天充值满当天的数目，就能存下一份。第二天接着存下一份；没存满也不要紧，明天继续。<br/>存下的碎钻由信差送到邮箱，其余的当场端走。<br/>活动结束时还没领的，也会送到邮箱。',
  902108: '第<color=#e8640c>{s0}</color>份',
}
// Object.entries gives the keys as strings, hence the Number.
for (const [id, chinese] of Object.entries(words)) text(chinese, Number(id))
