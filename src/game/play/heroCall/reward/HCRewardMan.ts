/*
 * Tells the shared single-page manager which prefab, layer, backdrop and entrance the reward page
 * of a camp call uses.
 */
import { UIShowType, UITweenType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { HCRewardView } from './HCRewardView'

export class HCRewardMan extends SingleUIMan<HCRewardView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'heroCall/Reward',
      zIndex: UIZindex.Z2,
      showType: UIShowType.BgBlack,
      tweenType: UITweenType.Scale,
    }
  }
}
