import type { ItemRecord } from '#game/base/data/bag/records'
import type { TaskGroup, TaskItem } from '#game/base/data/task/TaskData'
import { MsgSrvTask } from '#game/base/msg/MsgDef'
import { TplType } from '#game/base/tpl/TplType'
import { type Deed, type Goal, goals, type Standing } from '../../content/deeds'
import type { Player, Role } from '../feature'
import { reward } from '../goods/bag'
import { parseItems } from '../goods/items'
import { features } from '../registry'
import { rowOf } from '../rows'

type Counts = Partial<Record<Deed, number>>

declare module '../feature' {
  interface Role {
    /** How often the player ever did what tasks count. */
    deeds: Counts
    /** By function id. */
    taskGroups: Record<number, GroupState>
  }
}

interface GroupState {
  /** What was counted before the group began. */
  from: Counts
  claimed: number[]
  /** Some of its tasks began anew since, as those of a day do among others. */
  later?: { tids: readonly number[]; from: Counts }
}

export interface TaskGroupPlan {
  funcId: number
  /** The tasks that the player sees now, claimed ones among them. */
  tids(role: Role): readonly number[]
  /** When counts and claims begin anew; absent: never by itself. */
  renews?: 'day' | 'week'
  /** Counts go on beyond the goals, because the player sees them. */
  beyond?: boolean
  /** Whether a reached task may be claimed yet. */
  mayClaim?(role: Role, tid: number): boolean
  /** Runs as a task is claimed, before its reward comes. */
  claimed?(player: Player, tid: number): void
}

export const taskPlans = (): TaskGroupPlan[] => features.flatMap(({ taskGroups }) => taskGroups ?? [])

const groupOf = (role: Role, funcId: number): GroupState => (role.taskGroups[funcId] ??= { from: {}, claimed: [] })

/** Counts something that the player did, for every task that asks for it. */
export function countDeed(role: Role, deed: Deed, times = 1): void {
  role.deeds[deed] = (role.deeds[deed] ?? 0) + times
}

/** Lets a group's tasks begin anew before the day's visit is counted; or only some of them, always the same ones. */
export function renewTasks(role: Role, funcId: number, tids?: readonly number[]): void {
  const from = { ...role.deeds }
  if (!tids) {
    role.taskGroups[funcId] = { from, claimed: [] }
    return
  }
  const group = groupOf(role, funcId)
  group.later = { tids, from }
  group.claimed = group.claimed.filter(tid => !tids.includes(tid))
}

/** The same when the day has begun already, as for an activity's run: today's visit counts. */
export function beginTasks(role: Role, funcId: number, tids?: readonly number[]): void {
  renewTasks(role, funcId, tids)
  const { from, later } = groupOf(role, funcId)
  const counts = tids ? later!.from : from
  counts.login = (counts.login ?? 1) - 1
}

/** How far a player is towards a goal; `from` is what was counted before. */
export function progress(role: Role, goal: Goal, from: Counts = {}): number {
  if (goal.on === 'gift') return 1
  if (goal.on === 'stage') return role.stage >= (goal as { stage: number }).stage ? 1 : 0
  const of = 'of' in goal ? goal.of : 0
  const reader = features.find(({ standings }) => standings?.[goal.on as Standing])
  if (reader) return reader.standings![goal.on as Standing]!(role, of ?? 0)
  const deed = goal.on as Deed
  return (role.deeds[deed] ?? 0) - (from[deed] ?? 0)
}

export const hasClaimed = (role: Role, funcId: number, tid: number): boolean =>
  groupOf(role, funcId).claimed.includes(tid)

export const taskOf = (role: Role, funcId: number, tid: number): TaskItem =>
  taskIn(role, { ...taskPlans().find(plan => plan.funcId === funcId), funcId }, tid)

function taskIn(role: Role, { funcId, beyond }: Pick<TaskGroupPlan, 'funcId' | 'beyond'>, tid: number): TaskItem {
  const group = groupOf(role, funcId)
  const { from } = group.later?.tids.includes(tid) ? group.later : group
  const { target } = rowOf(TplType.Task, tid)
  const rewardGot = hasClaimed(role, funcId, tid)
  const count = progress(role, goals.get(tid)!, from)
  const value = beyond ? count : rewardGot ? target : Math.min(target, count)
  return { funcId, tid, value, done: rewardGot || value >= target, rewardGot }
}

/** What was reached and not claimed, which counts as claimed then. */
export const takeReached = (role: Role, funcId: number, tids: readonly number[]): ItemRecord[] =>
  tids.flatMap(tid => {
    const { done, rewardGot } = taskOf(role, funcId, tid)
    if (!done || rewardGot) return []
    groupOf(role, funcId).claimed.push(tid)
    return parseItems(rowOf(TplType.Task, tid).prize)
  })

export function taskGroup(role: Role, plan: TaskGroupPlan): TaskGroup {
  const { funcId, tids } = plan
  const tasks = tids(role).map(tid => taskIn(role, plan, tid))
  const [ingList, doneList] = [false, true].map(reached => tasks.filter(({ done }) => done === reached))
  return { funcId, enabled: true, ingList: ingList!, doneList: doneList! }
}

/** What each client was last told of each task. */
const told = new WeakMap<object, Map<string, string>>()

/** Answers the tasks that changed since the client last heard of them. */
function news(player: Player, plan: TaskGroupPlan): TaskItem[] {
  let known = told.get(player)
  if (!known) told.set(player, (known = new Map()))
  const { funcId, tids } = plan
  return tids(player.role)
    .map(tid => taskIn(player.role, plan, tid))
    .filter(({ tid, value, done, rewardGot }) => {
      const [key, state] = [`${funcId}:${tid}`, `${value}:${done}:${rewardGot}`]
      if (known.get(key) === state) return false
      known.set(key, state)
      return true
    })
}

/** Sends all groups, for the player's arrival. */
export function allGroups(player: Player): TaskGroup[] {
  return taskPlans().map(plan => {
    news(player, plan)
    return taskGroup(player.role, plan)
  })
}

/** Tells of the tasks that changed. It runs after every request. */
export function updateTasks(player: Player): void {
  for (const plan of taskPlans()) {
    const changes = news(player, plan)
    if (changes.length) player.send(MsgSrvTask.ChangeRec, { funcId: plan.funcId, changes })
  }
}

/** Takes a task's reward, and answers whether there was one to take. */
export function claimTask(player: Player, funcId: number, tid: number): boolean {
  const { role, send } = player
  const plan = taskPlans().find(plan => plan.funcId === funcId)
  if (!plan?.tids(role).includes(tid)) return false
  const { done, rewardGot } = taskOf(role, funcId, tid)
  if (!done || rewardGot || plan.mayClaim?.(role, tid) === false) return false
  groupOf(role, funcId).claimed.push(tid)
  plan.claimed?.(player, tid)
  reward(player, rowOf(TplType.Task, tid).prize)
  // What opens next comes first: tutorials follow the first change.
  const next = news(player, plan).filter(task => task.tid !== tid)
  send(MsgSrvTask.ChangeRec, { funcId, changes: [...next, taskOf(role, funcId, tid)] })
  return true
}
