/*
 * Registers the window for a newly won hallow: its prefab, on layer Z2, over a black background.
 */
import { UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { MasterActiveHallowView } from './MasterActiveHallowView'

export class MasterActiveHallowMan extends SingleUIMan<MasterActiveHallowView> {
  override initUIInfo(): void {
    this.uiInfo = { prefab: 'master/MasterActiveHallow', zIndex: UIZindex.Z2, showType: UIShowType.BgBlack }
  }
}
