/*
 * Holds the tabs of the decoration window and decides when it closes by itself. DecoratePage sets
 * isChange after asking for another look, and the next DecorateChange then closes the window.
 */
import type { Node } from '#engine'
import { MsgCliPlayer } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import type { Tab } from '#game/base/ui/comp/Tab'
import { type ClickActions, UIView } from '#game/base/ui/UIView'

export class DecorateView extends UIView<{ index: number } | null> {
  tab!: Tab
  btnClose!: Node
  /** The player asked for another look here: its arrival closes the window. */
  isChange = false

  override getHandlers(): MsgHandlers {
    return {
      [MsgCliPlayer.DecorateChange]: () => {
        if (this.isChange) this.emitClose()
      },
    }
  }

  override getActions(): ClickActions {
    return [[this.btnClose, () => this.emitClose()]]
  }

  override onOpen(param: { index: number } | null): void {
    // Without a parameter the first tab, 0, is selected.
    this.tab.selectAnew(param?.index || 0)
  }

  override onClose(): void {
    // Otherwise a change that arrives after the next opening would close the window at once.
    this.isChange = false
  }
}
