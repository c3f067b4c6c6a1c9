/*
 * Passes the branch it is opened with on to its panel.
 */
import { UIView } from '#game/base/ui/UIView'
import type { PrayPanel } from './PrayPanel'

export class PrayPanelView extends UIView<number> {
  panel!: PrayPanel

  override onOpen(pos: number): void {
    this.panel.data = pos
  }
}
