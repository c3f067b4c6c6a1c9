/*
 * Lays out two sign-in calendars of 30 days and the rewards for the total of signed days. `weeks`
 * holds seven recipes per round, and the daily table runs through them week after week with
 * growing amounts. The totals carry no group, so both rounds share them.
 */
import { TplType } from '#game/base/tpl/TplType'
import { gain, prop } from '../../goods'
import { level, opens } from '../../opening'
import { defineTable, text } from '../../table'

opens(5000, '限时活动', level(11), 'hourglass_cyan', 4100)

/** Two rounds that take turns. */
export const signConfigs = [1, 2]
export const SIGN_DAYS = 30

defineTable(
  TplType.monthSignBase,
  signConfigs.map(id => ({ id, group: id })),
)

/** What a week brings, more of it with each week. The last day of a week stands out. */
const weeks: Record<number, ((week: number) => string)[]> = {
  1: [
    week => gain({ gold: 5000 * week }),
    week => prop.expBento(3 * week),
    week => gain({ shards: 50 * week }),
    week => prop.flame(20 * week),
    week => prop.whetstone(10 * week),
    week => prop.starSand(2 * week),
    week => prop.grandInvitation(week),
  ],
  2: [
    week => prop.goldJar(3 * week),
    week => prop.flame(20 * week),
    week => gain({ shards: 50 * week }),
    week => prop.badgePolish(8 * week),
    week => gain({ heroExp: 4000 * week }),
    week => prop.invitation(2 * week),
    week => prop.starCandy(week),
  ],
}

// Day 30 of round 1 has index 29: 29 % 7 = 1 picks the second recipe and floor(29 / 7) + 1 makes
// it week 5, so it brings expBento(15). Days 7, 14, 21, 28 and 30 are special. The ids are 101 to
// 130 and 201 to 230.
defineTable(
  TplType.monthSignDaily,
  signConfigs.flatMap(group =>
    Array.from({ length: SIGN_DAYS }, (_, index) => ({
      id: group * 100 + index + 1,
      group,
      day: index + 1,
      reward: weeks[group]![index % 7]!(Math.floor(index / 7) + 1),
      special: index % 7 === 6 || index + 1 === SIGN_DAYS ? 2 : 1,
    })),
  ),
  { reward: 'items' },
)

defineTable(
  TplType.monthSignTotal,
  [
    { id: 1, day: 8, reward: gain({ shards: 200 }, prop.flame(50)) },
    { id: 2, day: 16, reward: gain({ shards: 300 }, prop.invitation(5)) },
    { id: 3, day: 24, reward: gain({ shards: 400 }, prop.grandInvitation(3)) },
    { id: 4, day: 30, reward: gain({ diamonds: 200 }, prop.chooseGift(1), prop.grandInvitation(5)) },
  ],
  { reward: 'items' },
)

const words: Record<number, string> = {
  1200006:
    '每天来一趟，就算签到一次；签过的日子，奖励随时可以来端。<br/>当天充值任意金额，可以把最近一天的奖励再领一次，累计次数也多算一次。<br/>没端走的奖励，结束时由信差送到邮箱。',
  1200007: '今天充值任意金额，就能把这份再领一次',
}
// Object keys come back as strings. `text` looks ids up in a map with number keys, so without
// Number it would miss a text that is already there under the same id.
for (const [id, chinese] of Object.entries(words)) text(chinese, Number(id))
