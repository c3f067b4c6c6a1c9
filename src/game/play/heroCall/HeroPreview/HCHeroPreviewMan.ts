/*
 * Tells the window manager how to show the list of a pool's chances: prefab, layer, black
 * background and an entrance by scaling.
 */
import { UIShowType, UITweenType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { HCHeroPreviewView } from './HCHeroPreviewView'

export class HCHeroPreviewMan extends SingleUIMan<HCHeroPreviewView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'heroCall/HeroPreview',
      zIndex: UIZindex.Z2,
      showType: UIShowType.BgBlack,
      tweenType: UITweenType.Scale,
    }
  }
}
