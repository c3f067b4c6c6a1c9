import { UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { PropTip103411View } from './PropTip103411View'

/** The tip of the pack that opens again as the leader rises. */
export class PropTip103411Man extends SingleUIMan<PropTip103411View> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'bag/prop/PropTip103411',
      zIndex: UIZindex.Z2,
      showType: UIShowType.BgBlack,
    }
  }
}
