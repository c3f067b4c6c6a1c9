/*
 * Sets up the talent tip as a single window that scales in over black, at Z2 while the talent
 * window has Z1.
 */
import { UIShowType, UITweenType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { TalentTipView } from './TalentTipView'

export class TalentTipMan extends SingleUIMan<TalentTipView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'guild/TalentTip',
      zIndex: UIZindex.Z2,
      showType: UIShowType.BgBlack,
      tweenType: UITweenType.Scale,
    }
  }
}
