/*
 * Describes the window for choosing equipment: it scales in over a black background, at layer Z2
 * and without its own sound.
 */
import { UIShowType, UITweenType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { HeroEquipOnView } from './HeroEquipOnView'

export class HeroEquipOnMan extends SingleUIMan<HeroEquipOnView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'hero/HeroEquipOn',
      zIndex: UIZindex.Z2,
      showType: UIShowType.BgBlack,
      tweenType: UITweenType.Scale,
    }
  }
}
