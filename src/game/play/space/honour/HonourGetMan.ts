/*
 * Describes the window that announces a gained honour to SingleUIMan: its prefab, layer,
 * background and opening tween.
 */
import { UIShowType, UITweenType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { HonourGetView } from './HonourGetView'

/** Congratulates on a new honour. */
export class HonourGetMan extends SingleUIMan<HonourGetView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'space/honour/HonourGet',
      zIndex: UIZindex.Z2,
      showType: UIShowType.BgBlack,
      tweenType: UITweenType.Scale,
    }
  }
}
