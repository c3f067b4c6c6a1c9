/*
 * Declares the prefab, layer and backdrop of the window for packs whose contents the player
 * chooses.
 */
import { UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { PropGiftZxView } from './PropGiftZxView'

/** Lets the player choose from a pack. */
export class PropGiftZxMan extends SingleUIMan<PropGiftZxView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'bag/PropGiftZx',
      zIndex: UIZindex.Z2,
      showType: UIShowType.BgBlack,
    }
  }
}
