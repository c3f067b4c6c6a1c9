/*
 * Lists the goals of the activity that a subclass names by `funcId`, and counts down to its end.
 * Task messages for that activity draw the list again; opening also scrolls to the top and plays
 * the entrance, once the list has its data.
 */
import { byState, type MissionEntry } from '#game/base/data/activity/ACTTaskData'
import type { MsgHandlers } from '#game/base/msg/message'
import type { LabelCountDown } from '#game/base/ui/comp/LabelCountDown'
import type { List } from '#game/base/ui/comp/List'
import { TabPanelView } from '#game/base/ui/comp/TabPanel'
import { Game } from '#game/Game'
import { onTasks } from '#game/play/task/onTasks'
import { countDown } from '../timeLeft'

/** A page of the circle that lists an activity's goals. */
export abstract class MissionPage extends TabPanelView {
  list!: List<MissionEntry>
  labTime!: LabelCountDown
  protected abstract readonly funcId: number

  override getHandlers(): MsgHandlers {
    return onTasks(
      funcId => funcId === this.funcId,
      () => this.refresh(),
    )
  }

  override onOpen(): void {
    this.refresh()
    const end = Game.data.activity.norTask.getTaskActivity(this.funcId)?.base.endTime ?? 0
    countDown(this.labTime, end - Game.data.server.nowTime, () => Game.play.activityCircle.close())
    this.list.scrollTo(0)
    this.list.appearCell(0.03)
  }

  /**
   * `Object.values` makes a new array each time, so `refresh` can sort in place without disturbing
   * the store or others that rely on the unsorted order.
   */
  protected get missions(): MissionEntry[] {
    return Object.values(Game.data.activity.norTask.getMission(this.funcId)[1])
  }

  protected refresh(): void {
    this.list.datas = this.missions.sort(byState)
  }
}
