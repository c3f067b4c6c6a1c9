import { MsgSrvActivity } from '#game/base/msg/MsgDef'
import { TplType } from '#game/base/tpl/TplType'
import type { ActivityBase } from '#game/play/activity/messages'
import type { Feature, Role } from '../feature'
import { rowOf, rowsOf } from '../rows'
import type { World } from '../world'
import { type ActivityPlan, activityOf, activityPlans } from './activities'
import { sendMail } from './mail'

interface Ranking {
  /** What a player has in that run, at that time. */
  points(role: Role, base: ActivityBase, now: number): number
  /** The letter with the reward. */
  title: string
  text(place: number): string
}

declare module './activities' {
  interface ActivityPlan {
    /** It rewards players by their place. `eventRanking` makes such plans. */
    ranking?: Ranking
  }
}

const pointsAt = ({ funcId, ranking }: ActivityPlan, role: Role, now: number): number => {
  const base = activityOf(role, funcId, now)
  return base && ranking ? ranking.points(role, base, now) : 0
}

/** An activity that ranks players in the list `rankId`. Spread the answer into the feature. */
export function eventRanking(
  rankId: number,
  plan: Omit<ActivityPlan, 'own' | 'once' | 'ended'>,
  ranking: Ranking,
): Required<Pick<Feature, 'activities' | 'ranks'>> {
  const ranked = { ...plan, ranking }
  return { activities: [ranked], ranks: { [rankId]: (role, world) => pointsAt(ranked, role, world.now()) } }
}

function rewardOf(configTid: number, place: number) {
  const { group } = rowOf(TplType.NorRankActicityBase, configTid)
  const rows = rowsOf(TplType.NorRankActicityReward).filter(row => row.group === group)
  return (rows.find(({ start, end }) => start && place >= start && place <= end) ?? rows.find(({ start }) => !start))
    ?.reward
}

/** Everybody's reward, a moment after the last one that counts. */
function settle(plan: ActivityPlan, world: World, now: number): void {
  const last = now - 1
  const places = world.people
    .list()
    .map(role => ({ role, points: pointsAt(plan, role, last) }))
    .filter(({ points }) => points > 0)
    .sort((a, b) => b.points - a.points || a.role.createTime - b.role.createTime)
  for (const [index, { role }] of places.entries()) {
    const { configTid } = activityOf(role, plan.funcId, last)!
    const { title, text } = plan.ranking!
    sendMail(world, role, { title, text: text(index + 1), items: rewardOf(configTid, index + 1) })
  }
}

/** Tells which activities of that kind run, and rewards players when one ends. */
export const eventRanks: Feature = {
  // Has it entered again at midnight.
  activities: [],
  sharedDay: (_shared, { now, world }) => {
    for (const plan of activityPlans()) {
      const [anybody] = plan.ranking ? world.people.list() : []
      if (anybody && activityOf(anybody, plan.funcId, now - 1)?.endTime === now) settle(plan, world, now)
    }
  },
  enter: ({ role, world, now, send }) => {
    // From the first player on, days are counted for all.
    void world.shared
    const bases = activityPlans().flatMap(plan => (plan.ranking && activityOf(role, plan.funcId, now())) || [])
    send(MsgSrvActivity.NorRankActivityBaseRec, { list: bases.map(base => ({ base })) })
  },
}
