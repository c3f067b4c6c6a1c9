/*
 * Defines the main, daily and weekly tasks and the achievements, all through the one function
 * tasks. It writes the rows that players read, notes in the shared map goals what each task asks
 * for, and answers the ids. Those ids then fill the smaller tables that give tasks their order or
 * their group. The rows of all kinds land under the same table type, so their ranges of ids must
 * not meet.
 */
import { TplType } from '#game/base/tpl/TplType'
import { stageAt } from '../../chapters'
import { type Goal, goals } from '../../deeds'
import { gain, prop } from '../../goods'
import { opens, stage } from '../../opening'
import { defineTable } from '../../table'

opens(5500, '日常任务', stage(6), 'notebook_brown', 3100)
opens(5501, '周常任务', stage(20), 'calendar_brown', 3101)
opens(5502, '成就', stage(6), 'trophy_gold', 3102)

/**
 * `prize` is an item string as gain and prop make it, with several joined by #. Without
 * `actionId`, as for the opening gift and the daily login, the row gets null.
 */
export type TaskLine = [name: string, desc: string, goal: Goal, target: number, prize: string, actionId?: number]

/** Rows of tasks, and what each asks for; answers their ids. */
export function tasks(firstId: number, step: number, lines: TaskLine[]): number[] {
  const rows = lines.map(([name, desc, goal, target, prize, actionId], index) => {
    // With first id 110010 and step 10 the main tasks get 110010, 110020, 110030 and so on, with
    // room between them. The id still follows the position, so a line put in the middle renumbers
    // all that come after it; with a fixed id, a new line belongs at the end.
    const id = firstId + index * step
    // The goal is not a column of the table. It is found through the id alone, so a second task
    // with the same id would replace the goal of the first.
    goals.set(id, goal)
    return {
      id,
      name,
      desc,
      target,
      prize,
      actionId: actionId ?? null,
      /** One stage or one gift has nothing to count. */
      onlyComplete: goal.on === 'stage' || goal.on === 'gift' ? 1 : null,
    }
  })
  // Runs once for every list of tasks, so the table is put together from several calls.
  defineTable(TplType.Task, rows, { prize: 'items' })
  // The ids keep the order of the lines, and callers rely on it: the guide pairs its groups with
  // the main tasks by index, and the tables below take sort from it. Moving a main task means
  // moving its group of guide steps too.
  return rows.map(row => row.id)
}

/**
 * The parameter hides the imported function stage, so in here the name means a stage id. In the
 * first chapter the id equals the place, so pass(5) is 1-5; later chapters go through stageAt.
 */
const pass = (stage: number): Goal => ({ on: 'stage', stage })

/** What the first spirit of all can wear at once. */
const firstGear = [241, 242, 243, 244].map(tid => `2:${tid}:1`).join('#')

/** The main line, one after the other. */
export const mainTasks = tasks(110010, 10, [
  [
    '开张大吉',
    '点一下，收下街坊凑的开张红包',
    { on: 'gift' },
    1,
    gain({ gold: 8888, leaderExp: 120 }, prop.invitation(2), prop.growthGift(1)),
  ],
  ['第一口锅', '通过主线1-1，刷掉锅底的执念', pass(1), 1, gain({ gold: 2000, heroExp: 500 }), 200],
  ['冰箱第三层', '通过主线1-2，和剩饭谈谈', pass(2), 1, prop.invitation(5), 200],
  ['请帮手', '用请柬请1位食灵', { on: 'summon' }, 1, gain({ heroExp: 2000 }), 401],
  ['喂饱他们', '给食灵升级5次', { on: 'heroLevelUp' }, 5, gain({ gold: 5000 }, prop.standIn(2)), 2600],
  ['饭团也能顶岗', '用替身饭团给食灵升星1次', { on: 'heroStarUp' }, 1, gain({ heroExp: 3000 }), 2600],
  ['街坊的拜托', '通过主线1-5', pass(5), 1, gain({ shards: 100 }, prop.surpriseGift(1)), 200],
  ['锅自己会热', '领取1次挂机收益', { on: 'idleReward' }, 1, prop.expBento(5), 200],
  ['刀工考试', '通过主线1-10，别让薯十三看见歪的', pass(10), 1, `${prop.grandInvitation(2)}#${firstGear}`, 200],
  ['人靠衣装', '让食灵穿上4件装备', { on: 'gearWorn' }, 4, prop.expBento(5), 2600],
  ['像个老板了', '主角达到10级', { on: 'level' }, 10, gain({ shards: 200 }), 200],
  ['今日特供', '完成1次日常副本', { on: 'dungeon' }, 1, prop.flame(50), 900],
  [
    '让一让让一让',
    '通过主线1-20',
    pass(20),
    1,
    [prop.grandInvitation(3), prop.chooseGift(1), prop.campInvitation(5)].join('#'),
    200,
  ],
  ['老乡见老乡', '让3名同系食灵一起上阵，光系暗系跟谁都是老乡', { on: 'kinInTeam' }, 3, prop.campInvitation(5), 200],
  ['捂耳朵', '通过主线1-30', pass(30), 1, prop.flame(100), 200],
  ['转正申请', '主角进阶1次，围裙换新的', { on: 'leaderGrade' }, 2, prop.oldAsh(40), 1601],
  ['饱是什么', '通过主线1-40，请小崽子吃顿热的', pass(40), 1, prop.grandInvitation(10), 200],
  ['等不及了', '使用1次快速补给', { on: 'fastProvision' }, 1, gain({ heroExp: 10000 }), 200],
  ['知音', '通过主线2-10，给墨斋的诗接一句', pass(stageAt(2, 10)), 1, prop.grandInvitation(2), 200],
  ['很会吃醋', '通过主线2-40，千万别夸别的鱼', pass(stageAt(2, 40)), 1, prop.grandInvitation(5), 200],
  ['勤能补锅', '完成10次日常副本', { on: 'dungeon' }, 10, prop.flame(150), 900],
  ['三包纸巾', '通过主线3-40，输了可要洗锅', pass(stageAt(3, 40)), 1, prop.grandInvitation(5), 200],
  ['请放门口', '通过主线4-40，看清收件人', pass(stageAt(4, 40)), 1, prop.grandInvitation(5), 200],
  ['先吃一盘', '通过主线5-40，站着吃也行', pass(stageAt(5, 40)), 1, prop.grandInvitation(5), 200],
  ['最里面那家', '通过主线6-40，脚步放轻', pass(stageAt(6, 40)), 1, prop.grandInvitation(10), 200],
  ['半块月饼', '通过主线12-10，替小崽子领回另一半', pass(stageAt(12, 10)), 1, prop.grandInvitation(10), 200],
  ['一起喊水', '通过主线18-10', pass(stageAt(18, 10)), 1, prop.grandInvitation(10), 200],
  ['回甘', '通过主线24-10', pass(stageAt(24, 10)), 1, prop.grandInvitation(10), 200],
  ['谁家都有的那种', '通过主线30-10', pass(stageAt(30, 10)), 1, prop.grandInvitation(10), 200],
  ['一个鸡蛋，两根葱', '通过主线36-10，把饭炒了', pass(stageAt(36, 10)), 1, prop.grandInvitation(30), 200],
])

/**
 * Several goals here return in the weekly list and the achievements with higher targets: summon
 * asks for 1 here, 10 in the weekly list and up to 300 on the ladder. Each is still a task of its
 * own, with its own id and entry in goals.
 */
export const dailyTasks = tasks(210001, 1, [
  ['开门营业', '登录1次', { on: 'login' }, 1, gain({ shards: 10 })],
  ['走两步', '挑战2次主线', { on: 'fight' }, 2, gain({ gold: 2000 }), 200],
  ['收一收', '领取2次挂机收益', { on: 'idleReward' }, 2, gain({ heroExp: 1000 }), 200],
  ['多个朋友', '请1位食灵', { on: 'summon' }, 1, prop.flame(10), 401],
  ['添把火', '食灵升级3次', { on: 'heroLevelUp' }, 3, gain({ gold: 3000 }), 2600],
  ['做功课', '完成2次日常副本', { on: 'dungeon' }, 2, prop.whetstone(10), 900],
  ['逛集市', '在集市买1样东西', { on: 'buy' }, 1, gain({ gold: 3000 }), 3300],
  ['有来有往', '给好友送1次小菜', { on: 'friendGift' }, 1, gain({ friendship: 20 }), 300],
])
// Holds only id and order; words, target and prize stay in the row of TplType.Task that the id
// points to.
defineTable(
  TplType.TaskDaily,
  dailyTasks.map((id, index) => ({ id, sort: index + 1 })),
  { id: TplType.Task },
)

/**
 * The range starts 10000 above the daily one, which keeps the two lists apart.
 */
export const weeklyTasks = tasks(220001, 1, [
  ['风雨无阻', '登录5天', { on: 'login' }, 5, gain({ shards: 100 })],
  ['连战连捷', '挑战20次主线', { on: 'fight' }, 20, prop.grandInvitation(1), 200],
  ['高朋满座', '请10位食灵', { on: 'summon' }, 10, prop.grandInvitation(1), 401],
  ['火候到了', '食灵升级30次', { on: 'heroLevelUp' }, 30, prop.flame(100), 2600],
  ['优秀学员', '完成10次日常副本', { on: 'dungeon' }, 10, prop.whetstone(50), 900],
])
defineTable(
  TplType.TaskWeek,
  weeklyTasks.map((id, index) => ({ id, sort: index + 1 })),
  { id: TplType.Task },
)

/**
 * The thresholds are the same for day and week; `scale` changes the prizes alone. The last box
 * holds 20 * 1 * 4 = 80 shards with scale 1, and 400 with scale 5. Items grow the same way, from 4
 * of each to 20.
 */
const boxes = (scale: number) =>
  [25, 50, 75, 100].map((active, index) => ({
    id: index + 1,
    active,
    prize: gain(
      { shards: 20 * scale * (index + 1) },
      prop.expBento(scale * (index + 1)),
      prop.starSand(scale * (index + 1)),
    ),
  }))
defineTable(TplType.TaskDailyBox, boxes(1), { prize: 'items' })
defineTable(TplType.TaskWeekBox, boxes(5), { prize: 'items' })

/** Achievements come in ladders; one step of each is open at a time. */
const ladders: { name: string; goal: Goal; desc: string; steps: number[]; actionId: number }[] = [
  { name: '招牌越擦越亮', goal: { on: 'level' }, desc: '主角达到{n}级', steps: [10, 20, 30, 50, 80], actionId: 200 },
  { name: '朋友坐满桌', goal: { on: 'summon' }, desc: '累计请{n}位食灵', steps: [10, 50, 100, 300], actionId: 401 },
  { name: '满天都是星', goal: { on: 'heroStarUp' }, desc: '累计升星{n}次', steps: [3, 10, 30, 100], actionId: 2600 },
  { name: '打遍后厨', goal: { on: 'fight' }, desc: '累计挑战主线{n}次', steps: [20, 100, 300, 1000], actionId: 200 },
]
// The index gives each ladder both its group and its block of ids, so a new ladder belongs at the
// end of the list; in the middle it would renumber those behind it.
for (const [index, { name, goal, desc, steps, actionId }] of ladders.entries()) {
  // Blocks lie 100 apart: the first ladder starts at 230001, the second at 230101, so one ladder
  // can hold at most 100 steps. All steps share one goal object and differ in target. The prize
  // grows with the step: the fifth brings 500 shards and 5 star candies.
  const ids = tasks(
    230001 + index * 100,
    1,
    steps.map((target, step) => [
      name,
      desc.replace('{n}', String(target)),
      goal,
      target,
      gain({ shards: 100 * (step + 1) }, prop.starCandy(step + 1)),
      actionId,
    ]),
  )
  // `group` holds the steps of one ladder together and `sort` gives their order, so the targets in
  // steps have to rise from left to right.
  defineTable(
    TplType.TaskChengjiu,
    ids.map((id, step) => ({ id, group: index + 1, sort: step + 1 })),
    { id: TplType.Task },
  )
}
