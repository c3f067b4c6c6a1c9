/*
 * Sets up the choice of the blessed hero as a single window on layer Z2, with a black background
 * and a scaling tween.
 */
import { UIShowType, UITweenType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { HCDesireHeroSuperView } from './HCDesireHeroSuperView'

export class HCDesireHeroSuperMan extends SingleUIMan<HCDesireHeroSuperView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'heroCall/DesireHeroSuper',
      zIndex: UIZindex.Z2,
      showType: UIShowType.BgBlack,
      tweenType: UITweenType.Scale,
    }
  }
}
