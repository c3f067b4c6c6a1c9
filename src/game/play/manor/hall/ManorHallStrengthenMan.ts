/*
 * Describes the window where heroes are appointed to a building, on layer `Z2` over a black
 * background.
 */
import { UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { ManorHallStrengthenView } from './ManorHallStrengthenView'

export class ManorHallStrengthenMan extends SingleUIMan<ManorHallStrengthenView> {
  override initUIInfo(): void {
    this.uiInfo = { prefab: 'manor/hall/ManorHallStrengthen', zIndex: UIZindex.Z2, showType: UIShowType.BgBlack }
  }
}
