import { UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { SpicesMakingRewardLookView } from './SpicesMakingRewardLookView'

/** What each grade of the workshop may bring, and how often. */
export class SpicesMakingRewardLookMan extends SingleUIMan<SpicesMakingRewardLookView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'bag/spices/spicesMaking/SpicesMakingRewardLook',
      zIndex: UIZindex.Z2,
      showType: UIShowType.BgBlack,
      destroyDelay: 0,
    }
  }
}
