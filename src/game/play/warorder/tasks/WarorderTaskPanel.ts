/*
 * Shows the tasks of the current pass, one group for each tab. Task messages first refresh the
 * shared task data and then redraw the list; a change of tab only redraws, so opening refreshes
 * the data before it selects a tab.
 */
import type { MsgHandlers } from '#game/base/msg/message'
import type { List } from '#game/base/ui/comp/List'
import type { Tab } from '#game/base/ui/comp/Tab'
import { TabPanelView } from '#game/base/ui/comp/TabPanel'
import { UIEventType } from '#game/base/ui/UIDef'
import { Game } from '#game/Game'
import { onTasks } from '#game/play/task/onTasks'
import type { ShownTask } from '#game/play/task/taskEntries'

/** What brings experience: tasks of the day, and of the run. */
export class WarorderTaskPanel extends TabPanelView {
  tab!: Tab
  list!: List<ShownTask>

  override getHandlers(): MsgHandlers {
    // The id is compared when a message comes, so the filter follows a change of pass.
    return onTasks(
      funcId => funcId === Game.data.warOrder.funcId,
      () => this.refresh(),
    )
  }

  override onInit(): void {
    this.tab.node.on(UIEventType.UISelectChange, this.show, this)
  }

  override onOpen(): void {
    Game.data.warOrder.refreshTaskData()
    this.tab.selectAnew(0)
  }

  private refresh(): void {
    Game.data.warOrder.refreshTaskData()
    this.show()
  }

  private show(): void {
    // A tab without a group of tasks gets an empty list.
    this.list.datas = Game.data.warOrder.tasks[this.tab.selectIndex] ?? []
    this.list.appearCell(0.1)
  }
}
