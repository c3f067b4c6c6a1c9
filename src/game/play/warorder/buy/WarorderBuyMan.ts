/*
 * Describes the window that sells the pass to the shared window manager: its prefab, layer, black
 * backdrop and scale tween, and that a touch outside closes it.
 */
import { UIShowType, UITweenType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { WarorderBuyView } from './WarorderBuyView'

export class WarorderBuyMan extends SingleUIMan<WarorderBuyView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'warorder/WarorderBuy',
      zIndex: UIZindex.Z1,
      showType: UIShowType.BgBlack,
      tweenType: UITweenType.Scale,
      blockEvent: true,
      bgClose: true,
      bottomBar: false,
    }
  }
}
