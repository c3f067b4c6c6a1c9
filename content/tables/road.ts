/*
 * Defines a road of stages, each with a few tasks and a closing reward. The tasks are created
 * first, because the ids they return are needed to build the MasterLu rows that place each task in
 * its stage. The stage's own title, reward and hallow go to MasterLuPrize. The stage id links the
 * two tables: it is the level of the task rows and the key of the prize row.
 */
import { TplType } from '#game/base/tpl/TplType'
import { gain, prop } from '../goods'
import { opens, stage } from '../opening'
import { defineTable } from '../table'
import { emblem } from './halos'
import { type TaskLine, tasks } from './story/tasks'

opens(7000, '食神之路', stage(5), 'path-distance_gold', 1603)

/**
 * Written by hand in the stages list and split over two tables below. The id has to be unique,
 * since it keys the prize row as well as grouping the tasks.
 */
interface Stage {
  /** About the leader's level at which it is walked. */
  id: number
  title: string
  /**
   * Holds the finished item string made by gain, which takes further items as extra arguments; the
   * column is declared as items when the table is defined.
   */
  rwd: string
  /** The hallow at its end. */
  activeSq?: number
  /**
   * The order of the lines is the order shown by sort, counted from 1.
   */
  tasks: TaskLine[]
}

/** The leader's road: from washing dishes to the god of cooking. */
const stages: Stage[] = [
  {
    id: 5,
    title: '围裙系紧',
    rwd: gain({ gold: 10000 }, prop.oldAsh(20), prop.invitation(2)),
    tasks: [
      ['不再手抖', '主角达到5级', { on: 'level' }, 5, gain({ gold: 2000 }), 200],
      ['添人添碗', '请3位食灵', { on: 'summon' }, 3, prop.expBento(3), 401],
      ['喂饱再说', '给食灵升级10次', { on: 'heroLevelUp' }, 10, gain({ heroExp: 1000 }), 2600],
    ],
  },
  {
    id: 10,
    title: '接过千滚锅',
    rwd: gain({ shards: 50 }, prop.oldAsh(30), prop.recipePage(4)),
    activeSq: 1,
    tasks: [
      ['有点样子', '主角达到10级', { on: 'level' }, 10, gain({ gold: 4000 }), 200],
      ['连打十场', '挑战主线10次', { on: 'fight' }, 10, prop.flame(10), 200],
      ['功课要做', '完成2次日常副本', { on: 'dungeon' }, 2, prop.whetstone(10), 900],
    ],
  },
  {
    id: 15,
    title: '锅不离火',
    rwd: gain({ gold: 30000 }, prop.recipePage(4), emblem(0)),
    tasks: [
      ['擦锅练手', '精炼圣器4次', { on: 'hallowRefining' }, 4, prop.oldAsh(10), 1600],
      ['三位大将', '拥有3位15级的食灵', { on: 'heroesOfLevel', of: 15 }, 3, gain({ heroExp: 3000 }), 2600],
      ['锅自己会热', '领取10次挂机收益', { on: 'idleReward' }, 10, gain({ gold: 5000 }), 200],
    ],
  },
  {
    id: 20,
    title: '换一条新围裙',
    rwd: gain({ shards: 100 }, prop.recipePage(6), prop.flame(50)),
    activeSq: 2,
    tasks: [
      ['洗碗毕业', '主角达到20级', { on: 'level' }, 20, prop.flame(20), 200],
      ['转正', '主角进阶1次', { on: 'leaderGrade' }, 2, prop.recipePage(2), 1601],
      ['满天都是星', '给食灵升星3次', { on: 'heroStarUp' }, 3, prop.standIn(1), 2600],
    ],
  },
  {
    id: 30,
    title: '茶凉之前',
    rwd: gain({ shards: 150 }, prop.oldAsh(80), prop.wheelNut(40)),
    activeSq: 3,
    tasks: [
      ['灶前站稳', '主角达到30级', { on: 'level' }, 30, prop.flame(30), 200],
      ['越坐越近', '光环升级3次', { on: 'haloLevelUp' }, 3, gain({ gold: 20000 }), 1602],
      ['高朋满座', '请30位食灵', { on: 'summon' }, 30, prop.grandInvitation(1), 401],
    ],
  },
  {
    id: 40,
    title: '轮子转起来',
    rwd: gain({ shards: 200 }, prop.wheelNut(80), emblem(1)),
    tasks: [
      ['自己的车', '打造1辆载具', { on: 'vehicleForge' }, 1, prop.wheelNut(20), 1601],
      ['四菜一汤', '拥有5位40级的食灵', { on: 'heroesOfLevel', of: 40 }, 5, gain({ heroExp: 20000 }), 2600],
      ['打遍后厨', '挑战主线100次', { on: 'fight' }, 100, prop.recipePage(4), 200],
    ],
  },
  {
    id: 50,
    title: '无名之味',
    rwd: gain({ shards: 300 }, prop.recipePage(20), emblem(2)),
    activeSq: 4,
    tasks: [
      ['半座城认识你', '主角达到50级', { on: 'level' }, 50, prop.flame(60), 200],
      ['掌勺的人', '主角进阶到掌勺', { on: 'leaderGrade' }, 4, prop.oldAsh(60), 1601],
      ['圣器发亮', '精炼圣器30次', { on: 'hallowRefining' }, 30, prop.oldAsh(60), 1600],
    ],
  },
]

/**
 * Each stage starts its task ids 100 above the one before: 240001 for the first, 240101 for the
 * second. The start depends on the stage's position, not its id, so putting a stage in the middle
 * moves the ids of all later stages. New stages at the end leave the existing ids alone.
 */
const ids = stages.map(({ tasks: lines }, index) => tasks(240001 + index * 100, 1, lines))

// ids was mapped from the same stages array, so the index always finds its list. Each task becomes
// one row: the second task of the stage with id 10 has level 10 and sort 2.
defineTable(
  TplType.MasterLu,
  stages.flatMap(({ id: level }, index) => ids[index]!.map((id, place) => ({ id, level, sort: place + 1 }))),
  { id: TplType.Task },
)
// Stages without a hallow, such as 15 and 40, leave activeSq undefined, and the default turns that
// into null for the cell.
defineTable(
  TplType.MasterLuPrize,
  stages.map(({ id, title, rwd, activeSq = null }) => ({ id, title, rwd, activeSq })),
  { rwd: 'items', activeSq: TplType.Hallow },
)
