/*
 * Declares the prefab, layer and backdrop of the window for gear boxes, with a destroy delay of
 * zero.
 */
import { UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { PropEquiptZxView } from './PropEquiptZxView'

/** Lets the player choose gear from a box. */
export class PropEquiptZxMan extends SingleUIMan<PropEquiptZxView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'bag/PropEquiptZx',
      zIndex: UIZindex.Z2,
      showType: UIShowType.BgBlack,
      destroyDelay: 0,
    }
  }
}
