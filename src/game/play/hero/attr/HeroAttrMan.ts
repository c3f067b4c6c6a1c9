/*
 * Registers the attribute window of a hero as a single prefab over a black background that scales
 * in when it opens.
 */
import { UIShowType, UITweenType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { HeroAttrView } from './HeroAttrView'

export class HeroAttrMan extends SingleUIMan<HeroAttrView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'hero/HeroAttr',
      zIndex: UIZindex.Z2,
      showType: UIShowType.BgBlack,
      tweenType: UITweenType.Scale,
    }
  }
}
