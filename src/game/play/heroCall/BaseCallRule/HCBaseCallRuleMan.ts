/*
 * Sets up the window for the star chances: which prefab it uses, its layer, the black background
 * and the scaling tween.
 */
import { UIShowType, UITweenType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { HCBaseCallRuleView } from './HCBaseCallRuleView'

export class HCBaseCallRuleMan extends SingleUIMan<HCBaseCallRuleView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'heroCall/BaseCallRule',
      zIndex: UIZindex.Z2,
      showType: UIShowType.BgBlack,
      tweenType: UITweenType.Scale,
    }
  }
}
