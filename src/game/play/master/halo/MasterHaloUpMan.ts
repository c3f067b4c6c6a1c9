/*
 * Sets up the window that shows a halo's new level: its prefab, layer Z2 and the BgBlack show
 * type.
 */
import { UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { MasterHaloUpView } from './MasterHaloUpView'

export class MasterHaloUpMan extends SingleUIMan<MasterHaloUpView> {
  override initUIInfo(): void {
    this.uiInfo = { prefab: 'master/MasterHaloUp', zIndex: UIZindex.Z2, showType: UIShowType.BgBlack }
  }
}
