/*
 * Sets up the window in which a halo is raised: its prefab, layer Z2 and the BgBlack show type.
 */
import { UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { MasterHaloUpgradeView } from './MasterHaloUpgradeView'

export class MasterHaloUpgradeMan extends SingleUIMan<MasterHaloUpgradeView> {
  override initUIInfo(): void {
    this.uiInfo = { prefab: 'master/MasterHaloUpgrade', zIndex: UIZindex.Z2, showType: UIShowType.BgBlack }
  }
}
