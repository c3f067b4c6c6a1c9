/*
 * Declares the prefab, layer and backdrop of the window where the player sets how many pieces to
 * use.
 */
import { UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { PropBatchUseView } from './PropBatchUseView'

/** Uses several pieces of a prop at once. */
export class PropBatchUseMan extends SingleUIMan<PropBatchUseView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'bag/PropBatchUse',
      zIndex: UIZindex.Z2,
      showType: UIShowType.BgBlack,
    }
  }
}
