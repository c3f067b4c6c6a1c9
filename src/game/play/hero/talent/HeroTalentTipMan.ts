/*
 * Registers the window that a tap on a filled talent slot opens; from there the talent can be
 * taken off or changed.
 */
import { UIShowType, UITweenType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { HeroTalentTipView } from './HeroTalentTipView'

/** Explains a talent that a hero wears. */
export class HeroTalentTipMan extends SingleUIMan<HeroTalentTipView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'hero/HeroTalentTip',
      zIndex: UIZindex.Z2,
      showType: UIShowType.BgBlack,
      tweenType: UITweenType.Scale,
    }
  }
}
