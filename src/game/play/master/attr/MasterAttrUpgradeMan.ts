/*
 * Describes the window that celebrates a new grade: its prefab, layer and black backdrop. The view
 * compares the grades.
 */
import { UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { MasterAttrUpgradeView } from './MasterAttrUpgradeView'

export class MasterAttrUpgradeMan extends SingleUIMan<MasterAttrUpgradeView> {
  override initUIInfo(): void {
    this.uiInfo = { prefab: 'master/MasterAttrUpgrade', zIndex: UIZindex.Z2, showType: UIShowType.BgBlack }
  }
}
