/*
 * Describes the window for a leader at the level cap: its prefab, layer, black backdrop and scale
 * tween. Texts are the view's part.
 */
import { UIShowType, UITweenType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { MasterAttrFullView } from './MasterAttrFullView'

export class MasterAttrFullMan extends SingleUIMan<MasterAttrFullView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'master/MasterAttrFull',
      zIndex: UIZindex.Z2,
      showType: UIShowType.BgBlack,
      tweenType: UITweenType.Scale,
    }
  }
}
