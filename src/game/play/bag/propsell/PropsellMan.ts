/*
 * Gives the prefab, layer and black background for the mass sale window; its view and the batch
 * chosen there do the work.
 */
import { UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { PropsellView } from './PropsellView'

/** Sells or decomposes many things at once. */
export class PropsellMan extends SingleUIMan<PropsellView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'bag/Propsell',
      zIndex: UIZindex.Z2,
      showType: UIShowType.BgBlack,
    }
  }
}
