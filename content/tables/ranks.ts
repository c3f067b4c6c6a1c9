/*
 * Builds the leaderboard tables and their milestone rewards as the module loads. Single boards go
 * into RankOneAll, and the Rank table groups them into tabs, each pointing at one of those boards
 * through rankId. A shared helper then turns each map of threshold to reward into a table of its
 * own. The list of camp names feeds two runs of boards and the camp milestones by position, so its
 * order ties all three together.
 */
import type { RankListRow } from '#game/base/data/rank/rows'
import type { MilestoneTable } from '#game/base/rules/milestones'
import { TplType } from '#game/base/tpl/TplType'
import { FuncId } from '#game/base/util/def/FuncId'
import { gain, prop } from '../goods'
import { level, opens } from '../opening'
import { defineTable, text } from '../table'
import { medalCard } from './decorations'
import { towerNames } from './wild/larder'

opens(5300, '排行榜', level(8), 'podium_gold')

const { ZhuXian, Rank, LarderOpen, LarderFourOpen, FindSweetMap, ElementTemple, Manor, Guild } = FuncId
const { Integral, SportClassic, WorldBoss, PointGoldRank } = FuncId

/**
 * Leaving out prize stores null instead of 1. The rankBigId is the group a board belongs to, and
 * several boards may share one: all the towers use 1002.
 */
const list = (id: number, rankBigId: number, name: string, funcId: number, prize?: 1): RankListRow => ({
  id,
  rankBigId,
  name,
  funcId,
  prize: prize ?? null,
  dianZan: 1,
})
/**
 * Position matters here: index 0 gives boards 1011 and 1051 and is paired with the first entry of
 * campTables. Reordering the names moves them to other ids and other reward tables.
 */
const camps = ['水', '火', '木', '土', '光', '暗']

// The first tower gets id 1002, LarderOpen and a prize; later ones count up from 1003 with
// LarderFourOpen and no prize. Since 1009 is taken by the next board, the tower names must number
// seven at most.
defineTable(TplType.RankOneAll, [
  list(1001, 1001, '主线排行', Rank, 1),
  ...towerNames.map((name, index) =>
    list(1002 + index, 1002, name, index ? LarderFourOpen : LarderOpen, index ? undefined : 1),
  ),
  list(1009, 1003, '香旅之途', FindSweetMap, 1),
  list(1010, 2001, '战力排名', Rank, 1),
  ...camps.map((camp, index) => list(1011 + index, 2001, `${camp}系评分`, Rank, 1)),
  list(1017, 2003, '协会排名', Guild),
  list(1018, 2002, '庄园', Manor),
  list(1020, 3001, '资格赛', Integral, 1),
  list(1040, 3001, '王者赛', SportClassic),
  ...camps.map((camp, index) => list(1051 + index, 1004, `${camp}族禁地`, ElementTemple, 1)),
  list(1060, 1060, '世界首领', WorldBoss),
  list(1061, 1061, '点石成金', PointGoldRank),
])

// In these rows id matches the rankBigId of the boards in the group, while rankId is the id of one
// board in it. Tab 1004, for example, points at board 1051, the first of the six camp boards.
defineTable(TplType.Rank, [
  { id: 1001, type: 1, name: '主线剧情', pic: 'treasure-map', funcId: ZhuXian, rankId: 1001 },
  { id: 1002, type: 1, name: '美食神殿', pic: 'tower-flag', funcId: LarderOpen, rankId: 1002 },
  { id: 1003, type: 1, name: '香旅之途', pic: 'round-star', funcId: FindSweetMap, rankId: 1009 },
  { id: 1004, type: 1, name: '元素圣殿', pic: 'greek-temple', funcId: ElementTemple, rankId: 1051 },
  { id: 2001, type: 2, name: '战力', pic: 'muscle-up', funcId: Rank, rankId: 1010 },
  { id: 2002, type: 2, name: '庄园', pic: 'barn', funcId: Manor, rankId: 1018 },
  { id: 2003, type: 2, name: '协会', pic: 'hanging-sign', funcId: Guild, rankId: 1017 },
  { id: 3001, type: 3, name: '资格赛', pic: 'knife-fork', funcId: Integral, rankId: 1020 },
])

// ---- milestones ----------------------------------------------------------------------------------

const card = (name: string) => `3:${medalCard(name)}:1`
const shards = (count: number) => gain({ shards: count })

/** A reward for each level; the text names one of them. */
function milestones(table: MilestoneTable, textId: number, words: string, rewards: Record<number, string>): void {
  text(words, textId)
  // Whole-number keys come out of Object.entries as strings in ascending order, whatever order
  // they were written in. So ids run 1, 2, 3 from the lowest threshold up, and a new threshold in
  // the middle renumbers the ones above it.
  const rows = Object.entries(rewards).map(([level, reward], index) => ({
    id: index + 1,
    level: Number(level),
    reward,
  }))
  defineTable(table, rows, { reward: 'items' })
}

milestones(TplType.RankRwdZXJQ, 700148, '主线通过第{s0}关', {
  30: shards(30),
  100: prop.invitation(3),
  200: shards(60),
  300: card('门脸'),
  400: prop.grandInvitation(5),
})
milestones(TplType.RankRwdFLZT, 700149, '缚灵之塔登上{s0}层', {
  10: shards(30),
  30: shards(50),
  45: prop.grandInvitation(2),
  60: prop.grandInvitation(5),
})
milestones(TplType.RankRwdXLZT, 700150, '香旅之途集齐{s0}颗星', {
  30: shards(30),
  90: shards(50),
  150: card('鼻子灵'),
  200: prop.grandInvitation(5),
})
milestones(TplType.RankRwdZLPM, 700151, '战力达到{s0}', {
  10000: shards(30),
  50000: shards(50),
  150000: card('硬菜'),
  300000: prop.grandInvitation(3),
  600000: prop.grandInvitation(5),
})
const campTables = [
  [TplType.RankRwdSXPF, 700152, '一清二白'],
  [TplType.RankRwdHXPF, 700153, '镬气'],
  [TplType.RankRwdMXPF, 700154, '鲜掉眉毛'],
  [TplType.RankRwdTXPF, 700155, '扎实'],
  [TplType.RankRwdGXPF, 700156, '甜头'],
  [TplType.RankRwdAXPF, 700157, '老坛'],
] as const
// Index 0 joins the first camp name with RankRwdSXPF, text 700152 and its medal. The {s0} has no
// dollar sign, so it survives the template string as a literal placeholder.
for (const [index, [table, textId, medal]] of campTables.entries())
  milestones(table, textId, `${camps[index]}系评分达到{s0}`, {
    500: shards(20),
    2500: prop.invitation(2),
    5000: card(medal),
    // A camp of five with all their levels and stars.
    7000: prop.grandInvitation(3),
  })
milestones(TplType.RankRwdJFSBF, 700158, '资格赛积分达到{s0}', {
  1200: shards(30),
  1800: prop.tastingTicket(3),
  2500: prop.grandInvitation(2),
  3000: prop.grandInvitation(5),
})
