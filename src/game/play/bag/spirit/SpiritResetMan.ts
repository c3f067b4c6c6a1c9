import { UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { SpiritResetView } from './SpiritResetView'

/** A spirit begins anew and gives back what its levels took. */
export class SpiritResetMan extends SingleUIMan<SpiritResetView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'bag/spirit/SpiritReset',
      zIndex: UIZindex.Z2,
      showType: UIShowType.BgBlack,
      destroyDelay: 0,
    }
  }
}
