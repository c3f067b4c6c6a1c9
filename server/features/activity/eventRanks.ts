import { MsgSrvActivity } from '#game/base/msg/MsgDef'
import { TplType } from '#game/base/tpl/TplType'
import type { ActivityBase } from '#game/play/activity/messages'
import type { Feature, Role } from '../../feature'
import { rowOf, rowsOf } from '../../rows'
import { forgetPlaces, type PlaceLetter, rewardPlaces } from '../rank/ranks'
import { type ActivityPlan, activityOf, activityPlans } from './activities'

interface Ranking extends Pick<PlaceLetter, 'title' | 'text'> {
  /** What a player has in that run, at that time. */
  points(role: Role, base: ActivityBase, now: number): number
}

declare module './activities' {
  interface ActivityPlan {
    /** It rewards players by their place. `eventRanking` makes such plans. */
    ranking?: Ranking & { rankId: number }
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
  const ranked = { ...plan, ranking: { ...ranking, rankId } }
  return { activities: [ranked], ranks: { [rankId]: (role, _world, at) => pointsAt(ranked, role, at) } }
}

/** The last row is for all whose place has none. */
function prizesOf({ configTid }: ActivityBase): PlaceLetter['prizes'] {
  const { group } = rowOf(TplType.NorRankActicityBase, configTid)
  const rows = rowsOf(TplType.NorRankActicityReward).filter(row => row.group === group)
  return rows
    .toSorted((a, b) => Number(!a.start) - Number(!b.start))
    .map(({ start, end, reward }) => ({ begin: start || 1, end: start ? end : null, reward }))
}

/** Tells which activities of that kind run, and rewards players when one ends. */
export const eventRanks: Feature = {
  sentAtMidnight: true,
  sharedDay: (_shared, turn) => {
    const [anybody] = turn.world.people.list()
    for (const { funcId, ranking } of activityPlans()) {
      const base = anybody && activityOf(anybody, funcId, turn.now - 1)
      if (ranking && base?.endTime === turn.now)
        rewardPlaces(turn, ranking.rankId, [{ ...ranking, prizes: prizesOf(base) }])
    }
  },
  clockBack: (role, now) => {
    for (const { funcId, ranking } of activityPlans())
      if (ranking) forgetPlaces(role, ranking.rankId, activityOf(role, funcId, now)?.endTime ?? now)
  },
  enter: ({ role, now, send }) => {
    const bases = activityPlans().flatMap(plan => (plan.ranking && activityOf(role, plan.funcId, now())) || [])
    send(MsgSrvActivity.NorRankActivityBaseRec, { list: bases.map(base => ({ base })) })
  },
}
