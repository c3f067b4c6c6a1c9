import { type Label, type Node, stopTweens, tween } from '#engine'
import { TplType } from '#game/base/tpl/TplType'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import { TimerTool } from '#game/base/util/TimerTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'

const names = ['日常任务', '周常任务', '成就达成']
const LEAVE_MS = 1700
const STAY_MS = 1800

/** Slides in from above for a moment when a task is done, and leads to it. */
export class TaskDoneView extends UIView<{ index: number; taskId: number }> {
  go!: Node
  labName!: Label
  desc!: Label
  private index = 0
  /** Those who keep the player where it is. */
  private readonly blockers = new Set<object>()

  override onOpen({ index, taskId }: { index: number; taskId: number }): void {
    const { go } = this
    this.index = index
    this.labName.string = names[index] ?? ''
    this.desc.string = LangTool.getStr(Game.tpl.getInfo(TplType.Task, taskId)?.desc)
    const above = go.height + 10
    stopTweens(go)
    go.y = above
    go.opacity = 0
    tween(go).to(0.4, { opacity: 255, y: -60 }).start()
    // Apart from its way in, which ends at once under a finger.
    TimerTool.once(LEAVE_MS, this, this.leave)
    TimerTool.once(STAY_MS, this, this.emitClose)
  }

  private leave(): void {
    tween(this.go)
      .to(0.25, { opacity: 0, y: this.go.height + 10 })
      .start()
  }

  override onClose(): void {
    TimerTool.clear(this, this.leave)
    TimerTool.clear(this, this.emitClose)
  }

  override getActions(): ClickActions {
    return [[this.go, () => this.onGoTo()]]
  }

  setGoToEnable(caller: object, enabled: boolean): void {
    if (enabled) this.blockers.delete(caller)
    else this.blockers.add(caller)
  }

  private onGoTo(): void {
    if (this.blockers.size) return
    this.emitClose()
    Game.play.city.open()
    Game.play.task.open({ index: this.index })
  }
}
