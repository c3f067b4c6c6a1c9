/*
 * Gives the prefab, layer and black background for the window; picking the number and sending the
 * sale happen in its view.
 */
import { UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { PropOneSellView } from './PropOneSellView'

/** Sells some pieces of one prop. */
export class PropOneSellMan extends SingleUIMan<PropOneSellView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'bag/PropOneSell',
      zIndex: UIZindex.Z2,
      showType: UIShowType.BgBlack,
    }
  }
}
