/*
 * Describes the window for sharing a hero: it scales in over a black background, at layer Z2 and
 * without its own sound.
 */
import { UIShowType, UITweenType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { HeroShareView } from './HeroShareView'

export class HeroShareMan extends SingleUIMan<HeroShareView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'hero/HeroShare',
      zIndex: UIZindex.Z2,
      showType: UIShowType.BgBlack,
      tweenType: UITweenType.Scale,
    }
  }
}
