/*
 * Sets up the wish window as a single window on layer Z2, with a black background and a scaling
 * tween.
 */
import { UIShowType, UITweenType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { HCDesireHeroView } from './HCDesireHeroView'

export class HCDesireHeroMan extends SingleUIMan<HCDesireHeroView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'heroCall/DesireHero',
      zIndex: UIZindex.Z2,
      showType: UIShowType.BgBlack,
      tweenType: UITweenType.Scale,
    }
  }
}
