/*
 * Registers the window for choosing a wish, with its prefab, layer and black backdrop, and a
 * destroy delay of zero.
 */
import { UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { WishChooseView } from './WishChooseView'

export class WishChooseMan extends SingleUIMan<WishChooseView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'astrology/WishChooseView',
      zIndex: UIZindex.Z2,
      showType: UIShowType.BgBlack,
      destroyDelay: 0,
    }
  }
}
