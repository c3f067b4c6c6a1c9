/*
 * Sets how the window for choosing a pack's contents is shown: its prefab, its layer, a black
 * background and closing by a click on it.
 */
import { UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { ActCUpstarGiftChooseView } from './ActCUpstarGiftChooseView'

export class ActCUpstarGiftChooseMan extends SingleUIMan<ActCUpstarGiftChooseView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'activity/upstarGift/upstarGiftChoose',
      zIndex: UIZindex.Z2,
      showType: UIShowType.BgBlack,
      bgClose: true,
      destroyDelay: 0,
    }
  }
}
