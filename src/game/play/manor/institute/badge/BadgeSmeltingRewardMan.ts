/*
 * Describes the popup for the badge that smelting earns: it scales in over a black background, and
 * a click on that background closes it.
 */
import { UIShowType, UITweenType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { BadgeSmeltingRewardView } from './BadgeSmeltingRewardView'

export class BadgeSmeltingRewardMan extends SingleUIMan<BadgeSmeltingRewardView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'manor/institute/badge/BadgeSmeltingReward',
      zIndex: UIZindex.Z2,
      showType: UIShowType.BgBlack,
      tweenType: UITweenType.Scale,
      bgClose: true,
    }
  }
}
