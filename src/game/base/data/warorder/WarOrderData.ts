/*
 * Holds the battle pass records from the server and derives the current pass, its level, its task
 * lists and its red dots. The getters look up the current pass on each read, so they follow a new
 * record at once, whereas maxLevel and tasks are stored and need a refresh. Full updates renew
 * maxLevel and the level dot before they tell the windows; level and shop messages swap just their
 * part of the current pass and do nothing when there is none.
 */
import { checkAddActivity, getActivity } from '#game/base/data/activity/records'
import type { TaskItem } from '#game/base/data/task/TaskData'
import { MsgCliWarOrder } from '#game/base/msg/MsgDef'
import { TplType } from '#game/base/tpl/TplType'
import { DotType } from '#game/base/util/def/DotType'
import { FuncId } from '#game/base/util/def/FuncId'
import { ItemType } from '#game/base/util/def/Type'
import { DotTool } from '#game/base/util/tool/DotTool'
import { Game } from '#game/Game'
import { ETEnterManager } from '#game/play/enter/ETEnterManager'
import type { PassLevel, PassMall, PassRecord } from '#game/play/warorder/messages'
import type { TaskRow } from '../rows/tasks'
import type { PassLevelRow, PassRow, PassTaskRow } from './rows'

export interface PassTask {
  funcId: number
  tpl: PassTaskRow
  taskTpl: TaskRow
  data: TaskItem
}

/** The battle pass: levels that experience reaches, its tasks, and a shop of its own. */
export class WarOrderData {
  private datas: PassRecord[] = []
  maxLevel = 0
  /** Those of the day, and those of the run. */
  tasks: [PassTask[], PassTask[]] = [[], []]

  /** Null: there is none. */
  get curOrder(): PassRecord | null {
    return getActivity(this.datas, FuncId.WarOrder)
  }

  get row(): PassRow | null {
    const { curOrder } = this
    return curOrder && Game.tpl.getInfo(TplType.WarOrder, curOrder.base.configTid)
  }

  get funcId(): number {
    return this.curOrder?.base.funcId ?? 0
  }

  get activeType(): number {
    return this.curOrder?.level.activeType ?? 0
  }

  get levelRows(): PassLevelRow[] {
    const group = this.row?.levelGroup
    return group ? Game.tpl.getInfo(TplType.WarOrderLevel, null, { group }) : []
  }

  get level(): number {
    const { exp = 0 } = this.curOrder?.level ?? {}
    // Relies on rows in ascending totalExp, as the last one reached wins. With totals 0, 100 and
    // 250, an exp of 120 gives the level of the second row; if no row is reached the level is 0.
    return this.levelRows.filter(({ totalExp }) => totalExp <= exp).at(-1)?.level ?? 0
  }

  /** Days until the end, with a fraction. */
  get daysLeft(): number {
    // Both times are in milliseconds, so an end 36 hours ahead gives 1.5. The value turns negative
    // after the end, and also when there is no pass.
    return ((this.curOrder?.base.endTime ?? 0) - Game.data.server.nowTime) / 86400000
  }

  initData({ list }: { list: PassRecord[] }): void {
    this.datas = list
    this.updated()
  }

  updateSingleData({ data }: { data: PassRecord }): void {
    this.datas = checkAddActivity(this.datas, data)
    this.updated()
  }

  private updated(): void {
    // Must come before the dot check, because hasReward compares the level with maxLevel.
    this.maxLevel = this.levelRows.at(-1)?.level ?? 0
    this.checkLevelRedDot()
    ETEnterManager.emitActiveState(FuncId.WarOrder)
    Game.msg.sendCli(MsgCliWarOrder.DataUpdate)
  }

  updateLevelData({ level }: { level: PassLevel }): void {
    const { curOrder } = this
    if (!curOrder) return
    // maxLevel needs no renewal here: it depends on the pass's level table, not on the experience
    // gained.
    curOrder.level = level
    Game.msg.sendCli(MsgCliWarOrder.LevelExpChange)
    this.checkLevelRedDot()
  }

  updateShopData({ mall }: { mall: PassMall }): void {
    const { curOrder } = this
    if (!curOrder) return
    curOrder.mall = mall
    Game.msg.sendCli(MsgCliWarOrder.ShopDataUpdate)
  }

  checkLevelRedDot(): void {
    DotTool.setDot(DotType.WarorderBase, '战令等级数据', this.hasReward())
  }

  private hasReward(): boolean {
    const { curOrder, row, level, maxLevel } = this
    if (!curOrder || !row) return false
    const { baseGot, advanceGot, activeType, overFlowExp, gotBox } = curOrder.level
    // Levels are taken to run from 1 without gaps: level 3 gives 1, 2 and 3, and level 0 gives an
    // empty list.
    const reached = Array.from({ length: level }, (_, index) => index + 1)
    // At level 3 with baseGot 1, 2, 3 and advanceGot 1, a reward waits if activeType is above 0,
    // and none if it is 0.
    if (reached.some(n => !baseGot.includes(n) || (activeType > 0 && !advanceGot.includes(n)))) return true
    // The extra box needs all four at once: the last level, a box not yet taken, enough
    // overflowing experience and an activeType above 0.
    return level >= maxLevel && !gotBox && overFlowExp >= row.extraExp && activeType > 0
  }

  /**
   * Neither the full updates nor the level updates call this, so the task lists stay as they were
   * until a caller asks for it.
   */
  refreshTaskData(): void {
    const { funcId, row } = this
    this.tasks = [[], []]
    if (!row) return
    const all = row.taskGroup ? Game.tpl.getInfo(TplType.WarOrderTask, null, { group: row.taskGroup }) : []
    const entries = all.flatMap(tpl => {
      const taskTpl = Game.tpl.getInfo(TplType.Task, tpl.taskId)
      // Stands for a task that the server doesn't track yet. As data is thus always set, sortFun
      // places such a task by its sort value instead of putting it last.
      const none = { tid: tpl.taskId, value: 0, done: false, rewardGot: false }
      return taskTpl ? [{ funcId, tpl, taskTpl, data: Game.data.task.getTaskItem(funcId, tpl.taskId) ?? none }] : []
    })
    // Type 1 lands at index 0 and type 2 at index 1, the order in which the dots below are listed.
    // sortFun can be passed without its object because it never uses this.
    this.tasks = [1, 2].map(type =>
      entries.filter(({ tpl }) => tpl.type === type).sort(Game.data.task.sortFun),
    ) as typeof this.tasks
    for (const [index, dot] of [DotType.WarorderTaskDaily, DotType.WarorderTaskWeek].entries())
      DotTool.setDot(
        dot,
        '战令任务数据',
        this.tasks[index]!.some(({ data }) => data.done && !data.rewardGot),
      )
  }

  /** `nextExp` 0: the last level. */
  getShopLevelInfo(): { level: number; exp: number; nextExp: number } {
    const owned = Game.data.bag.getNum(ItemType.Wealth, this.row?.shopExpItem ?? 0)
    const rows = Game.tpl.getInfo(TplType.WarOrderShopLevel)
    const reached = rows.filter(({ totalExp }) => totalExp <= owned)
    const { id: level = 0, totalExp: from = 0 } = reached.at(-1) ?? {}
    // The first row not reached, provided the rows ascend by totalExp; undefined after the last.
    const next = rows[reached.length]
    // With ids 1, 2, 3 at totals 100, 300, 600, owning 350 gives level 2, exp 50 and nextExp 300.
    // Owning 50 gives level 0, exp 0 and nextExp 100, so progress before the first level isn't
    // shown.
    return { level, exp: level ? owned - from : 0, nextExp: next ? next.totalExp - from : 0 }
  }
}
