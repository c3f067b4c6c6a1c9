import { TplType } from '#game/base/tpl/TplType'
import { FuncId } from '#game/base/util/def/FuncId'
import { GOLD_RANK, goldGoal, goldLadder, goldRanking, goldShop } from '../../../content/tables/activities/pointGold'
import { DAY } from '../../calendar'
import type { Feature, Role } from '../../feature'
import { rowsOf } from '../../rows'
import { progress } from '../../tasks/groups'
import { eventRanking } from './eventRanks'
import { eventTasks } from './eventTasks'

declare module '../../feature' {
  interface Role {
    /** How often one of the townsfolk looks at the stars a day. */
    stargazing?: number
  }
}

const { PointGoldMission, PointGoldShop, PointGoldRank } = FuncId
/** From Thursday to Wednesday, every other week. */
const rhythm = { days: 7, every: 14, after: 10 }

const missions = eventTasks(
  { ...rhythm, funcId: PointGoldMission, configTids: [goldLadder] },
  { title: '点石成金', text: '星星收摊了。你攒够了却没端走的，都在这儿。' },
)

const goods = () => rowsOf(TplType.NorShopActicityItem).filter(({ group }) => group === goldShop)

/** Counted since the player's first day in the run, as for the missions. */
const countOf = (role: Role, run: number) =>
  role.runs[PointGoldMission]?.activityId === run
    ? progress(role, goldGoal, role.taskGroups[PointGoldMission]?.from)
    : 0

const ranking = eventRanking(
  GOLD_RANK,
  { ...rhythm, funcId: PointGoldRank, configTids: [goldRanking] },
  {
    points: (role, { activityId, startTime }, now) =>
      role.stargazing ? Math.floor((role.stargazing * (now - startTime)) / DAY) : countOf(role, activityId),
    title: '点石成金',
    text: place => `你在这次的排行里得了第${place}名。这是你的那一份。`,
  },
)

/** Who looks at the stars a lot is rewarded, and ranked. */
export const pointGold: Feature = {
  activities: [
    ...missions.activities,
    ...ranking.activities,
    { ...rhythm, funcId: PointGoldShop, configTids: [goldShop], goods },
  ],
  taskGroups: missions.taskGroups,
  ranks: ranking.ranks,
  grow: (role, dice) => {
    role.stargazing = role.player.level < 20 ? 0 : Math.round(role.player.level / 10 + dice.roll() * 10)
  },
}
