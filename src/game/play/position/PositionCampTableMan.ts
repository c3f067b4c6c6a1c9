/*
 * Sets the prefab, layer and background of the camp table window. `PositionSetTop` opens it
 * through `getIns()` when its camp button is tapped.
 */
import { UIExclude, UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { PositionCampTableView } from './bindings/PositionCampTableView'

export class PositionCampTableMan extends SingleUIMan<PositionCampTableView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'position/PositonCampTable',
      zIndex: UIZindex.Z2,
      showType: UIShowType.BgBlack,
      exclude: UIExclude.E00,
    }
  }
}
