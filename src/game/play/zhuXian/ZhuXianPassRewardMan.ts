/*
 * Supplies the settings of the pass reward window. SingleUIMan brings the opening and closing,
 * which a reward cell uses to leave for the story window.
 */
import { UIExclude, UIShowType, UITweenType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { ZhuXianPassRewardView } from './ZhuXianPassRewardView'

/** Lists what the first pass of some stages brings. */
export class ZhuXianPassRewardMan extends SingleUIMan<ZhuXianPassRewardView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'zhuxian/ZhuXianPassReward',
      zIndex: UIZindex.Z2,
      showType: UIShowType.BgBlack,
      exclude: UIExclude.E00,
      tweenType: UITweenType.Scale,
    }
  }
}
