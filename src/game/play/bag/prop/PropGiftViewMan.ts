/*
 * Declares the prefab, layer and backdrop of the window that shows a pack's contents before it is
 * opened.
 */
import { UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { PropGiftViewView } from './PropGiftViewView'

/** Lists what a pack holds. */
export class PropGiftViewMan extends SingleUIMan<PropGiftViewView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'bag/PropGiftView',
      zIndex: UIZindex.Z2,
      showType: UIShowType.BgBlack,
    }
  }
}
