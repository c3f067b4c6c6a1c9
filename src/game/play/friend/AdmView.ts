import type { Node } from '#engine'
import type { Tab } from '#game/base/ui/comp/Tab'
import { type ClickActions, UIView } from '#game/base/ui/UIView'

/** Finds friends, answers those who ask, and lets people out of the black list. */
export class AdmView extends UIView {
  tab!: Tab
  btnClose!: Node

  override getActions(): ClickActions {
    return [[this.btnClose, () => this.emitClose()]]
  }

  override onOpen(): void {
    this.tab.selectAnew(0)
  }
}
