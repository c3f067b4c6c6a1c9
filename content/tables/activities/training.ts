/*
 * Turns the list `days` into the tables of a seven-day course: tabs, tasks, packs and the boxes
 * for overall progress. Each day has three groups with fixed numbers: 1 holds the packs, 2 the
 * tasks of `first`, 3 those of `second`. Tabs, tasks and packs are built separately and meet only
 * through day and group, so a new numbering in one has to be carried to the others. The position
 * in `days` gives the day and, with it, the ids.
 */
import { TplType } from '#game/base/tpl/TplType'
import type {} from '#game/play/activity/training/messages'
import { stageAt } from '../../chapters'
import type { Goal } from '../../deeds'
import { gain, prop } from '../../goods'
import { payment } from '../../payments'
import { defineTable, text } from '../../table'
import { tasks } from '../story/tasks'

/**
 * Has to match the length of `days`; neither is derived from the other.
 */
export const TRAINING_DAYS = 7

/**
 * What follows the desc is handed on to `tasks` as it stands, so the order of goal, target, prize
 * and action matters.
 */
type Line = [desc: string, goal: Goal, target: number, prize: string, actionId?: number]
interface Day {
  /** The second and the third group; the first one is the day's gift. */
  names: [string, string]
  first: Line[]
  second: Line[]
  /**
   * An item string, given without a price.
   */
  gift: string
  /** For shards, and for yuan. */
  cheap: [shards: number, goods: string]
  dear: [yuan: number, goods: string]
}

/**
 * The stage is part of the goal, so the lines that use it have target 1: passed or not. Stages of
 * the first chapter go by their plain number, 1-20 being 20; later chapters go through `stageAt`.
 */
const pass = (stage: number): Goal => ({ on: 'stage', stage })

/**
 * Where a goal has `of`, that is the star and the target is the number of heroes: the sixth day
 * asks for five heroes of star 5.
 */
const days: Day[] = [
  {
    names: ['初来乍到', '请客吃饭'],
    first: [
      ['通过主线1-20', pass(20), 1, gain({ gold: 5000, heroExp: 3000 }), 200],
      ['领取2次挂机收益', { on: 'idleReward' }, 2, prop.expBento(3), 200],
    ],
    second: [
      ['请10位食灵', { on: 'summon' }, 10, prop.invitation(3), 401],
      ['食灵升级10次', { on: 'heroLevelUp' }, 10, gain({ heroExp: 5000 }), 2600],
    ],
    gift: gain({ shards: 50 }, prop.invitation(1)),
    cheap: [100, prop.invitation(5)],
    dear: [6, gain({ diamonds: 60 }, prop.grandInvitation(3))],
  },
  {
    names: ['磨刀霍霍', '添柴加火'],
    first: [
      ['强化装备10次', { on: 'equipLevelUp' }, 10, prop.whetstone(20), 1703],
      ['完成2次日常副本', { on: 'dungeon' }, 2, prop.whetstone(10), 900],
    ],
    second: [
      ['食灵进阶1次', { on: 'heroGradeUp' }, 1, prop.flame(30), 2600],
      ['通过主线1-40', pass(40), 1, prop.flame(30), 200],
    ],
    gift: prop.whetstone(10),
    cheap: [120, prop.whetstone(50)],
    dear: [6, gain({ diamonds: 60 }, prop.equipCrate(1))],
  },
  {
    names: ['星光满屋', '一路向前'],
    first: [
      ['食灵升星3次', { on: 'heroStarUp' }, 3, prop.standIn(2), 2600],
      ['请30位食灵', { on: 'summon' }, 30, prop.grandInvitation(2), 401],
    ],
    second: [
      ['通过主线2-20', pass(stageAt(2, 20)), 1, gain({ gold: 10000 }), 200],
      ['使用3次快速补给', { on: 'fastProvision' }, 3, prop.expBento(5), 200],
    ],
    gift: prop.standIn(1),
    cheap: [150, prop.standIn(3)],
    dear: [12, gain({ diamonds: 120 }, prop.surpriseGift(1))],
  },
  {
    names: ['街坊邻居', '买买买'],
    first: [
      ['给好友送5次小菜', { on: 'friendGift' }, 5, gain({ friendship: 50 }), 300],
      ['结识3位好友', { on: 'friends' }, 3, gain({ shards: 100 }), 300],
    ],
    second: [
      ['在集市买5件东西', { on: 'buy' }, 5, gain({ gold: 10000 }), 3300],
      ['花费300碎钻', { on: 'spendShards' }, 300, gain({ shards: 100 }), 3300],
    ],
    gift: gain({ friendship: 30 }),
    cheap: [150, gain({ gold: 60000 })],
    dear: [12, gain({ diamonds: 120, gold: 50000 })],
  },
  {
    names: ['老板的样子', '深夜加练'],
    first: [
      ['主角达到20级', { on: 'level' }, 20, gain({ leaderExp: 500 }), 200],
      ['主角进阶1次', { on: 'leaderGrade' }, 2, prop.oldAsh(30), 1601],
    ],
    second: [
      ['挑战20次主线', { on: 'fight' }, 20, prop.flame(50), 200],
      ['完成8次日常副本', { on: 'dungeon' }, 8, prop.whetstone(30), 900],
    ],
    gift: prop.oldAsh(10),
    cheap: [200, prop.oldAsh(40)],
    dear: [18, gain({ diamonds: 180 }, prop.grandInvitation(8))],
  },
  {
    names: ['看星星', '徽章锃亮'],
    first: [
      ['占星5次', { on: 'astrology' }, 5, prop.starSand(5), 1300],
      ['拥有5位5星食灵', { on: 'heroesOfStar', of: 5 }, 5, prop.starCandy(1), 2600],
    ],
    second: [
      ['强化徽章10次', { on: 'badgeLevelUp' }, 10, prop.badgePolish(20), 1700],
      ['通过主线3-20', pass(stageAt(3, 20)), 1, gain({ shards: 150 }), 200],
    ],
    gift: prop.starSand(2),
    cheap: [200, prop.starSand(10)],
    dear: [18, gain({ diamonds: 180 }, prop.starCandy(5))],
  },
  {
    names: ['出师', '满堂彩'],
    first: [
      ['请60位食灵', { on: 'summon' }, 60, prop.grandInvitation(5), 401],
      ['食灵升星8次', { on: 'heroStarUp' }, 8, prop.surpriseGift(1), 2600],
    ],
    second: [
      ['通过主线4-20', pass(stageAt(4, 20)), 1, prop.grandInvitation(3), 200],
      ['强化装备60次', { on: 'equipLevelUp' }, 60, prop.equipCrate(1), 1703],
    ],
    gift: prop.grandInvitation(1),
    cheap: [300, prop.grandInvitation(3)],
    dear: [30, gain({ diamonds: 300 }, prop.chooseGift(1))],
  },
]

// Day 3 has the tabs 31, 32 and 33. The names are stored as they are, not as ids of language
// texts, so the table needs no links.
defineTable(
  TplType.sevenDayMissionTag,
  days.flatMap(({ names }, index) =>
    ['每日礼包', ...names].map((name, group) => ({
      id: (index + 1) * 10 + group + 1,
      day: index + 1,
      group: group + 1,
      name,
    })),
  ),
)

defineTable(
  TplType.sevenDayMission,
  days.flatMap(({ first, second }, index) =>
    [first, second].flatMap((lines, part) => {
      // The second task group of day 3 starts at 10030000 + 300 + 30 + 1 = 10030331. The tens
      // digit is the group, so the groups of a day start ten ids apart.
      const id = 10030000 + (index + 1) * 100 + (part + 2) * 10 + 1
      // Every task gets the same title, and the line's own desc comes second.
      const ids = tasks(
        id,
        1,
        lines.map(([desc, ...goal]) => ['开服特训', desc, ...goal]),
      )
      // A mission has the id of its task, so one key leads to both. `sort` starts at 1 again in
      // each group.
      return ids.map((id, sort) => ({ id, day: index + 1, group: part + 2, sort: sort + 1 }))
    }),
  ),
  { id: TplType.Task },
)

const [FREE, ITEMS, MONEY] = [0, 1, 2]
defineTable(
  TplType.sevenDayMissionShop,
  days.flatMap(({ gift, cheap, dear }, index) => {
    // Counted from 1. It gives the first day the pack ids 11 to 13, and the seven days the
    // payments 7001 to 7007.
    const day = index + 1
    // Common to the three packs. Whatever a pack writes after the spread wins, as count 2 does for
    // the second one.
    const goods = { day, group: 1, count: 1, vip: 0 }
    // The spread puts `day` first, but the first column of a row is its key. The `map` at the end
    // moves `id` to the front; without it all three packs of day 3 would have the key 3, and a
    // lookup by key could find only one of them.
    return [
      { ...goods, id: day * 10 + 1, type: FREE, name: '免费礼包', award: gift },
      {
        ...goods,
        id: day * 10 + 2,
        type: ITEMS,
        count: 2,
        name: '特惠礼包',
        price: gain({ shards: cheap[0] }),
        award: cheap[1],
      },
      { ...goods, id: day * 10 + 3, type: MONEY, name: '特训礼包', pay: payment(7000 + day, dear[0]), award: dear[1] },
    ].map(({ id, ...rest }) => ({ id, ...rest }))
  }),
  { price: 'items', award: 'items', pay: TplType.StorePay },
)

// Thresholds of the progress, 20 apart. They count for the whole course, so the rows have no day.
defineTable(
  TplType.sevenDayMissionAward,
  [
    { id: 1, score: 20, award: gain({ shards: 100 }, prop.flame(30)) },
    { id: 2, score: 40, award: gain({ shards: 150 }, prop.whetstone(30)) },
    { id: 3, score: 60, award: prop.grandInvitation(3) },
    { id: 4, score: 80, award: prop.grandInvitation(5) },
    { id: 5, score: 100, award: `${prop.chooseGift(1)}#${prop.grandInvitation(10)}` },
  ],
  { award: 'items' },
)

// With a fixed id the wording can change freely, but a second, different text under the same id
// throws as soon as it is loaded.
text(
  '七天特训，每天开一课，开过的课随时可以补。<br/>领取任务奖励会攒特训进度，进度到了就能开上面的箱子。<br/>没领的奖励，结束时由信差送到邮箱。',
  750131,
)
