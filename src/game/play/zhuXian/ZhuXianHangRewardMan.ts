/*
 * Supplies the window settings, opening sound included, while SingleUIMan brings the opening
 * itself. ZhuXianMan opens it with the server's reply once that reply holds items.
 */
import { UIExclude, UIShowType, UITweenType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { ZhuXianHangRewardView } from './ZhuXianHangRewardView'

/** Shows what waiting brought. */
export class ZhuXianHangRewardMan extends SingleUIMan<ZhuXianHangRewardView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'zhuxian/ZhuXianHangRwd',
      zIndex: UIZindex.Z2,
      showType: UIShowType.BgBlack,
      exclude: UIExclude.E00,
      tweenType: UITweenType.Scale,
      soundName: 'open_gongxihuode',
    }
  }
}
