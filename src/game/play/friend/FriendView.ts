import type { Node } from '#engine'
import type { Tab } from '#game/base/ui/comp/Tab'
import { type ClickActions, UIView } from '#game/base/ui/UIView'

/** Friends, and the heroes that they lend each other. */
export class FriendView extends UIView {
  tab!: Tab
  btnClose!: Node

  override getActions(): ClickActions {
    return [[this.btnClose, () => this.emitClose()]]
  }

  override onOpen(): void {
    this.tab.selectAnew(0)
  }
}
