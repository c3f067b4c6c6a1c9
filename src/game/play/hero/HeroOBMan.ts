import { UIShowType, UITweenType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { HeroOBView } from './ob/HeroOBView'

/** Shows a hero that somebody else owns, or one that was shared. */
export class HeroOBMan extends SingleUIMan<HeroOBView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'hero/HeroOB',
      zIndex: UIZindex.Z2,
      showType: UIShowType.BgBlack,
      tweenType: UITweenType.Scale,
    }
  }
}
