/*
 * Tells the window manager how to show the hero's introduction: prefab, layer and black
 * background.
 */
import { UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { HCHeroTipView } from './HCHeroTipView'

export class HCHeroTipMan extends SingleUIMan<HCHeroTipView> {
  override initUIInfo(): void {
    this.uiInfo = { prefab: 'heroCall/HeroTip', zIndex: UIZindex.Z2, showType: UIShowType.BgBlack }
  }
}
