/*
 * Sets up the window about a single floor, which is opened with a tower's `type` and a `floor`.
 */
import { UIExclude, UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { LarderFloorInfoView } from './LarderFloorInfoView'

export class LarderFloorInfoMan extends SingleUIMan<LarderFloorInfoView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'wild/larder/LarderFloorInfo',
      zIndex: UIZindex.Z2,
      exclude: UIExclude.E01,
      showType: UIShowType.BgBlack,
    }
  }
}
