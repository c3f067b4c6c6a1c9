import { MsgSrvStore } from '#game/base/msg/MsgDef'
import type { ActivityBase } from '#game/play/activity/messages'
import { dayOf, startOfDay, TO_MONDAY } from '../../calendar'
import { noLater } from '../../clock'
import type { Feature, Role } from '../../feature'
import { features } from '../../registry'
import type { World } from '../../world'
import { forgetTaken } from '../shop/limits'

interface Run {
  activityId: number
  state: unknown
}

/** With what was counted for it elsewhere. */
interface EndedRun extends Run {
  tasks?: Role['taskGroups'][number]
  taken?: Role['taken'][string]
}

declare module '../../feature' {
  interface Role {
    /** What the player did in each activity's last run that it took part in. */
    runs: Record<number, Run>
    /** The last ones that ended. One of them goes on if only the clock was ahead. */
    endedRuns?: Record<number, EndedRun[]>
  }
}

/** An activity that comes again and again, or once in a player's life. */
export interface ActivityPlan {
  funcId: number
  /** Rows of its table of configurations, one run after the other. */
  configTids: number[]
  /** How many days a run lasts. */
  days: number
  /** Days from the begin of a run to the next; absent: one follows the other. Runs of whole weeks begin on Monday. */
  every?: number
  /** Days by which it begins later than others of the same rhythm. */
  after?: number
  /** Runs once, from the player's first day on. */
  once?: boolean
  /** Runs are counted from the player's first day on, not for all at once. */
  own?: boolean
  /** Its shop, as `limits` knows it, whose shelves are full again at each run; absent: one of its own. */
  shop?: string
  /**
   * Runs when a player's run is over, to hand out what is left, by mail for instance. `base` is that run's. What is
   * handed out must count as claimed: the run goes on if only the clock was ahead.
   */
  ended?(role: Role, state: unknown, world: World, base: ActivityBase): void
}

const KEPT = 3

export const shopOf = ({ funcId, shop = `event ${funcId}` }: ActivityPlan): string => shop

export const activityPlans = (): ActivityPlan[] => features.flatMap(({ activities }) => activities ?? [])

/** The latest run that had begun by that day, which may be over; before the first, that one. */
function lastRun(plan: ActivityPlan, role: Role, day: number): ActivityBase {
  const { funcId, configTids, days, every = days, after = 0, once, own = once } = plan
  const first = own ? dayOf(role.createTime) + after : after - TO_MONDAY
  const run = once ? 0 : Math.max(0, Math.floor((day - first) / every))
  const begin = first + run * every
  return {
    funcId,
    configTid: configTids[run % configTids.length]!,
    activityId: begin,
    startTime: startOfDay(begin),
    endTime: startOfDay(begin + days),
  }
}

function baseOf(plan: ActivityPlan, role: Role, now: number): ActivityBase | null {
  const run = lastRun(plan, role, dayOf(now))
  return now >= run.startTime && now < run.endTime ? run : null
}

/** The activity's run for that player, if there is one now. */
export function activityOf(role: Role, funcId: number, now: number): ActivityBase | null {
  const plan = activityPlans().find(plan => plan.funcId === funcId)
  return plan ? baseOf(plan, role, now) : null
}

/** The run together with what the player did in it, which begins as `fresh` at each run. Change the state in place. */
export function runOf<T extends object>(
  role: Role,
  funcId: number,
  now: number,
  fresh: (base: ActivityBase) => T,
): { base: ActivityBase; state: T } | null {
  const plan = activityPlans().find(plan => plan.funcId === funcId)
  const base = plan && baseOf(plan, role, now)
  if (!base) return null
  const { activityId } = base
  if (role.runs[funcId]?.activityId !== activityId && !goOn(plan, role, activityId)) {
    forgetTaken(role, shopOf(plan))
    role.runs[funcId] = { activityId, state: fresh(base) }
  }
  return { base, state: role.runs[funcId]!.state as T }
}

/** Takes up a run that ended while the clock was ahead. */
function goOn(plan: ActivityPlan, role: Role, activityId: number): boolean {
  const { funcId } = plan
  const ended = role.endedRuns?.[funcId] ?? []
  const run = ended.find(run => run.activityId === activityId)
  if (!run) return false
  const { tasks, taken, state } = run
  role.runs[funcId] = { activityId, state }
  if (tasks) role.taskGroups[funcId] = tasks
  role.taken[shopOf(plan)] = taken ?? {}
  role.endedRuns![funcId] = ended.filter(other => other !== run)
  return true
}

/** Ends the run in which a player took part, unless it still goes on. */
function endRun(plan: ActivityPlan, role: Role, now: number, world: World): void {
  const run = role.runs[plan.funcId]
  if (!run || baseOf(plan, role, now)?.activityId === run.activityId) return
  const { funcId } = plan
  const base = lastRun(plan, role, run.activityId)
  delete role.runs[funcId]
  plan.ended?.(role, run.state, world, base)
  const { [funcId]: tasks } = role.taskGroups
  const { [shopOf(plan)]: taken } = role.taken
  delete role.taskGroups[funcId]
  // What is still to come was lived ahead, and begins anew.
  if (base.endTime > now) return
  role.endedRuns ??= {}
  role.endedRuns[funcId] = [...(role.endedRuns[funcId] ?? []), { ...run, tasks, taken }].slice(-KEPT)
}

/** Which timed activities run. Each sends its own record; here only the end of them is told. */
export const activities: Feature = {
  newRole: role => {
    role.runs = {}
  },
  newDay: (role, { now, world }) => {
    for (const plan of activityPlans()) endRun(plan, role, now, world)
  },
  clockBack: (role, now, world) => {
    // Who came while the clock was ahead has just come, and the events of the first days with them.
    const early = Math.max(0, dayOf(role.createTime) - dayOf(now))
    noLater(now, 'createTime', [role])
    for (const plan of activityPlans()) {
      const { funcId, once, own = once } = plan
      const run = role.runs[funcId]
      if (own) for (const each of [run, ...(role.endedRuns?.[funcId] ?? [])]) if (each) each.activityId -= early
      if (run && run.activityId > dayOf(now)) endRun(plan, role, now, world)
    }
  },
  enter: player => {
    const closed = activityPlans().filter(plan => !baseOf(plan, player.role, player.now()))
    if (closed.length) player.send(MsgSrvStore.ActivityClose, { funcIds: closed.map(({ funcId }) => funcId) })
  },
}
