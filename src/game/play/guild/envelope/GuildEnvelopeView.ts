/*
 * Holds the red packet tabs and a close button; a null parameter or a missing index selects the
 * first tab.
 */
import type { Node } from '#engine'
import type { Tab } from '#game/base/ui/comp/Tab'
import { type ClickActions, UIView } from '#game/base/ui/UIView'

/** `index`: 0 to give, 1 to take. */
export class GuildEnvelopeView extends UIView<{ index?: number } | null> {
  tab!: Tab
  btnClose!: Node

  override getActions(): ClickActions {
    return [[this.btnClose, () => this.emitClose()]]
  }

  override onOpen(param: { index?: number } | null): void {
    this.tab.selectAnew(param?.index ?? 0)
  }
}
