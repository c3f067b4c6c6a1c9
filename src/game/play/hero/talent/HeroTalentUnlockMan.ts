import { UIShowType, UITweenType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { HeroTalentUnlockView } from './HeroTalentUnlockView'

/** Where a hero's place for a talent is paid for. */
export class HeroTalentUnlockMan extends SingleUIMan<HeroTalentUnlockView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'hero/HeroTalentUnlock',
      zIndex: UIZindex.Z2,
      showType: UIShowType.BgBlack,
      tweenType: UITweenType.Scale,
    }
  }
}
