/*
 * Declares the prefab, layer and backdrop of the window that PropTip100063View fills with a halo
 * emblem's details.
 */
import { UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { PropTip100063View } from './PropTip100063View'

/** The tip of a halo emblem. */
export class PropTip100063Man extends SingleUIMan<PropTip100063View> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'bag/prop/PropTip100063',
      zIndex: UIZindex.Z2,
      showType: UIShowType.BgBlack,
    }
  }
}
