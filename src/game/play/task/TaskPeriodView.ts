/*
 * Shows the tasks of one period with its activity bar and prize boxes. Whatever differs between
 * day and week comes from `period`, so a subclass supplies nothing else. Messages lead to
 * `refresh`, which rebuilds the page from stored data. Touching a box either sends a claim or
 * shows what is in it; a claim changes no box state here, which waits for the next `refresh`.
 */
import { type Label, type Node, type TouchEvent, TouchType } from '#engine'
import { MsgCliTask, MsgSrvTask } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import type { BoxPrize } from '#game/base/ui/comp/BoxPrize'
import type { List } from '#game/base/ui/comp/List'
import type { ProgressBar } from '#game/base/ui/comp/ProgressBar'
import { TabPanelView } from '#game/base/ui/comp/TabPanel'
import { MusicTool, soundType } from '#game/base/util/MusicTool'
import { Game } from '#game/Game'
import { day, type Period, week } from './periods'
import type { TaskPrizeTip } from './TaskPrizeTip'
import { type ShownTask, taskEntries } from './taskEntries'

/**
 * The activity at which the bar is full.
 */
const FULL = 100

/** Tasks that come back, and the boxes that doing them fills. */
export abstract class TaskPeriodView extends TabPanelView {
  labActive!: Label
  bar!: ProgressBar
  /** The bar's ground: touches on it mean nothing. */
  jindudi!: Node
  boxes!: BoxPrize[]
  prizeTip!: TaskPrizeTip
  list!: List<ShownTask>

  protected abstract get period(): Period

  override onInit(): void {
    this.jindudi.on(TouchType.End, (event: TouchEvent) => event.stopPropagation())
    for (const [index, { node }] of this.boxes.entries())
      node.on(TouchType.End, (event: TouchEvent) => {
        // The window puts the tips away on touches that reach its root, which would hide the one
        // `touchBox` is about to show.
        event.stopPropagation()
        this.touchBox(index)
      })
  }

  /** The task manager hears them first, and has stored what is new. */
  override getHandlers(): MsgHandlers {
    const refreshShown = () => {
      // A hidden tab can skip this, as `onOpen` refreshes it anyway.
      if (this.node.activeInHierarchy) this.refresh()
    }
    return {
      ...Object.fromEntries(this.period.changes.map(id => [id, refreshShown])),
      // A new day brings new tasks.
      [MsgCliTask.TaskInit]: refreshShown,
      [MsgSrvTask.GroupRec]: refreshShown,
      [MsgCliTask.TaskChange]: ({ funcId }) => {
        if (funcId === this.period.funcId) this.refresh()
      },
    }
  }

  override onOpen(): void {
    this.hideTip()
    // The list gets its data before it is scrolled to the top and its cells come in.
    this.refresh()
    this.list.scrollTo(0)
    this.list.appearCell(0.03)
  }

  private get boxRows() {
    return Game.tpl.getInfo(this.period.boxes)
  }

  private refresh(): void {
    const { funcId, tasks, getActive, isGot, isReady } = this.period
    // `taskEntries` builds a new array, so sorting in place leaves the table's rows in their
    // order.
    this.list.datas = taskEntries(funcId, Game.tpl.getInfo(tasks)).sort(Game.data.task.sortFun)
    const active = getActive()
    this.labActive.string = `${active}`
    // 50 active fills half of the bar; 130 is held at 1.
    this.bar.progress = Math.min(1, active / FULL)
    const rows = this.boxRows
    for (const [index, box] of this.boxes.entries()) {
      const row = rows[index]
      // 2 is taken, 1 can be claimed, 0 is neither, or a box without a row. Taken is asked first,
      // because its threshold is usually still reached.
      box.state = !row ? 0 : isGot(row.id) ? 2 : isReady(row.active) ? 1 : 0
    }
  }

  private touchBox(index: number): void {
    MusicTool.playSound(soundType.btn_base)
    // Comes before the check of the row, so that a box without one still puts the old tip away.
    this.hideTip()
    const { isGot, isReady, claim } = this.period
    const row = this.boxRows[index]
    if (!row) return
    // Only an untaken box whose threshold is reached is claimed; otherwise the touch shows its
    // rewards.
    if (isGot(row.id) || !isReady(row.active)) this.showTip(index)
    else Game.msg.sendSrv(claim, { boxId: row.id })
    // Has to follow `hideTip`, which clears the selection of all boxes.
    for (const [i, box] of this.boxes.entries()) box.selected = i === index
  }

  private showTip(index: number): void {
    const { prizeTip, boxes } = this
    prizeTip.DataInit({ index, type: this.period.tipType })
    // The place is that of the box's parent, so the tip must share a coordinate space with those
    // parents.
    prizeTip.node.x = boxes[index]!.node.parent!.x
    prizeTip.node.active = true
  }

  /**
   * TaskView calls this too, for touches that no box has kept.
   */
  hideTip(): void {
    this.prizeTip.node.active = false
    for (const box of this.boxes) box.selected = false
  }
}

export class TaskDailyView extends TaskPeriodView {
  protected get period() {
    return day
  }
}

export class TaskWeekView extends TaskPeriodView {
  protected get period() {
    return week
  }
}
