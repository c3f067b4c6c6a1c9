/*
 * Sets up the pop-up with the stage rewards, which GetFurnitureView opens with the counts it last
 * received from the server.
 */
import { UIShowType, UITweenType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { IntegralRewardView } from './IntegralRewardView'

export class IntegralRewardMan extends SingleUIMan<IntegralRewardView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'heroRoom/ViewRewards',
      zIndex: UIZindex.Z2,
      showType: UIShowType.BgBlack,
      tweenType: UITweenType.Scale,
    }
  }
}
