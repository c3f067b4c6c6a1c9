/*
 * Describes the window about the honour collection's level to SingleUIMan: its prefab, layer,
 * background and opening tween.
 */
import { UIShowType, UITweenType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { HonourLevelView } from './HonourLevelView'

/** Tells how far the collection of honours has come. */
export class HonourLevelMan extends SingleUIMan<HonourLevelView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'space/honour/HonourLevel',
      zIndex: UIZindex.Z2,
      showType: UIShowType.BgBlack,
      tweenType: UITweenType.Scale,
    }
  }
}
