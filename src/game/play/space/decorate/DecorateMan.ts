/*
 * Describes the decoration window for SingleUIMan: prefab, layer, background and opening tween.
 * DecoratePage also reaches the open view through this manager's ui.
 */
import { UIShowType, UITweenType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { DecorateView } from './DecorateView'

/** Everything that a player can wear. */
export class DecorateMan extends SingleUIMan<DecorateView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'space/Decorate',
      zIndex: UIZindex.Z2,
      showType: UIShowType.BgBlack,
      tweenType: UITweenType.Scale,
    }
  }
}
