/*
 * Holds the three task tabs together: it checks whether a tab's function is open before the
 * switch, lets the title follow the selection, and hides the box tips on touches that reach its
 * root. The notice of a finished task opens it with an `index`, which leads to the tab of that
 * task's kind.
 */
import { type Label, type Node, TouchType } from '#engine'
import type { Tab } from '#game/base/ui/comp/Tab'
import { UIEventType } from '#game/base/ui/UIDef'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import { Handler } from '#game/base/util/Handler'
import { Game } from '#game/Game'
import { taskKinds } from './TaskMan'
import type { TaskDailyView, TaskWeekView } from './TaskPeriodView'

/**
 * In the order of `taskKinds`, since both are read by the tab's index.
 */
const titles = ['日常任务', '周常任务', '成就总览']
const HELP = 750007

/** Tasks of the day, of the week, and those of a lifetime. */
export class TaskView extends UIView<{ index?: number } | null> {
  title!: Label
  tab!: Tab
  daily!: TaskDailyView
  weekly!: TaskWeekView
  btnClose!: Node
  btnTip!: Node

  override onInit(): void {
    this.tab.checkHandler = new Handler((index: number) => {
      const funcId = taskKinds[index]
      // An index without a kind is let through unchecked.
      return funcId === undefined || Game.play.func.checkOpen(funcId)
    })
    this.tab.node.on(UIEventType.UISelectChange, this.showTitle, this)
    // Boxes keep their touches to themselves; any other one puts the list of rewards away.
    this.node.on(TouchType.End, this.hideTips, this)
  }

  override getActions(): ClickActions {
    return [
      [this.btnClose, () => this.emitClose()],
      [this.btnTip, event => Game.play.notice.showTip({ text: HELP, event })],
    ]
  }

  override onOpen(param: { index?: number } | null): void {
    // No parameter, or one without an index, leads to tab 0, the daily tasks.
    this.tab.selectAnew(param?.index || 0)
  }

  private showTitle(index: number): void {
    if (titles[index]) this.title.string = titles[index]
  }

  private hideTips(): void {
    // Both are told, whichever tab is shown; hiding a hidden tip does no harm.
    this.daily.hideTip()
    this.weekly.hideTip()
  }
}
