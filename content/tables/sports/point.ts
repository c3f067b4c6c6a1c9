/*
 * Sets up the qualifying matches: the rules, the ticket for extra fights, and the rewards by day,
 * by season and by number of fights. Place rewards pass through `byPlace`, which begins each range
 * one after the end of the previous one. Its steps must therefore rise, and the open-ended null
 * may only come last, because a step after it would begin at place 1 again.
 */
import { TplType } from '#game/base/tpl/TplType'
import { gain, prop } from '../../goods'
import { level, opens } from '../../opening'
import { defineTable, text } from '../../table'

opens(1090, '资格赛', level(20), 'knife-fork_red', 1200)
opens(1091, '资格赛防守', level(20), 'shield_brown', 1200)

text(
  '每周一开新的一季，大家都从1000分起步。赢了加20分，对手越老练加得越多；输了扣10分。<br/>每天有几场免费，打完了用试味券。中途离席，胜负照算。<br/>每天0点按名次发一次奖励，赛季结束再发一次。没有守灶的队伍时，主线的队伍会替你守着。',
  170011,
)

/** The ticket for a fight beyond the free ones, and its price. */
defineTable(TplType.Global, [
  { id: 170001, param: prop.tastingTicket(1) },
  { id: 170002, param: gain({ shards: 50 }) },
])

/** Rewards by place, from the first one on: the last place that each reward reaches. */
export const byPlace = (steps: readonly [last: number | null, reward: string][]) =>
  steps.map(([end, reward], index) => ({
    id: index + 1,
    begin: (steps[index - 1]?.[0] ?? 0) + 1,
    end,
    reward,
  }))

// The steps turn into places 1, 2 to 3, 4 to 10, 11 to 30, and 31 onward without an end.
defineTable(
  TplType.PointDayReward,
  byPlace([
    [1, gain({ arena: 120, shards: 100 })],
    [3, gain({ arena: 100, shards: 80 })],
    [10, gain({ arena: 80, shards: 60 })],
    [30, gain({ arena: 60, shards: 40 })],
    [null, gain({ arena: 40, shards: 20 })],
  ]),
  { reward: 'items' },
)
defineTable(
  TplType.PointSeasonReward,
  byPlace([
    [1, gain({ arena: 800, shards: 500 }, prop.grandInvitation(5))],
    [3, gain({ arena: 600, shards: 400 }, prop.grandInvitation(3))],
    [10, gain({ arena: 450, shards: 300 }, prop.grandInvitation(2))],
    [30, gain({ arena: 300, shards: 200 }, prop.grandInvitation(1))],
    [null, gain({ arena: 200, shards: 100 }, prop.invitation(2))],
  ]),
  { reward: 'items' },
)
// The casts are needed because TypeScript reads each inner list as a mix of numbers and strings,
// not as a fixed pair. Keep the number first and the reward second, as the compiler won't notice a
// swap.
defineTable(
  TplType.PointWeekBox,
  [
    [5, gain({ arena: 50 })],
    [10, gain({ arena: 80 }, prop.tastingTicket(1))],
    [15, gain({ arena: 100 }, prop.flame(30))],
    [20, gain({ arena: 120 }, prop.tastingTicket(2))],
    [30, gain({ arena: 200 }, prop.grandInvitation(1))],
  ].map(([times, reward], index) => ({ id: index + 1, times: times as number, reward: reward as string })),
  { reward: 'items' },
)
