import type { Label, Node } from '#engine'
import type { TaskItem } from '#game/base/data/task/TaskData'
import { MsgCliFunc, MsgCliTask } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { TplType } from '#game/base/tpl/TplType'
import type { SpineEffect } from '#game/base/ui/comp/SpineEffect'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import { FuncId } from '#game/base/util/def/FuncId'
import { GridTool } from '#game/base/util/grid/GridTool'
import { TimerTool } from '#game/base/util/TimerTool'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { UITool } from '#game/base/util/tool/UITool'
import { Game } from '#game/Game'
import { GameAction } from '../common/GameAction'

/** For how many seconds the hand points at the tracker. */
const HAND_SECONDS = 14001

/** The main task that the player is at: leads to it, and gives its reward. */
export class MainTaskView extends UIView {
  labName!: Label
  labDesc!: Label
  labVal!: Label
  /** Says that the reward waits. */
  nodeKlj!: Node
  /** Takes the touches. */
  back!: Node
  /** Holds the reward's icon. */
  item!: Node
  nowTaskData: TaskItem | null = null
  /** The last task that the hand could point at, and whether the player has touched it. */
  private click = { tid: 0, isClick: false }
  private hand: SpineEffect | null = null

  override onInit(): void {
    this.refresh()
  }

  override getHandlers(): MsgHandlers {
    return {
      [MsgCliTask.TaskInit]: () => this.refresh(),
      [MsgCliFunc.Init]: () => this.refresh(),
      [MsgCliTask.TaskChange]: ({ funcId }) => {
        if (funcId === FuncId.MainTask) this.refresh()
      },
    }
  }

  private refresh(): void {
    const { ingList, doneList } = Game.data.task.getTaskDataByFuncId(FuncId.MainTask)
    this.nowTaskData = ingList[0] ?? doneList.find(({ rewardGot }) => !rewardGot) ?? null
    const task = this.nowTaskData
    const row = task && Game.tpl.getInfo(TplType.Task, task.tid)
    this.node.active = !!row
    if (!row) return
    const { done, value } = task
    this.labName.string = LangTool.getStr(row.name)
    this.labDesc.string = LangTool.getStr(row.desc)
    this.labVal.string = row.onlyComplete ? `(${done ? 1 : 0}/1)` : `(${value}/${row.target})`
    const [prize] = ItemTool.splitStr2Arr(row.prize)
    this.item.active = !!prize
    if (prize) {
      const grid = GridTool.addItemGrid(prize, this.item)
      // The whole tracker is one button.
      grid.touchEnabled = false
      grid.showRwdEffect = done
    }
    this.nodeKlj.active = done
    if (done) this.hideHand()
    else this.pointAt(task.tid)
  }

  private pointAt(tid: number): void {
    if (tid !== this.click.tid) this.click = { tid, isClick: false }
    if (this.click.isClick || !Game.tpl.getInfo(TplType.ZhuXianTask, tid)?.isFinger) {
      this.hideHand()
      return
    }
    const { back } = this
    this.hand ??= UITool.getSpineEffect()
    const { hand } = this
    hand.node.setPosition(back.x + back.width * 0.4, back.y)
    hand.url = 'ui/xsyindao/shou'
    if (!hand.node.parent) this.node.addChild(hand.node)
    TimerTool.once(Number(Game.tpl.getGlobal(HAND_SECONDS)) * 1000, this, this.hideHand)
  }

  /** One hand at a time: a step of the guide points at what comes first. */
  update(): void {
    if (this.hand) this.hand.node.active = !Game.play.guide.ui?.guiding
  }

  private hideHand(): void {
    TimerTool.clear(this, this.hideHand)
    this.hand?.node.detach()
  }

  override onDestroy(): void {
    super.onDestroy()
    this.hand?.node.destroy()
  }

  override getActions(): ClickActions {
    return [[this.back, () => this.touch()]]
  }

  private touch(): void {
    this.click.isClick = true
    this.hideHand()
    const task = this.nowTaskData
    if (!task) return
    if (task.done) {
      Game.data.task.compelet(FuncId.MainTask, task.tid)
      return
    }
    const actionId = Game.tpl.getInfo(TplType.Task, task.tid)?.actionId
    if (actionId) GameAction.do(actionId)
  }
}
