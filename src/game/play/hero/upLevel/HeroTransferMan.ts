/*
 * Describes the window for handing a level over: it scales in over a black background, at layer
 * Z2.
 */
import { UIShowType, UITweenType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { HeroTransferView } from './HeroTransferView'

export class HeroTransferMan extends SingleUIMan<HeroTransferView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'hero/HeroTransfer',
      zIndex: UIZindex.Z2,
      showType: UIShowType.BgBlack,
      tweenType: UITweenType.Scale,
    }
  }
}
