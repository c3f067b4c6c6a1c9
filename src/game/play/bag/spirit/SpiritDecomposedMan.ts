/*
 * Describes the decompose window for the UI manager: which prefab it loads, its layer, its black
 * background and a destroy delay of 0.
 */
import { UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { SpiritDecomposedView } from './SpiritDecomposedView'

/** Takes a spirit apart. */
export class SpiritDecomposedMan extends SingleUIMan<SpiritDecomposedView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'bag/spirit/SpiritDecomposed',
      zIndex: UIZindex.Z2,
      showType: UIShowType.BgBlack,
      destroyDelay: 0,
    }
  }
}
