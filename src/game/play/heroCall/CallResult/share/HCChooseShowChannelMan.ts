/*
 * Sets up the choice of a chat channel as a single window on layer Z2, with a black background and
 * a scaling tween.
 */
import { UIShowType, UITweenType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { HCChooseShowChannelView } from './HCChooseShowChannelView'

export class HCChooseShowChannelMan extends SingleUIMan<HCChooseShowChannelView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'heroCall/ChooseShareChannel',
      zIndex: UIZindex.Z2,
      showType: UIShowType.BgBlack,
      tweenType: UITweenType.Scale,
    }
  }
}
