/*
 * Registers the window for choosing a talent, which opens from an empty slot or from the change
 * button of the talent's tip.
 */
import { UIShowType, UITweenType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { HeroTalentOnView } from './HeroTalentOnView'

/** Where a hero gets a talent to wear. */
export class HeroTalentOnMan extends SingleUIMan<HeroTalentOnView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'hero/HeroTalentOn',
      zIndex: UIZindex.Z2,
      showType: UIShowType.BgBlack,
      tweenType: UITweenType.Scale,
    }
  }
}
