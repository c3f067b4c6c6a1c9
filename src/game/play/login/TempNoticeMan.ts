import { UIShowType, UITweenType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { TempNoticeView } from './TempNoticeView'

/** One announcement for a short time, such as a maintenance. */
export class TempNoticeMan extends SingleUIMan<TempNoticeView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'login/TempNotice',
      zIndex: UIZindex.Z2,
      showType: UIShowType.BgBlack,
      tweenType: UITweenType.Scale,
    }
  }
}
