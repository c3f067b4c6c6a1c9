/*
 * Registers the window for rules and chances: its prefab, its layer and the black backdrop behind
 * it.
 */
import { UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { AstrologyTipView } from './AstrologyTipView'

export class AstrologyTipMan extends SingleUIMan<AstrologyTipView> {
  override initUIInfo(): void {
    this.uiInfo = { prefab: 'astrology/AstrologyTipView', zIndex: UIZindex.Z2, showType: UIShowType.BgBlack }
  }
}
