import type { Formation } from '#game/base/data/position/PositionData'
import { UIExclude, UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { PositionAjustView } from './PositionAjustView'

export interface AdjustArgs {
  data: Formation
  /** The new order goes to the server; else to the formation window. */
  sure: boolean
  /** How many teams can be used; all if nothing is said. */
  groupNum?: number
}

export class PositionAjustMan extends SingleUIMan<PositionAjustView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'position/PositionAjust',
      zIndex: UIZindex.Z2,
      showType: UIShowType.BgBlack,
      exclude: UIExclude.E00,
    }
  }
}
