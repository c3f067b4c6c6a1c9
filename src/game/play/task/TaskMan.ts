/*
 * Stores what the server says of tasks in `Game.data.task`, then works out from that data which
 * red dots to light and which finished tasks to tell of. A full data message rebuilds the set of
 * announced tasks; a later change message opens the TaskDoneMan notice for tasks that are not in
 * it. The box checks here are called back through `day` and `week`, so `hasPrize` reaches this
 * class again by way of the period it is given. Data has to be stored before dots or notices are
 * worked out.
 */
import type { TaskItem } from '#game/base/data/task/TaskData'
import { MsgCliFunc, MsgSrvTask } from '#game/base/msg/MsgDef'
import type { MsgBody, MsgHandlers } from '#game/base/msg/message'
import { TplType } from '#game/base/tpl/TplType'
import { UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { UIMan } from '#game/base/ui/UIMan'
import { DotType } from '#game/base/util/def/DotType'
import { FuncId } from '#game/base/util/def/FuncId'
import { DotTool } from '#game/base/util/tool/DotTool'
import { Game } from '#game/Game'
import { day, type Period, week } from './periods'
import { TaskDoneMan } from './TaskDoneMan'
import type { TaskView } from './TaskView'

/** The kinds of the window's tabs, in their order. */
export const taskKinds: readonly number[] = [FuncId.TaskDaily, FuncId.TaskWeek, FuncId.TaskChengjiu]

const isOpen = (funcId: number) => Game.play.func.checkOpen(funcId, false)
const isClaimable = ({ done, rewardGot }: TaskItem) => done && !rewardGot
const doneTasks = (funcId: number) => Game.data.task.getTaskDataByFuncId(funcId).doneList

/** Whether a task or a box of a period waits to be claimed. */
function hasPrize({ funcId, boxes, isGot, isReady }: Period): boolean {
  if (!isOpen(funcId)) return false
  // A box counts when it is untaken and its threshold is reached: at 60 active, an untaken box
  // that asks 40 lights the dot, one that asks 80 does not.
  const box = Game.tpl.getInfo(boxes).some(({ id, active }) => !isGot(id) && isReady(active))
  return box || doneTasks(funcId).some(isClaimable)
}

/** Hears of every task, of whatever feature, and tells the player what is done and what waits to be claimed. */
export class TaskMan extends UIMan<TaskView> {
  /** Tasks whose completion the player knows of. */
  private announced = new Set<number>()

  override initUIInfo(): void {
    this.uiInfo = { prefab: 'task/Task', funcId: FuncId.TaskDaily, zIndex: UIZindex.Z2, showType: UIShowType.BgBlack }
  }

  override getHandlers(): MsgHandlers {
    const { task } = Game.data
    // The change runs before the dots are set, because they read the stored data again.
    const then = (change: () => void) => {
      change()
      this.isShowAchievementDot()
    }
    return {
      [MsgSrvTask.DataRec]: ({ data }) => {
        then(() => void (task.taskData = data))
        // Tasks that are done already at this point are noted without a notice; otherwise the next
        // change that names one would announce it as new.
        this.recordDoneTask()
      },
      [MsgSrvTask.GroupRec]: ({ group }) => task.updateGroup(group),
      [MsgSrvTask.ChangeRec]: body => {
        // Stored first: `checkChanges` asks the stored data whether earlier achievements are
        // complete.
        task.updateItem(body.funcId, body.changes)
        this.checkChanges(body)
      },
      [MsgSrvTask.ActiveRec]: ({ active }) => then(() => task.setDailyActive(active)),
      [MsgSrvTask.BoxPrizeRec]: ({ rewardGot }) => then(() => task.setDailyRewardGot(rewardGot)),
      [MsgSrvTask.WeekActiveRec]: ({ active }) => then(() => task.setWeekActive(active)),
      [MsgSrvTask.WeekBoxPrizeRec]: ({ rewardGot }) => then(() => task.setWeekRewardGot(rewardGot)),
      [MsgCliFunc.Init]: () => this.isShowAchievementDot(),
      [MsgCliFunc.Open]: ({ funcId }) => {
        // A function that opens can uncover prizes that were waiting, without any task message.
        if (taskKinds.includes(funcId)) this.isShowAchievementDot()
      },
    }
  }

  // ---- boxes ---------------------------------------------------------------------------------------

  isGotBoxPrize(boxId: number): boolean {
    // Without data for the day, or without an entry for the box, it counts as not taken.
    return !!Game.data.task.getDaily()?.rewardGot?.[boxId]
  }

  isCanGetBoxPrize(active: number): boolean {
    // Reaching the threshold exactly is enough: 40 active readies a box that asks 40. Without data
    // the activity counts as 0.
    return (Game.data.task.getDaily()?.active ?? 0) >= active
  }

  isGotWeekBoxPrize(boxId: number): boolean {
    return !!Game.data.task.getWeek()?.rewardGot?.[boxId]
  }

  isCanGetWeekBoxPrize(active: number): boolean {
    return (Game.data.task.getWeek()?.active ?? 0) >= active
  }

  // ---- red dots ------------------------------------------------------------------------------------

  /** Lights the dots of all three kinds, and that of the entrance. */
  isShowAchievementDot(): void {
    // The weekly and achievement dots wait for the daily function and its data too. Until then
    // every dot stays as it was.
    if (!isOpen(FuncId.TaskDaily) || !Game.data.task.getDaily()) return
    const shown = [
      [DotType.TaskDaily, this.isShowDailyDot()],
      [DotType.TaskWeek, this.isShowWeekDot()],
      [DotType.TaskChengjiu, this.isShowNormalDot()],
    ] as const
    for (const [dot, on] of shown) DotTool.setDot(dot, `${dot}`, on)
    const any = shown.some(([, on]) => on)
    DotTool.setDot(DotType.TaskEnter, `${DotType.TaskEnter}`, any)
  }

  isShowDailyDot(): boolean {
    return hasPrize(day)
  }

  isShowWeekDot(): boolean {
    return hasPrize(week)
  }

  isShowNormalDot(): boolean {
    // The table row is checked here as well, since `isCanNormalAchieved` answers true for a task
    // that has none.
    return doneTasks(FuncId.TaskChengjiu).some(
      item => isClaimable(item) && !!Game.tpl.getInfo(TplType.Task, item.tid) && this.isCanNormalAchieved(item.tid),
    )
  }

  /** Whether an achievement is the one of its ladder that the player is at. */
  isCanNormalAchieved(tid: number): boolean {
    if (!isOpen(FuncId.TaskChengjiu)) return false
    if (!Game.tpl.getInfo(TplType.Task, tid)) return true
    const row = Game.tpl.getInfo(TplType.TaskChengjiu, tid)
    if (!row) return false
    // Every achievement of the group with a lower `sort` has to be completed. With sorts 1, 2 and
    // 3 and `tid` at 2, the row at 1 must be completed, and the one at 3 doesn't matter.
    return Game.tpl
      .getInfo(TplType.TaskChengjiu, null, { group: row.group })
      .every(({ id, sort }) => sort >= row.sort || Game.data.task.isCompleted(FuncId.TaskChengjiu, id))
  }

  // ---- what was just done --------------------------------------------------------------------------

  private recordDoneTask(): void {
    const done = taskKinds.flatMap(doneTasks).filter(item => item.done)
    // Claimed tasks are noted along with those that wait. The set is replaced, not extended, so a
    // task that is no longer done can be announced again.
    this.announced = new Set(done.map(({ tid }) => tid))
  }

  /** Tells of each task once, when it is done. */
  private checkChanges({ funcId, changes }: MsgBody<typeof MsgSrvTask.ChangeRec>): void {
    // The position in `taskKinds` also picks the heading of the notice and the tab it leads to, so
    // these orders must agree. Tasks of other features give -1 and are left alone.
    const index = taskKinds.indexOf(funcId)
    if (index < 0 || !isOpen(FuncId.TaskDaily)) return
    this.isShowAchievementDot()
    for (const item of changes) {
      // A finished task may be named in several changes; the set lets just the first one through.
      if (!isClaimable(item) || this.announced.has(item.tid)) continue
      this.announced.add(item.tid)
      // An achievement gets no notice while an earlier one of its group is incomplete.
      if (isOpen(funcId) && (funcId !== FuncId.TaskChengjiu || this.isCanNormalAchieved(item.tid)))
        TaskDoneMan.getIns().open({ index, taskId: item.tid })
    }
  }
}
