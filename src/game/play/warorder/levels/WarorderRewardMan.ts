/*
 * Describes the window with the overview of rewards to the shared window manager: its prefab,
 * layer, black backdrop and scale tween, and that a touch outside closes it.
 */
import { UIShowType, UITweenType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { WarorderRewardView } from './WarorderRewardView'

export class WarorderRewardMan extends SingleUIMan<WarorderRewardView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'warorder/WarorderReward',
      zIndex: UIZindex.Z1,
      showType: UIShowType.BgBlack,
      tweenType: UITweenType.Scale,
      blockEvent: true,
      bgClose: true,
      bottomBar: false,
    }
  }
}
