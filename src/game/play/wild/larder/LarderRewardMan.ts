import { UIExclude, UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { LarderRewardView } from './LarderRewardView'

export class LarderRewardMan extends SingleUIMan<LarderRewardView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'wild/larder/LarderReward',
      zIndex: UIZindex.Z2,
      exclude: UIExclude.E01,
      showType: UIShowType.BgBlack,
    }
  }
}
