import { MsgCliTask, MsgSrvGuide, MsgSrvTask } from '#game/base/msg/MsgDef'
import { Game } from '#game/Game'

export interface TaskItem {
  /** The group that it belongs to. */
  funcId?: number
  tid: number
  value: number
  /** The goal is reached. */
  done: boolean
  /** The reward is claimed. */
  rewardGot: boolean
}

export interface TaskGroup {
  funcId: number
  enabled: boolean
  ingList: TaskItem[]
  doneList: TaskItem[]
}

export interface TaskActivity {
  active: number
  /** Claimed boxes by id. */
  rewardGot: Record<string, boolean>
}

export interface TaskRecord {
  daily?: TaskActivity
  weekly?: TaskActivity
  /** Guides still to be shown. */
  funcGuide?: { guideIdList: number[] }
  groupList?: TaskGroup[]
}

/** A line of a task list: its row and, once the server tracks it, its state. */
export interface TaskEntry {
  data?: TaskItem | null
  tpl: { id: number; sort?: number | null }
}

function without(list: TaskItem[], tid: number): void {
  const index = list.findIndex(item => item.tid === tid)
  if (index >= 0) list.splice(index, 1)
}

function put(list: TaskItem[], item: TaskItem): void {
  const index = list.findIndex(({ tid }) => tid === item.tid)
  if (index >= 0) list[index] = item
  else list.push(item)
}

/** Every task that the server tracks, in one group per function. */
export class TaskData {
  private data?: TaskRecord

  set taskData(data: TaskRecord) {
    this.data = data
    Game.msg.sendCli(MsgCliTask.TaskInit)
  }

  setDailyActive(active: number): void {
    if (this.data?.daily) this.data.daily.active = active
  }

  setDailyRewardGot(rewardGot: TaskActivity['rewardGot']): void {
    if (this.data?.daily) this.data.daily.rewardGot = rewardGot
  }

  setWeekActive(active: number): void {
    if (this.data?.weekly) this.data.weekly.active = active
  }

  setWeekRewardGot(rewardGot: TaskActivity['rewardGot']): void {
    if (this.data?.weekly) this.data.weekly.rewardGot = rewardGot
  }

  getDaily(): TaskActivity | undefined {
    return this.data?.daily
  }

  getWeek(): TaskActivity | undefined {
    return this.data?.weekly
  }

  getFuncGuide(): TaskRecord['funcGuide'] {
    return this.data?.funcGuide
  }

  setFuncGuideList(list: number[]): void {
    if (this.data?.funcGuide) this.data.funcGuide.guideIdList = list
  }

  updateItem(funcId: number, changes: TaskItem[]): void {
    if (!this.data?.groupList) return
    const group = this.getTaskDataByFuncId(funcId)
    for (const change of changes) {
      without(change.done ? group.ingList : group.doneList, change.tid)
      put(change.done ? group.doneList : group.ingList, change)
    }
    Game.msg.sendCli(MsgCliTask.TaskChange, { funcId, changes })
  }

  updateGroup(group: TaskGroup | null | undefined): void {
    const groups = this.data?.groupList
    if (!group?.funcId || !groups) return
    let found = false
    for (const [index, { funcId }] of groups.entries()) {
      if (funcId !== group.funcId) continue
      groups[index] = group
      found = true
    }
    if (!found) groups.push(group)
  }

  createFuncIdTask(funcId: number): TaskGroup {
    return { funcId, enabled: true, ingList: [], doneList: [] }
  }

  /** Made and kept when it is missing. */
  getTaskDataByFuncId(funcId: number): TaskGroup {
    this.data ??= {}
    this.data.groupList ??= []
    let group = this.data.groupList.find(entry => entry.funcId === funcId)
    if (!group) this.data.groupList.push((group = this.createFuncIdTask(funcId)))
    return group
  }

  getTaskItem(funcId: number, tid: number): TaskItem | undefined {
    const { doneList, ingList } = this.getTaskDataByFuncId(funcId)
    return doneList.find(item => item.tid === tid) ?? ingList.find(item => item.tid === tid)
  }

  /** Whether the reward is claimed. */
  isCompleted(funcId: number, tid: number): boolean {
    return this.doneItem(funcId, tid)?.rewardGot ?? false
  }

  /** Whether the goal is reached. */
  checkComplete(funcId: number, tid: number): boolean {
    return this.doneItem(funcId, tid)?.done ?? false
  }

  /** Claims the reward of one task. */
  compelet(funcId: number, taskId: number): void {
    Game.msg.sendSrv(MsgSrvTask.OnePrizeReq, { funcId, taskId })
  }

  compeletGuid(guideId: number): void {
    if (this.data?.funcGuide?.guideIdList.includes(guideId)) Game.msg.sendSrv(MsgSrvGuide.CompleteReq, { tid: guideId })
  }

  /** Counts a visit to a window that tasks ask for. */
  recordTask(type: number): void {
    Game.msg.sendSrv(MsgSrvGuide.RecordTask, { type })
  }

  /** What can be claimed comes first, then what is under way, then what is claimed. */
  sortFun(a: TaskEntry, b: TaskEntry): number {
    return rank(a) - rank(b) || place(a) - place(b) || a.tpl.id - b.tpl.id
  }

  private doneItem(funcId: number, tid: number): TaskItem | undefined {
    return this.getTaskDataByFuncId(funcId).doneList.find(item => item.tid === tid)
  }
}

/** A task that the server does not track yet counts as under way. */
function rank({ data }: TaskEntry): number {
  if (data?.rewardGot) return 2
  return data?.done ? 0 : 1
}

/** Tasks that the server does not track yet have no order of their own: they follow by id. */
const place = ({ data, tpl }: TaskEntry) => (data ? (tpl.sort ?? 0) : Number.MAX_SAFE_INTEGER)
