/*
 * Sets up the window for quick earnings as a popup that scales in over a dark background, on layer
 * Z2 and bound to the function id ZhuXianFast.
 */
import { UIExclude, UIShowType, UITweenType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import { FuncId } from '#game/base/util/def/FuncId'
import type { ZhuXianFastProvisionView } from './ZhuXianFastProvisionView'

/** Offers the earnings of some hours at once. */
export class ZhuXianFastProvisionMan extends SingleUIMan<ZhuXianFastProvisionView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'zhuxian/ZhuXianFastProvision',
      funcId: FuncId.ZhuXianFast,
      zIndex: UIZindex.Z2,
      showType: UIShowType.BgBlack,
      exclude: UIExclude.E00,
      tweenType: UITweenType.Scale,
      blockEvent: false,
    }
  }
}
