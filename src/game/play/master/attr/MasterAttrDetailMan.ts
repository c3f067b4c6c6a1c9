/*
 * Describes the window that breaks the leader's attributes down: its prefab, layer, black backdrop
 * and scale tween. The sums are the view's part.
 */
import { UIShowType, UITweenType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { MasterAttrDetailView } from './MasterAttrDetailView'

export class MasterAttrDetailMan extends SingleUIMan<MasterAttrDetailView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'master/MasterAttrDetail',
      zIndex: UIZindex.Z2,
      showType: UIShowType.BgBlack,
      tweenType: UITweenType.Scale,
    }
  }
}
