import type { ItemRecord } from '#game/base/data/bag/records'
import { TplType } from '#game/base/tpl/TplType'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { Game } from '#game/Game'
import type { ActivityRecord } from '#game/play/activity/messages'
import type { TextCell } from '../rows/cells'
import type { TaskRow } from '../rows/tasks'
import { checkDeleteActivity, getActivity, getActivityConfigId } from './records'

/** A task of an activity, and how far the player is. */
export interface MissionEntry {
  data: {
    id: number
    /** Its place in the ladder, from 1; 0 for a task that stands alone. */
    level: number
    target: number
    /** The words; "{s0}" is the progress. */
    mission: TextCell
    reward: ItemRecord[]
    /** Only in ladders. */
    tpl?: TaskRow
  }
  value: number
  done: boolean
  rewardGot: boolean
}

/** How many missions there are, and each by its level. */
export type Ladder = [count: number, missions: Record<number, MissionEntry>]

/** It can be claimed now. */
export const isWaiting = (entry: MissionEntry | undefined): boolean => !!entry?.done && !entry.rewardGot

/** What can be claimed comes first, what is claimed last. */
export function byState(a: MissionEntry, b: MissionEntry): number {
  const rank = (entry: MissionEntry) => (isWaiting(entry) ? 0 : entry.rewardGot ? 2 : 1)
  return rank(a) - rank(b) || a.data.id - b.data.id
}

/** The activities whose goals are tasks, which players do and claim one after another. */
export class ACTTaskData {
  taskActivityList: ActivityRecord[] = []

  init({ list }: { list: ActivityRecord[] }): void {
    this.taskActivityList = list
  }

  onClose({ funcIds }: { funcIds: readonly number[] }): void {
    this.taskActivityList = checkDeleteActivity(this.taskActivityList, funcIds)
  }

  getTaskActivity(funcId: number): ActivityRecord | null {
    return getActivity(this.taskActivityList, funcId)
  }

  /** Null: it doesn't run. */
  getTaskConfigTid(funcId: number): number | null {
    return getActivityConfigId(this.taskActivityList, funcId)
  }

  getMission(funcId: number): Ladder {
    const configTid = this.getTaskConfigTid(funcId)
    const group = configTid === null ? null : Game.tpl.getInfo(TplType.ActivityBase, configTid)?.group
    const rows = group ? Game.tpl.getInfo(TplType.ActivityMission, null, { group }) : []
    const entries = rows.flatMap(({ mission }) => {
      const tpl = Game.tpl.getInfo(TplType.Task, mission)
      return tpl ? [tpl] : []
    })
    const ladder = entries.map((tpl, index) => [index + 1, entryOf(funcId, tpl, index + 1)] as const)
    return [ladder.length, Object.fromEntries(ladder)]
  }

  /** The first one that isn't claimed, or the last one. */
  getFocusMission(funcId: number): [level: number, entry: MissionEntry | undefined] {
    const [count, missions] = this.getMission(funcId)
    let level = Math.min(1, count)
    while (level < count && missions[level]!.rewardGot) level++
    return [level, missions[level]]
  }

  getTask(funcId: number, taskId: number): MissionEntry {
    const { data, ...state } = entryOf(funcId, Game.tpl.getInfo(TplType.Task, taskId)!, 0)
    const { tpl: _tpl, ...rest } = data
    return { data: rest, ...state }
  }
}

function entryOf(funcId: number, tpl: TaskRow, level: number): MissionEntry {
  const { id, target, desc, prize } = tpl
  const { value = 0, done = false, rewardGot = false } = Game.data.task.getTaskItem(funcId, id) ?? {}
  return {
    data: { id, level, target, mission: desc, reward: ItemTool.splitStr2Arr(prize), tpl },
    value,
    done,
    rewardGot,
  }
}
