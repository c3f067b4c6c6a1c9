import { UIShowType, UITweenType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { PrayPanelView } from './PrayPanelView'

/** The notes for a branch, in a window of their own. */
export class PrayPanelMan extends SingleUIMan<PrayPanelView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'resonateTree/PrayPanel',
      zIndex: UIZindex.Z2,
      showType: UIShowType.BgBlack,
      tweenType: UITweenType.Scale,
    }
  }
}
