/*
 * Sets up the single window for ParyDetailsView, which opens with a scaling tween over a black
 * backdrop, on the same layer as the other tree windows.
 */
import { UIShowType, UITweenType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { ParyDetailsView } from './ParyDetailsView'

/** All notes that hang in the tree. */
export class ParyDetailsMan extends SingleUIMan<ParyDetailsView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'resonateTree/PrayDetails',
      zIndex: UIZindex.Z2,
      showType: UIShowType.BgBlack,
      tweenType: UITweenType.Scale,
    }
  }
}
