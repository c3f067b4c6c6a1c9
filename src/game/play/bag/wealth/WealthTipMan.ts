/*
 * Gives WealthTipView its prefab, puts it on Z2 and asks for the BgBlack show type.
 */
import { UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { WealthTipView } from './WealthTipView'

export class WealthTipMan extends SingleUIMan<WealthTipView> {
  override initUIInfo(): void {
    this.uiInfo = { prefab: 'bag/WealthTip', zIndex: UIZindex.Z2, showType: UIShowType.BgBlack }
  }
}
