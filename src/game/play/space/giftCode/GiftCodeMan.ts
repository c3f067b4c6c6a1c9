/*
 * Describes the window for entering a gift code to SingleUIMan: its prefab, layer, background and
 * opening tween.
 */
import { UIShowType, UITweenType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { GiftCodeView } from './GiftCodeView'

/** Exchanges a code for presents. */
export class GiftCodeMan extends SingleUIMan<GiftCodeView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'space/GiftCode',
      zIndex: UIZindex.Z2,
      showType: UIShowType.BgBlack,
      tweenType: UITweenType.Scale,
    }
  }
}
