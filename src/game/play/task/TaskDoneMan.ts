/*
 * Sets up the window for TaskDoneView: its prefab, its layer, no backdrop, and no blocking of
 * events.
 */
import { UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { TaskDoneView } from './TaskDoneView'

export class TaskDoneMan extends SingleUIMan<TaskDoneView> {
  override initUIInfo(): void {
    this.uiInfo = { prefab: 'task/TaskDone', zIndex: UIZindex.Z2, showType: UIShowType.None, blockEvent: false }
  }
}
