/*
 * Shows or hides two tabs by the states that the manager works out, and closes on the back button.
 */
import type { Node } from '#engine'
import type { ClickActions } from '#game/base/ui/UIView'
import { Game } from '#game/Game'
import { EventTabsView } from './EventTabsView'

export class ACTView extends EventTabsView {
  btnBack!: Node
  /**
   * The same numbers as the tabs; any other toTab finds no target, and the window closes with a
   * toast.
   */
  protected readonly targets = [0, 1]

  override getActions(): ClickActions {
    return [[this.btnBack, () => this.emitClose()]]
  }

  refAll(): void {
    this.showTabs(Game.play.activity.getTabStates())
  }
}
