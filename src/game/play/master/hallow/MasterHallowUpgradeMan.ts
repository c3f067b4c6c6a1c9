/*
 * Registers the window that celebrates a hallow's new grade: its prefab, on layer Z2, over a black
 * background.
 */
import { UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { MasterHallowUpgradeView } from './MasterHallowUpgradeView'

export class MasterHallowUpgradeMan extends SingleUIMan<MasterHallowUpgradeView> {
  override initUIInfo(): void {
    this.uiInfo = { prefab: 'master/MasterHallowUpgrade', zIndex: UIZindex.Z2, showType: UIShowType.BgBlack }
  }
}
