/*
 * Tells the window manager how to show the window for choosing a hero: prefab, layer, black
 * background and an entrance by scaling.
 */
import { UIShowType, UITweenType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { HCHeroCallChoosenView } from './HCHeroCallChoosenView'

export class HCHeroCallChoosenMan extends SingleUIMan<HCHeroCallChoosenView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'heroCall/HeroCallChoosen',
      zIndex: UIZindex.Z2,
      showType: UIShowType.BgBlack,
      tweenType: UITweenType.Scale,
    }
  }
}
