/*
 * Remembers which poster is shown and where its hero is called, so that subclasses can read both
 * ids once `onTabSelect` has run.
 */
import { UIView } from '#game/base/ui/UIView'

/** The base of all posters. */
export class ActCUpCallPosterPanelType extends UIView {
  protected funcId = 0
  protected upCallfuncId = 0

  onTabSelect(funcId: number, upCallfuncId: number): void {
    this.funcId = funcId
    this.upCallfuncId = upCallfuncId
  }
}
