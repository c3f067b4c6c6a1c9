/*
 * Sets up the knockout tournament: its rules, the rewards by final place, and the support that
 * onlookers build up. Daily tasks come first and support levels second; both go through `tasks`,
 * and the ids it returns are stored in their own tables. Rewards by place use the same helper as
 * the qualifying matches.
 */
import { TplType } from '#game/base/tpl/TplType'
import { gain, prop } from '../../goods'
import type { Icon } from '../../looks'
import { level, opens } from '../../opening'
import { defineTable, text } from '../../table'
import { tasks } from '../story/tasks'
import { byPlace } from './point'

opens(4100, '王者赛', level(20), 'crown_gold', 1201)

text(
  '每周二开赛，一天一轮，周一决出食神。上一季打过资格赛的坊主都会受邀，不用到场，队伍自己会上台。<br/>先打六轮选拔，再由64强捉对淘汰。<br/>每轮最多猜三场胜负，猜中有赏；冠军会给全街发红包，别忘了来领。',
  170021,
)

// The places double like the rounds of a knockout, so the entry for 4 covers places 3 and 4, the
// one for 32 covers 17 to 32, and the last takes everybody from 33 on.
defineTable(
  TplType.SportClassicReward,
  byPlace([
    [1, gain({ arena: 1500, shards: 1000 }, prop.grandInvitation(10))],
    [2, gain({ arena: 1200, shards: 800 }, prop.grandInvitation(7))],
    [4, gain({ arena: 1000, shards: 600 }, prop.grandInvitation(5))],
    [8, gain({ arena: 800, shards: 400 }, prop.grandInvitation(3))],
    [16, gain({ arena: 600, shards: 300 }, prop.grandInvitation(2))],
    [32, gain({ arena: 450, shards: 200 }, prop.grandInvitation(1))],
    [null, gain({ arena: 300, shards: 100 }, prop.invitation(3))],
  ]),
  { reward: 'items' },
)

/** Each claim brings so much support. */
export const SUPPORT = 10

export const helpTasks = tasks(410101, 1, [
  ['押一碗', '猜1场王者赛的胜负', { on: 'guess' }, 1, gain({ arena: 20 }), 1201],
  ['场边的嗓门', '在聊天里说1句话', { on: 'chat' }, 1, gain({ arena: 10 }), 3400],
  ['手痒了', '在资格赛挑战2次', { on: 'arena' }, 2, prop.raceCoupon(1), 1200],
])
defineTable(
  TplType.SportClassicHelpTaskID,
  helpTasks.map((taskId, index) => ({ id: index + 1, taskId })),
  { taskId: TplType.Task },
)

/**
 * Ordered by rising support, as the position becomes the level. At `SUPPORT` for each claim, 30
 * takes three claims and 500 takes fifty. The first level needs none, so its task below counts a
 * different event with a target of 1 instead of 0.
 */
const levels: [name: string, icon: Icon, support: number, prize: string][] = [
  ['路过的', 'noodles_cream', 0, gain({ arena: 10 })],
  ['板凳观众', 'three-friends_green', 30, gain({ arena: 50 })],
  ['前排熟客', 'cheerful_orange', 100, gain({ arena: 100, shards: 50 })],
  ['美食评委', 'knife-fork_red', 250, gain({ arena: 200, shards: 100 })],
  ['食神知己', 'crown_gold', 500, gain({ arena: 400, shards: 300 })],
]
/** What a level takes counts from the first day on. */
export const helpLevels = tasks(
  410201,
  1,
  levels.map(([name, , support, prize]) => [
    name,
    support ? `应援值达到${support}` : '来都来了，先坐下',
    support ? { on: 'support' } : { on: 'gift' },
    support || 1,
    prize,
  ]),
)
// Pairs each level with its task by position, which works because `helpLevels` is mapped from the
// same list in the same order.
defineTable(
  TplType.SportClassicHelpLv,
  levels.map(([name, icon], index) => ({ id: index + 1, name, icon, taskId: helpLevels[index]! })),
  { taskId: TplType.Task },
)
