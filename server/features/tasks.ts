import type { TaskGroup, TaskItem } from '#game/base/data/task/TaskData'
import { MsgSrvGuide, MsgSrvTask } from '#game/base/msg/MsgDef'
import { TplType } from '#game/base/tpl/TplType'
import { FuncId } from '#game/play/func/FuncId'
import { type Goal, goals, mainTasks } from '../../content/tables/story/tasks'
import type { Feature, Player, Role } from '../feature'
import { reward } from '../goods/bag'
import { rowOf } from '../rows'

declare module '../feature' {
  interface Role {
    /** The main task that the player is at; 0 after the last one. */
    mainTask: number
    /** Tutorials still to be shown when the city opens. */
    guides: number[]
    /** How often the player did what tasks count. */
    deeds: Partial<Record<Goal['on'], number>>
  }
}

/** How far a role is towards a goal. Goals of features that aren't built stay at none. */
function progress(role: Role, goal: Goal): number {
  if (goal.on === 'gift') return 1
  if (goal.on === 'level') return role.player.level
  if (goal.on === 'stage') return role.stage >= goal.stage ? 1 : 0
  return role.deeds[goal.on] ?? 0
}

export function countDeed(role: Role, deed: Goal['on']): void {
  role.deeds[deed] = (role.deeds[deed] ?? 0) + 1
}

function stateOf(role: Role, tid: number): TaskItem {
  const { target } = rowOf(TplType.Task, tid)
  const value = Math.min(target, progress(role, goals.get(tid)!))
  return { tid, value, done: value >= target, rewardGot: false }
}

function mainGroup(role: Role): TaskGroup {
  const tasks = role.mainTask ? [stateOf(role, role.mainTask)] : []
  return {
    funcId: FuncId.MainTask,
    enabled: true,
    ingList: tasks.filter(({ done }) => !done),
    doneList: tasks.filter(({ done }) => done),
  }
}

/** To be called when something happened that a task may count. */
export function updateTasks({ role, send }: Player): void {
  if (role.mainTask) send(MsgSrvTask.ChangeRec, { funcId: FuncId.MainTask, changes: [stateOf(role, role.mainTask)] })
}

function claim(player: Player, tid: number): void {
  const { role, send } = player
  const task = tid === role.mainTask ? stateOf(role, tid) : null
  if (!task?.done) return
  role.mainTask = mainTasks[mainTasks.indexOf(tid) + 1] ?? 0
  reward(player, rowOf(TplType.Task, tid).prize)
  const next = role.mainTask ? [stateOf(role, role.mainTask)] : []
  // The new task first: tutorials follow the first change.
  send(MsgSrvTask.ChangeRec, { funcId: FuncId.MainTask, changes: [...next, { ...task, rewardGot: true }] })
}

/** The main tasks, one after the other, and the tutorials. */
export const tasks: Feature = {
  newRole: role => {
    role.mainTask = mainTasks[0]!
    role.guides = []
    role.deeds = {}
  },
  enter: ({ role, send }) =>
    send(MsgSrvTask.DataRec, {
      data: { funcGuide: { guideIdList: role.guides }, groupList: [mainGroup(role)] },
    }),
  handlers: {
    [MsgSrvTask.OnePrizeReq]: (player, { funcId, taskId }) => {
      if (funcId === FuncId.MainTask) claim(player, taskId)
    },
    [MsgSrvGuide.CompleteReq]: ({ role, send }, { tid }) => {
      role.guides = role.guides.filter(group => group !== tid)
      send(MsgSrvGuide.DataRec, { guideIdList: role.guides })
    },
  },
}
