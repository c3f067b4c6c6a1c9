/*
 * Tells the shared single-page manager which prefab, layer, backdrop and entrance the page of
 * recommended furniture uses.
 */
import { UIShowType, UITweenType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { FurRecView } from './FurRecView'

export class FurRecMan extends SingleUIMan<FurRecView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'heroRoom/FurRec',
      zIndex: UIZindex.Z2,
      showType: UIShowType.BgBlack,
      tweenType: UITweenType.Scale,
    }
  }
}
