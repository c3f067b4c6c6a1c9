/*
 * Tells the shared single-page manager which prefab, layer, backdrop and entrance the page of
 * furniture attributes uses.
 */
import { UIShowType, UITweenType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { FurAttrView } from './FurAttrView'

export class FurAttrMan extends SingleUIMan<FurAttrView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'heroRoom/FurAttr',
      zIndex: UIZindex.Z2,
      showType: UIShowType.BgBlack,
      tweenType: UITweenType.Scale,
    }
  }
}
