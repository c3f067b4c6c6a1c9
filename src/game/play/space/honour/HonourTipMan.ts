/*
 * Describes the window with the details of one honour to SingleUIMan: its prefab, layer,
 * background and opening tween.
 */
import { UIShowType, UITweenType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { HonourTipView } from './HonourTipView'

/** Tells of one honour. */
export class HonourTipMan extends SingleUIMan<HonourTipView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'space/honour/HonourTip',
      zIndex: UIZindex.Z2,
      showType: UIShowType.BgBlack,
      tweenType: UITweenType.Scale,
    }
  }
}
