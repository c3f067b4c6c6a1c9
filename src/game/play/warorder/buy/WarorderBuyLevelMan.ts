/*
 * Describes the window for buying pass levels to the shared window manager: its prefab, layer,
 * black backdrop and scale tween, and that a touch on the background closes it.
 */
import { UIShowType, UITweenType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { WarorderBuyLevelView } from './WarorderBuyLevelView'

export class WarorderBuyLevelMan extends SingleUIMan<WarorderBuyLevelView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'warorder/WarorderBuyLevel',
      zIndex: UIZindex.Z1,
      showType: UIShowType.BgBlack,
      tweenType: UITweenType.Scale,
      blockEvent: true,
      bgClose: true,
      bottomBar: false,
    }
  }
}
