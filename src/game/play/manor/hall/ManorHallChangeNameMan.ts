/*
 * Describes the window for renaming the manor, which lies on layer `Z2` over a black background.
 */
import { UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { ManorHallChangeNameView } from './ManorHallChangeNameView'

export class ManorHallChangeNameMan extends SingleUIMan<ManorHallChangeNameView> {
  override initUIInfo(): void {
    this.uiInfo = { prefab: 'manor/hall/ManorHallChangeName', zIndex: UIZindex.Z2, showType: UIShowType.BgBlack }
  }
}
